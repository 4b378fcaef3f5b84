using Lanternfall.Engine.Platform;

namespace Lanternfall.Driving;

/// <summary>The player's computer, on which he chooses a file when the game asks for one.</summary>
internal sealed class Desk : Device
{
    /// <summary>None when he closes the window of files again.</summary>
    public string? Chosen { get; set; }

    public override void ChooseFiles(
        string kind,
        string[] endings,
        bool areMany,
        Action<string[]> chosen
    ) => chosen(Chosen == null ? [] : [Chosen]);
}
