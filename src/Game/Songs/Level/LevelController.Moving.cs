using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>From one song to the next, after a song and in the middle of one.</summary>
public partial class LevelController
{
    /// <summary>Before the last step.</summary>
    private (int Song, int Week) left;

    /// <summary>
    /// Goes on after a song, and into the next week of the story, which it opens. None when that was all there is to play;
    /// the last song of a list follows itself.
    /// </summary>
    public Song? NextSong()
    {
        left = (currentSongId, currentWeek);
        if (customInstAudioClip != null)
        {
            ResetCustomSong();
            return null;
        }
        numRevival = 0;
        var next = Step(1);
        if (IsStoryMode() && !IsTryWeek && next?.week != currentWeek)
            Story.LeaveBehind(currentWeek);
        var isWeekOver = next == null || next.week > currentWeek;
        if (IsStoryMode() && IsTryWeek && isWeekOver)
            return null;
        if (IsEventMode() && eventService.IsCurrentRegularEvent(eventId))
        {
            // Whoever leaves in mid-week goes on with this song.
            LocalProgressStore.SetEventSong(eventId, isWeekOver ? "" : next!.id);
            if (isWeekOver)
            {
                currentWeek++;
                Story.Reached = currentWeek;
                return null;
            }
        }
        if (next?.week > GameConfig.MAX_WEEK_SHOW_IN_GAME)
            return null;
        var song = GetCurrentSong();
        currentWeek = song?.week ?? currentWeek;
        return song;
    }

    /// <summary>The player would not wait for the next song: the one before it is the present one again.</summary>
    public void StepBack() => (currentSongId, currentWeek) = left;

    /// <summary>What was sung last means another song in a list that is entered now.</summary>
    public void ForgetSong() => currentSongId = 0;

    /// <summary>None before the first.</summary>
    public Song? PreviousSong()
    {
        numRevival = 0;
        return Step(-1);
    }

    /// <summary>The score that is replayed counts no more.</summary>
    public Song? ReplaySong()
    {
        numRevival = 0;
        isSwapCharacter = start.IsSwapped;
        if (IsStoryMode())
        {
            currentScore -= DataTransaction.Instance.songScore;
            weekScore -= DataTransaction.Instance.songScore;
        }
        else
            BeginRun();
        var song = GetCurrentSong();
        if (song != null && gameMode != GameMode.Cloud)
            currentSongId = Songs.IndexOf(song.id);
        return song;
    }

    /// <summary>Nothing needs to be done.</summary>
    public void EndSong() { }

    /// <summary>Jumps within a running game, here and below.</summary>
    [Promised]
    public static void ChangeLevel(int index) => ins?.JumpTo(index);

    [Promised]
    public static void NextLevel() => ins?.JumpTo(ins.currentSongId + 1);

    [Promised]
    public static void ChangeLevelId(string levelId) => ins?.JumpToSong(levelId);

    [Promised]
    public static void ChangeWeek(int week) =>
        ins?.JumpToSong(ins.Songs.OfWeek(week).FirstOrDefault()?.id ?? "");

    private Song? Step(int direction)
    {
        int index = currentSongId + direction;
        if (index < 0 || index >= Songs.Listed.Count)
            return null;
        currentSongId = index;
        var next = LikeThis(Songs.Listed[index].id);
        start = Traits.HasSongOptions ? next with { Difficulty = null } : next;
        return GetCurrentSong();
    }

    private void JumpToSong(string songId)
    {
        int index = Songs.IndexOf(songId);
        if (index >= 0)
        {
            JumpTo(index);
            return;
        }
        currentSongId = 0;
        Log.Error("Can not find level id " + songId);
    }

    private void JumpTo(int index)
    {
        currentSongId = index;
        keepSongIndex = true;
        GameStatic.Game?.ReloadScene();
    }
}
