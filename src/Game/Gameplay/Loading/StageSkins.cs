/*
 * Puts the player's chosen cosmetics onto a stage. Each Wear routine waits for one kind of skin
 * and, in a callback, writes what was worn into the stage, the note templates or the lanes, where
 * other gameplay code finds it. WearWords has to run before WearTurnText, because an unworn turn
 * text is matched to the judgement words that the stage has by then.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Dresses the stage and its lanes in what the player has chosen.</summary>
internal sealed class StageSkins(GameController game)
{
    private bool isCountdownWorn;

    /// <summary>Once in a scene.</summary>
    public IEnumerator WearCountdown(MapData stage)
    {
        if (isCountdownWorn)
            yield break;
        // The flag follows IsWorn, so a call that ended with nothing worn leaves it false and the
        // next call tries again.
        yield return SkinKinds.Countdowns.Wear(worn => stage.introAsset = worn.Get<IntroData>());
        isCountdownWorn = SkinKinds.Countdowns.IsWorn;
        yield return null;
    }

    public IEnumerator WearTouchEffect()
    {
        yield return SkinKinds.TouchEffects.Wear(UseTouchEffect);
        yield return null;
    }

    /// <summary>The words that judge a touch.</summary>
    public IEnumerator WearWords(MapData stage)
    {
        yield return SkinKinds.ComboTexts.Wear(worn => UseWords(worn, stage));
        yield return null;
    }

    /// <summary>The number that sums up a turn.</summary>
    public IEnumerator WearTurnText(MapData stage)
    {
        yield return SkinKinds.TurnTexts.Wear(worn =>
            stage.comboTextEachTurnEffect = worn.Get<ComboTextEffect>()
        );
        // Steps in when neither the skin nor the stage gave an effect, and also when the worn
        // object has no ComboTextEffect, since the callback then stores null.
        stage.comboTextEachTurnEffect ??= game
            .World.Resources.Load<Template>(TurnNumberTemplate.Usual)
            ?.Object.Get<ComboTextEffect>();
        if (stage.comboTextEachTurnEffect is { } template)
        {
            var text = template.GameObject.Copy(stage.GameObject);
            text.Transform.LocalPosition = new(0, 1);
            text.Transform.LocalScale = Vector2.One;
            var effect = text.Get<ComboTextEffect>()!;
            // Zero scale: the number stays invisible until something enlarges the container.
            effect.container.LocalScale = default;
            // A worn text keeps its own look; only the stage's or the usual one takes after the
            // judgement words.
            if (!SkinKinds.TurnTexts.IsWorn)
                effect.Match(stage.textScoreBonusEffect);
            game.Combos.comboTextEffectEachTurn = effect;
        }
        yield return null;
    }

    /// <summary>It is made when the player pauses for the first time; that must not take long.</summary>
    public void ReadPauseScreen()
    {
        var id = LocalStoreHub.Instance.GetPlayerDataStorage().GetCustomGamePause();
        if (id.Length > 0)
            game.World.Resources.Preload<Template>(Hud.PauseGameUI.Folder + id);
    }

    private void UseTouchEffect(GameObject effect)
    {
        // Set on the templates, so that notes copied from them afterwards carry the effect.
        game.mapData!.tapEffect = effect;
        game.boxSquareTemplate.Get<BoxBase>()!.touchEffectTemplate = effect;
        game.boxSquareLongTemplate.Get<BoxBase>()!.touchEffectTemplate = effect;
        // An effect without a lane animation leaves the lanes as they are.
        if (effect.Get<TouchEffect>()?.laneAnimation is not { } movement)
            return;
        foreach (var area in game.TapAreas.Both)
        foreach (var lane in area.Targets?.laneAnimators ?? [])
            lane.Animation = movement;
    }

    private void UseWords(GameObject worn, MapData stage)
    {
        // Without this component the stage keeps its own words, and the miss marks theirs.
        if (worn.Get<TextScoreBonusEffect>() is not { } words)
            return;
        stage.textScoreBonusEffect = words;
        JudgementTemplate.Fit(words, game.isNoteDownToUp);
        foreach (var area in game.TapAreas.Both)
            area.Row.OrNone()?.GameObject.Get<MissMarks>()?.Say(words.missWord);
    }
}
