using Lanternfall.Game.Achievements.Activities;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Achievements.Challenges.Playing;

/// <summary>A challenge with falling notes.</summary>
[ActivityHandles(typeof(ChallengeResultActivity), typeof(FinishedSongActivity))]
public sealed class ChallengeGameController : GameController, IGameActivityHandler
{
    private readonly ChallengePlay play;

    public ChallengeGameController() => play = new(this);

    public string Id { get; } = Guid.NewGuid().ToString();

    public void Handle(IGameActivity activity) => play.Handle(activity);

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    public override void updateScore(int score)
    {
        base.updateScore(score);
        play.TellProgress();
    }

    public override JudgementState PlayBoxTouchedEffectText(BoxBase box)
    {
        var state = base.PlayBoxTouchedEffectText(box);
        play.TellProgress();
        return state;
    }

    public override void MissNote(
        int boxId,
        int lane,
        int combinedNotes,
        int damage,
        string noteTag
    )
    {
        base.MissNote(boxId, lane, combinedNotes, damage, noteTag);
        play.TellProgress();
    }

    public override void MissPressButton(int lane, bool isSecondLaneSet)
    {
        base.MissPressButton(lane, isSecondLaneSet);
        play.TellProgress();
    }

    /// <summary>The result follows when everybody has heard of the song.</summary>
    public override void GoToWinResult() => RecordFinishedGame();

    public override void GoToResultScreen(SongResult result) => play.GoToResult(result);

    public override void FillResultData(SongResult result) => play.FillResult(result);

    public override int GetSongCoinBonus(SongResult result) => play.GetCoins(result);

    public override int GetDefaultCoinBonus(GameDifficulty difficulty) =>
        ChallengePlay.GetUsualCoins(difficulty);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        GameActivityCenter.Instance.Register(this);
    }

    protected override void OnDestroyed()
    {
        Dispose();
        base.OnDestroyed();
    }
}
