/*
 * Puts the looks that the player has chosen on the stage and its lanes. Each loading coroutine
 * waits for one entry of SkinKinds and hands it a callback, which stores the component of the worn
 * object where the game will look for it; an extra frame then passes. The touch effect and the
 * judgement words also reach the tap areas, and a row that does not exist is passed over.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Dresses the stage and its lanes in what the player has chosen.</summary>
public partial class GameController
{
    private bool isIntroLoaded;

    /// <summary>The look of the countdown.</summary>
    public virtual IEnumerator LoadIntroAsset(MapData stage)
    {
        // The flag is set only when a countdown was really worn, so a later call tries again after
        // one that brought nothing.
        if (isIntroLoaded)
            yield break;
        yield return SkinKinds.Countdowns.Wear(worn => stage.introAsset = worn.Get<IntroData>());
        isIntroLoaded = SkinKinds.Countdowns.IsWorn;
        yield return null;
    }

    public virtual IEnumerator LoadCustomTouchEffect()
    {
        yield return SkinKinds.TouchEffects.Wear(UseTouchEffect);
        yield return null;
    }

    public virtual IEnumerator LoadCustomComboText(MapData stage)
    {
        yield return SkinKinds.ComboTexts.Wear(worn => UseWords(worn, stage));
        yield return null;
    }

    public virtual IEnumerator LoadComboTextEachTurn()
    {
        var stage = mapData!;
        yield return SkinKinds.TurnTexts.Wear(worn =>
            stage.comboTextEachTurnEffect = worn.Get<ComboTextEffect>()
        );
        // The usual numbers are loaded only if neither the player nor the stage has brought any.
        stage.comboTextEachTurnEffect ??= World
            .Resources.Load<Template>(TurnNumberTemplate.Usual)
            ?.Object.Get<ComboTextEffect>();
        if (stage.comboTextEachTurnEffect is { } template)
        {
            var text = template.GameObject.Copy(stage.GameObject);
            text.Transform.LocalPosition = new(0, 1);
            text.Transform.LocalScale = Vector2.One;
            Combos.comboTextEffectEachTurn = text.Get<ComboTextEffect>()!;
            // A container of size zero shows nothing until something scales it up.
            Combos.comboTextEffectEachTurn.container.LocalScale = default;
            if (!SkinKinds.TurnTexts.IsWorn)
                Combos.comboTextEffectEachTurn.Match(stage.textScoreBonusEffect);
        }
        yield return null;
    }

    /// <summary>It is made when the player pauses for the first time; that must not take long.</summary>
    private void ReadPauseScreen()
    {
        if (Choices.GetCustomGamePause() is { Length: > 0 } id)
            World.Resources.Preload<Template>(Hud.PauseGameUI.Folder + id);
    }

    /// <summary>
    /// The stage and both note templates must share one effect, or short and long notes would
    /// answer a touch differently. An effect without a lane animation leaves the lanes' movements
    /// as they are.
    /// </summary>
    private void UseTouchEffect(GameObject effect)
    {
        mapData!.tapEffect = effect;
        boxSquareTemplate.Get<BoxBase>()!.touchEffectTemplate = effect;
        boxSquareLongTemplate.Get<BoxBase>()!.touchEffectTemplate = effect;
        if (effect.Get<TouchEffect>()?.laneAnimation is not { } movement)
            return;
        foreach (var area in new[] { ControllerOf(tTapArea), ControllerOf(tTapArea2) })
        foreach (var lane in area?.laneAnimators ?? [])
            lane.Animation = movement;
    }

    /// <summary>
    /// A worn object without the component changes nothing, so the stage keeps its own words.
    /// Otherwise the miss marks of both rows get the new word for a miss, too.
    /// </summary>
    private void UseWords(GameObject worn, MapData stage)
    {
        if (worn.Get<TextScoreBonusEffect>() is not { } words)
            return;
        stage.textScoreBonusEffect = words;
        JudgementTemplate.Fit(words, isNoteDownToUp);
        foreach (var area in new[] { tTapArea, tTapArea2 })
            area.OrNone()?.GameObject.Get<MissMarks>()?.Say(words.missWord);
    }
}
