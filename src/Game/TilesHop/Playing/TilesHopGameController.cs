using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// A song as a run: the ball lands on a platform for each note of the player. Nothing falls along lanes; the opponent sings by
/// himself.
/// </summary>
public partial class TilesHopGameController : GameController
{
    public TilesHopGameManager manager = null!;

    /// <summary>Where the ball hops.</summary>
    public Room room = null!;

    /// <summary>Whose notes are platforms.</summary>
    internal bool isMustHit = true;

    internal override bool HasLanes => false;

    private protected TilesHopMusicController Notes => (TilesHopMusicController)musicController!;

    public NoteData? GetNextNote(bool side) => Notes.GetNextNote(side);

    public NoteData? GetNextNoteTemp(bool side) => Notes.GetNextNoteTemp(side);

    public NoteData? GetOpNoteByTime(float time, bool side) => Notes.GetOpNoteByTime(time, side);

    /// <summary>The ball has come down beside a platform.</summary>
    public override void MissPressButton(int lane, bool isSecondLaneSet)
    {
        if (PreGameOverController.Instance is { } end)
            (end.gameOverReason, end.wrongTouchedLane) = (GameOverReason.WRONG_NOTE, lane);
        if (ActiveBoosts.ghostTap || LuckyItemManager.ins?.IsNotLoseHpWhenTouchWrong() == true)
            return;
        int damage = (int)Health.LostByMiss;
        Mistakes.Pay(lane, damage > 0 ? damage : mapData!.hpReduceWhenPressWrong, "");
    }

    public override void LoadDifficultyConfig(GameDifficulty difficulty)
    {
        base.LoadDifficultyConfig(difficulty);
        Health.LostByMiss = GameConfig.HEALTH_DESCREASE_AMOUNT;
    }

    private protected override SongOutcome MakeOutcome() => new HopOutcome(this);

    public override void updateScore(int score)
    {
        base.updateScore(score);
        manager.hud.UpdateScoreUI(Score.Points);
    }

    protected override void OnFirstFrame()
    {
        if (PresentPlay.ins is { Mode: not GameMode.Challenge } play)
            play.SetMode(GameMode.TilesHopFreePlay);
        base.OnFirstFrame();
    }

    /// <summary>There are no lanes to listen for.</summary>
    protected override void ListenToKeys() { }

    protected override void OnFrame()
    {
        WindowFit.Follow();
        if (!isPlaying())
            return;
        NoteClock.GoOn(Clock.FrameTime);
        manager.ShowProgress();
        if (musicController!.CheckEndSong())
        {
            EndSong();
            manager.player.StopMoving();
        }
        else if (GetOpNoteByTime(musicController.GetCurrentTimePlay(), isMustHit) is { } note)
            PlayOpponent(note);
    }

    private void PlayOpponent(NoteData note)
    {
        Sing(note);
        TruePressButton(isOpponent: true);
        OnBoxTriggerPrefectLine(note);
    }

    /// <summary>Lets whoever has the note sing it. Of a long one, only the first and the last piece are heard of.</summary>
    internal void Sing(NoteData note)
    {
        foreach (var singer in mapData!.GetPlayers(note.boxBaseData))
            if (!note.IsLong)
                singer.Sing(note.Lane);
            else if (!note.isCloneNote)
                singer.SingLongStart(note.Lane);
            else if (note.isLastCloneNote)
                singer.SingLongEnd(note.Lane);
    }
}
