/*
 * Runs the search for a foe, from the button to either a live match or a computer foe. A search
 * first locks the settings, fetches what the song needs and then asks the match service, while a
 * timer runs beside it. If the timer ends first, listening stops and the server is asked for a
 * fake foe instead. Both ways end in BeginMatch, and a failure or a cancelled search ends in
 * GiveUpSearch, which opens the settings again. A free match skips the fetching, and its song is
 * drawn only if the computer has to step in.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Looks for anybody. Where nobody comes in time, the computer does.</summary>
public sealed partial class CustomBattleController
{
    /// <summary>
    /// Six rolls of 0.2 seconds make the week spin for about 1.2 seconds before the search goes
    /// out.
    /// </summary>
    private const int RollsOfWeek = 6;
    private const float SecondsOfRoll = 0.2f;

    /// <summary>A new one for each search.</summary>
    private OneShotTimer? findFoeTimer;

    public void OnFindBattle_RandomPlayer() => StartRoutine(FindRandomPlayer());

    /// <summary>For a battle like the last one.</summary>
    public void SearchAgain()
    {
        var last = Battle.Search;
        Show(last.IsCustom, last.IsRandomWeek, last.IsQuick);
        // A quick one begins by itself.
        if (!last.IsQuick)
            OnFindBattle_RandomPlayer();
    }

    /// <summary>On any song.</summary>
    public void OnFindBattle_FreeMatch()
    {
        BeginSearch();
        CanChangeSetting(false);
        FindMatch(Battle.Player.CreateFreeMatchRequest());
    }

    /// <summary>
    /// Also reached when a foe was found but the game did not start in time, since only
    /// OnStartingGame pauses the timer for good.
    /// </summary>
    public void OnFindingFoeTimeOut()
    {
        if (Battle.IsInvitationMatch)
        {
            DebugLog.Log(
                "OnFindingFoeTimeOut: Skipping BOT fallback because this is an invitation match. Waiting for friend to accept."
            );
            return;
        }
        DebugLog.Log("OnFindingFoeTimeOut: Timeout reached for random match, falling back to BOT");
        closeButton.SetActive(false);
        // Before the fake foe is asked for, so that a late live foe cannot start a second match
        // beside it.
        UnsubscribeMatchEvents();
        Server.MatchMaking.StopLiveFinding();
        StartRoutine(OnFindBattle_fake());
    }

    /// <summary>
    /// The request is built after the last roll, so it carries the week on which the spin came to
    /// rest. Nothing reaches the match service before Fetch reports success.
    /// </summary>
    private IEnumerator FindRandomPlayer()
    {
        BeginSearch();
        if (isRandomWeek)
            for (int i = 0; i < RollsOfWeek; i++)
            {
                customBattleWeekController.RandomWeek();
                AudioManager2.Instance.StopBGM();
                AudioManager2.Instance.PlaySFX("confirmMenu");
                yield return Wait.Seconds(SecondsOfRoll);
            }
        var song = customBattleSongController.GetSelectedSong()!;
        var request = BuildMatchRequest(song);
        CanChangeSetting(false);
        if (isCustomMatch)
            KeepChoice();
        Fetch(song, () => FindMatch(request), OnLoadAssetFailed);
    }

    /// <summary>
    /// Setting isSearching is what makes OnFrame start the passing faces. The close button stays
    /// hidden until FindMatch brings it back, so a search cannot be cancelled while the week rolls
    /// or assets load.
    /// </summary>
    private void BeginSearch()
    {
        isSearching = true;
        closeButton.SetActive(false);
        btnFindBattle.IsUsable = false;
        btnFindBattle.GameObject.SetActive(false);
        searching.SetActive(true);
        foeUI.GameObject.SetActive(true);
    }

    /// <summary>
    /// Has a side effect: Battle.Settings is replaced too, and the next Show takes its week and
    /// difficulty from there. Only a custom match names song and side; any other asks by week and
    /// difficulty alone.
    /// </summary>
    private MatchFindingRequest BuildMatchRequest(Song song)
    {
        int week = customBattleWeekController.GetCurrentWeek();
        var difficulty = customBattleDifficultyController.GetSelectedDifficulty();
        int side = (int)customBattleCharacterController.GetSelectedCharacter();
        Battle.Settings = isCustomMatch
            ? MatchSettings.ForSong(song.id, week, difficulty, side)
            : MatchSettings.ForWeek(week, difficulty);
        return isCustomMatch
            ? Battle.Player.CreateCustomMatchFindingRequest(
                difficulty,
                week,
                Level.Songs.IndexInWeek(week, song.id),
                side
            )
            : Battle.Player.CreateMatchFindingRequest(difficulty, week);
    }

    /// <summary>The player goes on seeing song and side, but cannot change them any more.</summary>
    private void KeepChoice()
    {
        customBattleSongController.ShowSelection();
        customBattleSongController.AllowSelectionButton(false);
        customBattleCharacterController.ShowSelection();
        customBattleCharacterController.AllowSelectionButton(false);
    }

    /// <summary>Brings the song's stage and the player's singers, if they are not there yet.</summary>
    private void Fetch(Song song, Action onReady, Action onFailed)
    {
        // With the map already there, only the assets of the selected character are fetched.
        // Either way exactly one of the two paths is taken, and the search goes on from onReady.
        if (!song.NeedToDownloadAsset)
        {
            Songs.Song.DownloadSelectedCharacterAssets(onReady, onFailed);
            return;
        }
        Log.Info($"Loading song {song.songName} from server");
        song.DownloadServerMap(this, onReady, onFailed);
    }

    /// <summary>
    /// For a search that is already with the service: listening and timer end first, so neither a
    /// late answer nor the timeout can act on a search the player has left.
    /// </summary>
    private void StopSearch()
    {
        UnsubscribeMatchEvents();
        findFoeTimer?.Pause();
        Server.MatchMaking.StopLiveFinding();
        GiveUpSearch();
    }

    private void OnLoadAssetFailed()
    {
        GiveUpSearch();
        ToastManager.Instance.Refuse("Load asset fail, please try again!".Translated());
    }

    /// <summary>
    /// Only resets the panel. It leaves the subscriptions and the timer alone, so it is enough
    /// where the search has not reached the service yet or the timeout has already unsubscribed;
    /// otherwise StopSearch is needed.
    /// </summary>
    private void GiveUpSearch()
    {
        isSearching = false;
        Reopen();
        btnFindBattle.GameObject.SetActive(true);
        searching.SetActive(false);
        foeUI.GameObject.SetActive(false);
    }

    private void FindMatch(IMatchRequest request)
    {
        // Before Find, so that an answer that comes at once is not missed.
        SubscribeMatchEvents();
        // A friend who was asked before is not the foe of this battle.
        Battle.ResetMatch();
        Battle.IsTrophyMatch = true;
        StartFindFoeTimer();
        // As long as there is no foe whom it would disappoint.
        closeButton.SetActive(true);
        Server.MatchMaking.Find(request);
        var song = customBattleSongController.GetSelectedSong()?.id;
        if (request is FreeMatchRequest)
            AnalyticsService.Instance.SendDesignEvent("CustomBattleController:FreeMatch");
        else
            AnalyticsService.Instance.SendDesignEvent(
                $"CustomBattleController:CustomMatch:{isCustomMatch}:{request.Week}:{song}",
                request.Difficulty
            );
    }

    /// <summary>
    /// The timer of an earlier search is taken out first; left in, it could still time out during
    /// this one.
    /// </summary>
    private void StartFindFoeTimer()
    {
        if (findFoeTimer != null)
            timerController.RemoveTimer(findFoeTimer);
        findFoeTimer = new OneShotTimer(GameConfig.Online.FIND_FOE_TIMEOUT_SECONDS);
        findFoeTimer.onTimeOut += OnFindingFoeTimeOut;
        timerController.AddTimer(findFoeTimer);
        findFoeTimer.Run();
    }

    /// <summary>
    /// The request starts with what is selected now. In a quick match the draw overwrites song,
    /// week, difficulty and side, and the second of waiting lets the player see the result.
    /// </summary>
    private IEnumerator OnFindBattle_fake()
    {
        var request = new FakeFoeRequest
        {
            playerId = Battle.Player.playerId,
            totalTrophy = Battle.Player.TotalTrophy,
            songId = customBattleSongController.GetSelectedSong()?.id ?? "",
            songWeek = customBattleWeekController.GetCurrentWeek(),
            difficulty = (int)customBattleDifficultyController.GetSelectedDifficulty(),
            character = (int)customBattleCharacterController.GetSelectedCharacter(),
        };
        if (isQuickMatch)
        {
            DrawQuickMatch(request);
            yield return Wait.Seconds(1);
        }
        yield return null;
        // The song id goes along from the request, because the faces still pass by and Shuffle may
        // have put another song on the panel by the time the answer arrives.
        Server.GetFakeFoe(request, json => OnFakeFoeAnswered(json, request.songId), FailToFind);
    }

    /// <summary>Everything is drawn by lot, and then shown.</summary>
    private void DrawQuickMatch(FakeFoeRequest request)
    {
        // Needs at least one listed song. Next leaves out its upper bound, so the difficulty index
        // runs from 0 to 3 and each side has an even chance.
        var song = Level.Songs.Listed[World.Random.Next(Level.Songs.Listed.Count)];
        Log.Info($"Quick match song: {song.songName} + {song.id} + {song.week}");
        var difficulty = GameDifficulties.At(World.Random.Next(4));
        bool isSwapped = World.Random.Next(2) == 1;
        var side = isSwapped ? CharacterSide.Opponent : CharacterSide.Boyfriend;
        (request.songId, request.songWeek) = (song.id, song.week);
        (request.difficulty, request.character) = ((int)difficulty, (int)side);
        // The week is changed before the song, so that the drawn song has the last word.
        customBattleWeekController.ChangeWeek(song.week, hideNumber: false);
        customBattleSongController.ChangeSong(song);
        customBattleDifficultyController.ChangeDifficulty(difficulty, hide: false);
        customBattleCharacterController.ChangeCharacter(side);
        KeepChoice();
    }

    private void OnFakeFoeAnswered(string json, string songId)
    {
        // Stays null if reading the answer throws before the assignment, and then counts as a
        // failed search just like a failed request.
        FakeFoe? found = null;
        Guard.Run(() => found = JsonRecords.Read<FakeFoe>(json));
        if (found == null)
            FailToFind();
        else
            OnFakeFoeFound(found, songId);
    }

    private void FailToFind()
    {
        GiveUpSearch();
        somethingWentWrong.Show(OnFindBattle_RandomPlayer);
    }

    private void OnFakeFoeFound(FakeFoe found, string songId)
    {
        Battle.Foe = found;
        // The foe's part decides the player's: a foe with character 0 makes isSwapCharacter true,
        // and ShowMatch then gives the player the Opponent side.
        BeginMatch(songId, isSwapCharacter: found.character == 0, found.difficulty);
        AnalyticsEvents.Match.OnFakeFoeGame(songId);
    }
}
