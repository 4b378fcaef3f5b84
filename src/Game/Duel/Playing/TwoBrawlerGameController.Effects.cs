/*
 * Animates the targets on the hit lines when a lane is tapped, pressed in vain or held. Each
 * method asks RowOf for the row of the half concerned, then uses its target controller if there is
 * one and its flipbooks otherwise. StopLoopTouchAnime ends what StartLoopTouchAnim began, so it
 * needs the same lane and half.
 */
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Duel;

/// <summary>Of the two rows of targets, only the one that was pressed answers.</summary>
public sealed partial class TwoBrawlerGameController
{
    public override void PlayTouchAnim(int lane, bool isSecond)
    {
        var (targets, flipbooks) = RowOf(isSecond);
        if (targets != null)
            targets.PlayTouchAnim(lane, isSecond);
        else
            flipbooks.Tap(lane, isSecond ? 1 : -1);
    }

    public override void PlayTouchAnimMiss(int lane, bool isSecond)
    {
        var (targets, flipbooks) = RowOf(isSecond);
        if (targets != null)
            targets.PlayMissAnim(lane, isSecond);
        else
            flipbooks.PressInVain(lane);
    }

    public override void StartLoopTouchAnim(int lane, bool isSecond)
    {
        var (targets, flipbooks) = RowOf(isSecond);
        if (targets != null)
            targets.StartLongTouchAnim(lane, isSecond);
        else
            flipbooks.Hold(lane, isSecond ? 1 : -1);
        // Comes on top of the row's own animation, whichever kind that is; the stop method asks
        // the same setting.
        if (SettingController.IsTouchEffectRepeatingEnable)
            StartLoopTouchEffect(lane, isSecond);
    }

    public override void StopLoopTouchAnime(int lane, bool isSecond)
    {
        var (targets, flipbooks) = RowOf(isSecond);
        if (targets != null)
            targets.EndLongTouchAnim(lane, isSecond);
        else
            flipbooks.LetGo(lane);
        if (SettingController.IsTouchEffectRepeatingEnable)
            StopLoopTouchEffect(lane, isSecond);
    }

    /// <summary>
    /// The second row is the upper half's. Targets can be null, so callers check them before
    /// falling back on the flipbooks.
    /// </summary>
    private (TapAreaController? Targets, ImageAnimate[] Flipbooks) RowOf(bool isSecond) =>
        isSecond
            ? (tapAreaController2, listNoteTargetEffect)
            : (tapAreaController, listTouchEffect);
}
