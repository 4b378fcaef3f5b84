using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Plays any song at once, fetched anew, in the mode that was played last. It outlives the songs.</summary>
public sealed class TestMap : SceneController
{
    private static TestMap? instance;

    /// <summary>The song to be tested. Without one, the stage of the scene is hidden.</summary>
    public string testSong = "";

    /// <summary>None for the first active one of the scene.</summary>
    public MapData? mapData;
    public GameDifficulty gameDifficultMode = GameDifficulty.normal;

    private Scene? left;

    static TestMap() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one that woke last.</summary>
    public static TestMap? Instance => instance.OrNone();

    /// <summary>Does nothing for a song that the catalogue does not have.</summary>
    [Promised]
    public void Test(string songId) => Test(LevelController.ins?.Songs.Find(songId));

    public void Test(Song? song)
    {
        if (song == null || LevelController.ins is not { } level)
            return;
        GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA = -1;
        level.Catalogue.Main?.ClearExpiredSongAssets();
        // Other scenes take the mark with them that the player is on his way out.
        if (left != World.Scenes.Active)
            isChangingScene = false;
        left = World.Scenes.Active;
        StartRoutine(
            PrepareAndStartSong(
                song,
                new(level.Play.Mode, song.id) { Difficulty = gameDifficultMode, GoesOn = true }
            )
        );
    }

    protected override void OnWake()
    {
        instance = this;
        GameObject.KeepAcrossScenes();
        if (testSong != "")
            return;
        mapData ??= World.FindFirst<MapData>();
        mapData?.GameObject.SetActive(false);
    }

    /// <summary>It has no parts that could be open.</summary>
    protected override void OnFirstFrame() { }
}
