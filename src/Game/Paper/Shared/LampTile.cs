/*
 * Builds a toggle that looks like a small window with an icon in it and a name below. AddTo makes
 * the toggle and its parts, then adds the look that holds them. Show sets picture, scale and
 * colours from the state of the control, over what AddTo gave them, so whatever changes with the
 * state belongs in Show.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A switch for grids: a window of the house, lit while it is on, with its name below.</summary>
internal sealed class LampTile : ControlLook
{
    public const float Height = Window + 40;

    /// <summary>From one line of tiles to the next.</summary>
    public const float Step = Height + 6;

    private const float Window = 58;
    private const float Pane = 76;

    /// <summary>Between the window and its name, which may have two lines.</summary>
    private const float Gap = 6;

    /// <summary>
    /// Show uses these three without a check for null, so they must be set when the look is made.
    /// </summary>
    public required Painting pane;
    public required Painting sign;
    public required Label name;

    public static Toggle AddTo(
        GameObject parent,
        Icon icon,
        string english,
        float width,
        bool isOn = true
    )
    {
        var toggle = new GameObject(english, parent).Add(new Toggle { Value = isOn }).Sounding();
        toggle.Rectangle.SizeOffset = new(width, Height);
        var tile = toggle.GameObject;
        var pane = tile.AddPiece("pane", new(Pane, Window), null).At(Anchor.Top);
        // (58 - 38) / 2 = 10 from the top puts the icon in the middle of the window rather than of
        // the tile.
        var sign = tile.AddIcon(icon, 38, Palette.Ink).At(Anchor.Top, 0, (Window - 38) / 2);
        var name = tile.AddText(english, new(18, Palette.Ink), width, 0.5f);
        name.Rectangle.Height = Height - Window - Gap;
        name.At(Anchor.Bottom);
        (name.Wraps, name.LineHeight, name.Align) = (true, 1, Anchor.Top);
        toggle.AddRingedPart(Anchor.Top, new(Pane, Window));
        tile.Add(
            new LampTile
            {
                pane = pane,
                sign = sign,
                name = name,
            }
        );
        return toggle;
    }

    protected override void Show(Control control)
    {
        // A control that is no toggle counts as off.
        bool isOn = control is Toggle { Value: true };
        pane.Artwork = new LampWindow(isOn);
        // Pressed comes before hovered, so a tile that is both shrinks. The icon and the name are
        // not inside the pane and keep their size.
        pane.Transform.LocalScale = new(
            control.IsPressed ? 0.94f
            : control.IsHovered ? 1.06f
            : 1
        );
        sign.color = isOn ? Palette.Hex("#8A3A12") : Palette.Hex("#7263B4");
        name.color = isOn ? Palette.Ink : Palette.Quiet;
    }
}
