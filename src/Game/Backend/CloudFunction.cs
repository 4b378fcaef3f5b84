using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// One function of the backend. Where it is and which token it asks for belong to the installation: LANTERNFALL_TIME_URL and
/// LANTERNFALL_TIME_TOKEN, for one.
/// </summary>
internal sealed record CloudFunction(string Setting, string Name)
{
    public string Address => LocalSettings.GetAddress(Setting + "_URL", "/" + Name);

    /// <summary>Never to be logged.</summary>
    public Dictionary<string, string> Headers =>
        new() { ["cloudToken"] = LocalSettings.Get(Setting + "_TOKEN") };
}
