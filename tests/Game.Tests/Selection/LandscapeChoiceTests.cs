/*
 * Covers the choice between falling and rising notes for songs in landscape. One test unlocks
 * through SongPurchase and looks at the stored progress. The other drives the
 * SelectGameNoteDirection widget, which takes its song and mode from Init and flips its direction
 * in SwapGameNote.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class LandscapeChoiceTests : GameTest
{
    private readonly Song song = new() { id = "song", hasNoteUpMode = true };

    [Fact]
    public void ASongThatIsOpenedIsOpenWithRisingNotesToo()
    {
        song.unlockType = 2;
        // Only the plain landscape mode is unlocked, yet the mode with rising notes has to count
        // as unlocked too.
        SongPurchase.Unlock(GameMode.FreePlayLandscape, song);
        Assert.True(LocalProgressStore.IsSongUnlocked(GameMode.FreePlayNoteUpLandscape, song));
    }

    [Fact]
    public void RisingNotesAreOpenedOnceForEachSongAndMode()
    {
        GameConfig.IS_LOCK_NOTE_UP = 1;
        GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 0;
        var canvas = new GameObject("canvas");
        var choice = SelectGameNoteDirection.Add(canvas, 40);
        var entry = canvas.Add(new GameLandscapeSongUI { gameMode = GameMode.FreePlayLandscape });
        choice.Init(song, entry);
        // The lock refuses this swap, so the direction stays as it was and the lock is still
        // shown.
        choice.SwapGameNote();
        Assert.Equal(
            (NoteDirection.UP_TO_DOWN, true),
            (choice.noteDirection, choice.iconNoteUpLock.IsActive)
        );
        song.SetNoteUpUnlocked(GameMode.FreePlayLandscape);
        choice.SwapGameNote();
        Assert.Equal(NoteDirection.DOWN_TO_UP, choice.noteDirection);
        choice.SwapGameNote();
        Assert.Equal(NoteDirection.UP_TO_DOWN, choice.noteDirection);
        // Init has to run again for this to be seen: a song without rising notes hides the whole
        // choice.
        song.hasNoteUpMode = false;
        choice.Init(song, entry);
        Assert.False(choice.GameObject.IsActive);
        var other = new Song { id = "other", hasNoteUpMode = true };
        // This unlock is stored by mode and id, not set on the song object, and Init has to find
        // it there.
        LocalProgressStore.SetSongOptionUnlocked(GameMode.FreePlayLandscape, "other", 1);
        choice.Init(other, entry);
        Assert.False(choice.iconNoteUpLock.IsActive);
    }
}
