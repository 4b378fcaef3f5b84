using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is seen when the player presses a lane.</summary>
public partial class GameController
{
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
        TapAreas.Answer(isSecond, area => area.Hold(lane));
        if (SettingController.IsTouchEffectRepeatingEnable)
            TouchEffects.Hold(lane, isSecond);
    }

    /// <inheritdoc cref="TapAreas.Answer"/>
    public virtual void StopLoopTouchAnime(int lane, bool isSecond)
    {
        TapAreas.Answer(isSecond, area => area.LetGo(lane));
        if (SettingController.IsTouchEffectRepeatingEnable)
            TouchEffects.LetGo(lane, isSecond);
    }

    /// <summary>Judgements stand where no note comes from.</summary>
    public virtual bool IsWordAboveLine(BoxBase box) => box.isNoteDownToUp;

    /// <param name="template">None for the stage's own text.</param>
    public virtual TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template) =>
        JudgementTexts.Take(template);
}
