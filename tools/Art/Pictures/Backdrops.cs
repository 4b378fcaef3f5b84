using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>What lies behind the screens away from the stages.</summary>
public static class Backdrops
{
    private const float Height = 1920;
    private const float Width = 1080;

    /// <summary>Of the widest upright window. A narrower one shows the middle, from the upper edge to the lower one.</summary>
    private const float ColumnWidth = Height * 3 / 4;

    /// <summary>Of a screen that lies on its side, where everything is 9/16 as large.</summary>
    private const float WideWidth = 1920 * 16 / 9f;

    public static void Save(string content)
    {
        Save("night", ColumnWidth, DrawNight);
        Save("evening", ColumnWidth, DrawEvening);
        Save("road", Width, DrawRoad);
        Save("lightbox", Width, DrawLightBox);

        void Save(string name, float width, Action<SKCanvas, float> draw)
        {
            string path = Path.Combine(content, $"pictures/backdrops/{name}");
            var upright = new SKRect(0, 0, width, Height);
            var wide = new SKRect(0, 0, WideWidth, Height);
            PictureFile.Save(path + ".webp", upright, 1, canvas => draw(canvas, width));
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
        DrawTown(canvas, width, light: .5f);
    }

    /// <summary>Far below, where short lists leave room. It is hardly lighter than the night, for what is written there.</summary>
    private static void DrawTown(SKCanvas canvas, float width, float light)
    {
        const float street = 1800;
        AddRow(150, 470, "#3A2E88", "#2B2170", 53, 1.5f);
        AddRow(60, 280, "#30266F", "#1F185A", 12, 1.9f);

        void AddRow(
            float lowest,
            float highest,
            string top,
            string bottom,
            uint seed,
            float unit
        ) =>
            Scenery.Town(
                canvas,
                -40,
                width + 40,
                street,
                lowest,
                highest,
                Palette.Hex(top),
                Palette.Hex(bottom),
                seed,
                unit,
                light,
                shadow: .35f
            );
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
        // Small words lie before it on the menu.
        DrawTown(canvas, width, light: .2f);
    }

    /// <summary>The road that leads out of town and through the story, for lanterns to stand along it.</summary>
    private static void DrawRoad(SKCanvas canvas, float width)
    {
        float gate = width * .81f;
        Scenery.Rings(canvas, width, Height, gate, 250, 240, 190);
        Scenery.Stars(canvas, new(0, 0, width, 420), (int)(width / 24), 17);
        DrawMoonGate(canvas, gate, 236);
        Scenery.Town(
            canvas,
            -20,
            width * .48f,
            440,
            50,
            130,
            Palette.Hex("#7B55BA"),
            Palette.Hex("#5C3F9E"),
            31,
            .66f,
            light: .95f,
            shadow: .35f
        );
        Add(-6, "#9A68CC", "#46308C", 470, 446, 420, 372, 316, 286, 316);
        Add(-6, "#8155BC", "#362880", 500, 470, 452, 430, 402, 396, 420);
        Add(-6, "#6F4AB0", "#251B62", 546, 534, 520, 506, 478, 470, 500);
        Add(0, "#FFC08A", "#D86A9A", 552, 546, 540, 546, 552, 546, 540);
        Add(-4, "#2C2270", "#1B1450", 594, 586, 580, 586, 594, 586, 580);

        void Add(float lift, string top, string bottom, params float[] heights)
        {
            using var sheet = Scenery.Hill(-20, width + 20, Height + 80, heights);
            using var fill = Paints.Vertical(300, 680, Palette.Hex(top), Palette.Hex(bottom));
            canvas.Sheet(sheet, fill, lift, shadow: lift == 0 ? 0 : .4f, lip: .3f);
        }
    }

    private static void DrawMoonGate(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 190, Palette.Glow, .9f);
        using (var moon = Shapes.Circle(x, y, 62))
            canvas.Fill(moon, "#FFF3C9");
        using var gate = Shapes.Ring(x, y, 82, 62);
        canvas.Sheet(gate, "#A07CD8", "#6A4CB0", lift: 4, shadow: .4f, lip: .5f);
    }
}
