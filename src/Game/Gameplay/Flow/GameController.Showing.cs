using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the stage shows around a song. Other ways to play may tell it otherwise.</summary>
public partial class GameController
{
    internal StageShow StageShow => field ??= new(this);
    internal StageMotion StageMotion => field ??= new(this);

    /// <summary>Where sung words stand in a wide window: so far above its foot, as a share of what is seen of the stage.</summary>
    internal virtual float WordsWhenWide => 0.18f;

    /// <summary>Takes a sung line away from the stage.</summary>
    /// <param name="width">Of the longest line, in its own units.</param>
    internal virtual bool PlaceSungWords(GameObject line, float width) => false;

    public virtual void PlayStartAnimations() => StageShow.Open();

    public virtual IEnumerator StartSongIntro() => StageShow.PlayOpening();

    public virtual void OnStartAnimationFinished()
    {
        StageShow.EndOpening();
        if (!Flow.IsStarted)
            startGame(1);
    }

    /// <inheritdoc cref="StageShow.Clear"/>
    public virtual void ClearStageAnimationLists() => StageShow.Clear();

    /// <inheritdoc cref="StageShow.Skip"/>
    public virtual void SkipAnimation() => StageShow.Skip();

    public IEnumerator PlayEndAnimations()
    {
        StageCamera.TakeWindow();
        return StageShow.PlayClosing(mapData!.listEndAnimation, FinishSongWin);
    }

    public IEnumerator PlayLoseAnimations() =>
        StageShow.PlayClosing(mapData!.listLoseAnimation, Loss.OnStageClosed);

    /// <summary>The music plays: the stage begins to move.</summary>
    public virtual void StartMapPlayback()
    {
        if (ActiveBoosts.luckyStar && LuckyItemManager.ins is { } luck)
        {
            ActiveBoosts.luckyStar = false;
            luck.GenerateLuckyItem(LuckyItemType.LuckyStarItemBoost);
        }
        StageMotion.Play();
        onGameStart.Raise();
    }

    /// <summary>Nothing comes along the lanes while the stage tells something.</summary>
    internal void ShowNotes(bool isShown)
    {
        foreach (var lanes in AllLanes)
            lanes.Notes.SetActive(isShown);
        LuckyItemManager.ins?.GameObject.SetActive(isShown);
    }
}
