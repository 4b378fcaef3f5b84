using SkiaSharp;

namespace Lanternfall.Game.Frame;

/// <summary>
/// The game's tuning values, switches, addresses and fixed texts. Read them at the moment of use: remote values replace
/// them while the game runs. A switch is on from 1 upwards unless it says otherwise; an empty text is not set.
/// Times are in seconds, latencies in milliseconds, lines and sizes in world units.
/// </summary>
public static partial class GameConfig
{
    static GameConfig()
    {
        brighterColor = Shift(mainColor, brighterOffset);
        darkerColor = Shift(mainColor, -brighterOffset);
        FirstValues.Keep(typeof(GameConfig));
    }

    /// <summary>The game's page in the store.</summary>
    public static string GAME_URL =>
        $"{STORE_URL}/store/apps/details?id={ApplicationInfo.Identifier}";

    /// <summary>The whole number that has this name, for scenes that name what they depend on.</summary>
    public static int? FindNumber(string name) =>
        typeof(GameConfig).GetField(name)?.GetValue(null) as int?;

    /// <summary>Channels may end up above 1: glowing paint uses what is left over.</summary>
    private static SKColorF Shift(SKColorF color, Vector3 offset) =>
        new(color.Red + offset.X, color.Green + offset.Y, color.Blue + offset.Z);
}
