/*
 * Serves reward events and the shared songs in them. Each request reads events.json through Read,
 * where Complete turns the hours of each event into dates and fills in its songs' ids and names;
 * the routes then filter by time. All moments are counted from the one start that is taken when
 * the routes are mapped, so the same file gives new dates after a restart.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Lanternfall.Game.Content;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>For some days, some of the shared songs pay a reward. The days are counted from the server's start.</summary>
internal static class SongEventRoutes
{
    public static void MapSongEvents(
        this WebApplication app,
        SharedSong[] songs,
        ServedFiles files,
        TimeProvider time
    )
    {
        var start = time.GetUtcNow();
        app.MapGet("/events", (HttpRequest request) => Answer(request, _ => true));
        app.MapGet(
            "/events/upToDate",
            (HttpRequest request) => Answer(request, live => !IsOver(live))
        );
        app.MapGet("/events/expired", (HttpRequest request) => Answer(request, IsOver));
        app.MapGet(
            "/songs/eventSong",
            (HttpRequest request, int pageIndex, int pageSize, string? keyword) =>
            {
                // Events that haven't begun are left out here, though "/events/upToDate" lists
                // them. A keyword that fits an event's title brings all its songs, whatever their
                // names.
                var wanted = Read(request)
                    .Where(live => !IsOver(live) && TimeOf(live, "begins") <= time.GetUtcNow())
                    .SelectMany(live =>
                        live["songs"]!.AsArray().Select(song => (Event: live, Song: Find(song!)))
                    )
                    .Where(one =>
                        Has(one.Song.Name, keyword) || Has(one.Event["title"]!.ToString(), keyword)
                    )
                    .Select(one => one.Song);
                // Pages count from zero: index 2 with size 10 skips 20 songs.
                return CloudSongRoutes.List<CloudSong>(
                    request,
                    wanted.Skip(pageIndex * pageSize).Take(pageSize)
                );
            }
        );

        JsonObject Answer(HttpRequest request, Func<JsonObject, bool> isWanted) =>
            new() { ["events"] = new JsonArray([.. Read(request).Where(isWanted)]) };

        // An event is over at the very moment it ends.
        bool IsOver(JsonObject live) => TimeOf(live, "ends") <= time.GetUtcNow();

        DateTimeOffset TimeOf(JsonObject live, string moment) =>
            start.AddHours(live[moment]!.GetValue<int>());

        // The identifier in the file must be the Id of one of the songs, as the callers use the
        // result without a check.
        SharedSong Find(JsonNode song) =>
            Array.Find(songs, one => one.Id == song["identifier"]!.ToString())!;

        JsonObject[] Read(HttpRequest request)
        {
            var events = files.ReadJson("events.json", request).AsArray();
            foreach (var live in events)
                Complete(live!.AsObject());
            // The copies have no parent. A node that still belongs to the file's array can't be
            // put into the array of an answer.
            return [.. events.Select(live => live!.DeepClone().AsObject())];
        }

        void Complete(JsonObject live)
        {
            live["type"] = "Mode";
            live["publishDate"] = Write(TimeOf(live, "begins"));
            live["expireDate"] = Write(TimeOf(live, "ends"));
            foreach (var song in live["songs"]!.AsArray())
                (song!["songId"], song["songName"]) = (Find(song).Id, Find(song).Name);
        }
    }

    /// <summary>
    /// No keyword counts as an empty one, which every name contains.
    /// </summary>
    private static bool Has(string name, string? keyword) =>
        name.Contains(keyword ?? "", StringComparison.OrdinalIgnoreCase);

    private static string Write(DateTimeOffset time) =>
        time.UtcDateTime.ToString("O", CultureInfo.InvariantCulture);
}
