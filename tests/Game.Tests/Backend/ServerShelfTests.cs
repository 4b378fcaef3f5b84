/*
 * Runs a GameServer on a temporary folder, tampers with what it keeps under "players", and asks
 * over HTTP what has become of a player. Two tests stop the first server, change a record and
 * start a second one on the same folder; the third blocks the writing while its server runs. AskAs
 * carries the questions and throws on a refusal, so a refused request shows as
 * HttpRequestException.
 */
using System.Net.Http.Headers;
using System.Text;
using Lanternfall.Game.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>A server that begins anew on what an earlier one has left behind.</summary>
public sealed class ServerShelfTests : IDisposable
{
    private static readonly HttpClient Http = new();

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-shelf-");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1]")]
    [InlineData("{}")]
    [InlineData("{\"playerId\": \"bo")]
    [InlineData("\0\0\0\0")]
    public async Task DamagedRecordsAreLeftOut(string damage)
    {
        // The first server must be disposed before the files are touched, for the next one is to
        // learn of ann and bob from the disk.
        await using (var server = await GameServer.Start(folder: folder.FullName))
            await AskAs("ann", server);
        var bob = Path.Combine(folder.FullName, "players", "bob.json");
        await File.WriteAllTextAsync(bob, damage, TestContext.Current.CancellationToken);
        // A full disk does not take what is to be put aside.
        var aside = $"{bob}.{File.GetLastWriteTimeUtc(bob):yyyyMMdd-HHmmss}.damaged";
        // The name holds the time of the last write, so it is worked out after the damage is done.
        // A directory of that name keeps a file from being moved there.
        Directory.CreateDirectory(aside);

        await using var next = await GameServer.Start(folder: folder.FullName);

        Directory.Delete(aside);
        Assert.Contains("ann", await AskAs("ann", next));
        // Her old key still counts, so ann was read from her record and not taken in as somebody
        // new.
        await Assert.ThrowsAsync<HttpRequestException>(() => AskAs("ann", next, "another key"));
        // Bob is served under his name although nothing of his file can be used.
        Assert.Contains("bob", await AskAs("bob", next));
    }

    /// <summary>With another letter in it, he would be locked out or have other cups.</summary>
    [Fact]
    public async Task ARecordThatADiskHasChangedComesFromItsCopy()
    {
        await using (var server = await GameServer.Start(folder: folder.FullName))
            await AskAs("ann", server, path: "week", question: "{\"maxWeek\": 7}");
        var stop = TestContext.Current.CancellationToken;
        var ann = Path.Combine(folder.FullName, "players", "ann.json");
        var record = await File.ReadAllTextAsync(ann, stop);
        // Turns every 7 of the record into a 3, so that a server which believed this file would
        // answer with week 3.
        await File.WriteAllTextAsync(ann, record.Replace('7', '3'), stop);

        await using var next = await GameServer.Start(folder: folder.FullName);

        Assert.Contains("\"maxWeek\": 7", await AskAs("ann", next));
    }

    /// <summary>Else a week would be open that nobody has paid, until the server begins anew.</summary>
    [Fact]
    public async Task WhatAFullDiskRefusesHasNotHappened()
    {
        await using var server = await GameServer.Start(folder: folder.FullName);
        await AskAs("ann", server);
        var inTheWay = Path.Combine(folder.FullName, "players", "ann.json.new");
        // A file cannot be written where a directory has its name, which makes the saving of ann's
        // record fail as on a full disk.
        Directory.CreateDirectory(inTheWay);
        await Assert.ThrowsAsync<HttpRequestException>(BuyWeek);
        // What his game tells of him can wait until there is room.
        Assert.Contains("friends", await AskAs("ann", server, path: "friends", stays: "here"));
        Assert.Contains("ann", await AskAs("ann", server, question: "{\"name\": \"Ann\"}"));
        Directory.Delete(inTheWay);

        // Asked before the second purchase: the refused one must not linger in the memory of the
        // server that is still running.
        Assert.Contains("\"maxWeek\": 0", await AskAs("ann", server));
        Assert.Contains("7", await BuyWeek());
        Assert.Contains("\"maxWeek\": 7", await AskAs("ann", server));

        Task<string> BuyWeek() => AskAs("ann", server, path: "week", question: "{\"maxWeek\": 7}");
    }

    private static async Task<string> AskAs(
        string id,
        GameServer server,
        string key = "key",
        string path = "player",
        string question = "{}",
        string stays = ""
    )
    {
        using var request = new HttpRequestMessage(
            HttpMethod.Post,
            $"{server.Address}/battles/{path}"
        );
        request.Headers.Authorization = new AuthenticationHeaderValue(
            "Basic",
            Convert.ToBase64String(Encoding.UTF8.GetBytes($"{id}:{key}"))
        );
        request.Headers.Add(OnlineIdentity.StaysHeader, stays);
        request.Content = new StringContent(question);
        using var answer = await Http.SendAsync(request);
        return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
    }
}
