namespace Lanternfall.Game.Stage;

/// <summary>How those sound who talk on a stage.</summary>
internal static class SpeakerVoices
{
    private const string Folder = "Audio/speakers/";

    /// <summary>The player's own first.</summary>
    public static readonly string[] All =
    [
        Folder + "wick",
        Folder + "nell",
        Folder + "baron",
        Folder + "tallow",
        Folder + "jack",
        Folder + "bellows",
        Folder + "twins",
        Folder + "lustre",
    ];
}
