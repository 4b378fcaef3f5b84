using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the stage shows and what it makes of the notes.</summary>
internal static class StageHooks
{
    public static ClipCalls<AnimationTool> AddStageHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .ObjectToGame("ChangeCustomGameOver", ChangeGameOver)
            .ObjectToGame("ChangeTextScoreBonusEffect_48", ChangeJudgementText)
            .AssetToGame<NoteMappingData>("MappingNote", MapNotes);

    private static void ChangeGameOver(GameController game, GameObject one)
    {
        if (game.mapData != null && one.Get<Animator>() is { } animation)
            game.mapData.animCustomGameOver = animation;
    }

    private static void ChangeJudgementText(GameController game, GameObject one)
    {
        if (game.mapData != null && one.Get<TextScoreBonusEffect>() is { } effect)
            game.mapData.textScoreBonusEffect = effect;
    }

    /// <summary>On a stage that the player has chosen for another song, its rules do not fit the notes.</summary>
    private static void MapNotes(GameController game, NoteMappingData rules)
    {
        if (game.StageChoice.IsOtherStage || game.mapData?.noteMappingData is not { } mapping)
            return;
        mapping.Merge(rules);
        game.musicController?.levelData.OrNone()?.ProcessData();
    }
}
