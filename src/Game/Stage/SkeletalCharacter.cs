using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>A character whose limbs are moved on their joints. A held note is one pose for as long as it lasts.</summary>
public sealed class SkeletalCharacter : Character
{
    private Skeleton skeleton = null!;

    protected override Bounds Body => skeleton.Bounds;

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
        ResetLongNoteTriggers();
        Take(Poses.SingLongEndOn(MapLane(lane)), lane, SingLongEnd);
    }

    public override void MissNote(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        animator?.SetTrigger(Poses.MissNoteOn(MapLane(lane)));
        skeleton.Color = colorChangeWhenMiss;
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

    public override void SetColor(SKColorF tint) => skeleton.Color = tint;

    public override void SetAlpha(float alpha) => skeleton.Color = skeleton.Color.WithAlpha(alpha);

    public override float GetAlpha() => skeleton.Color.Alpha;

    public override void SetSortingOrder(int order) => skeleton.SortingOrder = order;

    public override int GetSortingOrder() => skeleton.SortingOrder;

    protected override void OnWake()
    {
        color ??= new ColorKeyframe();
        skeleton = new Skeleton(GameObject);
    }

    protected override void OnFirstFrame()
    {
        skeleton.IsShown = GameConfig.IS_SHOW_CHARACTER > 0;
        ResetColor();
    }

    private void Take(string pose, int lane, Action<int> fallBack)
    {
        if (HasParameter(pose))
            animator!.SetTrigger(pose);
        else if (lane > 3)
            fallBack(lane & 3);
    }

    private void ResetColor() => skeleton.Color = color!.Color;
}
