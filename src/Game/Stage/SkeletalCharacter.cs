/*
 * Turns notes and beats into animator triggers, and tints the whole skeleton at once. Singing goes
 * through MapLane and Take, which picks the pose or falls back to a lower lane. The keyframe in
 * color holds the usual tint, which ResetColor brings back after a miss or a passing tint. While a
 * special animation plays, notes and beats change neither pose nor tint.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>A character whose limbs are moved on their joints. A held note is one pose for as long as it lasts.</summary>
public sealed class SkeletalCharacter : Character
{
    /// <summary>Whoever is given a place on a stage moves there before he is switched on.</summary>
    private Skeleton Skeleton => field ??= new(GameObject);

    protected internal override Bounds Body => Skeleton.Bounds;

    public override void Sing(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        Log.Info("Call Sing :: " + lane);
        Take(Poses.SingOn(MapLane(lane)), lane, Sing);
        ResetColor();
    }

    public override void SingLongStart(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        ResetLongNoteTriggers();
        Take(Poses.SingLongStartOn(MapLane(lane)), lane, SingLongStart);
        ResetColor();
    }

    public override void SingLongEnd(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        // The tint is left alone here, so that of a miss outlasts the end of a held note.
        ResetLongNoteTriggers();
        Take(Poses.SingLongEndOn(MapLane(lane)), lane, SingLongEnd);
    }

    public override void MissNote(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        animator?.SetTrigger(Poses.MissNoteOn(MapLane(lane)));
        // Stays until something calls ResetColor, such as the next Sing or Idle.
        Skeleton.Color = colorChangeWhenMiss;
    }

    public override void Idle(int bpm)
    {
        if (isPlayingSpecialAnimation)
            return;
        animator?.SetTrigger(Poses.Idle);
        SetBpm(bpm);
        ResetColor();
    }

    public override void SetColor(ColorKeyframe? keyframe)
    {
        if (keyframe == null)
            return;
        color = keyframe;
        ResetColor();
    }

    /// <summary>
    /// Leaves the keyframe as it is, so the next ResetColor undoes this tint.
    /// </summary>
    public override void SetColor(SKColorF tint) => Skeleton.Color = tint;

    public override void SetAlpha(float alpha) => Skeleton.Color = Skeleton.Color.WithAlpha(alpha);

    public override float GetAlpha() => Skeleton.Color.Alpha;

    public override void SetSortingOrder(int order) => Skeleton.SortingOrder = order;

    public override int GetSortingOrder() => Skeleton.SortingOrder;

    /// <summary>
    /// ResetColor relies on a keyframe being there; one that was set earlier is kept.
    /// </summary>
    protected override void OnWake() => color ??= new ColorKeyframe();

    protected override void OnFirstFrame()
    {
        Skeleton.IsShown = GameConfig.IS_SHOW_CHARACTER > 0;
        ResetColor();
    }

    /// <summary>
    /// Without a pose for lane 6, fallBack gets 6 &amp; 3 = 2 and maps that lane anew. Lanes 0 to 3
    /// fall back no further, which ends the recursion, and the pose stays as it was.
    /// </summary>
    private void Take(string pose, int lane, Action<int> fallBack)
    {
        if (HasParameter(pose))
            animator!.SetTrigger(pose);
        else if (lane > 3)
            fallBack(lane & 3);
    }

    private void ResetColor() => Skeleton.Color = color!.Color;
}
