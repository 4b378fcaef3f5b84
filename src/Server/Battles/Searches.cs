using Lanternfall.Game.Backend;

namespace Lanternfall.Serving.Battles;

/// <summary>Brings two together who look for the same.</summary>
/// <param name="guests">All who are here.</param>
/// <param name="weeks">How many the songs have.</param>
internal sealed class Searches(IEnumerable<Guest> guests, int weeks)
{
    private const string ForSong = "customMatchMaking";
    private const string ForAnything = "freeMatchmaking";
    private const int Difficulties = 4;

    /// <summary>The game counts round and round among the songs of a week.</summary>
    private const int MostSongs = 1000;

    public void Begin(Guest guest, FoeSearch search)
    {
        guest.Search = search;
        var foe = guests.FirstOrDefault(one => one != guest && IsFree(one) && Fit(one, search));
        if (foe != null)
            Bring(foe, guest);
    }

    /// <summary>Whoever was about to play with him looks on.</summary>
    public void Stop(Guest guest)
    {
        guest.Search = null;
        if (guest.Room is not { HasStarted: false } room)
            return;
        var foe = room.FoeOf(guest);
        guest.Room = foe.Room = null;
        if (foe.Search is { } search)
            Begin(foe, search);
    }

    private static bool IsFree(Guest guest) => guest is { IsAway: false, Room: null };

    private static bool Fit(Guest guest, FoeSearch search) =>
        guest.Search is { } other
        && other.list == search.list
        && other.clientVersion == search.clientVersion
        && other.week == search.week
        && other.difficulty == search.difficulty
        && (search.list != ForSong || other.songIndex == search.songIndex);

    private void Bring(Guest first, Guest second)
    {
        var room = new Room(Guid.NewGuid().ToString(), first, second);
        first.Room = second.Room = room;
        var (match, side) = Settle(first.Search!);
        Introduce(first, second, 1 - side);
        Introduce(second, first, side);

        void Introduce(Guest guest, Guest foe, int foeSide) =>
            guest.Tell(new MatchFound { gameId = room.Id, foe = Describe(foe, match, foeSide) });
    }

    /// <summary>What was left open is drawn.</summary>
    /// <returns>The match, and the side of who came first. Only for a certain song he has chosen it.</returns>
    private (FoeSearch Match, int Side) Settle(FoeSearch search)
    {
        if (search.list == ForSong)
            return (search, Math.Min(search.character, 1));
        bool isOpen = search.list == ForAnything;
        var match = new FoeSearch
        {
            week = isOpen ? Random.Shared.Next(1, weeks) : search.week,
            difficulty = isOpen ? Random.Shared.Next(Difficulties) : search.difficulty,
            songIndex = Random.Shared.Next(MostSongs),
        };
        return (match, Random.Shared.Next(2));
    }

    private static OnFoundFoeResponse Describe(Guest foe, FoeSearch match, int side) =>
        new()
        {
            userId = foe.Id,
            name = foe.Player.card.name,
            avatarId = foe.Search!.avatarId,
            favoriteCharacter = foe.Search.favoriteCharacter,
            level = foe.Player.Level,
            totalTrophy = foe.Player.totalTrophy,
            character = side,
            week = match.week,
            songIndex = match.songIndex,
            difficulty = match.difficulty,
            difficultyIndex = match.difficulty,
        };
}
