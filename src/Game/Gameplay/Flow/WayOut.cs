using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>The ways to another song, to the same one again, or back to the menus.</summary>
internal sealed class WayOut(GameController game)
{
    /// <summary>The scene of the next song, loaded in the background and held back.</summary>
    private SceneLoad? next;

    public void GoToNextSong()
    {
        if (!game.Leave())
            return;
        game.Report.Complete();
        var song = game.GetNextSong();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        GoTo(song);
    }

    /// <param name="song">None after the last one.</param>
    public void GoTo(Song? song)
    {
        if (song == null)
            GoHome();
        else
            game.GoOnWith(song);
    }

    public void GoHome()
    {
        AudioManager2.Instance.StopBGM();
        SceneLoadingIcon.Instance.StartLoading();
        AdsManager.ins?.showBannerView(checkInGame: true);
        game.StartRoutine(game.ReturnToMenu());
    }

    public static IEnumerator OpenMenu(string scene, float delay)
    {
        yield return Wait.Seconds(delay);
        AdsManager.GoOnAfterAd(() => World.Current.Scenes.LoadInBackground(scene));
    }

    /// <summary>Begins a song of the list in a scene of its own.</summary>
    public void Begin(Func<PresentPlay, Song?> choose)
    {
        if (!game.Leave())
            return;
        game.StartLoadNextLevel();
        if (PresentPlay.ins is not { } play || choose(play) == null)
            GoHome();
        else
            game.StartRoutine(EnterBehindCurtain());
    }

    public void LoadAhead(string scene) =>
        next ??= game.World.Scenes.LoadInBackground(scene, allowActivation: false);

    /// <summary>Enters the scene that <see cref="LoadAhead"/> holds back.</summary>
    public void Enter() => next?.AllowActivation = true;

    private IEnumerator EnterBehindCurtain()
    {
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        AudioManager2.Instance.StopBGM();
        AdsManager.GoOnAfterAd(game.AllowActiveScene);
    }
}
