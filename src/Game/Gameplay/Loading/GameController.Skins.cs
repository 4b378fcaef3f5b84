using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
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
        if (isIntroLoaded)
            yield break;
        if (GameConfig.COUNT_DOWN_START_GAME_ENABLE >= 1 && Choices.HasCustomCountdown())
        {
            yield return Wear(
                CustomObjectCacheManager.Instance.countDownStartGame,
                SelectedCountDownStartGameResource.Instance.GetCountDownStartGame(),
                worn => stage.introAsset = worn.Get<IntroData>()
            );
            isIntroLoaded = true;
        }
        yield return null;
    }

    public virtual IEnumerator LoadCustomTouchEffect()
    {
        if (GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE >= 1 && Choices.HasCustomTouchEffect())
            yield return Wear(
                CustomObjectCacheManager.Instance.touchEffect,
                SelectedTouchEffectResource.Instance.GetCustomTouchEffect(),
                UseTouchEffect
            );
        yield return null;
    }

    public virtual IEnumerator LoadCustomComboText(MapData stage)
    {
        if (GameConfig.CUSTOM_COMBO_TEXT_ENABLE >= 1 && Choices.HasCustomComboText())
            yield return Wear(
                CustomObjectCacheManager.Instance.comboText,
                SelectedComboTextResource.Instance.GetCustomComboText(),
                worn => UseWords(worn, stage)
            );
        yield return null;
    }

    public virtual IEnumerator LoadComboTextEachTurn()
    {
        var stage = mapData!;
        bool isChosen =
            GameConfig.CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE >= 1
            && Choices.HasCustomComboTextEachTurn();
        if (isChosen)
            yield return Wear(
                CustomObjectCacheManager.Instance.comboTextEachTurn,
                SelectedComboTextEachTurnResource.Instance.GetCustomComboTextEachTurn(),
                worn => stage.comboTextEachTurnEffect = worn.Get<ComboTextEffect>()
            );
        stage.comboTextEachTurnEffect ??= World
            .Resources.Load<Template>(TurnNumberTemplate.Usual)
            ?.Object.Get<ComboTextEffect>();
        if (stage.comboTextEachTurnEffect is { } template)
        {
            var text = template.GameObject.Copy(stage.GameObject);
            text.Transform.LocalPosition = new(0, 1);
            text.Transform.LocalScale = Vector2.One;
            Combos.comboTextEffectEachTurn = text.Get<ComboTextEffect>()!;
            Combos.comboTextEffectEachTurn.container.LocalScale = default;
            if (!isChosen && stage.textScoreBonusEffect is { turnDigits.Count: > 0 } words)
                Combos.comboTextEffectEachTurn.numSpritesSource = words.turnDigits;
        }
        yield return null;
    }

    /// <summary>It is made when the player pauses for the first time; that must not take long.</summary>
    private void ReadPauseScreen()
    {
        if (Choices.GetCustomGamePause() is { Length: > 0 } id)
            World.Resources.Preload<Template>(Hud.PauseGameUI.Folder + id);
    }

    /// <summary>Gives a template to whoever wears it: at once when it was loaded before, or else when it comes.</summary>
    protected static IEnumerator Wear(
        GameObject? loaded,
        IEnumerator loading,
        Action<GameObject> use
    )
    {
        if (loaded != null)
        {
            use(loaded);
            yield break;
        }
        foreach (var step in loading.Steps())
        {
            if (step is LoadedObjectResult { Object: GameObject found })
                use(found);
            yield return step;
        }
    }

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
