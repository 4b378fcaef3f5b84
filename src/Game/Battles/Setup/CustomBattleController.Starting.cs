/*
 * Carries a found foe into the battle and keeps the panel lively until then. While isSearching is
 * set, OnFrame runs one Shuffle after another. The match service reports a foe through OnFoundFoe,
 * which only records them, and then the start through OnStartingGame, which leads to BeginMatch.
 * Fake foes enter at BeginMatch directly. StartMatch ends the shuffling, shows the final choices,
 * begins the battle and goes in through BattleEntrance.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>From the foe into the battle.</summary>
public sealed partial class CustomBattleController
{
    private const int UnknownFaces = 1000;

    /// <summary>Seconds that a face stays while faces pass by.</summary>
    public float timeAnim = 0.5f;

    private CharacterSide shuffleSide = CharacterSide.Opponent;
    private bool isSearching;
    /// <summary>
    /// The latest step of passing faces; null until the first search.
    /// </summary>
    private Routine? shuffling;

    /// <summary>Where this panel listens.</summary>
    private IMatchMakingService? matchMaking;

    /// <summary>A match is about to start.</summary>
    public event Action? OnGoingToMatchEvent;

    /// <summary>
    /// Drops all listeners at once, including those that other callers have added.
    /// </summary>
    [Promised]
    public void ClearEvent() => OnGoingToMatchEvent = null;

    protected override void OnFrame()
    {
        // True both when no step has run yet and when the last one is done, so steps never
        // overlap.
        if (isSearching && shuffling is not { IsDone: false })
            shuffling = StartRoutine(Shuffle());
    }

    /// <summary>Lets faces pass by like on a fruit machine, and draws songs and sides meanwhile.</summary>
    private IEnumerator Shuffle()
    {
        // Draws from 0 to 999, and uses the number both as avatar and as second argument for the
        // picture.
        int number = World.Random.Next(UnknownFaces);
        foeUI.UpdateUI(
            new EmptyFriend
            {
                name = "...",
                avatarId = number,
                level = 1,
            },
            number
        );
        // Only a search by week leaves song and side open. In a custom match they are the player's
        // choice, and in a quick match this would paint over what DrawQuickMatch has shown. The
        // side alternates, starting with Boyfriend.
        if (!isCustomMatch && !isQuickMatch)
        {
            int week = customBattleWeekController.GetCurrentWeek();
            customBattleSongController.ChangeSong(Level.Catalogue.PickSong(week));
            shuffleSide =
                shuffleSide == CharacterSide.Opponent
                    ? CharacterSide.Boyfriend
                    : CharacterSide.Opponent;
            customBattleCharacterController.ChangeCharacter(shuffleSide);
        }
        AudioManager2.Instance.PlaySFX("pixelText");
        yield return Wait.Seconds(timeAnim);
    }

    private void SubscribeMatchEvents()
    {
        // Subscribing twice would call each handler twice, so old subscriptions go first.
        UnsubscribeMatchEvents();
        matchMaking = Server.MatchMaking;
        matchMaking.FoeFound += OnFoundFoe;
        matchMaking.GameStarting += OnStartingGame;
        matchMaking.MatchInvitationDeclined += OnDeclinedMatchInvitaion;
        matchMaking.MatchNotification += OnMatchNotification;
    }

    private void UnsubscribeMatchEvents()
    {
        // Makes it harmless to call this at any time and more than once, as several ways out of a
        // search do.
        if (matchMaking == null)
            return;
        matchMaking.FoeFound -= OnFoundFoe;
        matchMaking.GameStarting -= OnStartingGame;
        matchMaking.MatchInvitationDeclined -= OnDeclinedMatchInvitaion;
        matchMaking.MatchNotification -= OnMatchNotification;
        matchMaking = null;
    }

    /// <summary>Whoever has other songs than this player cannot be met. The game must start soon, or the computer comes.</summary>
    private void OnFoundFoe(string gameId, OnFoundFoeResponse response)
    {
        DebugLog.Log("OnFoundFoe: " + JsonRecords.Write(response));
        // Leaving here changes nothing: the timer runs on, and the search with it.
        if (Level.Songs.At(response.week, response.songIndex) is not { } song)
            return;
        if (isQuickMatch)
            response.difficulty = (int)GameDifficulties.At(response.difficultyIndex);
        // The first one only: whoever comes and goes again and again must not keep the computer away.
        if (Battle.Foe is not FoundMatchInfo)
            findFoeTimer?.Reset();
        closeButton.SetActive(false);
        Battle.Foe = response.ToFoundMatchInfo(song.id);
        Battle.Room = new MatchRoom { gameId = gameId };
    }

    private void OnStartingGame()
    {
        // Needs a foe recorded before, by OnFoundFoe or by an invitation. Without one the signal
        // is ignored, and listening and timer go on.
        if (Battle.Foe is not FoundMatchInfo found)
            return;
        UnsubscribeMatchEvents();
        findFoeTimer?.Pause();
        DebugLog.Log("OnStartingGame: Starting game with LiveFoe");
        BeginMatch(found.songId, isSwapCharacter: found.character == 0, found.difficulty);
        AnalyticsEvents.Match.OnLiveGame(found.songId, foe.Type);
    }

    /// <summary>
    /// Returns as soon as the routine is started, so the callers' analytics do not wait for the way
    /// into the battle.
    /// </summary>
    private void BeginMatch(string songId, bool isSwapCharacter, GameDifficulty difficulty) =>
        StartRoutine(StartMatch(songId, isSwapCharacter, difficulty.OrNormal()));

    private IEnumerator StartMatch(string songId, bool isSwapCharacter, GameDifficulty difficulty)
    {
        if (foe is not EmptyFriend)
            Server.MatchMaking.RemoveInvitation(Battle.Player.playerId, foe.Id);
        // Cleared before the routine is stopped, or the next frame would start another Shuffle
        // over the final choices.
        isSearching = false;
        shuffling?.Stop();
        ShowMatch(songId, isSwapCharacter, difficulty);
        // Before Enter, which after its waits reads the song of the present play.
        Battle.Begin(songId, isSwapCharacter, difficulty);
        OnGoingToMatchEvent?.Invoke();
        yield return BattleEntrance.Enter(GameConfig.ANIM_TIME);
    }

    /// <summary>Nothing is a secret any more.</summary>
    private void ShowMatch(string songId, bool isSwapCharacter, GameDifficulty difficulty)
    {
        // A song that is not found here leaves the panel's song as it is.
        if (Level.Songs.Find(songId) is { } song)
            customBattleSongController.ChangeSong(song);
        customBattleCharacterController.ChangeCharacter(
            isSwapCharacter ? CharacterSide.Opponent : CharacterSide.Boyfriend
        );
        customBattleDifficultyController.ChangeDifficulty(difficulty, hide: false);
        KeepChoice();
        waitingForAcceptation.Hide();
        searching.SetActive(false);
        // Battle.Foe has to be set by now; both the live and the fake way do so before BeginMatch.
        foeUI.UpdateUI(Battle.Foe!);
    }
}
