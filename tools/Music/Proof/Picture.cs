/*
 * Draws a recording as one PNG of four stacked panels: loudness curves, two spectrograms, and
 * written against sung pitch. Save hands each drawing method to DrawPanel, which shifts the canvas
 * so that the method can draw as if its panel began at the origin, then lays section lines and the
 * title on top. XAt bases time on the band's length, while curves and spectrograms spread their
 * own sound over the full width, so the panels line up only if the sounds are equally long.
 */
using Lanternfall.Music.Mix;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;
using SkiaSharp;

namespace Lanternfall.Music.Proof;

public sealed class Picture(Recording recording)
{
    private const int Width = 2400;
    private const int PanelHeight = 400;
    private const int Gap = 44;
    private const int SpectrumSize = 4096;
    private const double LowestFrequency = 40;
    private const double HighestFrequency = 16_000;

    private static readonly SKTypeface Typeface = SKTypeface.FromFile(
        Path.Combine(Workplace.Content, "fonts", "Nunito_900Black.ttf")
    );
    private static readonly SKColor Background = new(0x13, 0x0E, 0x30);
    private static readonly SKColor Ink = new(0xFF, 0xF4, 0xDF);
    /// <summary>
    /// Each role with sung notes needs an entry, or DrawPitches throws on the lookup.
    /// </summary>
    private static readonly Dictionary<Role, SKColor> Colours = new()
    {
        [Role.Opponent] = new(0x4F, 0xC3, 0xF7),
        [Role.Player] = new(0xFF, 0xB0, 0x20),
        [Role.Friend] = new(0xFF, 0x5C, 0x86),
        [Role.Rival] = new(0x7C, 0x9C, 0xFF),
        [Role.Partner] = new(0xFF, 0xE0, 0x70),
        [Role.Soloist] = new(0xFF, 0x5C, 0x86),
    };

    private readonly double seconds = (double)recording.Band.Length / StereoSound.SampleRate;

    public void Save(string path)
    {
        // The path needs a folder part: a bare file name gives an empty folder name, which
        // CreateDirectory refuses.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The 4 must match the number of DrawPanel calls below; each panel takes 444 pixels with
        // its gap.
        using var bitmap = new SKBitmap(Width, 4 * (PanelHeight + Gap));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Background);
        DrawPanel(canvas, 0, "Loudness: together, band, voices (-40 to -8 LUFS)", DrawLoudness);
        DrawPanel(
            canvas,
            1,
            "Together, 40 Hz to 16 kHz",
            c => DrawSpectrogram(c, recording.Together.ToMono())
        );
        DrawPanel(
            canvas,
            2,
            "Voices, 40 Hz to 16 kHz",
            c => DrawSpectrogram(c, recording.Voices.ToMono())
        );
        DrawPanel(canvas, 3, "Written notes and sung pitch: opponent, player, friend", DrawPitches);
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, data.ToArray());
    }

    /// <summary>
    /// Linear and zero at zero, so it turns durations into widths as well as moments into places.
    /// </summary>
    private float XAt(double time) => (float)(time / seconds * Width);

    private void DrawPanel(SKCanvas canvas, int index, string title, Action<SKCanvas> draw)
    {
        canvas.Save();
        // The gap lies above its panel and holds the title, drawn at -12. Panel 2 starts at 2 *
        // 444 + 44 = 932. Without the Restore at the end, the shifts would add up from panel to
        // panel.
        canvas.Translate(0, index * (PanelHeight + Gap) + Gap);
        draw(canvas);
        using var line = new SKPaint { Color = Ink.WithAlpha(90), StrokeWidth = 2 };
        using var ink = new SKPaint { Color = Ink, IsAntialias = true };
        using var font = new SKFont(Typeface, 24);
        foreach (var section in recording.Song.Sections)
        {
            var x = XAt(recording.Song.Clock.SecondsAt(section.Start));
            canvas.DrawLine(x, 0, x, PanelHeight, line);
            if (index == 0)
                canvas.DrawText(section.Name, x + 8, PanelHeight - 12, SKTextAlign.Left, font, ink);
        }
        canvas.DrawText(title, 8, -12, SKTextAlign.Left, font, ink);
        canvas.Restore();
    }

    /// <summary>
    /// Later curves cover earlier ones, so the voices stay visible on top.
    /// </summary>
    private void DrawLoudness(SKCanvas canvas)
    {
        DrawCurve(canvas, recording.Together, Ink);
        DrawCurve(canvas, recording.Band, Colours[Role.Friend]);
        DrawCurve(canvas, recording.Voices, Colours[Role.Player]);
    }

    /// <summary>
    /// Puts -8 LUFS at the top and -40 at the bottom: -24 is 16 / 32 of the way down, at 200
    /// pixels. Clamping keeps silence on the bottom edge instead of far below the panel.
    /// </summary>
    private static void DrawCurve(SKCanvas canvas, StereoSound sound, SKColor colour)
    {
        const double loudest = -8;
        const double range = 32;
        var course = Loudness.Course(sound, seconds: 0.4, step: 0.1);
        var points = course.Select(
            (level, i) =>
                new SKPoint(
                    (float)i / course.Count * Width,
                    (float)Math.Clamp((loudest - level) / range * PanelHeight, 0, PanelHeight)
                )
        );
        using var paint = new SKPaint
        {
            Color = colour,
            StrokeWidth = 3,
            IsStroke = true,
            IsAntialias = true,
        };
        canvas.DrawPoints(SKPointMode.Polygon, [.. points], paint);
    }

    private static void DrawSpectrogram(SKCanvas canvas, float[] samples)
    {
        using var bitmap = new SKBitmap(Width, PanelHeight);
        // Each column writes only its own pixels, so the columns can be worked out in any order.
        Parallel.For(
            0,
            Width,
            x =>
            {
                var centre = (int)((double)x / Width * samples.Length);
                // The window is centred on the column's moment, so at the left and right edges it
                // reaches beyond the samples; Fourier.Powers has to cope with a negative start.
                var powers = Fourier.Powers(samples, centre - SpectrumSize / 2, SpectrumSize);
                for (var y = 0; y < PanelHeight; y++)
                    bitmap.SetPixel(x, y, ColourOf(PowerAt(powers, 1 - (double)y / PanelHeight)));
            }
        );
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>
    /// Height runs from 0 at the bottom to 1 at the top on a logarithmic scale, so octaves are
    /// equally tall: 0.5 gives 40 * 400^0.5 = 800 Hz. The highest frequency must stay below half
    /// the sample rate to find a bin.
    /// </summary>
    private static double PowerAt(double[] powers, double height)
    {
        var frequency = LowestFrequency * Math.Pow(HighestFrequency / LowestFrequency, height);
        return powers[(int)Math.Round(frequency * SpectrumSize / StereoSound.SampleRate)];
    }

    /// <summary>
    /// Maps -90 dB to 0 and -15 dB to 1. The hue climbs from 255 past 360 to 400, which wraps to
    /// 40, while the lightness grows from 8 to 78; halfway, at -52.5 dB, they are 327.5 and 43.
    /// </summary>
    private static SKColor ColourOf(double power)
    {
        const double quietest = -90;
        const double range = 75;
        var strength = Math.Clamp((Decibels.FromPower(power) - quietest) / range, 0, 1);
        return SKColor.FromHsl((float)(255 + 145 * strength) % 360, 75, (float)(8 + 70 * strength));
    }

    private void DrawPitches(SKCanvas canvas)
    {
        foreach (var note in recording.Song.SungNotes)
        {
            using var written = new SKPaint { Color = Colours[note.Role].WithAlpha(110) };
            // The bar is one semitone tall, so a dot inside it is less than 50 cents off.
            var (top, bottom) = (YAt(note.Voice.Pitch + 0.5), YAt(note.Voice.Pitch - 0.5));
            canvas.DrawRect(
                XAt(note.Voice.Start),
                top,
                XAt(note.Voice.Length),
                bottom - top,
                written
            );
            if (recording.DryVoices.TryGetValue(note.Role, out var voice))
                DrawSungPitch(canvas, note, voice);
        }
    }

    private void DrawSungPitch(SKCanvas canvas, SungNote note, float[] voice)
    {
        const double step = 0.01;
        var window = StereoSound.SamplesIn(0.012);
        using var sung = new SKPaint { Color = Ink, IsAntialias = true };
        // Moments without a clear tone give null and leave a gap in the dots.
        for (var time = note.Voice.Start; time < note.Voice.End; time += step)
            if (PitchTracker.PitchAt(voice, StereoSound.SamplesIn(time), window) is { } pitch)
                canvas.DrawCircle(XAt(time), YAt(pitch), 1.5f, sung);
    }

    /// <summary>
    /// Keys 88 to 38 run from top to bottom at 8 pixels a semitone, so key 63 lies at 200. Nothing
    /// is clamped: a pitch outside that range lands outside the panel.
    /// </summary>
    private static float YAt(double pitch)
    {
        const double lowest = 38;
        const double highest = 88;
        return (float)((highest - pitch) / (highest - lowest) * PanelHeight);
    }
}
