using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.WordGame;

/// <summary>
/// Fires only while the player has nothing to sing: not when he sings the opponent's part, or another song on this stage.
/// </summary>
public sealed class RestTrigger : LogicTrigger
{
    /// <summary>Seconds that have to be left until his next note.</summary>
    public float seconds;

    /// <summary>What is played there is no quiet row of lanes.</summary>
    private static readonly GameMode[] BusyModes =
    [
        GameMode.TilesHopFreePlay,
        GameMode.FreePlayShottingGame,
        GameMode.CharacterTest,
        GameMode.CharacterTestV2,
        GameMode.TwoBrawler,
        GameMode.Food,
        GameMode.Online,
    ];

    public override void Trigger()
    {
        if (IsResting())
            base.Trigger();
    }

    private bool IsResting()
    {
        if (
            GameStatic.ins?.gameController.OrNone()
                is not { AreLanesParted: false, musicController: { } clock } game
            || LevelController.ins is { } level && BusyModes.Contains(level.gameMode)
        )
            return false;
        float now = clock.GetCurrentTimePlay();
        return clock
                .levelData.OrNone()
                ?.boxes.Exists(note =>
                    game.IsForPlayer(note) && note.end_time > now && note.start_time < now + seconds
                ) == false;
    }
}
