using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>What is being played, or chosen to be: which song of the list, in which way and how hard.</summary>
public sealed partial class PresentPlay(LevelController level)
{
    private const int LongestTitle = 32;

    /// <summary>None before the first scene that knows songs.</summary>
    public static PresentPlay? ins => LevelController.ins?.Play;

    /// <summary>How the song is played. A new start replaces all of it.</summary>
    public SongStart Start { get; internal set; } = new(GameMode.FreePlay);

    public GameMode Mode { get; private set; }

    /// <summary>An index into the list of songs.</summary>
    public int Index
    {
        get;
        internal set => (field, missing) = (value, null);
    }

    /// <summary>The song that the player has come from, if the present way to play lacks it.</summary>
    private string? missing;

    /// <summary>What he stays with when the list becomes another one.</summary>
    internal string SongToKeep => missing ?? Song?.id ?? "";

    /// <summary>That of the song, or the one that the player looks at. Counted anew in every run.</summary>
    public int Week { get; set; }

    /// <summary>The live event whose songs are played; empty outside events.</summary>
    public string EventId { get; internal set; } = "";

    /// <summary>What the player has chosen for all songs. Those with a difficulty of their own leave it alone.</summary>
    public GameDifficulty UsualDifficulty { get; private set; } = GameDifficulty.normal;

    public GameDifficulty Difficulty => Start.Difficulty ?? UsualDifficulty;

    /// <summary>The player sings the opponent's part.</summary>
    public bool IsSwapped { get; internal set; }

    /// <summary>Those that the song has used up.</summary>
    public int Revivals { get; private set; }

    /// <summary>When the player asked for the song, on the clock's real time.</summary>
    public double AskedAt { get; private set; }

    /// <summary>None while there is no list.</summary>
    public Song? Song =>
        Mode == GameMode.Cloud && level.SharedSong.Chart is { } chart
            ? chart.GetSong()
            : level.Songs.Listed.ElementAtOrDefault(Index);

    public Song? NextSong => level.Songs.Listed.ElementAtOrDefault(Index + 1);

    public Song? NextSongOfWeek => NextSong is { } next && next.week == Song?.week ? next : null;

    /// <summary>The name of what is sung: that of the player's file where the music is his own.</summary>
    public string Title => Start.OwnMusic is { } own ? Shorten(own.Name) : Song?.songName ?? "";

    /// <summary>
    /// Such a song earns its share of the coins, and counts for nothing else. To the player's own music, it lasts as long as
    /// that.
    /// </summary>
    public bool IsPart => Start is { From: > 0 } or { To: > 0 } or { OwnMusic: not null };

    public ModeTraits Traits => GameModes.Of(Mode);

    /// <summary>Those of the way in which a challenge is played.</summary>
    public ModeTraits PlayedTraits =>
        GameModes.Of(Mode == GameMode.Challenge ? Start.Challenge : Mode);

    public bool IsStory => Traits.StoryOf != null;

    public bool IsEvent => Mode == GameMode.EventMode;

    public bool IsPractice => Mode == GameMode.PracticeFreePlay;

    /// <summary>One that goes on from week to week, as the story does.</summary>
    public bool IsWeeklyEvent => IsEvent && level.eventService.IsCurrentRegularEvent(EventId);

    /// <summary>The songs of such an event bring points, and each leads back to it.</summary>
    public bool IsEventForPoints => IsEvent && !IsWeeklyEvent;

    /// <summary>A song that the player wins is the last one of its week.</summary>
    public bool EndsWeek => !Start.PlaysItself && IsStory && NextSong?.week != Song?.week;

    /// <summary>The songs of the story open for free play as they are played.</summary>
    public bool OpensSongs =>
        !Start.IsTryWeek && IsStory && GameConfig.CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE > 0;

    /// <summary>The player may put another song's music and chart on the stage.</summary>
    public bool TakesOtherMusic => !IsStory && Mode != GameMode.Challenge;

    /// <summary>The player can be asked whether he hears the music in time.</summary>
    public bool CanAskAboutLatency => !Traits.IsLandscape && Mode != GameMode.Food;

    public bool HasLuckyStars =>
        Traits.HasLuckyStars && RemoteConfig.IsOn(RemoteFeatureKey.LUCKY_STAR_BOOST_ITEM);

    /// <summary>What the song pays: as much as usual, unless the catalogue says otherwise.</summary>
    public int GetCoins(int usual) =>
        Song?.GetCoinBonus(Difficulty) is { } own and not -1 ? own : usual;

    public void SetMode(GameMode mode)
    {
        if (Mode == mode)
            return;
        if (IsEvent)
            EventId = "";
        Mode = mode;
        level.Songs.Update();
    }

    /// <summary>The list is another one now: the song has another place, or none until one comes that has it again.</summary>
    internal void StayWith(string id)
    {
        int place = level.Songs.IndexOf(id);
        Index = Math.Max(0, place);
        missing = place < 0 ? id : null;
    }

    /// <summary>The songs of the present way to play, played in another one.</summary>
    public void PlayListAs(GameMode mode) => Mode = mode;

    /// <summary>For all songs from now on.</summary>
    public void ChooseDifficulty(GameDifficulty difficulty)
    {
        UsualDifficulty = difficulty;
        Start = Start with { Difficulty = null };
    }

    /// <summary>The way into a song begins, which may need other files when it is harder.</summary>
    public void BeginLoading(GameDifficulty? difficulty)
    {
        AskedAt = level.World.Clock.RealTime;
        ExpectDifficulty(difficulty);
    }

    /// <summary>The next song will be so hard, but for what its start says.</summary>
    public void ExpectDifficulty(GameDifficulty? difficulty) =>
        Start = Start with { Difficulty = difficulty };

    public void CountRevival() => Revivals++;

    /// <summary>The singers change places in the middle of the song, until it is begun anew.</summary>
    public void Swap(bool isSwapped) => IsSwapped = isSwapped;

    /// <summary>What the player chose for one song is forgotten.</summary>
    public void ForgetChoices() =>
        Start = Start with { PlaysItself = false, From = 0, To = 0, IsCustomised = false };

    /// <summary>The player is back among the menus: nothing is left of how he played.</summary>
    /// <returns>See <see cref="SongStart.BackTo"/>.</returns>
    public string Leave()
    {
        var screen = Start.BackTo;
        (Start, IsSwapped) = (new(Mode), false);
        return screen;
    }

    /// <summary>Files are often named by all that is known of their music.</summary>
    private static string Shorten(string name) =>
        name.Length <= LongestTitle
            ? name
            : string.Concat(name.EnumerateRunes().Take(LongestTitle)).TrimEnd() + "…";
}
