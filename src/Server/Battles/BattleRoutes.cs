/*
 * Answers the games' HTTP requests under /battles: one GET opens the live line, and the POST
 * routes do the rest. Those go through the generic Map at the end, which reads the JSON body,
 * enters the lobby's lock, finds out who asks and writes the answer as JSON. Handlers therefore
 * run one after the other and may read and change players without a lock of their own. A handler
 * that changes a player has to see to the saving itself, and one that returns null turns the
 * request down with status 400.
 */
using System.Text;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Serving.Players;
using Microsoft.AspNetCore.Mvc;

namespace Lanternfall.Serving.Battles;

/// <summary>Players and their battles. Each question comes with the id and the key of who asks.</summary>
internal sealed class BattleRoutes(
    RouteGroupBuilder route,
    Lobby lobby,
    Releases releases,
    TimeProvider time,
    Ranks ranks
)
{
    /// <summary>A recorded battle has some 50 KB.</summary>
    private const int MostBytes = 512 * 1024;
    /// <summary>
    /// Caps one page of a search, whatever size the game asks for.
    /// </summary>
    private const int MostFound = 50;

    private DateTime Now => time.GetUtcNow().UtcDateTime;

    /// <summary>
    /// Builds one instance, which lives on in the handlers that its methods register. The size
    /// limit lies on the group, so the routes mapped from it inherit it.
    /// </summary>
    public static void Map(
        WebApplication app,
        Shelf shelf,
        Lobby lobby,
        Releases releases,
        Belongings belongings,
        TimeProvider time,
        Ranks ranks
    )
    {
        var route = app.MapGroup("/battles").WithMetadata(new RequestSizeLimitAttribute(MostBytes));
        var routes = new BattleRoutes(route, lobby, releases, time, ranks);
        // Does not go through Map<T>: a handshake for a line is a GET without a JSON body, so
        // Lines.Serve checks the credentials itself.
        route.MapGet("/live", (HttpContext context) => Lines.Serve(context, lobby));
        routes.MapPlayers();
        // One Recordings serves both the search for a foe and the Trophies that are made for each
        // request.
        routes.MapTrophies(new Recordings(shelf));
        routes.MapBelongings(belongings);
    }

    private void MapPlayers()
    {
        Map<GameVersionRequest>("/version", (_, _, game) => releases.Advise(game));
        Map<PlayerCard>(
            "/player",
            (players, player, card) =>
            {
                // With a full disk he plays as the one that he was: his game tells it again the next time.
                Guard.Run(() => players.Introduce(player, card));
                return player.ToPlayer(player.playerId, player.card, Now);
            }
        );
        Map<OnlineUpdatePlayerNameRequest>(
            "/player/name",
            (players, player, asked) =>
            {
                // Changes the card that the server holds and hands that same card to Introduce, so
                // the other fields stay as they are. The answer reads the name back afterwards and
                // so shows what is held now.
                player.card.name = asked.name;
                players.Introduce(player, player.card);
                return new UpdatePlayerNameResponse { name = player.card.name };
            }
        );
        Map<UpdatePlayerAvatarRequest>(
            "/player/avatar",
            (players, player, asked) =>
            {
                player.card.avatarId = asked.avatarId;
                players.Introduce(player, player.card);
                return new UpdatePlayerAvatarResponse { avatarId = player.card.avatarId };
            }
        );
        Map<SearchPlayerRequest>("/players", Search);
        Map<GetAllFriendsRequest>(
            "/friends",
            (players, player, _) =>
                new GetAllFriendsResponse { friends = Friendships.Of(players, player) }
        );
        Map<LeaderBoardRequest>("/ranks", (players, _, _) => ranks.Top(players));
        Map<GetPlayerRankRequest>("/ranks/own", (players, player, _) => ranks.Of(players, player));
    }

    private void MapTrophies(Recordings recordings)
    {
        Map<SongTrophy>("/won", (players, player, song) => Book(players).Win(player, song));
        Map<SongTrophy>("/lost", (players, player, song) => Book(players).Lose(player, song));
        Map<SongTrophy>("/drawn", (players, player, song) => Book(players).Draw(player, song));
        Map<CheatTrophyReqeuest>(
            "/trophies",
            (players, player, asked) => Book(players).Lower(player, asked.trophy)
        );
        Map<FakeFoeRequest>("/foe", (_, player, asked) => recordings.Find(player, asked));
        Map<UnlockWeekRequest>(
            "/week",
            (players, player, asked) =>
            {
                // The answer carries the week that the player has after OpenWeek, not the number
                // that was asked for.
                player.OpenWeek(asked.maxWeek);
                players.Save(player);
                return new UnlockWeekResponse { maxWeek = player.maxWeek };
            }
        );

        Map<OnWatchedCoinAdsRequest>(
            "/coin-ad",
            (players, player, _) =>
            {
                // Saving comes after the change and before the answer: if it throws, the game is
                // not told of a success that was not kept.
                var answer = player.WatchCoinAd(Now);
                players.Save(player);
                return answer;
            }
        );

        // Made anew for each request, because the players are only handed out inside the lobby's
        // lock.
        Trophies Book(KnownPlayers players) => new(players, recordings);
    }

    private void MapBelongings(Belongings belongings)
    {
        Map<CharacterGameResourceRequest>(
            "/getUnlockedResource",
            (_, player, asked) => Belongings.Of(player, asked.resourceType)
        );
        // Nothing is for sale here.
        Map<CharacterGameResourceDetailRequest>(
            "/getResourceDetail",
            (_, _, _) => new GetGameResourceDetailResponse()
        );
        Map<AddCharacterResourceRequest>(
            "/addCharacter",
            (players, player, asked) =>
            {
                // Null, for a singer whom no event has promised, leaves the player as he was and
                // reaches the game as status 400.
                var answer = belongings.Add(player, asked);
                players.Save(player);
                return answer;
            }
        );
    }

    /// <summary>
    /// Leaves out the asker and players without a name. The order by name keeps the pages in step
    /// with each other: page 2 with size 20 skips 40 and gives the 41st to the 60th match.
    /// </summary>
    private static SearchPlayerResponse Search(
        KnownPlayers players,
        KnownPlayer player,
        SearchPlayerRequest asked
    ) =>
        new()
        {
            players =
            [
                .. players
                    .All.Where(one =>
                        one != player
                        && one.card.name.Length > 0
                        && one.card.name.Contains(asked.keyword, StringComparison.OrdinalIgnoreCase)
                    )
                    .OrderBy(one => one.card.name, StringComparer.Ordinal)
                    .Skip(asked.pageIndex * asked.size)
                    .Take(Math.Min(asked.size, MostFound))
                    .Select(one => new SearchedPlayer
                    {
                        playerId = one.playerId,
                        name = one.card.name,
                        level = one.Level,
                        totalTrophy = one.totalTrophy,
                        avatarId = one.card.avatarId,
                    }),
            ],
        };

    /// <param name="answer">Null for what cannot be.</param>
    private void Map<T>(string path, Func<KnownPlayers, KnownPlayer, T, object?> answer)
        where T : class, new() =>
        route.MapPost(
            path,
            async (HttpRequest request) =>
            {
                // The body is read to its end before the lobby is asked. Nothing can be awaited
                // inside its lock, and a slow upload would hold up the other players.
                using var body = new StreamReader(request.Body, Encoding.UTF8);
                // An unreadable body ends here with 400, before the credentials are looked at.
                if (JsonRecords.ReadOrNull<T>(await body.ReadToEndAsync()) is not { } asked)
                    return Results.BadRequest();
                // The answer becomes text while the lock is still held, so no other request can
                // change a player's lists as they are written. Readable JSON with a wrong key
                // gives 401, a known player with a null answer 400.
                return lobby.Ask(players =>
                    Credentials.Check(request, players) is not { } player ? Results.Unauthorized()
                    : answer(players, player, asked) is { } answered
                        ? Results.Text(JsonRecords.Write(answered), "application/json")
                    : Results.BadRequest()
                );
            }
        );
}
