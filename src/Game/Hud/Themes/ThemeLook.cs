using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Lets the file of a downloaded thing say no more than where its pictures are: it is built as those of the game's own themes
/// are.
/// </summary>
public sealed class ThemeLook : Component
{
    public ThemeKind kind;

    /// <summary>Holds the pictures, under the names that the game's own have.</summary>
    public string folder = "";

    /// <summary>The sheet of them, which is read before anything waits for it.</summary>
    public SpriteSheet? pictures;

    protected override void OnRead() => Builder(GameObject, folder);

    private Action<GameObject, string> Builder =>
        kind switch
        {
            ThemeKind.Notes => ThemeTemplates.BuildNotes,
            ThemeKind.Health => HealthLook.Build,
            ThemeKind.Praise => JudgementTemplate.Build,
            ThemeKind.Combo => TurnNumberTemplate.Build,
            _ => CountdownLook.BuildForStage,
        };
}

public enum ThemeKind
{
    Notes,
    Health,
    Praise,
    Combo,
    Countdown,
}
