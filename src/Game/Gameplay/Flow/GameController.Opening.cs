/*
 * Plays the stage's opening objects one after another and then starts the song.
 * PlayStartAnimations picks the list and runs StartSongIntro as a routine, which ends in
 * OnStartAnimationFinished; that method is also handed out as onStageAnimationDone. They share
 * startAnimations, which may be the very list that mapData holds, so emptying one empties the
 * other. With nothing to show, no routine runs and startGame is not called from here.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the stage shows before the song.</summary>
public partial class GameController
{
    /// <summary>The objects of the stage's opening.</summary>
    internal List<GameObject>? startAnimations;

    /// <summary>One that runs already plays on.</summary>
    public virtual void PlayStartAnimations()
    {
        if (stageAnimationRoutine is { IsDone: false })
            return;
        startAnimations ??= [];
        if (startAnimations.Count == 0)
            startAnimations = mapData?.listStartAnimation ?? startAnimations;
        // Empties the ending and losing lists too; the count below is then 0 and the opening is
        // left out.
        if (
            GameConfig.IS_SHOW_ANIMATION_START_END_IN_FREEPLAY == 0
            && LevelController.ins?.IsStoryMode() != true
        )
            ClearStageAnimationLists();
        if (startAnimations.Count == 0)
            return;
        isStageAnimationFinished = false;
        playingStageAnimations = startAnimations;
        stageAnimationRoutine = StartRoutine(StartSongIntro());
    }

    /// <summary>The objects stay where they are.</summary>
    public virtual void ClearStageAnimationLists()
    {
        startAnimations?.Clear();
        mapData?.listEndAnimation.Clear();
        mapData?.listLoseAnimation.Clear();
    }

    public virtual IEnumerator StartSongIntro()
    {
        gameUI?.StartAnimation();
        onStageAnimationDone = OnStartAnimationFinished;
        if (
            mapData?.backgroundMusicStart is { } music
            && !StageAnimation.IsTalkLeftOut(startAnimations ?? [], this)
        )
            AudioManager2.Instance.PlayBGMusicTemp(music, true);
        // Walks a copy, because OnStartAnimationFinished clears the list and foreach throws when
        // its list changes.
        foreach (var one in startAnimations?.ToArray() ?? [])
            yield return StageAnimation.Play(one, this);
        OnStartAnimationFinished();
    }

    /// <summary>
    /// A repeated call finds the list already empty, and isGameStarted keeps a started song from
    /// starting again.
    /// </summary>
    public virtual void OnStartAnimationFinished()
    {
        AudioManager2.Instance.StopBGM();
        gameUI?.HideSkipButton();
        isStageAnimationFinished = true;
        DestroySpawnedObjects();
        if (!isGameStarted)
            startGame(1);
    }

    private void DestroySpawnedObjects()
    {
        var opening = startAnimations ?? mapData?.listStartAnimation ?? [];
        foreach (var one in opening)
            one.OrNone()?.Destroy();
        opening.Clear();
    }
}
