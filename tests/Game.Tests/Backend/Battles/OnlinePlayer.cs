/*
 * Drives a real BattleServer client for one player and turns its events into plain notes that
 * tests can wait for and compare. The constructor hooks up the events and then announces the
 * player as online. From then on the short methods send, and the answers show up in Heard, Game,
 * Foe, Invitations and Requests while the game plays. Tests may clear Heard between steps.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Backend.Battles;

/// <summary>The online side of one game. Several can be in one process. It writes down what it hears.</summary>
internal sealed class OnlinePlayer : IDisposable
{
    private readonly BattleServer server;

    public OnlinePlayer(Component host, string address, string id, string key = "key")
    {
        Id = id;
        server = new BattleServer(host, address + "/battles", "", new OnlineIdentity(id, key));
        var (matches, friends) = (server.MatchMaking, server.Friendship);
        // Finding a foe adds no note; it fills Game and Foe, which the later messages need.
        matches.FoeFound += (game, foe) => (Game, Foe) = (game, foe);
        matches.GameStarting += () => Heard.Add("start");
        matches.FoeReady += () => Heard.Add("ready");
        matches.FoeScoreUpdated += score => Heard.Add("score " + score.totalHit);
        matches.FoeEmoji += emoji => Heard.Add(emoji);
        matches.FoePaused += () => Heard.Add("pause");
        matches.FoeResumed += () => Heard.Add("resume");
        matches.BattleFinished += () => Heard.Add("finish");
        matches.FoeQuit += () => Heard.Add("quit");
        matches.ConnectionLost += () => Heard.Add("lost");
        // Each notification replaces the whole list. It also counts as the answer that Settle
        // waits for, even when it is empty.
        matches.MatchNotification += all => (Invitations, IsSettled) = (all, true);
        matches.MatchInvitationDeclined += _ => Heard.Add("declined");
        friends.FriendNotification += all => Requests = all;
        friends.FriendConnectionChanged += (who, isOnline) =>
            Heard.Add(who + (isOnline ? " came" : " went"));
        // Comes after the events are hooked up, so that nothing the server answers goes unheard.
        server.Statement.BroadcastOnline();
    }

    public string Id { get; }

    /// <summary>The server has heard all that he said before <see cref="Settle"/>.</summary>
    public bool IsSettled { get; private set; }
    public List<string> Heard { get; } = [];
    public string Game { get; set; } = "";
    public OnFoundFoeResponse? Foe { get; private set; }
    public MatchInvitationNotification[] Invitations { get; private set; } = [];
    public FriendInvitationNotification[] Requests { get; private set; } = [];
    public IApplicationServer Server => server;
    public IMatchMakingService Matches => server.MatchMaking;

    /// <summary>As if the game was killed.</summary>
    public void Dispose() => server.Dispose();

    public void Settle()
    {
        // Cleared before asking, or an earlier notification would pass for the answer.
        IsSettled = false;
        Matches.ListenToInvitation(Id);
    }

    /// <summary>
    /// The difficulty is fixed, so the week alone decides who can meet.
    /// </summary>
    public void Look(int week) =>
        Matches.Find(
            new MatchFindingRequest
            {
                userId = Id,
                week = week,
                difficulty = 2,
            }
        );

    /// <summary>
    /// Sends to Game, which is empty until a foe is found or a test sets it.
    /// </summary>
    public void Score(int hits) =>
        Matches.UpdateScore(Game, Id, new UpdatingPlayerScoreRequest { totalHit = hits });
}
