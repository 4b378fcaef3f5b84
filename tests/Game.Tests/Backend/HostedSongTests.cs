/*
 * Checks how a server takes in song folders from its host: which it leaves out and why, and what
 * stays the same after a restart. Make puts a playable song into the server's folder, and a test
 * then spoils, changes or removes its files. Find asks for the newest songs and insists on exactly
 * one. What the server logs meanwhile gathers in told, through a listener that lives as long as
 * the test.
 */
using System.Text;
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.Engine.Platform;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>Folders with songs that the host puts beside what his server keeps.</summary>
public sealed class HostedSongTests : IDisposable
{
    /// <summary>
    /// Letters beyond ASCII, a space, a comma and a percent sign, which must survive the way
    /// through folder names, addresses and JSON.
    /// </summary>
    private const string Name = "Öre, 100%";
    private static readonly HttpClient Http = new();

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-host-");
    private readonly List<string> told = [];

    public HostedSongTests() => Log.Written += Listen;

    public void Dispose()
    {
        // Log.Written outlives the test, so without this it would hold on to this object and go on
        // filling its list.
        Log.Written -= Listen;
        folder.Delete(recursive: true);
    }

    [Fact]
    public async Task WhatNobodyCouldPlayIsLeftOutAndToldOnce()
    {
        (string Reason, Action<string> Spoil)[] table =
        [
            ("it needs Inst.ogg", song => File.Delete(song + "Inst.ogg")),
            ("Inst.ogg is no Ogg", song => Cut(song + "Inst.ogg", 4000)),
            ("Inst.ogg is no Ogg", song => File.WriteAllText(song + "Inst.ogg", "OggS")),
            ("Voices.ogg is too large", song => Cut(song + "Voices.ogg", 2L << 30)),
            ("it needs Inst.ogg, and easy", song => File.Delete(song + "hard.json")),
            ("easy.json has no notes", song => File.WriteAllText(song + "easy.json", "{}")),
            ("hard.json has no notes", song => Cut(song + "hard.json", 40)),
            ("normal.json lies at another", song => Link(song + "normal.json", "/etc/hostname")),
            ("song.json can't be read", song => File.WriteAllText(song + "song.json", "Night")),
            ("there is no stage ..", song => Tell(song, "stage", "../maps/marrowbeat")),
            ("there is no stage answers", song => Tell(song, "stage", "answers/all")),
            ("there is no singer moth", song => Tell(song, "opponent", "moth")),
        ];
        await using var server = await GameServer.Start(folder: folder.FullName);
        // Each row gets a song of its own, named by its index, which is how the reasons are
        // matched with the rows below.
        foreach (var (i, (_, spoil)) in table.Index())
            spoil(Make(server, $"{i}"));
        // The link leads to the one good song. If it counted as a song too, Find would meet two
        // and fail.
        Link(Path.Combine(server.SongFolder, "link"), Make(server, Name));

        Assert.Equal(Name, (string?)(await Find(server))["songName"]);
        // Asked a second time so that a reason told at each listing would show up in the count.
        Assert.Equal(Name, (string?)(await Find(server))["songName"]);

        // The twelve spoilt songs and one line more make 13, after two listings.
        Assert.Equal(table.Length + 1, told.Count);
        foreach (var (i, (reason, _)) in table.Index())
            Assert.Contains(told, text => text.StartsWith($"The song {i} is left out: {reason}"));

        // The rest of the music arrives.
        Directory.Delete(Path.Combine(server.SongFolder, Name), recursive: true);
        // Song 1 had its Inst.ogg cut to 4000 bytes. Make copies the whole file over it, and the
        // song must be found without a restart. The good song had to go first, as Find allows only
        // one.
        Make(server, "1");
        Assert.Equal("1", (string?)(await Find(server))["songName"]);
    }

    /// <summary>Games keep what they had from the same address.</summary>
    [Fact]
    public async Task ThumbsOutliveTheServerAndBetterChartsGetAnotherAddress()
    {
        string chart;
        // The block ends the first server before the next one opens the same folder.
        await using (var server = await GameServer.Start(folder: folder.FullName))
        {
            Make(server, Name);
            var song = await Find(server);
            chart = (string)song["hardUrl"]!;
            Assert.Contains("sectionNotes", await Http.GetStringAsync(chart, Stop));
            Assert.Equal(("", ""), ((string?)song["easyUrl"], (string?)song["voiceUrl"]));
            // A JSON node can have only one parent, so the id has to be cloned before it goes into
            // another object.
            var thumb = new JsonObject { ["songId"] = song["songId"]!.DeepClone() };
            await Http.PostAsync(
                server.Address + "/cloudSongs/like",
                new StringContent(thumb.ToJsonString()),
                Stop
            );
        }
        await using var next = await GameServer.Start(folder: folder.FullName);
        // A space at the end leaves the chart's meaning alone but changes its bytes, which is
        // enough for another address. The thumb must stay with the song all the same.
        await File.AppendAllTextAsync(Path.Combine(next.SongFolder, Name, "hard.json"), " ", Stop);
        var now = await Find(next);
        Assert.Equal(1, (int)now["like"]!);
        // Only the paths are compared, since the two servers may differ in host or port and would
        // then pass without a new path.
        Assert.NotEqual(new Uri(chart).AbsolutePath, new Uri((string)now["hardUrl"]!).AbsolutePath);
        var files = Path.Combine(next.SongFolder, Name);
        File.Move(files + "/hard.json", files + "/easy.json");
        chart = (string)(await Find(next))["easyUrl"]!;
        Assert.Contains("sectionNotes", await Http.GetStringAsync(chart, Stop));
    }

    [Fact]
    public async Task AFullDiskWithoutTheFolderKeepsNobodyOut()
    {
        // A plain file takes the name, so no folder "songs" can be made there. The server must
        // still start and answer with an empty list.
        await File.WriteAllTextAsync(Path.Combine(folder.FullName, "songs"), "", Stop);
        await using var server = await GameServer.Start(folder: folder.FullName);
        var list = await Http.GetStringAsync(server.Address + "/cloudSongs/newest", Stop);
        Assert.Empty(JsonNode.Parse(list)!["songs"]!.AsArray());
    }

    private static CancellationToken Stop => TestContext.Current.CancellationToken;

    /// <returns>Its folder, with a slash at the end.</returns>
    private static string Make(GameServer server, string name)
    {
        var song = Path.Combine(server.SongFolder, name) + "/";
        Directory.CreateDirectory(song);
        File.Copy(ContentFolder.Find() + "/Audio/pixelText.ogg", song + "Inst.ogg", true);
        File.Copy(ContentFolder.Find() + "/Level/marrowbeat-hard.json", song + "hard.json", true);
        return song;
    }

    /// <summary>The only song that there is.</summary>
    private static async Task<JsonNode> Find(GameServer server)
    {
        var list = await Http.GetStringAsync(server.Address + "/cloudSongs/newest", Stop);
        return Assert.Single(JsonNode.Parse(list)!["songs"]!.AsArray())!;
    }

    /// <summary>
    /// Sets the length either way and creates a missing file, as for Voices.ogg, which Make doesn't
    /// write. The large size is written 2L &lt;&lt; 30, that is 2147483648, because it doesn't fit
    /// an int.
    /// </summary>
    private static void Cut(string path, long length)
    {
        using var file = File.OpenWrite(path);
        file.SetLength(length);
    }

    private static void Link(string path, string target) => File.CreateSymbolicLink(path, target);

    /// <summary>
    /// Replaces song.json with one that holds this single key, so nothing else in it can be the
    /// reason.
    /// </summary>
    private static void Tell(string song, string key, string value) =>
        File.WriteAllText(song + "song.json", new JsonObject { [key] = value }.ToJsonString());

    private void Listen(LogLevel level, string text) => told.Add(text);
}
