using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Events;

namespace Lanternfall.Game.Songs;

public partial class LevelController
{
    private const int LongestTitle = 32;

    public GameMode gameMode;

    /// <summary>How a challenge is played.</summary>
    public GameMode gameModeChallenge;
    public GameDifficulty gameDifficultMode = GameDifficulty.normal;

    /// <summary>What the player has chosen for all songs. Those with a difficulty of their own leave it alone.</summary>
    public GameDifficulty usualDifficulty = GameDifficulty.normal;

    /// <summary>The songs of the current mode, in display order.</summary>
    public List<Song> listSong = [];

    /// <summary>An index into <see cref="listSong"/>.</summary>
    public int currentSongId;

    /// <summary>Counted anew in every run.</summary>
    public int currentWeek;

    /// <summary>Revivals used in the current song.</summary>
    public int numRevival;

    /// <summary>On the clock's real time.</summary>
    public double timeStartLoadGame;

    /// <summary>The player sings the opponent's part.</summary>
    public bool isSwapCharacter;

    /// <summary>With two players on one screen.</summary>
    public bool isSelectPlayer1 = true;
    public int currentCharacterIndex;
    public bool isSelectTapArea1 = true;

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

    /// <summary>The song plays itself; nothing is stored.</summary>
    public bool isBotPlay;

    /// <summary>The song is played with options that the player chose for it.</summary>
    public bool isCustomSong;

    /// <summary>The part of the song that the player chose, in seconds; 0 for what the song itself says.</summary>
    public int startTimeCustom;

    /// <inheritdoc cref="startTimeCustom"/>
    public int endTimeCustom;

    /// <summary>
    /// Such a song earns its share of the coins, and counts for nothing else. To the player's own music, it lasts as long as
    /// that.
    /// </summary>
    public bool IsPartOfSong => startTimeCustom > 0 || endTimeCustom > 0 || customAudioClip != null;

    /// <summary>The player's own music, to play in place of the song's.</summary>
    public AudioClip? customAudioClip;

    /// <summary>The name of what is sung: that of the player's file where the music is his own.</summary>
    public string SongTitle =>
        customAudioClip is { } own ? Shorten(own.Name) : GetCurrentSong()?.songName ?? "";

    /// <summary>The same in two tracks.</summary>
    public AudioClip? customInstAudioClip;

    /// <inheritdoc cref="customInstAudioClip"/>
    public AudioClip? customVoiceAudioClip;

    /// <summary>The live event whose songs are played; empty outside events.</summary>
    public string eventId = "";

    public EventLeaderboardService eventService { get; } = new();

    /// <summary>The stage that was loaded ahead, and the song it belongs to.</summary>
    public GameObject? mapPreload;

    /// <inheritdoc cref="mapPreload"/>
    public string mapPreloadId = "";

    /// <summary>The screen that the player was on, as the analytics name it.</summary>
    public string screenId = "";

    /// <inheritdoc cref="screenId"/>
    public string screenName = "";

    /// <summary>Files are often named by all that is known of their music.</summary>
    private static string Shorten(string name) =>
        name.Length <= LongestTitle
            ? name
            : string.Concat(name.EnumerateRunes().Take(LongestTitle)).TrimEnd() + "…";
}
