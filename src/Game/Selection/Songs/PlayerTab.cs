/*
 * Builds a button with the player's face, name and total points, which opens his own statistics
 * when clicked. Add puts the parts on one object and returns its tab header, while the PlayerTab
 * component beside it keeps the points label up to date.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Before the tabs of free play: who plays, and what all his songs are worth. It leads to his profile.</summary>
internal sealed class PlayerTab : Component
{
    public const float Width = 174;

    private const float Height = 52;
    private const float Face = 38;

    public required Label points;

    public static FreePlayTabHeaderNew Add(GameObject templates)
    {
        var button = templates.AddPressable("player", new(Width - 12, Height), Skin.Paper);
        var tab = button.GameObject;
        var face = tab.AddPlayerFace(Face).At(Anchor.Left, 12, -5);
        var name = tab.AddLabel("", new(19, Palette.Ink), 92).At(Anchor.Left, 56, 11);
        var points = tab.AddLabel("", TextStyle.Remark, 92).At(Anchor.Left, 56, -11);
        tab.Add(new PlayerNameButtonController { playerName = name, playerFace = face });
        tab.Add(new PlayerTab { points = points });
        button.Clicked.Bind(() => PlayerStatisticsCanvasManager.Instance.OpenOwn());
        return tab.Add<FreePlayTabHeaderNew>();
    }

    /// <summary>
    /// The total is read again at each enabling, so points won elsewhere show when the player comes
    /// back; while the tab stays enabled, the text stands still.
    /// </summary>
    protected override void OnEnabled() =>
        points.Text = $"{PPRankingService.GetTotalPP(GameConfig.PP_RANKING_TABLE_KEY)} PP";
}
