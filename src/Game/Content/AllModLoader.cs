using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>
/// Leads one song over many stages. A few are kept ready ahead of the one that is shown, which stays until the next one is
/// there. A stage that the game does not have is passed over.
/// </summary>
public sealed class AllModLoader : Component
{
    private const float Fading = 0.1f;

    /// <summary>Files say how many are ready, and each may be as large as a stage can be.</summary>
    private const int MostReady = 10;

    /// <summary>In the order in which they are shown. The first one is there from the start.</summary>
    public List<TimingMap> listMapId = [];

    /// <summary>How many are ready, with the one that is shown.</summary>
    public int mapPoolSize = 5;

    /// <summary>Nothing is being read just now.</summary>
    public bool isLoadMapDone;
    public int currentMapIndex;
    public bool isChangingMap;

    private static GameController? Game => GameStatic.Game;

    public TimingMap? GetCurrentMap() => listMapId.ElementAtOrDefault(currentMapIndex);

    /// <summary>None after the last one.</summary>
    public TimingMap? GetNextMap() => listMapId.ElementAtOrDefault(currentMapIndex + 1);

    /// <summary>Brings the stage into the song, with those who sing on it.</summary>
    public void SetCurrentMap()
    {
        if (
            Game is not { mapData: { } shown } game
            || GetCurrentMap() is not { map: { } map } entry
        )
            return;
        Log.Info("All mod load map " + entry.mapId);
        LevelController.ins?.SharedSong.Stage = entry.mapId;
        var (position, scale) = (map.Transform.LocalPosition, map.Transform.LocalScale);
        map.SetParent(game.background);
        (map.Transform.LocalPosition, map.Transform.LocalScale) = (position, scale);
        if (map.Get<MapData>() is { } stage)
            HandOver(stage, shown);
        game.PutOnMapLayer(map);
        map.SetActive(true);
    }

    protected override void OnFirstFrame()
    {
        AlphaLoading.Instance.StartLoading(Fading);
        StartRoutine(LoadMaps(showLoading: true));
    }

    protected override void OnFrame()
    {
        if (isChangingMap || Game?.musicController is not { } clock)
            return;
        if (GetNextMap() is { map: not null } next && clock.GetCurrentTimePlay() > next.time)
            StartRoutine(ChangeToNextMap());
    }

    private static void HandOver(MapData stage, MapData shown)
    {
        shown.myPlayer = stage.myPlayer ?? shown.myPlayer;
        shown.opPlayer = stage.opPlayer ?? shown.opPlayer;
        shown.girlFriendPlayer = stage.girlFriendPlayer;
        shown.textScoreBonusEffect = stage.textScoreBonusEffect ?? shown.textScoreBonusEffect;
        shown.tapEffect = stage.tapEffect;
        shown.animCustomGameOver = stage.animCustomGameOver;
    }

    private IEnumerator LoadMaps(bool showLoading)
    {
        isLoadMapDone = false;
        int end = currentMapIndex + Math.Min(mapPoolSize, MostReady);
        for (int i = currentMapIndex; i < end && i < listMapId.Count; )
        {
            var entry = listMapId[i];
            yield return Load(entry, showLoading);
            if (entry.map == null)
                listMapId.RemoveAt(i);
            else
                i++;
        }
        isLoadMapDone = true;
        if (showLoading)
            AlphaLoading.Instance.EndLoading(Fading);
    }

    private IEnumerator Load(TimingMap entry, bool showLoading)
    {
        if (entry.map != null)
            yield break;
        if (showLoading)
            AlphaLoading.Instance.ShowCustomLoadingText(
                string.Format("Loading map {0} - progress {1}".Translated(), entry.mapId, 0)
            );
        var path = "maps/" + entry.mapId;
        var reading = World.Resources.Preload<Template>(path);
        yield return Wait.Until(() => reading.IsCompleted);
        if (World.Resources.Load<Template>(path)?.Object is not { } template)
            yield break;
        // Asleep until its time has come.
        GameObject.Build(
            entry.mapId,
            GameObject,
            holder =>
            {
                entry.map = template.Copy(holder);
                entry.map.SetActive(false);
            }
        );
    }

    private IEnumerator ChangeToNextMap()
    {
        isChangingMap = true;
        AlphaLoading.Instance.StartLoading(Fading);
        yield return Wait.Seconds(Fading);
        var (game, before) = (Game!, GetCurrentMap()?.map);
        game.RemoveTick(game.mapData!);
        currentMapIndex++;
        SetCurrentMap();
        before?.Destroy();
        game.AddTick(game.mapData!);
        // The notes go on: nobody can wait in the dark for the stages after this one.
        AlphaLoading.Instance.EndLoading(Fading);
        yield return LoadMaps(showLoading: false);
        isChangingMap = false;
    }
}
