using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>What lies behind the screens away from the stages.</summary>
public static class Backdrops
{
    private const float Width = 1080;
    private const float Height = 1920;

    public static void Save(string content)
    {
        Save("night", DrawNight);
        Save("evening", DrawEvening);
        Save("lightbox", canvas => LightBox.Draw(canvas, Width, Height, 650, 1.16f, town: false));

        void Save(string name, Action<SKCanvas> draw) =>
            PictureFile.Save(
                Path.Combine(content, $"pictures/backdrops/{name}.webp"),
                new(0, 0, Width, Height),
                1,
                draw
            );
    }

    /// <summary>Quiet, for screens full of paper.</summary>
    private static void DrawNight(SKCanvas canvas)
    {
        Scenery.Rings(canvas, Width, Height, Width / 2, -190, Width * .4f, 170);
        Scenery.Stars(canvas, new(0, 0, Width, 170), 20, 17);
    }

    /// <summary>Lit from behind the title, under a garland.</summary>
    private static void DrawEvening(SKCanvas canvas)
    {
        SKColor[] colours = [Palette.Amber, Palette.Rose, Palette.Teal];
        Scenery.Rings(canvas, Width, Height, Width / 2, 320, 330, 150);
        Scenery.Stars(canvas, new(0, 0, Width, 440), 44, 17);
        Scenery.Garland(
            canvas,
            -30,
            146,
            Width + 30,
            146,
            40,
            14,
            .9f,
            i => colours[i % colours.Length]
        );
    }
}
