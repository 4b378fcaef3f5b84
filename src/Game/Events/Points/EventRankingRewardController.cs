/*
 * Shows a popup with one band for each range of places and its prizes. Add builds the frame with
 * an empty container, Show fills it when another event is asked for and switches it on, and Hide
 * switches it off with the bands kept for the next time.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>What each place of an event wins.</summary>
public sealed class EventRankingRewardController : Component
{
    private const float Width = 520;
    private const float BandHeight = 86;

    /// <summary>
    /// Used in turn and then from the start again: the sixth band has i = 5, and 5 % 5 = 0 gives
    /// gold.
    /// </summary>
    private static readonly Skin[] Colours =
    [
        Skin.Gold,
        Skin.Berry,
        Skin.Sky,
        Skin.Leaf,
        Skin.Violet,
    ];

    private GameObject container = null!;
    /// <summary>
    /// None before the first Show, so that one fills the bands.
    /// </summary>
    private EventDataMaster? shownEvent;

    /// <param name="canvas">Of the event's screen, over which it opens.</param>
    public static EventRankingRewardController Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Gift, Skin.Leaf, Width);
        popup.AddText("Rewards", TextStyle.Headline, Width - 2 * Space.Inset, 0.5f);
        var bands = new GameObject("bands", popup);
        bands.Add(new Column { FillAcross = true, Spacing = new(0, 10) });
        bands.Transform.Rectangle!.FitHeight = true;
        var made = layer.Add(new EventRankingRewardController { container = bands });
        popup.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(made.Hide);
        return made;
    }

    public void Show(EventDataMaster live)
    {
        if (shownEvent != live)
            SetInfo(live.rankingRewards);
        shownEvent = live;
        GameObject.SetActive(true);
    }

    public void Hide() => GameObject.SetActive(false);

    /// <summary>
    /// A range from 1 to 1 reads "Top 1", one from 4 to 10 reads "Top 4 ~ 10".
    /// </summary>
    public static string Describe(RankingRewardData band) =>
        band.rankFrom == band.rankTo
            ? $"Top {band.rankFrom}"
            : $"Top {band.rankFrom} ~ {band.rankTo}";

    private void SetInfo(List<RankingRewardData> tiers)
    {
        // Without this the bands of the event before would stay above the new ones.
        container.DestroyChildren();
        foreach (var (i, tier) in tiers.Index())
        {
            // The width can be 0 because the column fills across.
            var band = container.AddPiece("band", new(0, BandHeight), new Hole(Ground.Paper, 40));
            var places = band.GameObject.AddBadge("", Colours[i % Colours.Length]);
            places.Text = Describe(tier);
            places.GameObject.Parent!.At(Anchor.Left, 14);
            var row = new GameObject("prizes", band.GameObject);
            row.Add(new Row { Spacing = new(8, 0), Align = new(1, 0.5f) });
            row.Transform.Rectangle!.Fill(new(12, 0));
            row.AddPrizes(tier.rewards, 62);
        }
    }
}
