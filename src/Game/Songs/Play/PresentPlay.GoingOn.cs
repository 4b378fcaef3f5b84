using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Songs;

/// <summary>From one song to the next, after a song and in the middle of one, and into a live event and out again.</summary>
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
        if (IsStory && !Start.IsTryWeek && next?.week != Week)
            level.Story.LeaveBehind(Week);
        var isWeekOver = next == null || next.week > Week;
        if (IsStory && Start.IsTryWeek && isWeekOver)
            return null;
        if (IsEvent && !IsEventForPoints)
        {
            // Whoever leaves in mid-week goes on with this song.
            LocalProgressStore.SetEventSong(EventId, isWeekOver ? "" : next!.id);
            if (isWeekOver)
            {
                Week++;
                level.Story.Reached = Week;
                return null;
            }
        }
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

    /// <summary>Takes up the event that is played week by week.</summary>
    public void EnterEvent() => EnterEvent(level.eventService.currentRegularEvent?.eventId ?? "");

    public void EnterEvent(string id)
    {
        EventId = id;
        Mode = GameMode.EventMode;
        level.Songs.Update();
        Week = level.Story.Reached;
    }

    /// <summary>The player goes home after a song that he won. If it was the last one of its week, the week is done.</summary>
    public void KeepEventWeek()
    {
        if (IsEvent && !IsEventForPoints && NextSong?.week != Week)
            GoOn();
    }

    public void QuitEvent()
    {
        EventId = "";
        level.Catalogue.Event = null;
        ModeSelectController.preSubscene = "";
        Mode = GameMode.StoryMode;
        level.Songs.Update();
        Week = 0;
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
