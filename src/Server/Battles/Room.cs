using Lanternfall.Game.Backend;

namespace Lanternfall.Serving.Battles;

/// <summary>Two players who battle. What one does, the other hears.</summary>
internal sealed class Room(string id, Guest one, Guest other)
{
    private readonly Seat[] seats = [new(one), new(other)];

    public string Id => id;

    /// <summary>Both know of each other, and play.</summary>
    public bool HasStarted { get; private set; }

    public Guest FoeOf(Guest guest) => Across(guest).Guest;

    public void Start()
    {
        HasStarted = true;
        foreach (var seat in seats)
            seat.Guest.Tell(new MatchStarting { gameId = id });
    }

    public void Hear(Guest guest, RoomNews news)
    {
        var (own, foe) = (SeatOf(guest), Across(guest));
        switch (news)
        {
            case RoomEntered:
                Enter(own, foe);
                break;
            case PlayerQuit:
                Leave(guest);
                break;
            case SongFinished:
                own.HasFinished = true;
                TellWhenOver();
                break;
            // All else is for the server alone to say.
            case PlayerReady or ScoreChanged or EmojiSent or PlayerPaused or PlayerResumed:
                own.Remember(news);
                Relay(foe, news);
                // He may have been busy with loading when the other one left.
                if (news is PlayerReady && foe.HasLeft)
                    own.Guest.Tell(new PlayerQuit { gameId = id });
                break;
        }
    }

    /// <summary>Tells him what the other one has done so far.</summary>
    public void CatchUp(Guest guest)
    {
        if (SeatOf(guest).IsListening)
            foreach (var news in Across(guest).Told(id))
                guest.Tell(news);
    }

    public void Leave(Guest guest)
    {
        var (own, foe) = (SeatOf(guest), Across(guest));
        if (own.HasLeft)
            return;
        own.HasLeft = true;
        guest.Room = null;
        if (!own.HasFinished && !foe.HasFinished)
            Relay(foe, new PlayerQuit { gameId = id });
        TellWhenOver();
    }

    /// <summary>Twice: when he has heard of the other one, and again when his game is there to listen.</summary>
    private void Enter(Seat own, Seat foe)
    {
        own.IsThere = true;
        own.IsListening = HasStarted;
        if (!HasStarted && foe.IsThere)
            Start();
        else
            CatchUp(own.Guest);
    }

    private void TellWhenOver()
    {
        if (!Array.TrueForAll(seats, seat => seat.HasFinished || seat.HasLeft))
            return;
        foreach (var seat in seats.Where(seat => !seat.HasLeft))
        {
            seat.Guest.Tell(new SongFinished { gameId = id });
            seat.Guest.Room = null;
        }
    }

    private static void Relay(Seat to, RoomNews news)
    {
        if (to is { IsListening: true, HasLeft: false })
            to.Guest.Tell(news);
    }

    private Seat SeatOf(Guest guest) => seats[0].Guest == guest ? seats[0] : seats[1];

    private Seat Across(Guest guest) => seats[0].Guest == guest ? seats[1] : seats[0];

    /// <summary>One player, and what the other one has to know when he comes later.</summary>
    private sealed class Seat(Guest guest)
    {
        private PlayerReady? ready;
        private ScoreChanged? score;
        private PlayerPaused? pause;

        public Guest Guest => guest;
        public bool IsThere { get; set; }
        public bool IsListening { get; set; }
        public bool HasFinished { get; set; }
        public bool HasLeft { get; set; }

        public void Remember(RoomNews news)
        {
            ready = news as PlayerReady ?? ready;
            score = news as ScoreChanged ?? score;
            pause = news is PlayerResumed ? null : news as PlayerPaused ?? pause;
        }

        public IEnumerable<RoomNews> Told(string gameId)
        {
            RoomNews?[] news =
            [
                score,
                ready,
                pause,
                HasLeft ? new PlayerQuit { gameId = gameId } : null,
            ];
            return news.OfType<RoomNews>();
        }
    }
}
