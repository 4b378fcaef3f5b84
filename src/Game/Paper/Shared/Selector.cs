using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Arrows that lead through options which may change. Whoever leads it shows the one that counts.</summary>
internal readonly record struct Selector(GameObject Panel, Label Name, Painting Dots)
{
    private const float Height = 46;

    public static Selector Add(GameObject parent, float width, Action previous, Action next)
    {
        var panel = parent
            .AddPiece("selector", new(width, Height), new Hole(Ground.Paper))
            .GameObject;
        // A tap on the option itself leads on too.
        var middle = new GameObject("option", panel).Add<Button>().Sounding();
        middle.Rectangle.Fill();
        middle.Clicked.Bind(next);
        AddArrow(Icon.Back, Anchor.Left, previous);
        AddArrow(Icon.Forward, Anchor.Right, next);
        float room = width - 2 * Height - 4;
        var name = panel.AddLabel("", new(19, Palette.Ink), room, 0.5f).At(Anchor.Middle, 0, 5);
        var dots = panel.AddPiece("dots", new(90, 8), null).At(Anchor.Bottom, 0, 6);
        return new(panel, name, dots);

        void AddArrow(Icon icon, Vector2 side, Action step) =>
            panel.AddIconButton(icon, Skin.Paper, Height - 6).At(side, 3).Clicked.Bind(step);
    }

    /// <param name="english">All options; those without a translation, such as numbers, are shown as they are.</param>
    /// <param name="chosen">Its place; outside of the list for something else.</param>
    /// <param name="text">In place of the option's name.</param>
    public void Show(IReadOnlyList<string> english, int chosen, string? text = null)
    {
        var shown = text ?? english.ElementAtOrDefault(chosen) ?? "";
        Name.Say(shown.Translated);
        Dots.Artwork = new Dots(english.Count, chosen);
    }
}
