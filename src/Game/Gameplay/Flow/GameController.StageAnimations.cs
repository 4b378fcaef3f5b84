using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the stage shows before and after a song, and the ways past it.</summary>
public partial class GameController
{
    /// <summary>The objects of the opening, ending or lose animation that plays.</summary>
    private List<GameObject>? playingStageAnimations;
    internal Routine? stageAnimationRoutine;

    /// <summary>What comes when it is over or was skipped.</summary>
    private Action? onStageAnimationDone;

    /// <summary>The film that plays as a part of it.</summary>
    internal YoutubeVideoPlayer? playingVideoAnimation;

    /// <summary>Jumps to the first part that has to be seen, or to the end.</summary>
    public virtual void SkipAnimation()
    {
        if (stageAnimationRoutine is not { IsDone: false } || playingStageAnimations == null)
            return;
        foreach (var one in playingStageAnimations)
        {
            var control = one.GetOrAdd<InGameAnimationControl>();
            if (!control.isPlayed && !control.canIgnore)
                break;
            control.isPlayed = true;
        }
        playingVideoAnimation.OrNone()?.Pause();
        stageAnimationRoutine.Stop();
        stageAnimationRoutine = StartRoutine(PlayTheRest(playingStageAnimations));
    }

    /// <param name="animations">What the stage shows at the end. Most show nothing.</param>
    private void CloseStage(List<GameObject>? animations, Func<IEnumerator> play, Action goOn)
    {
        if (animations is not { Count: > 0 })
        {
            goOn();
            return;
        }
        isStageAnimationFinished = false;
        playingStageAnimations = animations;
        stageAnimationRoutine = StartRoutine(play());
    }

    private IEnumerator PlayClosing(List<GameObject> animations, Action whenDone)
    {
        AdsManager.ins?.showBannerView(checkInGame: true);
        gameUI?.StartAnimation();
        onStageAnimationDone = whenDone;
        StageFocus.FocusCharacter(null);
        ShowNotes(false);
        if (mapData!.backgroundMusicEnd is { } music)
            AudioManager2.Instance.PlayBGMusicTemp(music, true);
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        foreach (var one in animations.ToArray())
            yield return StageAnimation.Play(one, this);
        whenDone();
    }

    private void ShowNotes(bool isShown)
    {
        GetBoxsContainer(isRising: false).SetActive(isShown);
        GetBoxsContainer(isRising: true).SetActive(isShown);
    }

    private IEnumerator PlayTheRest(List<GameObject> animations)
    {
        foreach (var one in animations.ToArray())
            if (one.Get<InGameAnimationControl>() is { isPlayed: true })
                one.SetActive(false);
            else
                yield return StageAnimation.Play(one, this);
        gameUI?.EndAnimation();
        onStageAnimationDone?.Invoke();
    }
}
