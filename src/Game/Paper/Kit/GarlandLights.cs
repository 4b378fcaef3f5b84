using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The light of the lamps that hang across the evening. Every other one flares up on each beat.</summary>
internal sealed class GarlandLights : Component
{
    /// <summary>Of the picture with the lamps, and of the part of it where they hang.</summary>
    private const float Picture = 1920,
        Top = 130,
        Bottom = 270;

    /// <summary>How fast a light sinks back, a second.</summary>
    private const float Calming = 3;

    /// <summary>The even and the odd ones.</summary>
    public List<Painting> lights = [];

    private int beats;

    public static void Add(Image backdrop)
    {
        var garland = new GarlandLights();
        for (int first = 0; first < 2; first++)
        {
            var light = backdrop.GameObject.AddPiece("lamps", default, new Lamps(first));
            light.Rectangle.Fill();
            light.Rectangle.AnchorMin = new(0, 1 - Bottom / Picture);
            light.Rectangle.AnchorMax = new(1, 1 - Top / Picture);
            light.color = light.color.WithAlpha(0);
            garland.lights.Add(light);
        }
        backdrop.GameObject.Add(garland);
    }

    protected override void OnEnabled() => Pulse.Beat.Add(FlareUp);

    protected override void OnDisabled() => Pulse.Beat.Remove(FlareUp);

    protected override void OnFrame()
    {
        float left = MathF.Exp(-Calming * Clock.UnscaledFrameTime);
        foreach (var light in lights)
            light.color = light.color.WithAlpha(light.color.Alpha * left);
    }

    private void FlareUp(int tempo)
    {
        var next = lights[++beats % lights.Count];
        next.color = next.color.WithAlpha(1);
    }

    /// <summary>They hang as they are painted in the picture.</summary>
    private sealed record Lamps(int First) : PaperPiece
    {
        private const float Wire = 146,
            Beyond = 30,
            Sag = 40,
            Gap = 77,
            Below = 24,
            Spread = 54;

        private static readonly SKColor[] Colours = [Palette.Amber, Palette.Rose, Palette.Teal];

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            canvas.Translate(box.Left, box.Top);
            canvas.Scale(box.Height / (Bottom - Top));
            float width = box.Width * (Bottom - Top) / box.Height;
            int count = (int)(width / Gap);
            for (int i = First; i < count; i += 2)
            {
                var at = PaperLantern.Sag(
                    -Beyond,
                    Wire,
                    width + Beyond,
                    Wire,
                    Sag,
                    (i + 0.5f) / count
                );
                Shine(canvas, at.X, at.Y + Below - Top, Colours[i % Colours.Length]);
            }
        }

        /// <summary>Nearly white inside the paper, in its colour around it.</summary>
        private static void Shine(SKCanvas canvas, float x, float y, SKColor colour)
        {
            SKColor[] light =
            [
                SKColors.White.Opacity(0.9f),
                Palette.Mix(colour, SKColors.White, 0.6f).Opacity(0.75f),
                Palette.Mix(colour, SKColors.White, 0.3f).Opacity(0.3f),
                colour.Opacity(0),
            ];
            using var shine = Paints.Radial(x, y, Spread, light, [0, 0.3f, 0.5f, 1]);
            canvas.DrawCircle(x, y, Spread, shine);
        }
    }
}
