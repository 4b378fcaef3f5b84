using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Town;

/// <summary>What an upright screen is about, for the stage beside it.</summary>
/// <param name="Song">Whose stage it is; none for the square of the town.</param>
/// <param name="End">How the song has just ended there, if it has.</param>
internal readonly record struct StageTopic(Song? Song, Outcome? End = null)
{
    /// <summary>Those whom the player has chosen to sing: a change shows at once.</summary>
    private readonly (string, string, string) guests = FindGuests();

    private static readonly string[] Results =
    [
        SceneController.SCENE_GAME_RESULT,
        SceneController.SCENE_CHALLENGE_GAME_RESULT,
    ];

    public static StageTopic Of(World world)
    {
        // Songs that players share have no stage of their own.
        if (LevelController.ins is not { gameMode: not GameMode.Cloud } level)
            return new(null);
        if (Results.Contains(world.Scenes.Active.Name))
            return new(level.GetCurrentSong(), FindEnd(DataTransaction.Instance));
        if (ModeSelectController.ins is not { } menu)
            return new(null);
        if (menu.storyScreen is { IsActive: true })
            return new(level.GetWeekSong(level.currentWeek).FirstOrDefault());
        if (menu.songScreen is { IsActive: true } songs)
            return new(songs.InChildren<FreePlayController>()?.ChosenSong);
        return new(null);
    }

    private static Outcome FindEnd(DataTransaction last) =>
        last.clearedWeek is { IsCelebrated: true } ? Outcome.Draw
        : last.IsWin() ? Outcome.Win
        : Outcome.Loss;

    private static (string, string, string) FindGuests()
    {
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        return (
            choices.GetInUseBoyfriend(),
            choices.GetInUseGirlfriend(),
            choices.GetInUseOpponent()
        );
    }
}
