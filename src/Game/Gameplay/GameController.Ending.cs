using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Gameplay;

/// <summary>From the last note to the result.</summary>
public partial class GameController
{
    /// <summary>After the very first game the player comes to the first screen.</summary>
    internal bool returnHomeAfterSong;

    /// <summary>The objects of the opening, ending or lose animation that plays.</summary>
    internal List<GameObject>? playingStageAnimations;
    internal Routine? stageAnimationRoutine;
    internal Action? onStageAnimationDone;
    internal VideoPlayer? playingVideoAnimation;

    public virtual void EndSong() { }

    public virtual IEnumerator PlayEndAnimations()
    {
        yield break;
    }

    public virtual void SkipAnimation() { }

    public virtual void FinishSongWin() { }

    public virtual void GoToWinResult() => GoToResultScreen(SongResult.WIN);

    public virtual void GoToResultScreen(SongResult result) { }

    public virtual void FillResultData(SongResult result) { }

    public virtual void GrantSongCoins(SongResult result) { }

    public virtual int GetSongCoinBonus(SongResult result) => 0;

    public virtual int GetDefaultCoinBonus(GameDifficulty difficulty) => 0;

    public virtual void GrantGachaRewards(SongResult result) { }

    public virtual void ComputePlayerPP(SongResult result) { }
}
