/*
 * Serves the events in events.json and the songs and singers that belong to them. Read takes the
 * file and has Complete fill in what it leaves out: the dates, and the ids and names of the songs.
 * Answer and FindSongs then pick from that by time or keyword. FindPromised reads the file by
 * itself, since it needs only the beginnings and the rewards. The file gives times as hours from
 * the moment this object was made, so all events move along when the server starts again.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>For some days, some of the shared songs pay a reward. The days are counted from the server's start.</summary>
internal sealed class SongEventRoutes(SongList songs, ServedFiles files, TimeProvider time)
{
    private readonly DateTimeOffset start = time.GetUtcNow();

    public void Map(WebApplication app)
    {
        app.MapGet("/events", (HttpRequest request) => Answer(request, _ => true));
        // Events still to come are in here as well; only those that are over are left out.
        app.MapGet(
            "/events/upToDate",
            (HttpRequest request) => Answer(request, live => !IsOver(live))
        );
        app.MapGet("/events/expired", (HttpRequest request) => Answer(request, IsOver));
        // Unlike the lists of events, this has only songs of events that have begun and are not
        // over.
        app.MapGet(
            "/songs/eventSong",
            (HttpRequest request, int pageIndex, int pageSize, string? keyword) =>
                CloudSongRoutes.List<CloudSong>(
                    request,
                    FindSongs(request, keyword ?? "").Skip(pageIndex * pageSize).Take(pageSize)
                )
        );
        app.MapGet(
            "/songs/cloudResource/character/byId",
            (HttpRequest request, string? ids) =>
                Results.Text(
                    JsonRecords.Write(
                        new GetCloudCharacterResourceResponse
                        {
                            characters =
                            [
                                .. FindPromised(ServedFiles.AddressOf(request))
                                    .Where(one => (ids ?? "").Split(',').Contains(one.Id)),
                            ],
                        }
                    ),
                    "application/json"
                )
        );
    }

    /// <summary>The singers whom events give, or gave. Nobody can have those yet whose event is still to come.</summary>
    /// <param name="address">Of this server, where they can be fetched.</param>
    public IEnumerable<SongCharacter> FindPromised(string address = "") =>
        from live in files.ReadJson("events.json", address).AsArray()
        where TimeOf(live!.AsObject(), "begins") <= time.GetUtcNow()
        from song in live["songs"]!.AsArray()
        where song!["rewardCharacter"] != null
        select JsonRecords.Read<SongCharacter>(song["rewardCharacter"]!.ToJsonString());

    private JsonObject Answer(HttpRequest request, Func<JsonObject, bool> isWanted) =>
        new() { ["events"] = new JsonArray([.. Read(request).Where(isWanted)]) };

    /// <summary>Those of the events that go on now, by their name or that of their event.</summary>
    private IEnumerable<SharedSong> FindSongs(HttpRequest request, string keyword) =>
        from live in Read(request)
        where !IsOver(live) && TimeOf(live, "begins") <= time.GetUtcNow()
        from song in live["songs"]!.AsArray().Select(song => Find(song!))
        where Has(song.Name, keyword) || Has(live["title"]!.ToString(), keyword)
        select song;

    private JsonObject[] Read(HttpRequest request)
    {
        var events = files.ReadJson("events.json", request).AsArray();
        foreach (var live in events)
            Complete(live!.AsObject());
        // A node can have only one parent, and these belong to the array they were read in.
        // Without the copies, Answer could not put them into a new one.
        return [.. events.Select(live => live!.DeepClone().AsObject())];
    }

    /// <summary>
    /// Changes the event in place, so it has to run before Read makes its copies.
    /// </summary>
    private void Complete(JsonObject live)
    {
        live["type"] = "Mode";
        live["publishDate"] = Write(TimeOf(live, "begins"));
        live["expireDate"] = Write(TimeOf(live, "ends"));
        foreach (var song in live["songs"]!.AsArray())
            (song!["songId"], song["songName"]) = (Find(song).Id, Find(song).Name);
    }

    /// <summary>
    /// The last moment no longer counts: with "ends" at 72, the event is over exactly 72 hours
    /// after the start.
    /// </summary>
    private bool IsOver(JsonObject live) => TimeOf(live, "ends") <= time.GetUtcNow();

    /// <summary>
    /// Whole hours, and they may be negative: an event from -48 to -24 is over from the beginning.
    /// </summary>
    private DateTimeOffset TimeOf(JsonObject live, string moment) =>
        start.AddHours(live[moment]!.GetValue<int>());

    /// <summary>
    /// Every identifier in events.json must be that of a song in the list, as callers use the
    /// result without asking for null.
    /// </summary>
    private SharedSong Find(JsonNode song) => songs.Find(song["identifier"]!.ToString())!;

    private static bool Has(string name, string keyword) =>
        name.Contains(keyword, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Turned to UTC first, so that the text ends in Z and means the same moment everywhere.
    /// </summary>
    private static string Write(DateTimeOffset time) =>
        time.UtcDateTime.ToString("O", CultureInfo.InvariantCulture);
}
