using Lanternfall.Serving.Battles;
using Microsoft.AspNetCore.Mvc;

namespace Lanternfall.Serving.Players;

/// <summary>Who asks: he has proved it by the key that only his device has.</summary>
/// <param name="Device">What the server remembers of that key. A player who moves comes with that of another device.</param>
internal sealed record Caller(string PlayerId, string Device)
{
    /// <summary>
    /// Nothing that players say is longer, but for pictures and progress: feedback has up to 5,000 letters, of up to 12 bytes.
    /// </summary>
    private const int MostBytes = 64 * 1024;

    /// <summary>Routes that answer nobody but players who are the ones they say they are.</summary>
    public static RouteGroupBuilder MapGroup(WebApplication app, Lobby lobby)
    {
        var group = app.MapGroup("").WithMetadata(new RequestSizeLimitAttribute(MostBytes));
        group.AddEndpointFilter(
            async (call, next) =>
            {
                var context = call.HttpContext;
                if (lobby.Ask(players => Find(context.Request, players)) is not { } caller)
                    return Results.Unauthorized();
                context.Items[typeof(Caller)] = caller;
                return await next(call);
            }
        );
        return group;
    }

    /// <summary>On the routes of the group only.</summary>
    public static Caller Of(HttpContext context) => (Caller)context.Items[typeof(Caller)]!;

    private static Caller? Find(HttpRequest request, KnownPlayers players) =>
        Credentials.Check(request, players) is { } player
            ? new(player.playerId, player.keyHash)
            : null;
}
