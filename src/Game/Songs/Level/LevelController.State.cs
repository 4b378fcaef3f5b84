using Lanternfall.Engine.Sound;
using Lanternfall.Game.Content;
using Lanternfall.Game.Events;

namespace Lanternfall.Game.Songs;

/// <summary>Where the player is among the songs, and how the present one is played.</summary>
public partial class LevelController
{
    private const int LongestTitle = 32;

    /// <summary>How the present song is played. Others read it under the names below; a new start replaces all of it.</summary>
    private SongStart start = new(GameMode.FreePlay);

    public GameMode gameMode { get; private set; }

    /// <summary>An index into the list of songs.</summary>
    public int currentSongId { get; internal set; }

    /// <summary>That of the present song, or the one that the player looks at. Counted anew in every run.</summary>
    public int currentWeek { get; set; }

    /// <summary>The live event whose songs are played; empty outside events.</summary>
    public string eventId { get; internal set; } = "";

    public EventLeaderboardService eventService { get; } = new();

    /// <summary>What the player has chosen for all songs. Those with a difficulty of their own leave it alone.</summary>
    public GameDifficulty usualDifficulty { get; private set; } = GameDifficulty.normal;

    public GameDifficulty gameDifficultMode => start.Difficulty ?? usualDifficulty;

    /// <summary>Revivals used in the current song.</summary>
    public int numRevival { get; private set; }

    /// <summary>When the player asked for the song, on the clock's real time.</summary>
    public double timeStartLoadGame { get; private set; }

    /// <inheritdoc cref="SongStart.Challenge"/>
    public GameMode gameModeChallenge => start.Challenge;

    /// <summary>The player sings the opponent's part.</summary>
    public bool isSwapCharacter { get; private set; }

    /// <inheritdoc cref="SongStart.IsFirstLower"/>
    public bool isSelectPlayer1 => start.IsFirstLower;

    /// <inheritdoc cref="SongStart.Singer"/>
    public int currentCharacterIndex => start.Singer;

    /// <inheritdoc cref="SongStart.PlaysItself"/>
    public bool isBotPlay => start.PlaysItself;

    /// <inheritdoc cref="SongStart.IsCustomised"/>
    public bool isCustomSong => start.IsCustomised;

    /// <inheritdoc cref="SongStart.From"/>
    public int startTimeCustom => start.From;

    /// <inheritdoc cref="SongStart.From"/>
    public int endTimeCustom => start.To;

    /// <inheritdoc cref="SongStart.OwnMusic"/>
    public AudioClip? customAudioClip => start.OwnMusic;

    /// <inheritdoc cref="SongStart.OwnTracks"/>
    public AudioClip? customInstAudioClip => start.OwnTracks?.Music;

    /// <inheritdoc cref="SongStart.OwnTracks"/>
    [Promised]
    public AudioClip? customVoiceAudioClip => start.OwnTracks?.Voice;

    /// <inheritdoc cref="SongStart.Shared"/>
    public CloudSong? selectedCloudSong => start.Shared;

    /// <inheritdoc cref="SongStart.IsTryWeek"/>
    public bool IsTryWeek => start.IsTryWeek;

    /// <summary>
    /// Such a song earns its share of the coins, and counts for nothing else. To the player's own music, it lasts as long as
    /// that.
    /// </summary>
    public bool IsPartOfSong => start is { From: > 0 } or { To: > 0 } or { OwnMusic: not null };

    /// <summary>None while there is no list.</summary>
    public Song? GetCurrentSong() =>
        gameMode == GameMode.Cloud && cloudSongLevelData is { } chart
            ? chart.GetSong()
            : Songs.Listed.ElementAtOrDefault(currentSongId);

    public Song? GetNextSong() => Songs.Listed.ElementAtOrDefault(currentSongId + 1);

    public Song? GetNextSongInCurrentWeek() =>
        GetNextSong() is { } next && next.week == GetCurrentSong()?.week ? next : null;

    /// <summary>What the current song pays: as much as usual, unless the catalogue says otherwise.</summary>
    public int GetSongCoins(int usual) =>
        GetCurrentSong()?.GetCoinBonus(gameDifficultMode) is { } own and not -1 ? own : usual;

    /// <summary>The name of what is sung: that of the player's file where the music is his own.</summary>
    public string SongTitle =>
        start.OwnMusic is { } own ? Shorten(own.Name) : GetCurrentSong()?.songName ?? "";

    /// <summary>There is one tap area for each lane.</summary>
    [Promised]
    public bool isSelectTapArea1 => true;

    /// <summary>Where fingers play a song that is sung on its side, from 1 to 4. It is remembered.</summary>
    public int tapAreaControlMode
    {
        get => World.Preferences.GetInt("tap_area_control_mode", 1);
        set
        {
            World.Preferences.SetInt("tap_area_control_mode", value);
            World.Preferences.Save();
        }
    }

    /// <summary>Files are often named by all that is known of their music.</summary>
    private static string Shorten(string name) =>
        name.Length <= LongestTitle
            ? name
            : string.Concat(name.EnumerateRunes().Take(LongestTitle)).TrimEnd() + "…";
}
