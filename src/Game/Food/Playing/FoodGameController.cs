using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>
/// A run through songs that nobody has chosen. Under every cover there is one; whoever sang it turns into food, and nothing but
/// food gives health. The run lasts as long as that does.
/// </summary>
public sealed partial class FoodGameController : GameController
{
    public List<Disk> disks = [];

    /// <summary>Sings in every song.</summary>
    public Character defaultPlayer = null!;

    /// <summary>The room of it all.</summary>
    public Kitchen kitchen = null!;

    /// <summary>Shown while the player eats, when the run begins, and when health is used up.</summary>
    public GameObject videoPlayerEat = null!;

    /// <inheritdoc cref="videoPlayerEat"/>
    public GameObject videoPlayerEnter = null!;

    /// <inheritdoc cref="videoPlayerEat"/>
    public GameObject videoPlayerEndGame = null!;

    /// <summary>What rivals turn into whose stage does not say it.</summary>
    public List<Food> listFoodDefault = [];

    /// <summary>Whose song loads or is sung; none between two songs.</summary>
    internal Disk? currentDisk;

    /// <summary>For stages without notes of their own.</summary>
    private GameObject boxSquareTemplateDefault = null!;

    /// <inheritdoc cref="boxSquareTemplateDefault"/>
    private GameObject boxSquareLongTemplateDefault = null!;

    private static LevelController Level => LevelController.ins!;

    /// <summary>No stage is loaded yet: the player chooses by opening a dish.</summary>
    internal override bool HasLooseNotes => false;

    internal override float SmallestCamera => WindowFit.NarrowCamera;

    public override void initGame(Song song, string text, int number)
    {
        if (song.id == Song.TutorialId)
            song = FindOther(song);
        PlayRecord = CreateGamePlayRecord(song.id, song.week, song.weekId, Level.Play.Difficulty);
        songID = song.id;
        boxSquareTemplateDefault = boxSquareTemplate;
        boxSquareLongTemplateDefault = boxSquareLongTemplate;
        LoadConfig();
        Level.Play.BeginRun();
        healthBar!.MAX_HEALTH = GameConfig.MAX_HEALTH_FOOD_SONG;
        healthBar.currentHealth = ActiveBoosts.GetHealthRate() * GameConfig.MAX_HEALTH * 0.5f;
        RandomDisks();
        DataTransaction.Instance.totalDisk = 0;
        SongLoading.ShowScene();
        StageShow.Run([], StartSongIntro());
    }

    /// <summary>The run begins, without a song.</summary>
    public override IEnumerator StartSongIntro()
    {
        gameUI!.StartAnimation();
        yield return Show(videoPlayerEnter);
        EndIntro();
    }

    public override void SkipAnimation()
    {
        if (currentDisk != null)
        {
            base.SkipAnimation();
            return;
        }
        StageShow.Stop();
        EndIntro();
    }

    /// <summary>Goes on with any song of the list, as if the player had lifted its cover. One that is sung is sung to its end.</summary>
    public override void DebugNextGame(int songIndex)
    {
        if (currentDisk != null || disks.Find(disk => !disk.isOpen) is not { } closed)
            return;
        var song = Level.Songs.At(songIndex);
        if (song.id == Song.TutorialId)
        {
            DebugLog.Log(
                "Attempted to load tutorial song in FOOD mode debug, selecting another song"
            );
            song = FirstSong ?? song;
        }
        closed.song = new Song(song);
        OnDiskClicked(closed);
    }

    internal override bool TurnsToSingers => false;

    /// <summary>Nobody sees the stage itself.</summary>
    public override void SetupMapLayers() { }

    /// <summary>Only food gives health.</summary>
    public override void HandleTouchSuccessNote(BoxBase box) { }

    /// <summary>A hit is counted, but no word judges it.</summary>
    public override JudgementState PlayBoxTouchedEffectText(BoxBase box) => CountTouch(box);

    public override void LoadDifficultyConfig(GameDifficulty difficulty)
    {
        base.LoadDifficultyConfig(difficulty);
        Health.RivalsShare = 0;
        Health.Most = GameConfig.MAX_HEALTH_FOOD_SONG;
    }

    /// <summary>Between two songs, the kitchen has its own music.</summary>
    public override void ResumeGame()
    {
        base.ResumeGame();
        if (currentDisk == null)
            kitchen.PlayMusic();
    }

    /// <summary>Lanes lift covers too: the outer ones those at their side.</summary>
    protected override void ListenToKeys()
    {
        base.ListenToKeys();
        GameInputManager.Instance.OnLanePressed += Choose;
    }

    protected override void OnDestroyed()
    {
        GameInputManager.Instance.OnLanePressed -= Choose;
        base.OnDestroyed();
    }

    /// <summary>A game that plays by itself lifts the covers too.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (GameConfig.AUTO_PLAY)
            kitchen.Choose(disks.Find(disk => disk.hasFood) ?? disks.Find(disk => disk.canOpen)!);
    }

    private void Choose(int lane) => kitchen.Choose(disks[lane]);

    private void EndIntro()
    {
        videoPlayerEnter.SetActive(false);
        OnStartAnimationFinished();
        kitchen.Open();
    }

    /// <summary>A routine. It plays as often as it is asked for.</summary>
    private IEnumerator Show(GameObject animation)
    {
        animation.GetOrAdd<InGameAnimationControl>().isPlayed = false;
        return StageAnimation.Play(animation, this);
    }
}
