/*
 * Builds one popup per lane for the player's gains, the player's losses and the foe's gains, and
 * picks which of them is seen. Add creates them all under the two given objects and fills the
 * lists. Each Show method then hides what would overlap, finds the popup by its lane and hands it
 * the values. The player's gains and losses share one spot, so showing either kind clears the
 * other too.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Notes;

/// <summary>
/// In a battle: what both sides earn with a note, and what a miss costs. It hangs below the name of each side, so that nothing
/// covers who sings.
/// </summary>
public sealed class TapScoreCenterController : Component
{
    private const float LineHeight = 28;
    private static readonly TextStyle Points = TextStyle.Title with { Size = 26 };
    private static readonly TextStyle Words = Points with { Size = 19 };

    public List<TapScoreController> tapScoreControllers = [];
    public List<RewardScoreEffectController> playerRewardScoreEffectControllers = [];
    public List<RewardScoreEffectController> foeRewardScoreEffectControllers = [];

    /// <param name="player">What the player's points hang on.</param>
    /// <param name="foe">The same for the other side.</param>
    internal static TapScoreCenterController Add(
        GameObject owner,
        GameObject player,
        GameObject foe
    )
    {
        var made = new TapScoreCenterController();
        for (int i = 0; i < GameInputManager.Lanes; i++)
        {
            made.playerRewardScoreEffectControllers.Add(AddReward(player, i));
            made.foeRewardScoreEffectControllers.Add(AddReward(foe, i));
            // Losses get popups on the player's side only; the foe has none.
            var loss = AddPlace(player);
            made.tapScoreControllers.Add(
                loss.Add(new TapScoreController { lane = i, txtScore = AddPoints(loss) })
            );
        }
        return owner.Add(made);
    }

    public void ShowScoreEffect(float points, int lane)
    {
        // Take hides just the list it searches, so the gains that hang in the same spot have to be
        // cleared here.
        Clear(playerRewardScoreEffectControllers);
        Take(tapScoreControllers, lane)?.Show(points);
    }

    public void ShowPlayerBoxEffect(int lane, JudgementState state, int streak, float points)
    {
        Clear(tapScoreControllers);
        Take(playerRewardScoreEffectControllers, lane)?.Show(state, streak, points);
    }

    /// <summary>
    /// The foe's popups hang on their own object, so the player's two lists are left alone.
    /// </summary>
    public void ShowFoeBoxEffect(int lane, JudgementState state, int streak, float points) =>
        Take(foeRewardScoreEffectControllers, lane)?.Show(state, streak, points);

    /// <summary>Only the newest is seen.</summary>
    private static T? Take<T>(List<T> popups, int lane)
        where T : ScorePopup
    {
        // Hiding comes before the search, so the old popup goes even when no popup has this lane,
        // or when Show then returns early, as it does for BAD or for 0 points.
        Clear(popups);
        return popups.Find(one => one.lane == lane);
    }

    private static void Clear<T>(List<T> popups)
        where T : ScorePopup
    {
        foreach (var one in popups)
            one.Hide();
    }

    private static RewardScoreEffectController AddReward(GameObject sign, int lane)
    {
        // The word's label is created before the points' label, as initializers run from top to
        // bottom, so it is added to the row first.
        var place = AddPlace(sign);
        return place.Add(
            new RewardScoreEffectController
            {
                lane = lane,
                txtBoxState = place.AddLabel("", Words),
                txtScore = AddPoints(place),
            }
        );
    }

    /// <summary>What jumps lies in something that stays.</summary>
    private static GameObject AddPlace(GameObject sign)
    {
        // Two nested objects are needed because Jump sets the popup's own y to 0 and moves it from
        // there. The outer one keeps the offset of -28 / 2 = -14 below the name, which would be
        // lost if the popup carried it itself.
        var place = new GameObject("place", sign).Add<Rectangle>();
        place.Place(Anchor.Bottom, new(0, -LineHeight / 2), default);
        var popup = new GameObject("points", place.GameObject);
        popup.Add(new Row { Spacing = new(6, 0), Align = new(0.5f) });
        popup.Transform.Rectangle!.SizeOffset = new(0, LineHeight);
        popup.Transform.Rectangle.FitWidth = true;
        return popup;
    }

    private static Label AddPoints(GameObject place) => place.AddLabel("", Points);
}
