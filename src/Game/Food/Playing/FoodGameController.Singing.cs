/*
 * Takes a tap on a dish to a song that is ready to play. OnDiskClicked either feeds the player or
 * calls OpenDisk, which claims the dish as currentDisk and has EnsureSongMap fetch the map before
 * LoadMapData builds the stage. The Load and Setup overrides are steps of that routine and rely on
 * currentDisk and mapData being set. Health is carried over from one song to the next by
 * KeepHealth.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>From a tap on a dish to its song.</summary>
public sealed partial class FoodGameController
{
    public void OnDiskClicked(Disk disk)
    {
        if (!StageShow.IsOver)
            return;
        // During a song a dish with food goes to OpenDisk too, which turns it down because canOpen
        // is false.
        if (disk.hasFood && gameState is not (GameState.PLAYING or GameState.PAUSE))
            EatFood(disk);
        else
            OpenDisk(disk);
    }

    public override IEnumerator LoadMapData(Song song)
    {
        Loading.Begin();
        StageShow.Begin();
        // Asked before SetupTapAreas touches the lanes; later the answer would no longer tell a
        // first song from the next.
        bool isFirst = !TapAreas.Falling.Row.Exists();
        var reading = AssetDeliveryDownload.Instance.PreloadMap(song);
        yield return Wait.Until(() => reading.IsCompleted);
        if (AssetDeliveryDownload.Instance.GetMap(song) is not { } template)
        {
            SongLoading.Fail(song);
            yield break;
        }
        // The kitchen still moves, and would stumble if all of a song were made in one frame.
        yield return null;
        // A copy, because PutSongAway destroys the stage while the template may serve again.
        var stage = mapData = template.Copy(background).Get<MapData>()!;
        OnMapInstantiated(stage);
        stage.GameObject.SetActive(false);
        JudgementTexts.Place(stage);
        Loading.ReadMusic(song);
        yield return LoadMyPlayer(null);
        yield return LoadGFPlayer(null);
        yield return LoadOPPlayer(null);
        yield return SetupTapAreas();
        yield return Skins.WearTouchEffect();
        AddTick(stage);
        LoadCustomCharacterHealthBar(stage.myPlayer, stage.opPlayer);
        // The bar outlives the song, so without clearing, PreGameOver would be added once more
        // with each one.
        healthBar!.onDie.Clear();
        healthBar.onDie.Add(PreGameOver);
        SetupCustomTimeBar();
        SongLoading.ListenToChart(stage);
        Loading.PrepareLanes();
        // Before KeepHealth, which takes the bar's maximum from the Health.Most set here.
        LoadDifficultyConfig(Level.Play.Difficulty);
        KeepHealth(stage, isFirst);
        yield return kitchen.BecomeStage(currentDisk!);
        OnStartAnimationFinished();
        gameUI!.UpdateScoreInfo();
        Loading.Finish();
    }

    /// <summary>The stage brings its music, its notes and its rival; the kitchen is where they are sung.</summary>
    public override void OnMapInstantiated(MapData stage)
    {
        // The stage's own food wins over the default ones. It stays null without a rival, and
        // PutSongAway then just closes the dish.
        var food = stage.food ??= GetFood(listFoodDefault, stage);
        currentDisk!.food = food;
        // The speed loses its fraction: 1.8 adds 1, just as 1.0 does.
        food?.health = GetFoodHealth();
        stage.listLoseAnimation = [videoPlayerEndGame];
        stage.listEndAnimation = [];
        stage.listStartAnimation = [];
        // A wrong press costs 1 and the rival takes nothing.
        stage.hpReduceWhenPressWrong = 1;
        stage.enemyDamage = 0;
    }

    public override IEnumerator LoadMyPlayer(MapData? donor)
    {
        mapData!.myPlayer = defaultPlayer;
        yield return null;
    }

    public override IEnumerator LoadOPPlayer(MapData? donor)
    {
        // Without a rival nothing is served, and the song goes on loading.
        if (mapData!.opPlayer.OrNone() is { } rival)
            kitchen.Serve(rival, currentDisk!, musicController!);
        yield return null;
    }

    /// <summary>Those of the last song go first.</summary>
    public override IEnumerator SetupTapAreas()
    {
        TapAreas.Falling.Remove();
        // Back to what initGame stored, before the base method runs, so that notes of an earlier
        // stage are not carried over.
        boxSquareTemplate = boxSquareTemplateDefault;
        boxSquareLongTemplate = boxSquareLongTemplateDefault;
        yield return base.SetupTapAreas();
    }

    private void OpenDisk(Disk disk)
    {
        // Turns down a tap while another dish has its song, and on a dish that is open, holds food
        // or was dealt no song.
        if (currentDisk != null || !disk.canOpen || disk.song is not { } song)
            return;
        if (song.id == Song.TutorialId)
        {
            DebugLog.Log(
                "Attempted to open disk with tutorial song in FOOD mode, selecting another song"
            );
            // With no other song listed, the lesson itself is played.
            disk.song = song = new Song(FirstSong ?? song);
        }
        // Claimed before any waiting: a second tap during the download or the advertisement is
        // refused, and LoadMapData needs the dish.
        currentDisk = disk;
        kitchen.LiftCover(disk);
        disk.OpenAnim();
        // Revivals and score are those of the whole run.
        Level.Play.Begin(
            new(GameMode.Food, song.id)
            {
                Difficulty = Level.Play.Difficulty,
                GoesOn = true,
                Revivals = Level.Play.Revivals,
            }
        );
        songID = song.id;
        StartRoutine(
            EnsureSongMap(song, () => AdsManager.GoOnAfterAd(() => StartRoutine(LoadMapData(song))))
        );
    }

    /// <summary>
    /// Calls back at once for a song in the build, otherwise only when the map is loaded after the
    /// download. The loading screen is ended on success and failure alike.
    /// </summary>
    private static IEnumerator EnsureSongMap(Song song, Action callback)
    {
        if (song.isIncludeInBuild)
        {
            callback();
            yield break;
        }
        SceneLoading.Instance.StartLoading();
        var stages = AssetDeliveryDownload.Instance;
        yield return stages.CheckAndDownloadMap(song, true, false, null);
        if (stages.IsLoaded(song))
            callback();
        else
            DownloadSongFailPopup(song);
        SceneLoading.Instance.EndLoading();
    }

    /// <summary>It goes on from song to song.</summary>
    private void KeepHealth(MapData stage, bool isFirst)
    {
        var bar = healthBar!;
        float health = bar.currentHealth;
        if (isFirst)
            stage.maxHealth = -1;
        // Reset may change the health, so it is read before and written back after: who comes with
        // 35 starts the song with 35.
        bar.Reset(stage);
        bar.currentHealth = health;
        // Set once; later songs leave the maximum to Reset.
        if (isFirst)
            bar.MAX_HEALTH = Health.Most;
        bar.UpdateBar(true);
    }
}
