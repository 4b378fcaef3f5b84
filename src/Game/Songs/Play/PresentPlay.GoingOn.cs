using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>From one song to the next, after a song and in the middle of one.</summary>
public sealed partial class PresentPlay
{
    /// <summary>Before the last step.</summary>
    private (int Song, int Week) left;

    /// <summary>
    /// Goes on after a song, and into the next week of the story, which it opens. None when that was all there is to play;
    /// the last song of a list follows itself.
    /// </summary>
    public Song? GoOn()
    {
        left = (Index, Week);
        if (Start.OwnTracks != null)
        {
            ForgetChoices();
            return null;
        }
        Revivals = 0;
        var next = Step(1);
        bool isWeekOver = next == null || next.week > Week;
        if (IsStory && !Start.IsTryWeek && next?.week != Week)
            level.Story.LeaveBehind(Week);
        if (IsWeeklyEvent)
            level.LiveEvent.GoOnWith(isWeekOver ? null : next);
        if (isWeekOver && (IsWeeklyEvent || IsStory && Start.IsTryWeek))
            return null;
        if (next?.week > GameConfig.MAX_WEEK_SHOW_IN_GAME)
            return null;
        var song = Song;
        Week = song?.week ?? Week;
        return song;
    }

    /// <summary>The player would not wait for the next song: the one before it is the present one again.</summary>
    public void StepBack() => (Index, Week) = left;

    /// <summary>What was sung last means another song in a list that is entered now.</summary>
    public void ForgetSong() => Index = 0;

    /// <summary>None before the first.</summary>
    public Song? GoBack()
    {
        Revivals = 0;
        return Step(-1);
    }

    /// <summary>The score that is replayed counts no more.</summary>
    public Song? Repeat()
    {
        Revivals = 0;
        IsSwapped = Start.IsSwapped;
        if (IsStory)
            level.Score.TakeBack(DataTransaction.Instance.songScore);
        else
            BeginRun();
        var song = Song;
        if (song != null && Mode != GameMode.Cloud)
            Index = level.Songs.IndexOf(song.id);
        return song;
    }

    /// <summary>Jumps within a running game.</summary>
    internal void JumpTo(int index)
    {
        Index = index;
        keepSongIndex = true;
        GameStatic.Game?.ReloadScene();
    }

    /// <inheritdoc cref="JumpTo(int)"/>
    internal void JumpTo(string songId)
    {
        int index = level.Songs.IndexOf(songId);
        if (index >= 0)
        {
            JumpTo(index);
            return;
        }
        Index = 0;
        Log.Error("Can not find level id " + songId);
    }

    private Song? Step(int direction)
    {
        int index = Index + direction;
        if (index < 0 || index >= level.Songs.Listed.Count)
            return null;
        Index = index;
        var next = LikeThis(level.Songs.Listed[index].id);
        Start = Traits.HasSongOptions ? next with { Difficulty = null } : next;
        return Song;
    }
}
