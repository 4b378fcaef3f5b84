/*
 * Answers a pressed lane with what can be seen, and leaves the work to three helpers. TapAreas
 * animates the lanes, TouchEffects shows effects and keeps their pools, and JudgementTexts hands
 * out the texts for judgements. A held lane begins with StartLoopTouchAnim and ends with
 * StopLoopTouchAnime, which should get the same lane and side. Several methods are virtual, so a
 * derived game can answer differently.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is seen when the player presses a lane.</summary>
public partial class GameController
{
    /// <summary>
    /// Built on first use, since it needs the game itself, which a field initializer could not
    /// pass.
    /// </summary>
    internal JudgementTexts JudgementTexts => field ??= new(this);
    internal TouchEffects TouchEffects => field ??= new(this);

    /// <inheritdoc cref="TapAreas.Answer"/>
    public virtual void PlayTouchAnim(int lane, bool isSecond) =>
        TapAreas.Answer(isSecond, area => area.Tap(lane));

    /// <inheritdoc cref="TapAreas.Answer"/>
    public void PlayTouchAnimMiss(int lane, bool isSecond) =>
        TapAreas.Answer(isSecond, area => area.PressInVain(lane));

    /// <inheritdoc cref="TapAreas.Answer"/>
    public virtual void StartLoopTouchAnim(int lane, bool isSecond)
    {
        // The lane is always animated; the repeating effect on top of it depends on the player's
        // setting.
        TapAreas.Answer(isSecond, area => area.Hold(lane));
        if (SettingController.IsTouchEffectRepeatingEnable)
            StartLoopTouchEffect(lane, isSecond);
    }

    /// <inheritdoc cref="TapAreas.Answer"/>
    public virtual void StopLoopTouchAnime(int lane, bool isSecond)
    {
        // Mirrors the start: the lane is let go in any case, the effect only while the setting is
        // on.
        TapAreas.Answer(isSecond, area => area.LetGo(lane));
        if (SettingController.IsTouchEffectRepeatingEnable)
            StopLoopTouchEffect(lane, isSecond);
    }

    /// <summary>
    /// Does not look at the setting, so whoever calls this directly gets the effect even when it is
    /// switched off.
    /// </summary>
    public void StartLoopTouchEffect(int lane, bool isSecond) => TouchEffects.Hold(lane, isSecond);

    /// <summary>
    /// Ends what StartLoopTouchEffect began, again without asking the setting.
    /// </summary>
    public void StopLoopTouchEffect(int lane, bool isSecond) => TouchEffects.LetGo(lane, isSecond);

    /// <inheritdoc cref="TouchEffects.Burst"/>
    public void addTouchEffect(
        BoxBase box,
        Vector2 position,
        int index,
        GameObject? template,
        bool isRemembered
    ) => TouchEffects.Burst(box, position, index, template, isRemembered);

    [Promised]
    public ObjectPool GetTouchEffectPool(GameObject template) => TouchEffects.PoolOf(template);

    /// <summary>
    /// Gives the flipbooks of the falling tap area only.
    /// </summary>
    [Promised]
    public ImageAnimate[] GetListTouchEffect() => TapAreas.Falling.Flipbooks;

    /// <summary>Judgements stand where no note comes from.</summary>
    public virtual bool IsWordAboveLine(BoxBase box) => box.isNoteDownToUp;

    /// <param name="template">None for the stage's own text.</param>
    public virtual TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template) =>
        JudgementTexts.Take(template);

    /// <inheritdoc cref="GetTextScoreBonusEffect"/>
    public ObjectPool GetTextScoreBonusEffectPool(GameObject? template) =>
        JudgementTexts.PoolOf(template);
}
