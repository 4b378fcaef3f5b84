using Lanternfall.Game.Backend;

namespace Lanternfall.Serving.Battles;

/// <summary>Which games there are to have.</summary>
public sealed class Releases
{
    public Version Newest { get; set; } = new();

    /// <summary>Older ones cannot speak with the server any more.</summary>
    public Version Oldest { get; set; } = new();

    public string Store { get; set; } = "";

    internal GameVersionResponse Advise(GameVersionRequest game) =>
        Version.TryParse(game.version, out var version) && version < Newest
            ? new()
            {
                updateOption = version < Oldest ? "immediate" : "flexible",
                appStoreUrl = Store,
            }
            : new();
}
