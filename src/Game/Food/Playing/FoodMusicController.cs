/*
 * Plays a shortened song. Init prepares the chart and lets CutHelping end it where a turn of the
 * player is over; CheckEndSong then fades the music out towards that end, and LoadMusic restores
 * the volume for the next song.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>Every dish holds a helping of its song: from its start to the end of one of the player's turns.</summary>
public sealed class FoodMusicController : MusicController
{
    /// <summary>In seconds. The music is gone when it ends.</summary>
    private const float RingingOut = 1.5f;

    public override void Init(Song song, GameController gameController)
    {
        song.LogInfo();
        this.gameController = gameController;
        currentSong = new Song(song);
        ApplyCustomTimeRange(song);
        PrepareChart(song);
        // Needs the chart from PrepareChart, and sets the end on the new Song made above, not on
        // the one passed in.
        CutHelping();
        resetData();
        limitRound = 10;
        TakeTempo(levelData!);
    }

    public override void LoadMusic(Song song)
    {
        SetLevel(1);
        base.LoadMusic(song);
    }

    public override bool CheckEndSong()
    {
        float left = currentSong.endTime - GetCurrentTimePlay();
        // With 0.75 seconds left the level is 0.5; past the end it stays at 0. Without an end time
        // nothing fades.
        if (currentSong.endTime > 0 && left < RingingOut)
            SetLevel(Math.Max(0, left / RingingOut));
        return base.CheckEndSong();
    }

    private void CutHelping()
    {
        float least = currentSong.startTime + GameConfig.TIME_FOOD_SONG;
        var notes = levelData!.boxes;
        // Finds the first neighbours in the list where the player's note is followed by a rival's
        // that starts after the least time. Without such a pair both are null and the song stays
        // whole.
        var (last, next) = notes
            .Zip(notes.Skip(1))
            .FirstOrDefault(pair =>
                pair.First.mustHitSection
                && !pair.Second.mustHitSection
                && pair.Second.start_time > least
            );
        if (next == null)
            return;
        levelData.EndWith(last.start_time);
        // The fade thus begins just as the last note ends.
        currentSong.endTime = last.end_time + RingingOut;
    }

    private void SetLevel(float level)
    {
        musicPlayer?.SetVolume(0, level);
        musicPlayer?.SetVolume(1, level);
    }
}
