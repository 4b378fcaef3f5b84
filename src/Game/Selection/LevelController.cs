using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Selection;

/// <summary>What is being played: the mode, its songs, the chosen one. The first scene brings it and it stays.</summary>
public partial class LevelController : Component
{
    private static LevelController? instance;

    /// <summary>The songs of the current mode, in display order.</summary>
    public List<Song> listSong = [];

    /// <summary>A song is new when it came into the catalogue on this day or later.</summary>
    public DateTime NewSongCreatedDate;

    /// <summary>An index into <see cref="listSong"/>.</summary>
    public int currentSongId;
    public GameMode gameMode;
    public GameDifficulty gameDifficultMode = GameDifficulty.normal;

    /// <summary>The player sings the opponent's part.</summary>
    public bool isSwapCharacter;

    /// <summary>The song plays itself; nothing is stored.</summary>
    public bool isBotPlay;

    /// <summary>With two players on one screen.</summary>
    public bool isSelectPlayer1 = true;

    /// <summary>The part of the song that the player chose, in seconds; 0 for what the song itself says.</summary>
    public int startTimeCustom;

    /// <inheritdoc cref="startTimeCustom"/>
    public int endTimeCustom;

    /// <summary>The player's own music, to play in place of the song's.</summary>
    public AudioClip? customAudioClip;

    /// <summary>The chart of the cloud song that is played.</summary>
    public LevelData? cloudSongLevelData;

    /// <summary>The live event whose songs are played; empty outside events.</summary>
    public string eventId = "";

    static LevelController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static LevelController? ins => instance.OrNone();

    public string gameDifficultyText => GetDifficultyText(gameDifficultMode);

    /// <summary>In a chord, no shadows sing.</summary>
    public bool IsIgnnoreSubCharacterInMap => gameMode == GameMode.Food;

    /// <summary>What the names of charts and stages end in; hell shares those of hard.</summary>
    public static string GetDifficultyText(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => "-easy",
            GameDifficulty.hard or GameDifficulty.hell => "-hard",
            _ => "",
        };

    protected override void OnWake()
    {
        if (ins != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
    }
}
