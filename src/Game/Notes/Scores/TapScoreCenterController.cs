using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes.Input;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Notes.Scores;

/// <summary>In a battle: over each lane, what both sides earn with a note, and what a miss costs.</summary>
public sealed class TapScoreCenterController : Component
{
    private static readonly TextStyle Words = new(20, Palette.Glow, InterfaceFonts.Title);
    private static readonly TextStyle Points = new(27, Palette.Paper, InterfaceFonts.Title);

    public List<TapScoreController> tapScoreControllers = [];
    public List<RewardScoreEffectController> playerRewardScoreEffectControllers = [];
    public List<RewardScoreEffectController> foeRewardScoreEffectControllers = [];

    /// <param name="parent">Lies over the lanes; the popups stand in its middle.</param>
    /// <param name="lane">From one lane to the next, in units.</param>
    /// <param name="foe">How much higher the other side's points stand.</param>
    internal static TapScoreCenterController Add(GameObject parent, float lane, float foe)
    {
        var made = new TapScoreCenterController();
        for (int i = 0; i < GameInputManager.Lanes; i++)
        {
            float x = (i - (GameInputManager.Lanes - 1) / 2f) * lane;
            made.playerRewardScoreEffectControllers.Add(AddReward(parent, i, x, 0));
            made.foeRewardScoreEffectControllers.Add(AddReward(parent, i, x, foe));
            var loss = AddPlace(parent, x, 0);
            made.tapScoreControllers.Add(
                loss.Add(new TapScoreController { lane = i, txtScore = AddPoints(loss) })
            );
        }
        return parent.Add(made);
    }

    public void ShowScoreEffect(float points, int lane) =>
        Find(tapScoreControllers, lane)?.Show(points);

    public void ShowPlayerBoxEffect(int lane, JudgementState state, int streak, float points) =>
        Find(playerRewardScoreEffectControllers, lane)?.Show(state, streak, points);

    public void ShowFoeBoxEffect(int lane, JudgementState state, int streak, float points) =>
        Find(foeRewardScoreEffectControllers, lane)?.Show(state, streak, points);

    private static T? Find<T>(List<T> popups, int lane)
        where T : ScorePopup => popups.Find(one => one.lane == lane);

    private static RewardScoreEffectController AddReward(
        GameObject parent,
        int lane,
        float x,
        float y
    )
    {
        var place = AddPlace(parent, x, y);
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
    private static GameObject AddPlace(GameObject parent, float x, float y)
    {
        var place = new GameObject("place", parent).Add<Rectangle>();
        place.SizeOffset = default;
        place.AnchoredPosition = new(x, y);
        var popup = new GameObject("points", place.GameObject);
        popup.Add<Rectangle>().SizeOffset = default;
        return popup;
    }

    private static Label AddPoints(GameObject place) => place.AddLabel("", Points, 120, 0.5f);
}
