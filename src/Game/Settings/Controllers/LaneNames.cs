using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>What the lanes are called where keys and buttons are chosen for them.</summary>
internal static class LaneNames
{
    public static readonly string[] All = ["Left", "Down", "Up", "Right"];

    public static string Of(int lane) => All[lane].Translated();

    public static string NameIn(string english, int lane) =>
        string.Format(english.Translated(), Of(lane));

    /// <summary>Says that the chosen key was taken, and what its lane has instead.</summary>
    public static string Exchange(int lane, string key) =>
        ". " + string.Format("{0} now has {1}.".Translated(), Of(lane), key);
}
