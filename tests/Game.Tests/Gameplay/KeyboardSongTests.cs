/*
 * Lets a KeyboardPlayer play a whole song in three modes and expects a combo as long as the number
 * of notes.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class KeyboardSongTests : SongTest
{
    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    [InlineData(GameMode.FreePlayShottingGame)]
    public void AWholeSongCanBePlayedByKeysAlone(GameMode mode)
    {
        Start(mode);
        var player = new KeyboardPlayer(Driver, Game);
        float end = Game.musicController!.GetTotalTimePlay() - 1;

        while (Music < end)
        {
            // Keys are reported before the frame that reads them; the other way round each press
            // would come a frame late.
            player.Look(Notes());
            Driver.Frame();
        }

        Assert.Equal(
            (0, 0, 0),
            (Game.Score.Tally.Miss, Game.Score.Tally.Bad, Game.Score.Tally.Cool)
        );
        int notes = Game.RankingPoints.Counted.notesSpawned;
        Assert.Equal((notes, notes), (Game.Score.Combo, Game.RankingPoints.Counted.maxCombo));
        // Guards against a song without holds.
        Assert.NotEqual(0, player.LongNotes);
    }
}
