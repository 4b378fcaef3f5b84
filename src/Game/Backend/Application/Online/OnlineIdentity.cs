using System.Text;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Who speaks to the server. Others know the id; the key is for the server alone, which remembers the first one that comes
/// with an id.
/// </summary>
/// <param name="stays">Tell a server that has forgotten a move where the player is now.</param>
public sealed class OnlineIdentity(string playerId, string key, string stays = "")
{
    /// <summary>Has the player's <see cref="Stays"/>.</summary>
    public const string StaysHeader = "Lanternfall-Stays";

    /// <summary>Names this start of the game.</summary>
    public const string StartHeader = "Lanternfall-Start";

    public static OnlineIdentity OfDevice =>
        new(World.Current.Data.DeviceId, World.Current.Data.DeviceKey, Stays.All);

    public string PlayerId => playerId;

    public IReadOnlyDictionary<string, string> Headers { get; } =
        new Dictionary<string, string>
        {
            ["Authorization"] =
                "Basic " + Convert.ToBase64String(Encoding.UTF8.GetBytes($"{playerId}:{key}")),
            [StaysHeader] = stays,
        };
}
