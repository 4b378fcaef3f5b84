/*
 * Shows eight fixed colours as round buttons and marks the one that equals the record's colour. A
 * press only reports the colour through choose; the mark comes from OnFrame, which asks chosen
 * again each frame, so a colour changed elsewhere in the form moves the mark as well.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A row of colours, of which one is chosen. Any other can be typed into the form.</summary>
internal sealed class BuilderColours : Component
{
    private const float Size = 58;

    /// <summary>
    /// The row's spacing counts on eight entries: 8 sizes and 7 gaps. Adding or removing a colour
    /// means changing both numbers there.
    /// </summary>
    private static readonly SKColor[] Colours =
    [
        new(255, 176, 32),
        new(242, 118, 46),
        new(232, 71, 106),
        new(226, 120, 214),
        new(85, 40, 193),
        new(79, 160, 247),
        new(60, 197, 180),
        new(120, 200, 80),
    ];

    /// <summary>
    /// In the order of Colours, since OnFrame compares the two by index.
    /// </summary>
    private readonly List<Button> buttons = [];

    /// <summary>Red, green and blue of the record; empty for none.</summary>
    public required Func<int[]> chosen;

    public static void AddColours(
        GameObject card,
        string english,
        Func<int[]> chosen,
        Action<int[]> choose
    )
    {
        card.AddLine(TextStyle.Name, english);
        var row = new GameObject(english, card);
        row.Add<Rectangle>().SizeOffset = new(0, Size);
        row.Add(new Row { Spacing = new((Space.Width - 2 * Space.Inset - 8 * Size) / 7, 0) });
        var made = new BuilderColours { chosen = chosen };
        foreach (var colour in Colours)
        {
            var button = row.AddPressable("colour", new(Size), Skin.Paper);
            button
                .GameObject.AddPiece("dot", new(Size * 0.7f), new Disc())
                .At(Anchor.Middle)
                .MovesWithButton()
                .color = colour;
            button.Clicked.Bind(() => choose([colour.Red, colour.Green, colour.Blue]));
            made.buttons.Add(button);
        }
        row.Add(made);
    }

    /// <summary>
    /// Only exactly three parts can match. For example, 232, 71, 106 marks the third button, while
    /// an empty array or a colour outside the row marks none.
    /// </summary>
    protected override void OnFrame()
    {
        var parts = chosen();
        for (int i = 0; i < buttons.Count; i++)
            buttons[i].IsSelected =
                parts is [var red, var green, var blue]
                && (red, green, blue) == (Colours[i].Red, Colours[i].Green, Colours[i].Blue);
    }
}
