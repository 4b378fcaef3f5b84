/*
 * Checks what a server offers with and without its examples. Each check starts a server, asks it
 * over plain HTTP without a game, and stops it again. Lists of people, songs and events must be
 * empty unless examples are asked for, while the bundle of things to wear must hold its lists
 * either way.
 */
using System.IO.Compression;
using System.Text.Json.Nodes;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>What friends meet who play on a server of their own.</summary>
public sealed class HostedServerTests
{
    private const string Board = "songLeaderboard/leaderboard?leaderboardKey=x_StoryMode";

    [Theory]
    [InlineData(Board, "board")]
    [InlineData("cloudSongs?pageIndex=0&pageSize=9", "songs")]
    [InlineData("events", "events")]
    [InlineData("adsBanners", "banners")]
    [InlineData("content/customCharacters/characters.json", "data")]
    public async Task ItInventsNobodyUnlessItIsAskedTo(string path, string list)
    {
        // The second count guards the first: a path that had no entries in either case would prove
        // nothing.
        Assert.Equal(0, await Count(path, list, hasExamples: false));
        Assert.NotEqual(0, await Count(path, list, hasExamples: true));
    }

    /// <summary>A list that came empty would take the place of what the game has.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task ItNeverTakesAwayWhatThereIsToWear(bool hasExamples)
    {
        await using var server = await GameServer.Start(hasExamples: hasExamples);
        using var http = new HttpClient();
        await using var answer = await http.GetStreamAsync(
            server.Address + "/content/resourceManager",
            TestContext.Current.CancellationToken
        );
        using var bundle = new ZipArchive(answer);
        Assert.NotNull(bundle.GetEntry("characters/ResourceManager.json"));
        Assert.NotNull(bundle.GetEntry("characters/collections/boyfriends.json"));
        // Only the picture of the newcomers depends on the examples, so it shows that the setting
        // reached the bundle.
        Assert.Equal(hasExamples, bundle.GetEntry("pictures/newcomers.webp") != null);
    }

    /// <summary>
    /// Starts a server for this one question. If the answer has no list of that name, this throws
    /// instead of counting zero, so a misspelt name can't pass as an empty list.
    /// </summary>
    private static async Task<int> Count(string path, string list, bool hasExamples)
    {
        await using var server = await GameServer.Start(hasExamples: hasExamples);
        using var http = new HttpClient();
        var answer = await http.GetStringAsync(
            $"{server.Address}/{path}",
            TestContext.Current.CancellationToken
        );
        return JsonNode.Parse(answer)![list]!.AsArray().Count;
    }
}
