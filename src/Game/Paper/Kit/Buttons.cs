using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit.Pieces;
using SkiaSharp;

namespace Lanternfall.Game.Paper.Kit;

/// <summary>
/// What is pressed. Amber is for what most players want, at most once a card; paper for the rest; berry for what cannot be
/// undone.
/// </summary>
public static class Buttons
{
    private const float TextShare = 0.5f;
    private const float IconShare = 0.58f;

    public static Button AddButton(
        this GameObject parent,
        string text,
        Vector2 size,
        Skin skin,
        Icon? icon = null
    )
    {
        var button = parent.AddPressable(text, size, skin);
        var content = new GameObject("content", button.GameObject).Add(
            new Row
            {
                Align = new(0.5f),
                FillAcross = true,
                Padding = new(size.Y * 0.35f, 0),
                Spacing = new(size.Y * 0.12f, 0),
            }
        );
        content.Transform.Rectangle!.Fill();
        if (icon is { } sign)
            content.GameObject.AddIcon(sign, size.Y * IconShare, skin.Ink).MovesWithButton();
        content
            .GameObject.AddText(text, new TextStyle(size.Y * TextShare, skin.Ink), align: 0.5f)
            .MovesWithButton();
        return button;
    }

    /// <summary>Round, or with round corners.</summary>
    public static Button AddIconButton(
        this GameObject parent,
        Icon icon,
        Skin skin,
        float across = Space.IconButton,
        bool isSquare = false
    )
    {
        var button = parent.AddPressable(
            icon.ToString(),
            new(across),
            skin,
            isSquare ? across * 0.6f : null
        );
        button.GameObject.AddIcon(icon, across * 0.62f, skin.Ink).MovesWithButton();
        return button;
    }

    /// <summary>A button without content; give each part of it <see cref="MovesWithButton"/>.</summary>
    /// <param name="radius">Of its corners, as <see cref="Pressable"/> has it; none for round ends.</param>
    public static Button AddPressable(
        this GameObject parent,
        string name,
        Vector2 size,
        Skin skin,
        float? radius = null
    )
    {
        var button = new GameObject(name, parent).Add<Button>();
        button.Rectangle.SizeOffset = size;
        Pressable Face(ControlState state) => new(skin, radius, parent.IsPaper(), state);
        var face = button.GameObject.AddPiece("face", size, Face(ControlState.Normal));
        face.Rectangle.Fill();
        face.GameObject.Add(
            new StateLook
            {
                pressed = new() { artwork = Face(ControlState.Pressed) },
                selected = new() { artwork = Face(ControlState.Selected) },
                disabled = new() { artwork = Face(ControlState.Disabled) },
            }
        );
        return button;
    }

    /// <summary>Lets a part of a button go down with it, and pale when the button is of no use.</summary>
    public static T MovesWithButton<T>(this T part)
        where T : Graphic
    {
        part.GameObject.Add(
            new StateLook
            {
                pressed = new() { shift = new(0, -Pressable.Travel / PaperPiece.Unit) },
                disabled = new() { color = Skin.Unlit.Ink },
            }
        );
        return part;
    }
}
