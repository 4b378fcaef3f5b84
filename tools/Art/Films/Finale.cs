/*
 * Gathers ten characters before a light box and drops the logo at beat 48. Draw works from back to
 * front: light, rising paper lanterns, guests, title. Each guest holds its own entrance beat, two
 * places and a performance built once from Cheer, while the moves from the title beat on are
 * common to all. Positions count from the middle of the picture, and everything follows from the
 * beat, so no frame needs the one before it.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Films;

/// <summary>Everybody comes together, and the name of the game is lit.</summary>
public static class Finale
{
    private const float Begin = 44,
        Title = 48;

    /// <summary>From the back to the front, with the places in upright and in wide windows.</summary>
    public static readonly Guest[] Guests =
    [
        new(OldBellows.Character, 46, (-372, -262, .64f), (-455, -30, .7f)),
        new(MadameLustre.Character, 47, (378, -250, .6f), (455, -40, .62f)),
        new(MossyJack.Character, 46, (-372, 108, .74f), (-745, 112, .76f)),
        new(SisterTallow.Character, 45, (378, 112, .78f), (738, 122, .78f)),
        new(BaronGloam.Character, 45, (-330, 470, .84f), (-330, 240, .84f)),
        new(TinTwins.Character, 47, (330, 480, .74f), (335, 260, .74f)),
        new(Bobbin.Character, 44.5f, (-318, 790, .78f), (-610, 350, .76f)),
        new(Nell.Character, 44.5f, (318, 790, .72f), (610, 350, .74f)),
        new(Posy.Character, 45.5f, (0, 560, .86f), (0, 432, .62f)),
        new(Wick.Character, 44, (0, 30, 1.3f), (0, 62, .95f)),
    ];

    /// <summary>
    /// Places are middle x, middle y and size; the size is multiplied by the character's own when
    /// drawn. The order in Guests decides who covers whom, so a guest further down the list stands
    /// in front.
    /// </summary>
    public sealed record Guest(
        Character Who,
        float Beat,
        (float X, float Y, float Size) Upright,
        (float X, float Y, float Size) Wide
    )
    {
        public Performance Performance { get; } = new(Who, Cheer(Who, Beat));

        public (float X, float Y, float Size) PlaceIn(Frame frame) => frame.IsWide ? Wide : Upright;
    }

    public static void Draw(SKCanvas canvas, Frame frame, float beat)
    {
        // The blow of the landing title: 1 at that beat, .05 one beat later. It drives both the
        // push and the rays.
        float hit = beat < Title ? 0 : MathF.Exp(-3 * (beat - Title));
        // Eases back from 1.04 to 1 until the title lands, jumps to 1.03 with the blow, then
        // creeps nearer by .004 a beat so that the picture never stands quite still.
        float push =
            1.04f
            - .04f * Ease.Smooth(beat, Begin, Title)
            + .03f * hit
            + .004f * MathF.Max(0, beat - Title);
        DrawLight(canvas, frame, frame.Width, push, hit);
        DrawSkyLanterns(canvas, frame, beat - Begin);
        foreach (var guest in Guests)
            Draw(canvas, frame, guest, beat);
        DrawTitle(canvas, frame, beat);
    }

    /// <summary>What shines behind them all.</summary>
    /// <param name="width">How far it reaches, which may be further than the film.</param>
    public static void DrawLight(
        SKCanvas canvas,
        Frame frame,
        float width,
        float push = 1,
        float hit = 0
    )
    {
        float middle = frame.IsWide ? 60 : 0;
        canvas.At(
            0,
            0,
            push,
            () =>
            {
                // The light box is drawn from its corner, so it is moved by half its size. Its
                // height of frame.Height / 2 + middle then falls on the same point from which the
                // rays start.
                canvas.At(
                    -width / 2,
                    -frame.Height / 2,
                    1,
                    () =>
                        LightBox.Draw(
                            canvas,
                            width,
                            frame.Height,
                            frame.Height / 2 + middle,
                            frame.IsWide ? 1.25f : 1.5f,
                            town: false
                        )
                );
                StageLight.Rays(canvas, 0, middle, .5f + .5f * hit);
            }
        );
    }

    private static void Draw(SKCanvas canvas, Frame frame, Guest guest, float beat)
    {
        if (beat < guest.Beat)
            return;
        var (x, y, size) = guest.PlaceIn(frame);
        // Rises from 700 below the place and shoots about 145 above it before settling.
        float up = Ease.Spring((beat - guest.Beat) * .9f);
        guest.Performance.Draw(canvas, beat, x, y + (1 - up) * 700, size * guest.Who.Size);
    }

    /// <summary>They rise without end, the far ones slower.</summary>
    private static void DrawSkyLanterns(SKCanvas canvas, Frame frame, float beats)
    {
        SKColor[] colours = [Palette.Amber, Palette.Rose, Palette.Teal];
        // Made anew from the same seed on each call, so a lantern gets the same numbers in each
        // frame. Keep two draws for each lantern, in this order, or all the later ones move.
        var chance = new Chance(23);
        for (int i = 0; i < 20; i++)
        {
            // Runs from .5 to 1.45, so larger and faster lanterns are painted over the far ones.
            // With near at 1, the climb takes about 29 beats.
            float near = .5f + i / 20f,
                x = (chance.Next() - .5f) * frame.Width * 1.05f + 16 * MathF.Sin(beats + i),
                way = (chance.Next() + beats * .035f * near) % 1;
            // Goes from .56 of the height below the middle to .56 above it. The edges are at .5,
            // so the jump back to the start happens mostly out of sight.
            float y = frame.Height * (.56f - 1.12f * way);
            PaperLantern.Draw(
                canvas,
                x,
                y,
                1.9f * near,
                colours[i % 3],
                lit: true,
                6 * MathF.Sin(beats * 1.3f + i)
            );
        }
    }

    /// <summary>
    /// Only the first two cues depend on the guest; the rest are fixed beats, which makes everybody
    /// jump together when the title lands. The changed poses are copies, so the character's own
    /// stay as they are.
    /// </summary>
    private static Cue[] Cheer(Character who, float beat)
    {
        var hey = who[Characters.Move.Hey];
        var up = who[Characters.Move.Up];
        return
        [
            new(beat, up),
            new(beat + .7f),
            new(47.4f),
            new(Title, hey with { Hop = hey.Hop + 40 }),
            new(Title + 1.4f),
            new(Title + 2, up with { Eyes = Eyes.Happy, Mouth = Mouth.Beam }),
            new(Title + 3.4f),
        ];
    }

    /// <summary>Where the name of the game hangs.</summary>
    public static (float Y, float Size) TitleIn(Frame frame) =>
        frame.IsWide ? (-385, 1.05f) : (-640, .98f);

    private static void DrawTitle(SKCanvas canvas, Frame frame, float beat)
    {
        if (beat < Title - .25f)
            return;
        // Squared below, so the logo gathers speed as it falls: halfway through the quarter beat
        // it still hangs 525 above its place. It arrives exactly on the title beat, when the swing
        // and the blow begin.
        float fallen = Ease.Part(beat, Title - .25f, Title);
        float swing =
            beat < Title ? 0 : MathF.Exp(-3.5f * (beat - Title)) * MathF.Sin(12 * (beat - Title));
        var (y, size) = TitleIn(frame);
        canvas.At(
            0,
            y - (1 - fallen * fallen) * 700,
            size,
            () =>
            {
                // Width and height change against each other, like something soft that lands. At
                // the first peak, swing is about .66, which makes the logo 1.11 wide and .87 high.
                canvas.Scale(1 + .16f * swing, 1 - .2f * swing);
                Logo.Draw(canvas);
            }
        );
    }
}
