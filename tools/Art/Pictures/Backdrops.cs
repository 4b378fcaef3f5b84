using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>What lies behind the screens away from the stages.</summary>
public static class Backdrops
{
    private const float Height = 1920;
    private const float Width = 1080;

    /// <summary>Of a screen that lies on its side, where everything is 9/16 as large.</summary>
    private const float WideWidth = 1920 * 16 / 9f;

    public static void Save(string content)
    {
        Save("night", DrawNight);
        Save("evening", DrawEvening);
        Save("lightbox", DrawLightBox);

        void Save(string name, Action<SKCanvas, float> draw)
        {
            string path = Path.Combine(content, $"pictures/backdrops/{name}");
            var upright = new SKRect(0, 0, Width, Height);
            var wide = new SKRect(0, 0, WideWidth, Height);
            PictureFile.Save(path + ".webp", upright, 1, canvas => draw(canvas, Width));
            PictureFile.Save(path + "-wide.webp", wide, 9 / 16f, canvas => draw(canvas, WideWidth));
        }
    }

    private static void DrawLightBox(SKCanvas canvas, float width) =>
        LightBox.Draw(canvas, width, Height, 650, 1.16f, town: false);

    /// <summary>Quiet, for screens full of paper.</summary>
    private static void DrawNight(SKCanvas canvas, float width)
    {
        Scenery.Rings(canvas, width, Height, width / 2, -190, width * .4f, 170);
        Scenery.Stars(canvas, new(0, 0, width, 170), (int)(width / 54), 17);
    }

    /// <summary>Lit from behind the title, under a garland.</summary>
    private static void DrawEvening(SKCanvas canvas, float width)
    {
        SKColor[] colours = [Palette.Amber, Palette.Rose, Palette.Teal];
        Scenery.Rings(canvas, width, Height, width / 2, 320, 330, 150);
        Scenery.Stars(canvas, new(0, 0, width, 440), (int)(width / 24), 17);
        Scenery.Garland(
            canvas,
            -30,
            146,
            width + 30,
            146,
            40,
            (int)(width / 77),
            .9f,
            i => colours[i % colours.Length]
        );
    }
}
