using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Notes;

/// <summary>
/// In a battle: what both sides earn with a note, and what a miss costs. Each side has one place on the stage, over its
/// singer; a note further right shows further right there.
/// </summary>
public sealed class TapScoreCenterController : Component
{
    private const float Lane = 16;
    private static readonly TextStyle Points = TextStyle.Title with { Size = 30 };
    private static readonly TextStyle Words = Points with { Size = 22 };

    public List<TapScoreController> tapScoreControllers = [];
    public List<RewardScoreEffectController> playerRewardScoreEffectControllers = [];
    public List<RewardScoreEffectController> foeRewardScoreEffectControllers = [];

    /// <param name="theatre">The stage.</param>
    /// <param name="player">Where the player's points jump up, from its middle.</param>
    /// <param name="foe">The same for the other side.</param>
    internal static TapScoreCenterController Add(GameObject theatre, Vector2 player, Vector2 foe)
    {
        var made = new TapScoreCenterController();
        for (int i = 0; i < GameInputManager.Lanes; i++)
        {
            var shift = new Vector2((i - (GameInputManager.Lanes - 1) / 2f) * Lane, 0);
            made.playerRewardScoreEffectControllers.Add(AddReward(theatre, i, player + shift));
            made.foeRewardScoreEffectControllers.Add(AddReward(theatre, i, foe + shift));
            var loss = AddPlace(theatre, player + shift);
            made.tapScoreControllers.Add(
                loss.Add(new TapScoreController { lane = i, txtScore = AddPoints(loss) })
            );
        }
        return theatre.Add(made);
    }

    public void ShowScoreEffect(float points, int lane)
    {
        Clear(playerRewardScoreEffectControllers);
        Take(tapScoreControllers, lane)?.Show(points);
    }

    public void ShowPlayerBoxEffect(int lane, JudgementState state, int streak, float points)
    {
        Clear(tapScoreControllers);
        Take(playerRewardScoreEffectControllers, lane)?.Show(state, streak, points);
    }

    public void ShowFoeBoxEffect(int lane, JudgementState state, int streak, float points) =>
        Take(foeRewardScoreEffectControllers, lane)?.Show(state, streak, points);

    /// <summary>Only the newest is seen.</summary>
    private static T? Take<T>(List<T> popups, int lane)
        where T : ScorePopup
    {
        Clear(popups);
        return popups.Find(one => one.lane == lane);
    }

    private static void Clear<T>(List<T> popups)
        where T : ScorePopup
    {
        foreach (var one in popups)
            one.Hide();
    }

    private static RewardScoreEffectController AddReward(
        GameObject theatre,
        int lane,
        Vector2 position
    )
    {
        var place = AddPlace(theatre, position);
        var state = place.AddLabel("", Words, 150, 0.5f);
        state.Rectangle.AnchoredPosition = new(0, 28);
        return place.Add(
            new RewardScoreEffectController
            {
                lane = lane,
                txtBoxState = state,
                txtScore = AddPoints(place),
            }
        );
    }

    /// <summary>What jumps lies in something that stays.</summary>
    private static GameObject AddPlace(GameObject theatre, Vector2 position)
    {
        var place = new GameObject("place", theatre).Add<Rectangle>();
        place.SizeOffset = default;
        place.AnchoredPosition = position;
        var popup = new GameObject("points", place.GameObject);
        popup.Add<Rectangle>().SizeOffset = default;
        return popup;
    }

    private static Label AddPoints(GameObject place) => place.AddLabel("", Points, 120, 0.5f);
}
