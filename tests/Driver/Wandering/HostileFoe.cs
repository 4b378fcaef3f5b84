/*
 * Plays an opponent over a live line to the server, driven by calls of Act between the game's
 * frames. Act watches for the game's current match request and answers a new one through Meet,
 * which sends a search with the same list, week and difficulty. Hear takes what the server sends
 * back and keeps the id of the match. While that id is set, Act also sends random messages from
 * ThinkOfSomething.
 */
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;

namespace Lanternfall.Driving.Wandering;

/// <summary>
/// Somebody on another device who looks for whatever the player looks for, and then tells him whatever comes to his mind, true
/// or not, in any order and number.
/// </summary>
internal sealed class HostileFoe(World world, string server, Random chance) : IDisposable
{
    private const string Id = "hostile-foe";
    /// <summary>
    /// How often Repeat sends one message in a single call.
    /// </summary>
    private const int Flood = 3000;

    private readonly OnlineIdentity identity = new(Id, "key");
    private LiveLine? line;
    /// <summary>
    /// The request answered last, compared by reference, so that one request does not start a
    /// second search.
    /// </summary>
    private IMatchRequest? answered;
    /// <summary>
    /// Empty while there is no match, which keeps Act from inventing messages.
    /// </summary>
    private string game = "";

    public void Dispose() => line?.Dispose();

    /// <summary>To be called in each frame.</summary>
    public void Act()
    {
        var wanted = ApplicationMonoServer.Instance?.Server?.MatchMaking?.CurrentRequest;
        // One frame in 60 on average: at 20 frames a second the answer comes after about three
        // seconds.
        if (wanted != null && wanted != answered && chance.Next(60) == 0)
            Meet(answered = wanted);
        if (game != "" && chance.Next(40) == 0)
            Say(ThinkOfSomething());
    }

    private void Meet(IMatchRequest wanted)
    {
        // The line stays open for later requests, so Hear is attached once and does not handle a
        // message twice.
        if (line == null)
        {
            line = world.Web.Listen(server + "/battles/live", identity.Headers);
            line.Heard += Hear;
        }
        Say(
            new FoeSearch
            {
                list = wanted.Child,
                week = wanted.Week,
                difficulty = wanted.Difficulty,
                clientVersion = ClientVersion.Text,
            }
        );
    }

    private void Hear(string text)
    {
        switch (LiveMessage.Read(text))
        {
            case MatchFound found:
                game = found.gameId;
                Say(new RoomEntered { gameId = game });
                break;
            case MatchStarting:
                Say(new RoomEntered { gameId = game });
                Say(new PlayerReady { gameId = game });
                break;
            // The condition holds for both messages. In the other half of the cases the id stays,
            // and he goes on talking about a match that has ended.
            case PlayerQuit or SongFinished when chance.Next(2) == 0:
                game = "";
                break;
        }
    }

    private void Say(object message) => line?.Say(message.ToString()!);

    /// <summary>
    /// Of 60 equal chances, 0 to 9 are one oddity each, 10 to 19 pause, 20 to 24 resume, 25 to 27
    /// say ready, and the other 32 send a score. The result is an object because two answers are
    /// raw, malformed or incomplete text, which ToString in Say leaves as it is.
    /// </summary>
    private object ThinkOfSomething() =>
        chance.Next(60) switch
        {
            0 => Repeat(new PlayerPaused { gameId = game }),
            1 => Repeat(new EmojiSent { gameId = game, name = "laugh" }),
            2 => Repeat(InventScore()),
            3 => new PlayerQuit { gameId = game },
            4 => new SongFinished { gameId = game },
            5 => new MatchLeft(),
            6 => "{\"type\":\"ScoreChanged\",\"gameId\":\"" + game + "\",\"score\":null}",
            7 => "{\"type\":\"PlayerQuit\",\"gameId\":[" + new string('[', 500),
            8 => new ScoreChanged { gameId = "another-game" },
            9 => new MatchFound { gameId = game },
            < 20 => new PlayerPaused { gameId = game },
            < 25 => new PlayerResumed { gameId = game },
            < 28 => new PlayerReady { gameId = game },
            _ => InventScore(),
        };

    /// <summary>
    /// Returns the message as well, so Act sends it once more: 3001 times in all.
    /// </summary>
    private LiveMessage Repeat(LiveMessage message)
    {
        for (int i = 0; i < Flood; i++)
            Say(message);
        return message;
    }

    private ScoreChanged InventScore() =>
        new()
        {
            gameId = game,
            score = new()
            {
                totalHit = Invent(),
                totalMiss = Invent(),
                totalPerfect = Invent(),
                totalRewardScore = Invent(),
                accuracy = chance.Next(-100, 11_000),
            },
        };

    /// <summary>
    /// One value in three lies between -10 and 1,999,999, the others between 0 and 299, so
    /// believable and absurd numbers are mixed within one score.
    /// </summary>
    private int Invent() => chance.Next(3) == 0 ? chance.Next(-10, 2_000_000) : chance.Next(300);
}
