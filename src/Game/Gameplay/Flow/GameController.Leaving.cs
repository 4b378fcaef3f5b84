using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What screens and stages ask of the way out.</summary>
public partial class GameController
{
    internal WayOut WayOut => field ??= new(this);

    /// <summary>How analytics know the song.</summary>
    internal virtual string SongIndexName =>
        $"{PresentPlay.ins?.Mode}_song_index_{PresentPlay.ins?.Index}";

    public void NextLevel() => WayOut.GoToNextSong();

    /// <summary>None after the last one.</summary>
    public virtual Song? GetNextSong() => PresentPlay.ins?.GoOn();

    /// <summary>Loads the scene of the next song in the background and holds it back.</summary>
    public virtual void StartLoadNextLevel() => WayOut.LoadAhead(SongScenes.Game);

    public override void AllowActiveScene()
    {
        base.AllowActiveScene();
        WayOut.Enter();
    }

    /// <summary>The same song again, in a scene of its own.</summary>
    public void ReplayLevel() => WayOut.Begin(static play => play.Repeat());

    public override void ReloadScene()
    {
        AudioManager2.Instance.StopBGM();
        World.Scenes.Load(SongScenes.Game);
    }

    public void GoToHome()
    {
        if (Leave())
            WayOut.GoHome();
    }

    public virtual IEnumerator ReturnToMenu() =>
        WayOut.OpenMenu(SongScenes.Menu, SceneLoadingIcon.Instance.animTime);

    /// <summary>The song is over: there is nothing to stay for.</summary>
    protected override void OnStayed() => WayOut.GoHome();
}
