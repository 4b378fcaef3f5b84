/*
 * Serves one WebSocket for each running game, from the handshake until it breaks. Serve checks who
 * comes, and Talk registers a line with the lobby and lets LiveTalk carry texts both ways. The
 * channel between them keeps a slow game from holding up the lobby, which only drops texts into
 * it.
 */
using System.Net.WebSockets;
using System.Threading.Channels;
using Lanternfall.Engine.Network;
using Lanternfall.Game.Backend;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>The lines that stay open as long as the players' games run.</summary>
internal static class Lines
{
    private const int MostBytes = 16 * 1024;

    /// <summary>Whoever does not listen to so many messages misses the oldest.</summary>
    private const int MostWaiting = 200;

    public static async Task Serve(HttpContext context, Lobby lobby)
    {
        // Checked before the socket is accepted, as no status code can be sent afterwards.
        if (lobby.Ask(players => Credentials.Check(context.Request, players)) is not { } player)
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }
        if (!context.WebSockets.IsWebSocketRequest)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var start = context.Request.Headers[OnlineIdentity.StartHeader].ToString();
        await Talk(socket, lobby, player, start, context.RequestAborted);
    }

    private static async Task Talk(
        WebSocket socket,
        Lobby lobby,
        KnownPlayer player,
        string start,
        CancellationToken stop
    )
    {
        var toSay = Channel.CreateBounded<string>(
            new BoundedChannelOptions(MostWaiting) { FullMode = BoundedChannelFullMode.DropOldest }
        );
        // TryWrite does not wait, even when the channel is full. The delegate is kept in a
        // variable because Lobby.Go compares it with the guest's present line.
        Action<LiveMessage> line = message => toSay.Writer.TryWrite(message.ToString());
        var guest = lobby.Come(player, start, line);
        try
        {
            await new LiveTalk(socket, toSay.Reader, Hear, MostBytes).Run(stop);
        }
        catch (Exception end)
            when (end is WebSocketException or OperationCanceledException or InvalidDataException)
        {
            // The game was closed or killed, or it has said too much.
        }
        finally
        {
            // Not awaited, since Go waits out the lobby's patience first. If the player has come
            // back by then, his line is another one and he stays.
            _ = lobby.Go(guest, line);
        }

        void Hear(string text)
        {
            if (LiveMessage.Read(text) is { } message)
                lobby.Hear(guest, message);
        }
    }
}
