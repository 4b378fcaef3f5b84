using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is seen when the player presses a lane.</summary>
public partial class GameController
{
    internal JudgementTexts JudgementTexts => field ??= new(this);
    internal TouchEffects TouchEffects => field ??= new(this);

    /// <param name="isSecond">The second tap area answers too.</param>
    public virtual void PlayTouchAnim(int lane, bool isSecond)
    {
        if (tapAreaController != null)
            tapAreaController.PlayTouchAnim(lane, false);
        else
            listTouchEffect.Tap(lane, -1);
        if (!isSecond)
            return;
        if (tapAreaController2 != null)
            tapAreaController2.PlayTouchAnim(lane, true);
        else
            listNoteTargetEffect.Tap(lane, 1);
    }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void PlayTouchAnimMiss(int lane, bool isSecond)
    {
        if (tapAreaController != null)
            tapAreaController.PlayMissAnim(lane, false);
        else
            listTouchEffect.PressInVain(lane);
        if (!isSecond)
            return;
        if (tapAreaController2 != null)
            tapAreaController2.PlayMissAnim(lane, true);
        else
            listNoteTargetEffect.PressInVain(lane);
    }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void StartLoopTouchAnim(int lane, bool isSecond)
    {
        if (tapAreaController != null)
            tapAreaController.StartLongTouchAnim(lane, false);
        else
            listTouchEffect.Hold(lane, -1);
        if (isSecond && tapAreaController2 != null)
            tapAreaController2.StartLongTouchAnim(lane, true);
        else if (isSecond)
            listNoteTargetEffect.Hold(lane, 1);
        if (SettingController.IsTouchEffectRepeatingEnable)
            StartLoopTouchEffect(lane, isSecond);
    }

    /// <inheritdoc cref="PlayTouchAnim"/>
    public virtual void StopLoopTouchAnime(int lane, bool isSecond)
    {
        if (tapAreaController != null)
            tapAreaController.EndLongTouchAnim(lane, false);
        else
            listTouchEffect.LetGo(lane);
        if (isSecond && tapAreaController2 != null)
            tapAreaController2.EndLongTouchAnim(lane, true);
        else if (isSecond)
            listNoteTargetEffect.LetGo(lane);
        if (SettingController.IsTouchEffectRepeatingEnable)
            StopLoopTouchEffect(lane, isSecond);
    }

    public virtual void StartLoopTouchEffect(int lane, bool isSecond) =>
        TouchEffects.Hold(lane, isSecond);

    public virtual void StopLoopTouchEffect(int lane, bool isSecond) =>
        TouchEffects.LetGo(lane, isSecond);

    /// <inheritdoc cref="TouchEffects.Burst"/>
    public virtual void addTouchEffect(
        BoxBase box,
        Vector2 position,
        int index,
        GameObject? template,
        bool isRemembered
    ) => TouchEffects.Burst(box, position, index, template, isRemembered);

    public ObjectPool GetTouchEffectPool(GameObject template) => TouchEffects.PoolOf(template);

    public virtual ImageAnimate[] GetListTouchEffect() => listTouchEffect;

    /// <summary>Judgements stand where no note comes from.</summary>
    public virtual bool IsWordAboveLine(BoxBase box) => box.isNoteDownToUp;

    /// <param name="template">None for the stage's own text.</param>
    public virtual TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template) =>
        JudgementTexts.Take(template);

    /// <inheritdoc cref="GetTextScoreBonusEffect"/>
    public ObjectPool GetTextScoreBonusEffectPool(GameObject? template) =>
        JudgementTexts.PoolOf(template);
}
