using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Selection;

/// <summary>What is being played: the mode, its songs, the chosen one. The first scene brings it and it stays.</summary>
public partial class LevelController : Component
{
    private static LevelController? instance;

    /// <summary>The songs of the current mode, in display order.</summary>
    public List<Song> listSong = [];

    /// <summary>An index into <see cref="listSong"/>.</summary>
    public int currentSongId;
    public GameMode gameMode;
    public GameDifficulty gameDifficultMode = GameDifficulty.normal;

    /// <summary>The live event whose songs are played; empty outside events.</summary>
    public string eventId = "";

    static LevelController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static LevelController? ins => instance.OrNone();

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
