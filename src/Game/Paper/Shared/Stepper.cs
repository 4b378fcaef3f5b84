using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A number between two buttons that make it smaller and larger.</summary>
/// <param name="Value">The code that counts fills it.</param>
internal readonly record struct Stepper(GameObject Panel, Button Less, Label Value, Button More)
{
    public const float Height = 46;

    public static Stepper Add(GameObject parent, float width, string value)
    {
        var panel = new GameObject("stepper", parent);
        panel.Add<Rectangle>().SizeOffset = new(width, Height);
        var less = panel.AddIconButton(Icon.Minus, Skin.Paper, Height).At(Anchor.Left);
        var more = panel.AddIconButton(Icon.Plus, Skin.Paper, Height).At(Anchor.Right);
        var room = width - 2 * Height - 12;
        var label = panel.AddLabel(value, TextStyle.Figure, room, 0.5f).At(Anchor.Middle);
        return new(panel, less, label, more);
    }
}
