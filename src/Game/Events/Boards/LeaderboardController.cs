using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Shows who is best in battles or in a way to play. From here one also gets to the boards of songs and events.</summary>
internal sealed class LeaderboardController : BoardController
{
    private const string StoryKey = "mode-story";

    public GameMode gameMode = GameMode.StoryMode;

    /// <summary>Leads to those with the most performance points.</summary>
    public GameObject? buttonLeaderboardPP;
    public TabBar? tabs;

    private readonly CupBoard cups = new();
    private EventLeaderboardController? eventBoard;

    /// <summary>Battles are compared, not songs.</summary>
    private bool isForCups;

    /// <summary>In the order of their tabs.</summary>
    public enum Board
    {
        Battle,
        Story,
        Song,
        Event,
    }

    private ILeaderboardService Service => ScoreSubmitterRegistry.Instance.GetSubmitter(gameMode);

    private static LevelController Level => LevelController.ins!;

    public void OnClickPPRanking() =>
        PlayerPPRankingController.Instance.ShowPPRankingScreen(GameConfig.PP_RANKING_TABLE_KEY);

    /// <summary>Songs and events have boards of their own, which lie over this one.</summary>
    public void OnTabChosen(int place)
    {
        tabs!.Chosen = (int)(isForCups ? Board.Battle : Board.Story);
        if ((Board)place == Board.Song)
            ShowSong();
        else if ((Board)place == Board.Event)
            ShowEvent();
        else
        {
            tabs.Chosen = place;
            isForCups = (Board)place == Board.Battle;
            Clear();
            FetchLeaderboard();
        }
    }

    protected override void OnEnabled()
    {
        buttonLeaderboardPP?.SetActive(PPRankingService.IsEnabled);
        tabs?.Chosen = (int)(isForCups ? Board.Battle : Board.Story);
        base.OnEnabled();
    }

    protected override void Submit(Action next)
    {
        if (!isForCups && gameMode == GameMode.StoryMode && HasName)
            Service.SubmitScore(LocalProgressStore.GetHighScore(gameMode, StoryKey), next, next);
        else
            next();
    }

    protected override void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed)
    {
        if (isForCups)
            cups.Load(onLoaded, onFailed);
        else
            Service.LoadBoard(onLoaded, onFailed);
    }

    protected override void ShowOwnRank()
    {
        if (isForCups)
            cups.ShowOwnRank(list);
    }

    /// <summary>The song that was sung or looked at last, or else the first that has a board.</summary>
    private static void ShowSong()
    {
        bool HasBoard(Songs.Song? song) =>
            SongLeaderboardController.HasBoard(song, GameMode.FreePlay);
        var last = Level.Play.Song;
        if ((HasBoard(last) ? last : Level.Catalogue.Songs.Find(HasBoard)) is { } song)
            SongLeaderboardController.Instance.Show(song);
    }

    private void ShowEvent()
    {
        var live =
            Level.eventService.FindRunningEventOfType(EventMasterType.FARMING)
            ?? Level.eventService.FindRunningEventOfType(EventMasterType.PP_RANKING);
        if (live == null)
        {
            ToastManager.Instance.Refuse("No event today".Translated());
            return;
        }
        eventBoard ??= EventLeaderboardController.Build();
        eventBoard.ShowLeaderboard(live.eventId);
    }
}
