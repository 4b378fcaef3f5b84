namespace Lanternfall.Game.Hud;

/// <summary>What somebody says.</summary>
/// <param name="Portrait">Who says it; "bf" is the player.</param>
/// <param name="Expression">What the speaker does meanwhile.</param>
/// <param name="BoxState">How the box looks.</param>
/// <param name="Sound">The name of a voice; empty for the speaker's own.</param>
public sealed record DialogLine(
    string Portrait,
    string Expression,
    string Text,
    string BoxState = "",
    string Sound = ""
);
