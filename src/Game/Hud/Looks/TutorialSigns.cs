/*
 * Registers two templates in a world, under "tutorial-hand" and "tutorial-warning", which differ
 * only in icon and skin. The public method names the two, and the private one hands each a builder
 * that hangs a single child with a sprite and a Beckoning under the root. The sprite's picture is
 * painted in code by Paint.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>What points at a note while a song is taught.</summary>
internal static class TutorialSigns
{
    /// <summary>
    /// In pixels. At 290 pixels per unit, 300 of them make a sprite about 1.03 units wide.
    /// </summary>
    private const int Size = 300;
    private const int InFront = 300;

    /// <summary>Between the note and its key: what comes and what is said there stays in sight.</summary>
    private const float Below = -0.92f;

    public static void Define(World world)
    {
        Define(world, "tutorial-hand", Icon.Touch, Skin.Amber);
        Define(world, "tutorial-warning", Icon.Warning, Skin.Berry);
    }

    private static void Define(World world, string path, Icon icon, Skin skin) =>
        Templates.Define(
            world,
            path,
            root =>
            {
                var sign = new GameObject("sign", root);
                // The offset is on the child, so whoever places a copy moves only its root.
                sign.Transform.LocalPosition = new(0, Below);
                sign.Add(
                    new SpriteRenderer
                    {
                        sprite = new Sprite(Paint(icon, skin), pixelsPerUnit: 290),
                        sortingOrder = InFront,
                    }
                );
                sign.Add(new Beckoning());
            }
        );

    private static Picture Paint(Icon icon, Skin skin) =>
        Picture.Paint(
            Size,
            Size,
            canvas =>
            {
                const float middle = Size / 2f;
                // Painted from back to front: glow, disc, icon. The glow grows with Size, while
                // the disc and the icon keep fixed measures, so a new Size needs new ones here.
                canvas.Glow(middle, middle, middle, skin.Top, .9f);
                using var disc = Shapes.Circle(middle, middle, 84);
                using var fill = skin.Paint(disc.Bounds);
                canvas.Sheet(disc, fill, lift: 8, lip: .6f);
                using var shape = IconShapes.Of(icon).At(middle, middle, 1.15f);
                canvas.Fill(shape, skin.Ink);
            }
        );
}
