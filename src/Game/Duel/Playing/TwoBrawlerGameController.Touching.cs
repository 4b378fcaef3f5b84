using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

/// <summary>A press means a note of the half that it is in.</summary>
public sealed partial class TwoBrawlerGameController
{
    public override bool IsPressLine(float x, float y) => true;

    public override Vector2? FindTouchedPoint(Vector2 touch) =>
        aside == null ? base.FindTouchedPoint(touch) : aside.FindPoint(touch);

    /// <summary>Where two play, a finger that slides is no press.</summary>
    public override bool IsMultiTouchEnabled() => false;

    public override Vector2 SnapToPerfectLine(Vector2 point) =>
        point with
        {
            Y = GetPerfectAreaPosition(DuelBoxFinder.IsUpper(point)).Y,
        };

    public override void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        box.Hit();
        lastTouchedBox = box;
    }

    /// <summary>A press beside all notes counts as a miss, unless a note of that half is about to be one.</summary>
    /// <param name="touched">What anybody has pressed in this frame: then nobody is blamed.</param>
    public override void HandleTouch(Vector2 point, List<GameObject> touched, bool isSlide)
    {
        var lanes = GetDefaultBoxPos(DuelBoxFinder.IsUpper(point), isOpponent: false);
        int lane = Array.IndexOf(lanes, lanes.MinBy(one => MathF.Abs(one.Position.X - point.X)));
        if (touched.Count == 0 && lane >= 0 && !BoxFinder.HasPassed(point))
            MissPressButton(lane, DuelBoxFinder.IsUpper(point));
    }

    private protected override BoxFinder MakeBoxFinder() => new DuelBoxFinder(this);
}
