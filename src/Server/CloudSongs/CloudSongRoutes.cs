/*
 * Answers the game's requests for shared songs, below one common path. MapCloudSongs sets up the
 * counting of likes, dislikes and plays itself and leaves the rest to MapLists and MapFiles. The
 * lists pass through List to Tell, which turns a SharedSong into the record that the game reads
 * and writes the addresses of its files into it. MapFiles serves just those addresses, so the
 * paths in both have to be changed together. SongEventRoutes uses List as well, and its songs lead
 * to the same files.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>The songs that players share: lists, thumbs and files.</summary>
internal static class CloudSongRoutes
{
    private const string Path = "/cloudSongs";
    private const int Most = 20;

    /// <summary>How long each stage of a tour is shown, in seconds.</summary>
    private const int Turn = 25;

    public static void MapCloudSongs(this WebApplication app, SongList songs)
    {
        var route = app.MapGroup(Path);
        MapLists(route, songs);
        MapFiles(route, songs);
        route.MapPost(
            "/like",
            async (HttpRequest request) =>
            {
                var asked = await Read<LikeSongRequest>(request);
                // The figure in the answer comes from the song that Count gives back, so it is the
                // one after counting. No song back means not found.
                return songs.Count(asked.songId, counts => counts.likes++) is { } song
                    ? Json(new LikeSongResponse { identifier = song.Id, like = song.Likes })
                    : Results.NotFound();
            }
        );
        route.MapPost(
            "/dislike",
            async (HttpRequest request) =>
            {
                var asked = await Read<DislikeSongRequest>(request);
                return songs.Count(asked.songId, counts => counts.dislikes++) is { } song
                    ? Json(
                        new DislikeSongResponse { identifier = song.Id, dislike = song.Dislikes }
                    )
                    : Results.NotFound();
            }
        );
        route.MapPost(
            "/played",
            async (HttpRequest request) =>
            {
                var asked = await Read<PlayedCloudSongRequest>(request);
                // What Count gives back is not looked at: the answer is the same whether or not it
                // found the song.
                songs.Count(asked.identifier, counts => counts.played++);
                return new { success = true };
            }
        );
    }

    private static void MapLists(RouteGroupBuilder route, SongList songs)
    {
        // Pages count from zero and are cut after the search: pageIndex 2 with pageSize 10 skips
        // 20 hits and gives the next 10. Without a keyword all songs are hits, since every name
        // contains the empty text.
        route.MapGet(
            "",
            (HttpRequest request, int pageIndex, int pageSize, string? keyword) =>
                List<CloudSong>(
                    request,
                    songs
                        .Read()
                        .Where(one =>
                            one.Name.Contains(keyword ?? "", StringComparison.OrdinalIgnoreCase)
                        )
                        .Skip(pageIndex * pageSize)
                        .Take(pageSize)
                )
        );
        // Nothing is sorted here; the newest come first only because Read has them in that order.
        route.MapGet(
            "/newest",
            (HttpRequest request) => List<CloudSong>(request, songs.Read().Take(Most))
        );
        // Songs with equally many likes stay in the order of Read, as the sorting is stable.
        route.MapGet(
            "/hottest",
            (HttpRequest request) =>
                List<CloudSong>(
                    request,
                    songs.Read().OrderByDescending(one => one.Likes).Take(Most)
                )
        );
        route.MapGet(
            "/trending",
            (HttpRequest request) =>
                List<TrendingCloudSong>(
                    request,
                    songs.Read().OrderByDescending(one => one.Played).Take(Most)
                )
        );
        // The songs come in the order of Read, not in that of the ids. An unknown id is left out,
        // and one that is asked for twice gives one song.
        route.MapGet(
            "/byIds",
            (HttpRequest request, string ids) =>
                List<CloudSong>(request, songs.Read().Where(one => ids.Split(',').Contains(one.Id)))
        );
    }

    private static void MapFiles(RouteGroupBuilder route, SongList songs)
    {
        // The version is part of the address but is not read: an old address gives the music of
        // today. The track is checked before Music makes a file name of it. Music gives null where
        // there is no such file, as for a song without voices, and that becomes not found.
        route.MapGet(
            "/files/{id}/{version}/{track}.ogg",
            (string id, string track) =>
                songs.Find(id) is { } song
                && track is "Inst" or "Voices"
                && SongFiles.Music(song, track) is { } music
                    ? Results.Stream(music, "audio/ogg")
                    : Results.NotFound()
        );
        // The level must be one of the words in Levels, written exactly so. Chart builds a path
        // from it and reads the file without asking whether it is there.
        route.MapGet(
            "/files/{id}/{version}/{level}.json",
            (string id, string level) =>
                songs.Find(id) is { } song && song.Levels.Split(' ').Contains(level)
                    ? Results.Text(SongFiles.Chart(song, level), "application/json")
                    : Results.NotFound()
        );
        // With three stages and a Turn of 25, they begin at 0, 25 and 50 seconds.
        route.MapGet(
            "/files/{id}/{version}/tour",
            (string id) =>
                songs.Find(id) is { } song
                    ? Results.Bytes(SongFiles.Tour(id, song.Stages.Split(' '), Turn))
                    : Results.NotFound()
        );
        // Only singers whom some shared song names are packed; for others no file is looked for.
        route.MapGet(
            "/singers/{who}",
            (string who) =>
                songs
                    .Read()
                    .Any(one => one.Opponent == who || one.Girlfriend == who || one.Player == who)
                    ? Results.Bytes(SongFiles.Singer(who), "application/zip")
                    : Results.NotFound()
        );
    }

    public static IResult List<T>(HttpRequest request, IEnumerable<SharedSong> songs)
        where T : CloudSong, new() =>
        Json(new Songs<T> { songs = [.. songs.Select(one => Tell<T>(request, one))] });

    /// <summary>The song as the game knows it.</summary>
    private static T Tell<T>(HttpRequest request, SharedSong song)
        where T : CloudSong, new()
    {
        var here = $"{request.Scheme}://{request.Host}{Path}";
        // The version makes the address a new one when the files change. The id is escaped here,
        // and the route gets it back unescaped.
        var files = $"{here}/files/{Uri.EscapeDataString(song.Id)}/{song.Version}";
        var told = new T
        {
            identifier = song.Id,
            songId = song.Id,
            songName = song.Name,
            owner = song.Owner,
            playerId = song.Owner,
            like = song.Likes,
            dislike = song.Dislikes,
            easyUrl = Chart("easy"),
            normalUrl = Chart("normal"),
            hardUrl = Chart("hard"),
            audioUrl = files + "/Inst.ogg",
            voiceUrl = song.HasVoices ? files + "/Voices.ogg" : "",
            stage = new SongStage(),
            character = new SongCharacter { characterId = song.Player },
            opponent = new SongOpponent { opponentId = song.Opponent },
            girlFriend = new SongGirlfriend { girlFriendId = song.Girlfriend },
        };
        // No stages still give one piece, the empty text, so that the first can be taken without
        // asking.
        var stages = song.Stages.Split(' ');
        told.stage.assetId = stages[0];
        // The bundle holds its stage under the song's id, so stageId has to be that id too. The
        // first stage stays as assetId: for "grand-tour" that is "candle-thief".
        if (stages.Length > 1)
            (told.stage.stageId, told.stage.assetBundleUrl) = (song.Id, files + "/tour");
        Cast(told.character, "myPlayer");
        Cast(told.opponent, "opPlayer");
        Cast(told.girlFriend, "girlFriendPlayer");
        if (told is TrendingCloudSong rising)
            rising.totalPlayed = song.Played;
        return told;

        // Somebody named by the song gets an address where he can be fetched. Otherwise the one
        // who stands in that place on the first stage is told, without an address; on a tour the
        // later stages have no say.
        void Cast(BaseSongResource singer, string place)
        {
            singer.assetId = singer.Id.Length > 0 ? singer.Id : SongFiles.Singer(stages[0], place);
            if (singer.Id.Length > 0)
                singer.assetBundleUrl = $"{here}/singers/{singer.Id}";
        }

        // Empty for a level that the song lacks: "herring-polka" has only "hard", so its easyUrl
        // and normalUrl stay empty.
        string Chart(string level) =>
            song.Levels.Split(' ').Contains(level) ? $"{files}/{level}.json" : "";
    }

    private static async Task<T> Read<T>(HttpRequest request)
        where T : new()
    {
        using var text = new StreamReader(request.Body);
        // Where nothing can be made of the text and null comes back, an empty request takes its
        // place, so callers need not ask for null.
        return JsonRecords.Read<T>(await text.ReadToEndAsync()) ?? new T();
    }

    private static IResult Json(object answer) =>
        Results.Text(JsonRecords.Write(answer), "application/json");

    private sealed class Songs<T> : CloudSongsResponse<T>
        where T : CloudSong;
}
