using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper.Kit;

/// <summary>Texts that stay readable when another language needs more room.</summary>
public static class Texts
{
    private const float LineHeight = 1.25f;

    /// <summary>The least share of its size that a text may come to: a language that needs 40 % more still fits.</summary>
    private const float SmallestShare = 0.6f;

    /// <summary>One line. It becomes smaller where it would be longer than its room.</summary>
    /// <param name="width">The room that it has; without it, it takes as much as it needs.</param>
    /// <param name="align">0 begins at the left edge of the room, 0.5 stands in its middle, 1 ends at its right edge.</param>
    public static Label AddText(
        this GameObject parent,
        string text,
        TextStyle style,
        float width = 0,
        float align = 0
    )
    {
        var label = Write(parent, text, style, align);
        label.Wraps = false;
        label.Overflow = TextOverflow.Shrink;
        label.SmallestSize = style.Size * SmallestShare;
        label.Rectangle.SizeOffset = new(width, style.Size * LineHeight);
        label.Rectangle.FitWidth = width == 0;
        label.Rectangle.GivesWay = true;
        return label;
    }

    /// <summary>As many lines as it needs.</summary>
    public static Label AddParagraph(
        this GameObject parent,
        string text,
        TextStyle style,
        float width,
        float align = 0.5f
    )
    {
        var label = Write(parent, text, style, align);
        label.Rectangle.SizeOffset = new(width, 0);
        label.Rectangle.FitHeight = true;
        return label;
    }

    private static Label Write(GameObject parent, string text, TextStyle style, float align) =>
        new GameObject(text == "" ? "text" : text, parent).Add(
            new Label
            {
                Text = text,
                FontSize = style.Size,
                LineHeight = LineHeight,
                color = style.Color,
                Font = style.Font,
                Look = style.Look,
                Align = new(align, 0.5f),
            }
        );
}
