using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>
/// A drum to be beaten with both thumbs, or the space bar. It answers at the touch, not when the finger is lifted.
/// </summary>
internal sealed class DrumPad : ControlLook
{
    private static readonly TextStyle Writing = new(
        52,
        Palette.Hex("#B0622E"),
        InterfaceFonts.Title
    );

    public required Painting drum;

    public static Button AddTo(GameObject parent, string english, Vector2 size)
    {
        var button = new GameObject("drum", parent).Add<Button>();
        button.Rectangle.SizeOffset = size;
        var drum = button.GameObject.AddPiece("drum", size, new Drum(IsHit: false));
        var text = drum.GameObject.AddText(english, Writing, size.X * 0.6f, 0.5f);
        text.At(Anchor.Top, 0, size.Y * Drum.Skin - Writing.Size * 0.62f);
        button.GameObject.Add(new DrumPad { drum = drum });
        button.GameObject.Add(new ButtonKey { key = Key.Space });
        button.Clicked.Bind(() =>
        {
            var keys = button.World.Input.Keys;
            if (keys.WasPressed(Key.Space) || keys.WasPressed(Key.Return))
                button.Pressed.Raise();
        });
        return button;
    }

    /// <summary>When the player has beaten it, by hand or with any key, on the clock's real time.</summary>
    public static double TimeOfBeat(World world)
    {
        var input = world.Input;
        var presses = input
            .Touches.Where(touch => touch.Phase == TouchPhase.Began)
            .Select(touch => touch.Time)
            .Concat(input.Keys.Pressed.Select(key => input.Keys.PressTime(key)!.Value))
            .Concat(input.Pads.Pressed.Select(button => input.Pads.PressTime(button)!.Value));
        return presses.DefaultIfEmpty(world.Clock.RealTime).Max();
    }

    protected override void Show(Control control)
    {
        drum.Artwork = new Drum(control.IsPressed);
        drum.Transform.LocalScale = control.IsPressed ? new(1.02f, 0.96f) : new(1);
    }
}
