/*
 * Builds a panel with a button at either end and one option for each text, all lying in the same
 * place between them. The parts are returned as a Choice with nothing bound to the buttons, so the
 * caller has to connect them and switch the options.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Steps through a few options, of which one is seen.</summary>
/// <param name="Options">All switched on: whoever leads the choice shows the one that counts.</param>
public readonly record struct Choice(
    GameObject Panel,
    Button Previous,
    Button Next,
    GameObject[] Options
);

public static class Choices
{
    private const float Height = 46;

    public static Choice AddChoice(this GameObject parent, float width, params string[] english)
    {
        var panel = parent
            .AddPiece("choice", new(width, Height), new Hole(Ground.Paper))
            .GameObject;
        var previous = panel.AddIconButton(Icon.Back, Skin.Paper, Height - 6).At(Anchor.Left, 3);
        var next = panel.AddIconButton(Icon.Forward, Skin.Paper, Height - 6).At(Anchor.Right, 3);
        var options = new GameObject[english.Length];
        for (int i = 0; i < options.Length; i++)
        {
            options[i] = new GameObject(english[i], panel);
            // The buttons end 43 from the edges (3 + 40), so a margin of 48 leaves 5 free. The
            // text's width below, the panel's less 96, matches this room.
            options[i].Add<Rectangle>().Fill(new(Height + 2, 0));
            options[i]
                .AddText(english[i], new(19, Palette.Ink), width - 2 * Height - 4, 0.5f)
                .At(Anchor.Middle, 0, 5);
            // Each option has its own row of dots with its own index marked, so the dots change
            // with the option and need no update.
            options[i]
                .AddPiece("dots", new(60, 8), new Dots(options.Length, i))
                .At(Anchor.Bottom, 0, 6);
        }
        return new(panel, previous, next, options);
    }
}
