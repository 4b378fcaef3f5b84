using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the stage shows before a song and after it, and the ways past that.</summary>
internal sealed class StageShow(GameController game)
{
    /// <summary>One that came ahead of its stage.</summary>
    private List<GameObject>? earlyOpening;
    private List<GameObject> playing = [];
    private Routine? routine;

    /// <summary>What comes when it is over or was skipped.</summary>
    private Action? whenDone;

    /// <summary>Nothing is shown, and nothing has to be shown any more before the song can go on.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The film that plays as a part of it.</summary>
    public YoutubeVideoPlayer? Film { get; set; }

    public List<GameObject> Opening => earlyOpening ?? game.mapData?.listStartAnimation ?? [];

    /// <summary>It covers the loading of the stage.</summary>
    public void OpenEarly(GameObject opening)
    {
        earlyOpening = [opening];
        game.PlayStartAnimations();
    }

    /// <summary>An opening that runs already plays on.</summary>
    public void Open()
    {
        if (routine is { IsDone: false })
            return;
        if (
            GameConfig.IS_SHOW_ANIMATION_START_END_IN_FREEPLAY == 0
            && PresentPlay.ins?.IsStory != true
        )
            Clear();
        if (Opening.Count > 0)
            Run(Opening, game.StartSongIntro());
    }

    /// <summary>Nothing is shown, neither now nor at the end. The objects stay where they are.</summary>
    public void Clear()
    {
        Opening.Clear();
        game.mapData?.listEndAnimation.Clear();
        game.mapData?.listLoseAnimation.Clear();
    }

    public IEnumerator PlayOpening()
    {
        game.gameUI?.StartAnimation();
        whenDone = game.OnStartAnimationFinished;
        if (
            game.mapData?.backgroundMusicStart is { } music
            && !StageAnimation.IsTalkLeftOut(Opening, game)
        )
            AudioManager2.Instance.PlayBGMusicTemp(music, true);
        foreach (var one in Opening.ToArray())
            yield return StageAnimation.Play(one, game);
        game.OnStartAnimationFinished();
    }

    public void EndOpening()
    {
        AudioManager2.Instance.StopBGM();
        game.gameUI?.HideSkipButton();
        End();
        var opening = Opening;
        foreach (var one in opening)
            one.OrNone()?.Destroy();
        opening.Clear();
        earlyOpening = null;
    }

    /// <param name="animations">What the stage shows at the end. Most show nothing.</param>
    public void Close(List<GameObject>? animations, Func<IEnumerator> play, Action goOn)
    {
        if (animations is { Count: > 0 })
            Run(animations, play());
        else
            goOn();
    }

    public IEnumerator PlayClosing(List<GameObject> animations, Action goOn)
    {
        AdsManager.ins?.showBannerView(checkInGame: true);
        game.gameUI?.StartAnimation();
        whenDone = goOn;
        game.StageFocus.TurnTo(null);
        game.ShowNotes(false);
        if (game.mapData!.backgroundMusicEnd is { } music)
            AudioManager2.Instance.PlayBGMusicTemp(music, true);
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        foreach (var one in animations.ToArray())
            yield return StageAnimation.Play(one, game);
        goOn();
    }

    public void Run(List<GameObject> animations, IEnumerator play)
    {
        Begin();
        playing = animations;
        routine = game.StartRoutine(play);
    }

    /// <summary>Jumps to the first part that has to be seen, or to the end.</summary>
    public void Skip()
    {
        if (routine is not { IsDone: false })
            return;
        foreach (var one in playing)
        {
            var control = one.GetOrAdd<InGameAnimationControl>();
            if (!control.isPlayed && !control.canIgnore)
                break;
            control.isPlayed = true;
        }
        Film.OrNone()?.Pause();
        routine.Stop();
        routine = game.StartRoutine(PlayTheRest());
    }

    /// <summary>Nothing of it comes any more, neither what it would still show nor what would follow.</summary>
    public void Stop() => routine?.Stop();

    public void Begin() => IsOver = false;

    public void End() => IsOver = true;

    private IEnumerator PlayTheRest()
    {
        foreach (var one in playing.ToArray())
            if (one.Get<InGameAnimationControl>() is { isPlayed: true })
                one.SetActive(false);
            else
                yield return StageAnimation.Play(one, game);
        game.gameUI?.EndAnimation();
        whenDone?.Invoke();
    }
}
