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
        Assert.Equal(0, await Count(path, list, hasExamples: false));
        Assert.NotEqual(0, await Count(path, list, hasExamples: true));
    }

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
