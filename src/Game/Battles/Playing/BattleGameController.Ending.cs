/*
 * Brings a battle to its end. EndSong stops the song and, in a live match, waits for the match to
 * report that it is finished; otherwise it goes straight on to OnBattleFinished, which evaluates
 * the outcome. Ranked wins and losses are sent to the server first and shown from its answer,
 * while everything else is shown at once without trophies. If a ranked result gets no answer, the
 * player returns to the lobby without a result screen. The flag isOver, shared by the ways out,
 * keeps the song from ending twice.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>From the last note to who has won, and what that is worth.</summary>
public sealed partial class BattleGameController
{
    public BattleResult battleResult = null!;
    public BattleResult battleDrawResult = null!;
    public BattleLoseResult battleLoseResult = null!;

    /// <summary>Lies over the song until the foe has finished too and the server has counted.</summary>
    public GameObject waitingForResult = null!;

    /// <summary>
    /// Has to be set before a live battle ends, for EndSong runs it without asking. Other battles
    /// may leave it null.
    /// </summary>
    private OneShotTimer? endSongTimer;

    /// <summary>The battle is decided, or was given up: it counts once.</summary>
    private bool isOver;

    /// <summary>The player has sung to the end, and the foe may not have.</summary>
    private bool isWaitingForResult;

    /// <summary>There are trophies to win and to lose.</summary>
    private static bool IsRanked =>
        Battle.IsTrophyMatch && !Battle.IsTrainingMatch && Server != null;

    /// <summary>A foe on another device may still have notes to sing: he gets a moment.</summary>
    public override void EndSong()
    {
        if (isOver)
            return;
        // Set before anything else happens, so that a second call returns above.
        isOver = true;
        // Nobody is asked any more whether to leave.
        CommonPopup.ins.Hide();
        musicController?.PauseMusic();
        AdsManager.ins?.showBannerView(checkInGame: true);
        Flow.Stop();
        waitingForResult.SetActive(true);
        // Counts as played whatever the outcome, which is not known yet.
        PlayedBattleSongs.MarkPlayed(songID);
        LogSide("player", this);
        LogSide("foe", foeGamePlay);
        // Listens before it tells the match that the player is done, so that an answer that comes
        // at once is not missed.
        if (IsLive && MatchMaking is { } match)
        {
            isWaitingForResult = true;
            match.BattleFinished += OnBattleFinished;
            match.FinishGame(Battle.Room.gameId, Battle.Foe!.Id, Battle.Player.playerId);
            endSongTimer!.Run();
        }
        else
            OnBattleFinished();
    }

    /// <summary>Back to where players meet, but only once: the server may refuse a result after the player has left.</summary>
    public void GotoBattleScene()
    {
        if (IsDestroyed)
            return;
        // Also closes the way to EndSong: a song left early must not be counted as finished while
        // the scene changes.
        isOver = true;
        musicController?.PauseMusic();
        Flow.Stop();
        AudioManager2.Instance.StopBGM();
        LoadScene(SCENE_BATTLE);
    }

    /// <summary>Against the same trainer or friend, else against whoever comes. All but trainers are met in the lobby.</summary>
    public void PlayAgain()
    {
        // A second press must not begin another battle while the first is on its way.
        if (isChangingScene)
            return;
        if (Battle.IsTrainingMatch)
        {
            isChangingScene = true;
            // Read before Begin sets up the new battle, so that the trainer stays as strong as
            // before.
            var difficulty = Battle.GetFoeDifficulty();
            Battle.Begin(songID, Battle.IsSwapCharacter == 1, difficulty);
            StartRoutine(BattleEntrance.Enter(0));
            return;
        }
        // Stored before the scene changes, because the lobby is to know whom to look for. A
        // friend's data is copied from the foe just met, and an EmptyFriend stands for anybody.
        Battle.NextFoe = Battle is { IsInvitationMatch: true, Foe: { } foe }
            ? new Friend
            {
                friendId = foe.Id,
                name = foe.name,
                avatarId = foe.avatarId,
                level = foe.level,
                totalTrophy = foe.totalTrophy,
                relationship = FriendRelationship.Friends,
            }
            : new EmptyFriend();
        GotoBattleScene();
    }

    /// <summary>
    /// Works in debug mode only. The misses are recorded even if the battle is already over, but
    /// then it is not ended again.
    /// </summary>
    public override void DebugGameOver()
    {
        if (!LocalProgressStore.isDebugMode)
            return;
        DebugLog.Log("BattleGameController.DebugGameOver: Forcing player to lose");
        // At least 100 misses, and more for long songs: 40 notes give 100, 250 notes give 250.
        for (int i = 0; i < Math.Max(100, TotalNotes); i++)
            battleStatistics.RecordPlayerMiss(-1, 1);
        UpdateHealthBar();
        if (isOver)
            return;
        DebugLog.Log("BattleGameController.DebugGameOver: Forcing EndSong");
        EndSong();
    }

    private static void LogSide(string name, IGameScoreCounter side) =>
        Log.Info(
            $"result {name}: {side.Hit}, missed note: {side.Miss}, {side.TotalNotes}, reward: {side.RewardScore}"
        );

    private void OnBattleFinished()
    {
        // Waiting, timer and match events are ended first, so that a late message does not start
        // the count again.
        isWaitingForResult = false;
        endSongTimer?.Pause();
        UnsubscribeMatchEvents();
        OnUpdateScoreFromCloud();
        // The foe is concluded at the share of notes that the player has behind him: 90 of 120
        // give 0.75. The cast prevents whole-number division, and a song without notes has no
        // share.
        if (TotalNotes > 0)
            (foeGamePlay as LiveFoeGamePlay)?.Conclude(TotalPlayedNotes / (float)TotalNotes);
        gameUI!.ShowResultScreen();
        // 5 misses in 50 notes give 0.9. Without notes it is 1, which also avoids dividing by
        // zero.
        float accuracy = TotalNotes == 0 ? 1 : 1 - Miss / (float)TotalNotes;
        var outcome = battleStatistics.EvaluateOutcome();
        // A ranked loss keeps its record of an abandoned game until the server has answered, so
        // that leaving now does not wipe out the loss. In all other cases nothing is at stake any
        // more.
        if (outcome != BattleOutcome.LOSE || !IsRanked)
            Storage.ClearAbandonedGame();
        // The guarded cases come first. An unranked win falls to the plain case below it, and an
        // unranked loss to the default.
        switch (outcome)
        {
            case BattleOutcome.WIN when IsRanked:
                SendWinSongRequest(accuracy);
                break;
            case BattleOutcome.WIN:
                ShowWinResult(trophies: 0, coins: 0, coinBonus: 0);
                break;
            case BattleOutcome.DRAW:
                // Saved if there is a server, but the screen does not wait for it, since a draw
                // changes no trophies here.
                Server?.SaveSong(BuildSongTrophy(accuracy));
                Show(battleDrawResult, trophies: 0, coins: 0, coinBonus: 0);
                break;
            case BattleOutcome.LOSE when IsRanked:
                SendLoseSongRequest(accuracy);
                break;
            default:
                ShowLoseResult(trophies: 0);
                break;
        }
    }

    /// <summary>
    /// Called for ranked wins only, so Server is not null. Trophies come from the answer, the coins
    /// from the balance as it stands by then.
    /// </summary>
    private void SendWinSongRequest(float accuracy)
    {
        Log.Info("Battle - SendWinSongRequest");
        OpenVictories.Send(
            Server!,
            BuildSongTrophy(accuracy),
            answer =>
            {
                ReportResult("Win", accuracy);
                ShowWinResult(
                    answer.changedTrophy,
                    Balance.Get(CurrencyType.Coin),
                    GameConfig.Online.WIN_SONG_COIN
                );
            },
            () =>
            {
                ToastManager.Instance.showToast(
                    "No answer from the server. Your victory will be counted later.".Translated()
                );
                GotoBattleScene();
            }
        );
    }

    /// <summary>
    /// Called for ranked losses only. The song is built once, so that what is kept after a failure
    /// is exactly what was sent.
    /// </summary>
    private void SendLoseSongRequest(float accuracy)
    {
        var song = BuildSongTrophy(accuracy);
        Server!.LoseSong(
            song,
            answer =>
            {
                // Reported before the player takes the result, so that the event carries the
                // trophies with which he went into the battle.
                ReportResult("Lose", accuracy);
                Battle.Player.TakeResult(answer);
                Storage.ClearAbandonedGame();
                // The screen gets the loss as a positive number: a change of -8 becomes 8.
                ShowLoseResult(Math.Abs(answer.changedTrophy));
            },
            () =>
            {
                // Kept before leaving, since the loss is not yet counted. The record of the
                // abandoned game is not cleared on this way.
                SaveUnsentLoss(song);
                GotoBattleScene();
            }
        );
    }

    /// <summary>
    /// Sends the accuracy twice, once under the song and once under the player's trophies. With 300
    /// trophies the second name begins with "BattleGameController:300:".
    /// </summary>
    private void ReportResult(string result, float accuracy)
    {
        int trophies = Battle.Player.TotalTrophy;
        var analytics = AnalyticsService.Instance;
        analytics.SendDesignEvent($"BattleGameController:{songID}:{result}", accuracy);
        analytics.SendDesignEvent($"BattleGameController:{trophies}:{songID}_{result}", accuracy);
    }

    /// <summary>How the player did, in a form that others can play against later.</summary>
    private SongTrophy BuildSongTrophy(float accuracy) =>
        new()
        {
            playerId = Battle.Player.playerId,
            songId = songID,
            gameId = MakeGameId("battle"),
            accuracy = accuracy,
            character = Battle.IsSwapCharacter,
            difficulty = Battle.GetFoeDifficulty(),
            noteMilestones = [.. battleStatistics.noteMilestones],
            recordingNotes = [.. battleStatistics.recordingNotes],
            health = battleStatistics.GetFinalHealthRate(),
        };

    private void ShowWinResult(int trophies, int coins, int coinBonus) =>
        Show(battleResult, trophies, coins, coinBonus);

    private void Show(BattleResult screen, int trophies, int coins, int coinBonus)
    {
        // The server's answer can come late, so a screen that is gone is passed over instead of
        // being called.
        waitingForResult.OrNone()?.SetActive(false);
        screen
            .OrNone()
            ?.Show(
                trophies,
                battleStatistics.GetFinalHealthRate(),
                Accuracy,
                foeGamePlay.Accuracy,
                coins,
                coinBonus,
                foeGamePlay.PerfectAccuracy,
                PerfectAccuracy
            );
    }

    private void ShowLoseResult(int trophies)
    {
        waitingForResult.OrNone()?.SetActive(false);
        battleLoseResult
            .OrNone()
            ?.Show(
                trophies,
                battleStatistics.GetFinalHealthRate(),
                Accuracy,
                foeGamePlay.Accuracy,
                foeGamePlay.PerfectAccuracy,
                PerfectAccuracy
            );
    }
}
