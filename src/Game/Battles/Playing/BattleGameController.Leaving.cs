using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Battles;

/// <summary>
/// What leaving costs. Where the server cannot take the crowns at once, the lobby does so on the next visit. Who plays with a
/// friend may go at any time. A battle counts as left from its first note on, and its end clears that: so whoever kills the
/// game has left it too.
/// </summary>
public sealed partial class BattleGameController
{
    private const int LeastPenalty = 5;

    /// <summary>Begins the id of a battle that was sung to its end and lost.</summary>
    public const string LostKind = "lose";

    /// <summary>That the player had when the battle began.</summary>
    private int crownsAtStart;

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>The lobby has taken the crowns while the server was still being asked to.</summary>
    private static bool IsSettled => !Storage.HasAbandonedGame();

    private static int Penalty =>
        GameConfig.Online.QUIT_GAME_CROWN_PENALTY is >= 1 and var crowns ? crowns : LeastPenalty;

    /// <summary>Empty unless somebody plays on another device.</summary>
    private static string RoomId => IsLive ? Battle.Room.gameId : "";

    /// <summary>The player has asked to leave, and knows what it costs.</summary>
    public void QuitBattleWithPenalty()
    {
        if (!isOver)
        {
            if (!Battle.IsInvitationMatch)
            {
                Server?.LoseSong(BuildPenaltyTrophy(), Battle.Player.TakeResult, null);
                SaveAbandonedGame();
            }
            TellQuit();
        }
        GotoBattleScene();
    }

    /// <summary>Gives up a battle that cannot go on. The player hears what it has cost.</summary>
    public void QuitLiveGame()
    {
        var room = RoomId;
        if (!Battle.IsInvitationMatch)
            Server?.LoseSong(BuildPenaltyTrophy(), OnCrownsTaken, () => RememberPenalty(room));
        TellQuit();
    }

    protected override void OnDestroyed()
    {
        DebugLog.Log("BattleGameController destroyed: " + gameState);
        UnsubscribeMatchEvents();
        if (IsBeingSung)
            Abandon();
        base.OnDestroyed();
    }

    private static string MakeGameId(string kind) =>
        $"{kind}_{Battle.Player.playerId}_{GameTimeUtils.Now.Ticks}";

    private void NoteBeginning()
    {
        crownsAtStart = Battle.Player.TotalTrophy;
        if (Battle.IsInvitationMatch || Battle.IsTrainingMatch || Server == null)
            return;
        SaveAbandonedGame();
        World.Preferences.Save();
    }

    private void Abandon()
    {
        if (Battle.IsInvitationMatch)
            DebugLog.Log("Player quit invitation match - no crown penalty applied.");
        else
        {
            Server?.LoseSong(BuildPenaltyTrophy(), null, null);
            SaveAbandonedGame();
        }
        Server?.Statement.OutOfMatch();
    }

    private static void TellQuit()
    {
        bool isFree = Battle.IsInvitationMatch;
        if (RoomId == "")
        {
            DebugLog.Log(
                isFree
                    ? "Player quit invitation match - no crown penalty applied."
                    : "Player quit game against FakeFoe. Crown penalty applied."
            );
            return;
        }
        MatchMaking?.QuitGame(RoomId, Battle.Player.playerId);
        DebugLog.Log(
            isFree
                ? $"Player quit live invitation match: {RoomId}. No crown penalty applied."
                : $"Player quit live game: {RoomId}. Crown penalty applied."
        );
    }

    /// <summary>What was noted for the lobby when the player went away is settled with it.</summary>
    private static void OnCrownsTaken(BattleResultResponse answer)
    {
        Battle.Player.TakeResult(answer);
        Storage.ClearAbandonedGame();
        int crowns = Math.Abs(answer.changedTrophy);
        ToastManager.Instance.showToast(
            string.Format(
                "You left a multiplayer game. {0} crowns have been deducted.".Translated(),
                crowns
            )
        );
        DebugLog.Log($"Applied crown penalty of {crowns}. New trophy count: {answer.totalTrophy}");
    }

    private void RememberPenalty(string room)
    {
        if (room == "")
        {
            DebugLog.Log(
                "Failed to apply crown penalty immediately and no gameId to save for next login."
            );
            return;
        }
        if (IsSettled)
            return;
        Storage.SaveAbandonedGame(room, Penalty, "", crownsAtStart);
        DebugLog.Log("Failed to apply crown penalty immediately. Will apply on next login.");
    }

    private void SaveAbandonedGame() =>
        Storage.SaveAbandonedGame(
            IsLive ? RoomId : MakeGameId("fakefoe"),
            Penalty,
            songID,
            crownsAtStart
        );

    private void SaveUnsentLoss(SongTrophy song)
    {
        if (Battle.IsInvitationMatch)
        {
            DebugLog.Log(
                "Failed to send lose song request for invitation match - no crown penalty will be applied."
            );
            return;
        }
        if (IsSettled)
            return;
        var id = MakeGameId(LostKind);
        Storage.SaveAbandonedGame(id, Penalty, song.songId, crownsAtStart);
        DebugLog.Log(
            $"Failed to send lose song request. Saved game information for next login: {id}, song: {song.songId}, penalty: {Penalty}"
        );
    }

    private SongTrophy BuildPenaltyTrophy() =>
        new()
        {
            playerId = Battle.Player.playerId,
            songId = songID,
            character = Battle.IsSwapCharacter,
            difficulty = Battle.GetFoeDifficulty(),
        };
}
