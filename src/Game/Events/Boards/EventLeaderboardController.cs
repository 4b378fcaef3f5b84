using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The best of a live event. What the server knows of the player's own place is kept for the event's screen.</summary>
internal sealed class EventLeaderboardController : BoardController
{
    /// <summary>Over the event's screen.</summary>
    private const int Order = 4;

    private string shownEventId = "";

    /// <summary>Once asked for, a board stays as it is until another event is shown.</summary>
    private string loadedEventId = "";

    /// <summary>The player's own row, which the server tells even when he is not among the best.</summary>
    private EventLeaderboardPlayer? own;

    /// <summary>Called when the player goes back: his place may be another one now.</summary>
    private Action? onClosed;

    public static EventLeaderboardController Build(Action? onClosed = null)
    {
        var canvas = Screens.AddCanvas("EventRanking", Order);
        canvas.SetActive(false);
        canvas.AddEvening().holdsPresses = true;
        var board = new EventLeaderboardController { onClosed = onClosed };
        BoardLook.Furnish(canvas, board);
        board.list.rowsAbove = 2;
        canvas.SafeArea().AddHeading("Ranking", 350).Clicked.Bind(board.Close);
        return canvas.Add(board);
    }

    public void ShowLeaderboard(string eventId)
    {
        shownEventId = eventId;
        GameObject.SetActive(true);
    }

    public void Close()
    {
        GameObject.SetActive(false);
        onClosed?.Invoke();
    }

    protected override void OnEnabled()
    {
        if (loadedEventId != shownEventId)
            base.OnEnabled();
    }

    /// <summary>Whoever did not wait for the answer has nothing to see yet.</summary>
    protected override void OnDisabled()
    {
        if (busy.IsActive)
            loadedEventId = "";
        base.OnDisabled();
    }

    /// <summary>Points are sent when they are won.</summary>
    protected override void Submit(Action next) => next();

    protected override void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed)
    {
        var eventId = loadedEventId = shownEventId;
        LevelController.ins!.eventService.GetLeaderboard(
            eventId,
            answer =>
            {
                own = KeepOwnPlace(eventId, answer);
                onLoaded([.. answer.board.Select(MakeRow)]);
            },
            onFailed
        );
    }

    protected override void ShowOwnRank()
    {
        if (own != null)
            list.ShowRank(new(own.index, MakeRow(own)), "");
    }

    private static EventLeaderboardPlayer? KeepOwnPlace(
        string eventId,
        GetLeaderboardResponse answer
    )
    {
        var near = answer.playerPosition.Length > 0 ? answer.playerPosition : answer.board;
        if (Array.Find(near, player => player.IsMainPlayer) is not { } found)
            return null;
        LocalProgressStore.SetEventRank(eventId, found.index);
        LocalProgressStore.SetEventPoint(eventId, (int)found.score);
        return found;
    }

    private static SongLeaderboardPlayer MakeRow(EventLeaderboardPlayer player) =>
        new() { playerId = player.playerId, score = player.score };
}
