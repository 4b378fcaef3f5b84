using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Tests.Backend.Battles;

/// <summary>Two games on one server.</summary>
public abstract class TwoGamesTest : OnlineTest
{
    private readonly Component host;

    protected TwoGamesTest()
    {
        Server.Patience = TimeSpan.Zero;
        host = new GameObject("host").Add<Host>();
        Play();
        Ann = Join("ann");
        Bob = Join("bob");
        Settle(Ann);
        Settle(Bob);
    }

    private protected OnlinePlayer Ann { get; }
    private protected OnlinePlayer Bob { get; }

    public override void Dispose()
    {
        Ann.Dispose();
        Bob.Dispose();
        base.Dispose();
    }

    private protected OnlinePlayer Join(string id, string key = "key", string? address = null) =>
        new(host, address ?? Server.Address, id, key);

    /// <summary>Waits until the server has heard all that he said.</summary>
    private protected void Settle(OnlinePlayer player)
    {
        player.Settle();
        PlayUntil(() => player.IsSettled);
    }

    /// <summary>Asks the server and waits for the answer; null when it refuses.</summary>
    private protected T? Ask<T>(Action<Action<T>, Action> question)
        where T : class
    {
        T? answer = null;
        bool isDone = false;
        question(given => (answer, isDone) = (given, true), () => isDone = true);
        PlayUntil(() => isDone);
        return answer;
    }

    /// <summary>Both hear of each other and of the start. Bob does not listen yet to what Ann does.</summary>
    private protected void Meet()
    {
        Ann.Look(week: 3);
        Bob.Look(week: 3);
        PlayUntil(() => Ann.Heard.Contains("start") && Bob.Heard.Contains("start"));
        Ann.Heard.Clear();
        Bob.Heard.Clear();
        Ann.Matches.ListenInGame(Ann.Game, Bob.Id);
    }

    private sealed class Host : Component;
}
