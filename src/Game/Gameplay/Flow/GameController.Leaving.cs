using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>The ways to another song, to the same one again, or back to the menus.</summary>
public partial class GameController
{
    /// <summary>The scene of the next song, loaded in the background and held back.</summary>
    internal SceneLoad? nextSceneLoad;

    /// <summary>How analytics know the song.</summary>
    protected virtual string SongIndexName =>
        $"{LevelController.ins?.gameMode}_song_index_{LevelController.ins?.currentSongId}";

    public virtual void NextLevel()
    {
        if (!Leave())
            return;
        AnalyticsEvents.CustomGame.OnSongCompleted(SongIndexName, Score.Points);
        var song = GetNextSong();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        if (song == null)
            BeginReturn();
        else
            GoOnWith(song);
    }

    /// <summary>None after the last one.</summary>
    public virtual Song? GetNextSong() => LevelController.ins?.NextSong();

    public void OnBtnNextClick()
    {
        if (LevelController.ins?.IsClearWeek() == true)
            gameUI?.ShowWeekClearScreen();
        else
            NextLevel();
    }

    public void OnBtnClearWeekClick()
    {
        LevelController.ins?.ClearWeek();
        NextLevel();
    }

    /// <summary>Loads the scene of the next song in the background and holds it back.</summary>
    public virtual void StartLoadNextLevel() =>
        nextSceneLoad ??= World.Scenes.LoadInBackground(
            LevelController.GetSceneGameName(),
            allowActivation: false
        );

    public void NextLevelCorFinish() => AllowActiveScene();

    /// <summary>Enters the scene that <see cref="StartLoadNextLevel"/> holds back.</summary>
    public override void AllowActiveScene()
    {
        base.AllowActiveScene();
        if (nextSceneLoad != null)
            nextSceneLoad.AllowActivation = true;
    }

    /// <summary>The same song again, in a scene of its own.</summary>
    public void ReplayLevel() => EnterSong(static level => level.ReplaySong());

    public void PreviousLevel() => EnterSong(static level => level.PreviousSong());

    public override void ReloadScene()
    {
        AudioManager2.Instance.StopBGM();
        World.Scenes.Load(LevelController.GetSceneGameName());
    }

    public virtual void GoToHome()
    {
        if (Leave())
            BeginReturn();
    }

    public virtual IEnumerator ReturnToMenu()
    {
        yield return Wait.Seconds(SceneLoadingIcon.Instance.animTime);
        var menu = LevelController.GetSceneMenuName();
        AdsManager.GoOnAfterAd(() => World.Scenes.LoadInBackground(menu));
    }

    /// <summary>Nothing that the song or its stage would still do comes any more.</summary>
    /// <returns>Whether the player is not on the way already.</returns>
    internal bool Leave()
    {
        if (!Flow.Leave())
            return false;
        Countdown.Stop();
        StageShow.Stop();
        musicController?.PauseMusic();
        return true;
    }

    /// <summary>The song is over: there is nothing to stay for.</summary>
    protected override void OnStayed() => BeginReturn();

    private void BeginReturn()
    {
        AudioManager2.Instance.StopBGM();
        SceneLoadingIcon.Instance.StartLoading();
        AdsManager.ins?.showBannerView(checkInGame: true);
        StartRoutine(ReturnToMenu());
    }

    private void EnterSong(Func<LevelController, Song?> choose)
    {
        if (!Leave())
            return;
        StartLoadNextLevel();
        if (LevelController.ins is not { } level || choose(level) == null)
            BeginReturn();
        else
            StartRoutine(EnterPreloadedScene());
    }

    private IEnumerator EnterPreloadedScene()
    {
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        AudioManager2.Instance.StopBGM();
        AdsManager.GoOnAfterAd(AllowActiveScene);
    }
}
