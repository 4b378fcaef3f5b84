using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

/// <summary>The stage of the week that the player looks at is loaded before he asks for it.</summary>
public partial class LevelController
{
    private const float SecondsOfLooking = 1;

    private Routine? preloading;

    /// <summary>The stage that was loaded ahead, and the song it belongs to.</summary>
    public GameObject? mapPreload { get; private set; }

    /// <inheritdoc cref="mapPreload"/>
    public string mapPreloadId { get; private set; } = "";

    /// <param name="playMusic">The week screen plays the music of the stage.</param>
    /// <param name="done">Told whether the stage is there.</param>
    public void LoadMapData(bool playMusic, Action<bool>? done)
    {
        if (Songs.OfWeek(currentWeek) is not [var song, ..])
        {
            done?.Invoke(true);
            return;
        }
        StopLoadingMapData();
        if (mapPreload.Exists() && mapPreloadId == song.id)
            Finish(playMusic, done);
        else
        {
            (mapPreload, mapPreloadId) = (null, "");
            preloading = StartRoutine(Preload(song, playMusic, done));
        }
    }

    /// <summary>For who leaves the week screen. A stage that is there already stays.</summary>
    public void StopLoadingMapData() => preloading?.Stop();

    /// <summary>The stage is good for one song. None for another one, and for one that is not played as usual.</summary>
    public GameObject? TakePreloadedMap(Song song)
    {
        var stage = mapPreload.OrNone();
        bool isMeant = mapPreloadId == song.id && gameDifficultMode == GameDifficulty.normal;
        (mapPreload, mapPreloadId) = (null, "");
        return isMeant ? stage : null;
    }

    private IEnumerator Preload(Song song, bool playMusic, Action<bool>? done)
    {
        yield return Wait.Seconds(SecondsOfLooking);
        if (song.isIncludeInBuild)
        {
            var path = "maps/" + song.id;
            var reading = World.Resources.Preload<Template>(path);
            yield return Wait.Until(() => reading.IsCompleted);
            mapPreload = World.Resources.Load<Template>(path)?.Object;
            mapPreloadId = song.id;
            // Who looks at all weeks would have all of their stages and songs in memory.
            World.FreeMemory(World.Screen.StageFolders);
        }
        Finish(playMusic, done);
    }

    private void Finish(bool playMusic, Action<bool>? done)
    {
        var map = mapPreload.OrNone();
        if (playMusic && WeekSelect.ins?.GameObject.IsActive == true)
            if (map?.Get<MapData>()?.musicInst is { } music)
                AudioManager2.Instance.PlayBGMusicTemp(music);
        done?.Invoke(map != null);
    }
}
