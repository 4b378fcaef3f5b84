using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Brings players together: they find each other, become friends, battle and win trophies. Coins stay on the device. A
/// question that nobody answers ends in its failure action, and no battle waits for the server.
/// </summary>
public sealed partial class BattleServer : CloudSongServer, IDisposable
{
    private readonly ServerRequests requests;

    /// <summary>Everybody may ask who they are.</summary>
    private readonly ServerRequests singers;
    private readonly ServerLine line;
    private readonly string ownId;

    /// <param name="host">Where the questions run; they outlive every scene.</param>
    /// <param name="address">Of the players and their battles, without a slash at its end.</param>
    /// <param name="songs">The address of the songs that players share.</param>
    public BattleServer(Component host, string address, string songs, OnlineIdentity identity)
        : base(host, songs)
    {
        requests = new ServerRequests(host, address, identity.Headers);
        singers = new ServerRequests(host, "");
        line = new ServerLine(address + "/live", identity);
        line.Heard += message => LeaveIfReplaced(message, host);
        ownId = identity.PlayerId;
        MatchMaking = new OnlineMatchMaking(line);
        Friendship = new OnlineFriendship(line);
        Statement = new OnlineStatement(line);
        Authentication = new MockAuthentication(identity.PlayerId);
    }

    public override IMatchMakingService MatchMaking { get; }
    public override IFriendshipService Friendship { get; }
    public override IStatementService Statement { get; }

    /// <summary>Lets everybody in: who the player is, he proves with each question.</summary>
    public override IAuthenticationService Authentication { get; }

    /// <summary>The player is on another device, as the server knows it.</summary>
    public bool IsStranger => requests.IsStranger;

    public override void CheckGameVersion(
        Action<GameVersionResponse>? onSuccess,
        Action? onFailed
    ) =>
        requests.Post(
            "/version",
            new GameVersionRequest
            {
                os = ApplicationInfo.DeviceModel,
                version = ApplicationInfo.Version,
            },
            onSuccess,
            onFailed
        );

    public void Dispose() => line.Dispose();

    /// <summary>Two games on copies of the same data would else push each other out, again and again.</summary>
    private void LeaveIfReplaced(LiveMessage message, Component host)
    {
        if (message is not PlayedElsewhere)
            return;
        line.Dispose();
        host.StartRoutine(TellBetweenSongs());
    }

    private static IEnumerator TellBetweenSongs()
    {
        yield return Wait.Until(static () => GameStatic.Game == null && !CommonPopup.ins.IsOpen);
        CommonPopup.ins.Show(
            "On another device".Translated(),
            "Another game plays as you now. Here nobody can meet you until you start the game again.".Translated(),
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
    }
}
