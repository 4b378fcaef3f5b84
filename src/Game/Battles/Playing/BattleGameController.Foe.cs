using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Battles;

/// <summary>What two players on two devices tell each other.</summary>
public sealed partial class BattleGameController
{
    private const int HundredthsOfAPercent = 100;

    /// <summary>In seconds.</summary>
    private const float LongestSilence = 3;

    private UpdatingFoeScoreResponse? newestFoeScore;

    private static string CharacterId =>
        Player.FavoriteCharacter is { Length: > 0 } chosen
            ? chosen
            : PlayerDataStorage.DefaultBoyfriendId;

    private void SubscribeMatchEvents()
    {
        readyTimer = AddTimer(ReadyTimeout, GiveUpOnFoe);
        foePauseTimer = AddTimer(
            GameConfig.Online.FOE_PAUSE_GAME_TIMEOUT_SECONDS,
            OnFoePauseGameTimeout
        );
        endSongTimer = AddTimer(GameConfig.Online.END_SONG_TIMEOUT_SECONDS, OnBattleFinished);
        if (MatchMaking is not { } match)
            return;
        match.ListenInGame(Battle.Room.gameId, Battle.Foe!.Id);
        match.FoeScoreUpdated += NoteScoreFromCloud;
        match.FoeEmoji += foeEmojiController.ShowEmoji;
        match.FoeQuit += OnFoeQuitGame;
        match.ConnectionLost += OnConnectionLost;
        match.FoePaused += OnFoePauseGame;
        match.FoeResumed += OnFoeResumeGame;
        match.FoeReady += OnFoeReadyToStartGame;
        KeepInTouch();
    }

    /// <summary>
    /// A server that began anew tells that it has forgotten the battle only to who speaks to it, and a part can have long
    /// rests.
    /// </summary>
    private void KeepInTouch()
    {
        var timer = new RepeatingTimer(LongestSilence);
        timer.onTimeOut += () =>
        {
            if (!isOver)
                SendPlayerScore();
        };
        timerController.AddTimer(timer);
        timer.Run();
    }

    /// <summary>The service outlives the scene.</summary>
    private void UnsubscribeMatchEvents()
    {
        if (MatchMaking is not { } match)
            return;
        match.FoeScoreUpdated -= NoteScoreFromCloud;
        match.FoeEmoji -= foeEmojiController.ShowEmoji;
        match.FoeQuit -= OnFoeQuitGame;
        match.ConnectionLost -= OnConnectionLost;
        match.FoePaused -= OnFoePauseGame;
        match.FoeResumed -= OnFoeResumeGame;
        match.FoeReady -= OnFoeReadyToStartGame;
        match.BattleFinished -= OnBattleFinished;
    }

    private void SendPlayerScore()
    {
        if (!IsLive)
            return;
        Battle.Player.RefreshFavoriteCharacter();
        MatchMaking?.UpdateScore(
            Battle.Room.gameId,
            Battle.Player.playerId,
            new UpdatingPlayerScoreRequest
            {
                totalHit = Hit,
                // A press before the first hit that met no note is no part of the accuracy.
                totalMiss = TotalPlayedNotes - Hit,
                accuracy = (int)(Accuracy * HundredthsOfAPercent),
                totalPerfect = Perfect,
                totalRewardScore = RewardScore,
                characterId = CharacterId,
            }
        );
    }

    /// <summary>The first message tells whom the player sings with.</summary>
    private void SendCharacterInfo()
    {
        DebugLog.Log("SendCharacterInfo: Sending character ID: " + CharacterId);
        SendPlayerScore();
    }

    /// <summary>However many come in a frame, only the newest is shown.</summary>
    private void NoteScoreFromCloud(UpdatingFoeScoreResponse score)
    {
        if (foeGamePlay is LiveFoeGamePlay live && live.CanHaveSung(score))
            newestFoeScore = score;
    }

    private void OnUpdateScoreFromCloud()
    {
        if (newestFoeScore is not { } score || foeGamePlay is not LiveFoeGamePlay live)
            return;
        newestFoeScore = null;
        live.Take(score);
        UpdateHealthBar();
        gameUI!.UpdateScoreInfo();
        NoteCharacter(live.Foe, score.characterId);
    }

    /// <summary>Whoever stands on the stage already stays there.</summary>
    private static void NoteCharacter(BaseUser foe, string id)
    {
        if (id == "")
        {
            DebugLog.Log("OnUpdateScoreFromCloud: No character ID received from opponent");
            return;
        }
        if (foe.favoriteCharacter == id)
            return;
        DebugLog.Log(
            $"OnUpdateScoreFromCloud: Updating opponent's character from {foe.favoriteCharacter} to {id}"
        );
        foe.favoriteCharacter = id;
    }
}
