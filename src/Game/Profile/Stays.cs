using System.Security.Cryptography;
using System.Text;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Profile;

/// <summary>
/// A secret for each device on which the player has been, the present one last. They move with him. A server whose host went
/// back to an older copy remembers one of them, and so believes whoever has that one and later ones: no device that he has left
/// knows those.
/// </summary>
internal static class Stays
{
    /// <summary>Has those before the present one.</summary>
    public const string Key = "PlayerStays";

    /// <summary>Nobody goes back further.</summary>
    private const int Most = 20;

    private static string Earlier => World.Current.Preferences.GetText(Key);

    /// <summary>With blanks between them. Never to be logged.</summary>
    public static string All =>
        string.Join(' ', Earlier.Split(' ').Append(Present).TakeLast(Most)).Trim();

    private static string Present
    {
        get
        {
            var data = World.Current.Data;
            var stay = Encoding.UTF8.GetBytes($"{data.DeviceKey} {data.DeviceId} {Earlier}");
            return Convert.ToHexString(SHA256.HashData(stay));
        }
    }
}
