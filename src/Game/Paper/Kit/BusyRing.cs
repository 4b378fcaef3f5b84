/*
 * Builds a ring of unlit bulbs, each with a lit one over it, and lets the lit ones fade in turn.
 * Add lays out the ring and hands the lit bulbs to the component; each frame then works out their
 * opacity from the clock and their place in the list alone, so nothing is carried from frame to
 * frame.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lamps in a ring that light up one after another while something is on its way.</summary>
public sealed class BusyRing : Component
{
    private const int Lamps = 8;
    private const float TurnsASecond = 0.9f;

    public List<Painting> lamps = [];

    public static GameObject Add(GameObject parent, float across)
    {
        var ring = new GameObject("busy", parent);
        ring.Add<Rectangle>().SizeOffset = new(across);
        var lamps = new List<Painting>();
        for (int i = 0; i < Lamps; i++)
        {
            // Sine for x and cosine for y put the first lamp at the top and the rest clockwise:
            // lamp 2 of 8 is at the far right.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Lamps);
            var place = new Vector2(sin, cos) * across / 2;
            ring.AddPiece(
                "lamp",
                new(across * 0.16f),
                new Bulb(IsLit: false)
            ).Rectangle.AnchoredPosition = place;
            var light = ring.AddPiece("light", new(across * 0.22f), new Bulb(IsLit: true));
            light.Rectangle.AnchoredPosition = place;
            // The order in this list is the order of lighting.
            lamps.Add(light);
        }
        ring.Add(new BusyRing { lamps = lamps });
        return ring;
    }

    protected override void OnFrame()
    {
        float turn = (float)(Clock.RealTime * TurnsASecond % 1);
        for (int i = 0; i < lamps.Count; i++)
        {
            // The share of a turn since this lamp was brightest. Adding 1 keeps it from going
            // negative: turn 0.1 and lamp 2 of 8 give 0.85, an opacity of about 0.05.
            float age = (turn - (float)i / lamps.Count + 1) % 1;
            lamps[i].color = new(1, 1, 1, MathF.Pow(1 - age, 1.6f));
        }
    }
}
