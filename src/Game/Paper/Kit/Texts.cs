using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Texts that stay readable when another language needs more room.</summary>
public static class Texts
{
    private const float LineHeight = 1.25f;

    /// <summary>The least share of its size that a text may come to: a language that needs 40 % more still fits.</summary>
    private const float SmallestShare = 0.6f;

    /// <summary>
    /// One line that the player reads in his own language. It becomes smaller where it would be longer than its room.
    /// </summary>
    /// <param name="width">The room that it has; without it, it takes as much as it needs.</param>
    /// <param name="align">0 begins at the left edge of the room, 0.5 stands in its middle, 1 ends at its right edge.</param>
    public static Label AddText(
        this GameObject parent,
        string english,
        TextStyle style,
        float width = 0,
        float align = 0
    ) => AddLabel(parent, english, style, width, align).Translate(style);

    /// <summary>One line that code fills, such as a name or a number. It is shown as it is.</summary>
    /// <inheritdoc cref="AddText"/>
    public static Label AddLabel(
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

    /// <summary>As many lines as it needs, in the player's language.</summary>
    public static Label AddParagraph(
        this GameObject parent,
        string english,
        TextStyle style,
        float width,
        float align = 0.5f
    )
    {
        var label = Write(parent, english, style, align);
        label.Rectangle.SizeOffset = new(width, 0);
        label.Rectangle.FitHeight = true;
        return english == "" ? label : label.Translate(style);
    }

    private static Label Write(GameObject parent, string text, TextStyle style, float align) =>
        new GameObject("text", parent).Add(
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

    private static Label Translate(this Label label, TextStyle style)
    {
        label.GameObject.Add(new TextTranslatorUI { keepsFont = style.Font != null });
        return label;
    }
}
