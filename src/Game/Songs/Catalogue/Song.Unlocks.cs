using System.Collections.Immutable;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>What the player may do with the song, and what it costs.</summary>
public sealed partial class Song
{
    /// <summary>They can be sung as the opponent from the start.</summary>
    internal static readonly ImmutableArray<string> OpenToOpponents = [TutorialId, "marrowbeat"];

    /// <summary>New songs are open to everybody.</summary>
    [Promised]
    public bool IsNewSongLocked => false;

    /// <summary>Rising notes can always be chosen unless the configuration locks them.</summary>
    public bool IsNoteUpUnlocked(GameMode mode) =>
        GameConfig.IS_LOCK_NOTE_UP < 1 || IsOn(NoteUpKey(mode));

    public void SetNoteUpUnlocked(GameMode mode) => SwitchOn(NoteUpKey(mode));

    /// <summary>The same for singing the opponent's part.</summary>
    public bool IsSwapCharacterUnlocked() =>
        GameConfig.IS_LOCK_SWAP_CHARACTER < 1 || IsOn(SwapKey) || OpenToOpponents.Contains(id);

    public void SetSwapCharacterUnlocked() => SwitchOn(SwapKey);

    /// <summary>In coins.</summary>
    public int GetNumCoinUnlock() =>
        NumCoinUnlockRuntime == NotSold
            ? GameConfig.NUM_COIN_UNLOCK_EACH_SONG
            : NumCoinUnlockRuntime;

    /// <summary>How long the song still counts as fresh; zero for a song without a date.</summary>
    [Promised]
    public TimeSpan GetNewSongLockRemaining()
    {
        if (CreatedDate == DateTime.MinValue)
            return TimeSpan.Zero;
        var left = CreatedDate.AddDays(GameConfig.NEW_SONG_LOCK_DAYS) - GameTimeUtils.Now;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    private string SwapKey => "IsUnlockChar2" + id;

    private static bool IsOn(string key) => World.Current.Preferences.GetInt(key) > 0;

    private static void SwitchOn(string key)
    {
        World.Current.Preferences.SetInt(key, 1);
        World.Current.Preferences.Save();
    }

    private string NoteUpKey(GameMode mode) =>
        (mode == GameMode.FreePlay ? "" : mode + "-") + "unlock-note_up-" + id;
}
