namespace Lanternfall.Game.Songs;

/// <summary>What the menus choose before a song, in any order, and what changes during one.</summary>
public partial class LevelController
{
    public void SetGameMode(GameMode mode)
    {
        if (gameMode == mode)
            return;
        if (IsEventMode())
            eventId = "";
        gameMode = mode;
        Songs.Update();
    }

    /// <summary>The songs of the present mode, played in another way.</summary>
    public void PlayListAs(GameMode mode) => gameMode = mode;

    /// <summary>For all songs from now on.</summary>
    public void ChooseDifficulty(GameDifficulty difficulty)
    {
        usualDifficulty = difficulty;
        start = start with { Difficulty = null };
    }

    /// <summary>The way into a song begins, which may need other files when it is harder.</summary>
    public void BeginLoading(GameDifficulty? difficulty)
    {
        timeStartLoadGame = Clock.RealTime;
        ExpectDifficulty(difficulty);
    }

    /// <summary>The next song will be so hard, but for what its start says.</summary>
    public void ExpectDifficulty(GameDifficulty? difficulty) =>
        start = start with { Difficulty = difficulty };

    public void CountRevival() => numRevival++;

    /// <summary>The singers change places in the middle of the song, until it is begun anew.</summary>
    public void SwapCharacter(bool isSwapped) => isSwapCharacter = isSwapped;

    /// <summary>What the player chose for one song is forgotten.</summary>
    public void ResetCustomSong() =>
        start = start with { PlaysItself = false, From = 0, To = 0, IsCustomised = false };

    /// <summary>The player is back among the menus: nothing is left of how he played.</summary>
    /// <returns>See <see cref="SongStart.BackTo"/>.</returns>
    public string LeaveSong()
    {
        var screen = start.BackTo;
        (start, isSwapCharacter) = (new(gameMode), false);
        return screen;
    }
}
