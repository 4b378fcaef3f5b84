using System.Net.Http.Headers;
using System.Text;
using Lanternfall.Game.Backend;

namespace Lanternfall.Serving.Players;

/// <summary>The id and the key that come with everything that only the player himself may do or know.</summary>
internal static class Credentials
{
    private const int MostBytes = 256;

    /// <summary>Null for who is not the one he says he is.</summary>
    public static KnownPlayer? Check(HttpRequest request, KnownPlayers players) =>
        Read(request) is var (id, key)
        && players.Knows(id, key, request.Headers[OnlineIdentity.StaysHeader].ToString())
            ? players.Find(id)
            : null;

    /// <summary>
    /// Some disks take large and small letters for the same: nobody may come as "ANN" and lie where "ann" lies.
    /// </summary>
    public static bool IsPlayer(string id) => LiveMessage.IsId(id) && !id.Any(char.IsUpper);

    private static (string Id, string Key)? Read(HttpRequest request)
    {
        var buffer = new byte[MostBytes];
        if (
            !AuthenticationHeaderValue.TryParse(request.Headers.Authorization, out var header)
            || header is not { Scheme: "Basic", Parameter: { } coded }
            || !Convert.TryFromBase64String(coded, buffer, out int length)
            || Encoding.UTF8.GetString(buffer, 0, length).Split(':') is not [var id, var key]
        )
            return null;
        return IsPlayer(id) && key.Length > 0 ? (id, key) : null;
    }
}
