/*
 * Shows six short duels, one for each week, between beats 28 and 44. Draw picks the duel for the
 * current beat, slides its opponent's sheet over what was there before, opens Wick's half beside
 * or below it, and lets the notes fly on top. The Duel table feeds both the singers' cues, made
 * once by Sing, and the flying notes, so the two keep the same time. Apart from that table nothing
 * is stored: a frame follows from its beat, and frames can be drawn in any order.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Films;

/// <summary>
/// Whoever rules the places of the town sings, and Wick answers: each on a sheet of the picture, one above the other, or side by
/// side in a wide window.
/// </summary>
public static class Duels
{
    private const float Begin = 28,
        WickComes = 29.8f;
    public const float End = 44;

    /// <summary>Beats that a new sheet takes to cover the one before.</summary>
    private const float Sliding = .6f;

    /// <summary>
    /// Must stay in order of Beat, since Draw takes the last duel that has begun and DrawBefore
    /// takes its neighbour. Calls and answers count from the duel's own beat: the answer at 2 in
    /// the first duel sounds at 30.
    /// </summary>
    private static readonly Duel[] All =
    [
        new(0, Begin, [0, 1, 1.5f, 1.75f], [2, 2.5f, 2.75f, 3]),
        new(1, 32, [0, .5f], [1]),
        new(2, 34, [0, .5f], [1]),
        new(3, 36, [0, .5f], [1]),
        new(4, 38, [0, .5f], [1]),
        new(5, 40, [0, 1, 1.5f, 2, 3], [2, 3]),
    ];

    /// <param name="Week">Where it is sung, from 0.</param>
    /// <param name="Calls">The beats at which the opponent begins a note.</param>
    /// <param name="Answers">Those at which Wick does.</param>
    private sealed record Duel(int Week, float Beat, float[] Calls, float[] Answers)
    {
        public Stage Stage { get; } = Story.Weeks[Week].Stage;
        public Performance Opponent { get; } =
            new(
                Story.Weeks[Week].Opponent,
                Sing(Story.Weeks[Week].Opponent, Beat, Calls, 5 - Week)
            );
        public Performance Player { get; } =
            new(Wick.Character, Sing(Wick.Character, Beat, Answers, Week + 1));
    }

    /// <summary>
    /// The beat must not be before Begin: no duel would be found, and the index would be -1.
    /// </summary>
    public static void Draw(SKCanvas canvas, Frame frame, float beat)
    {
        int now = Array.FindLastIndex(All, duel => duel.Beat <= beat);
        var duel = All[now];
        // Counts from Wick's arrival and not from the duel, so his half opens once and stays open
        // through the later duels. The spring overshoots to about 1.2 before it settles, and both
        // halves follow it.
        float split = Ease.Spring(beat - WickComes);
        float slid = Ease.Spring((beat - duel.Beat) / Sliding);
        // Goes first, as the new sheet must cover it. It is needed for the whole slide, because
        // the spring carries the sheet past its place and bares a strip behind it.
        if (beat < duel.Beat + Sliding)
            DrawBefore(canvas, frame, now, beat);
        DrawOpponent(canvas, frame, duel, beat, split, slid);
        if (split > 0)
            DrawPlayer(canvas, frame, duel, beat, split);
        DrawNotes(canvas, frame, duel, beat);
    }

    /// <summary>What a new sheet covers.</summary>
    private static void DrawBefore(SKCanvas canvas, Frame frame, int now, float beat)
    {
        // Later sheets cover the opponent before them, drawn as settled (1, 1), since by beat 32
        // the split has long come to rest.
        if (now == 0)
            LanternSquare.Draw(canvas, frame, beat);
        else
            DrawOpponent(canvas, frame, All[now - 1], beat, 1, 1);
    }

    /// <summary>
    /// Needs at least one note, as the last one sets the closing cue. The lanes run on from first
    /// and wrap: with first 3, the notes go Down, Left, Up.
    /// </summary>
    private static Cue[] Sing(Character who, float beat, float[] notes, int first)
    {
        Characters.Move[] lanes =
        [
            Characters.Move.Left,
            Characters.Move.Up,
            Characters.Move.Right,
            Characters.Move.Down,
        ];
        var cues = notes.Select(
            (note, i) => new Cue(beat + note, who.Held(who[lanes[(first + i) % 4]]))
        );
        return [new(beat - 2), .. cues, new(beat + notes[^1] + .9f)];
    }

    /// <param name="split">How much of its half the other sheet has taken.</param>
    /// <param name="slid">How far this one has come in from its side.</param>
    private static void DrawOpponent(
        SKCanvas canvas,
        Frame frame,
        Duel duel,
        float beat,
        float split,
        float slid
    )
    {
        var area = frame.Area;
        // The area is a copy of the frame's, so cutting it here leaves the frame alone. DrawPlayer
        // takes the same amount from the opposite side, which makes the two sheets meet.
        if (frame.IsWide)
            area.Right -= frame.Width / 2 * split;
        else
            area.Bottom -= frame.Height / 2 * split;
        float away = 1 - slid;
        canvas.Save();
        // Comes in along the edge that it shares with Wick's sheet, from the left in an upright
        // window and from the top in a wide one, and so does not cross his half on the way.
        canvas.Translate(
            frame.IsWide ? 0 : -away * frame.Width,
            frame.IsWide ? -away * frame.Height : 0
        );
        DrawSheet(
            canvas,
            frame,
            area,
            duel,
            duel.Opponent,
            Story.Weeks[duel.Week].Opponent.Size,
            beat,
            -1,
            duel.Calls
        );
        canvas.Restore();
    }

    private static void DrawPlayer(SKCanvas canvas, Frame frame, Duel duel, float beat, float split)
    {
        var area = frame.Area;
        if (frame.IsWide)
            area.Left = area.Right - frame.Width / 2 * split;
        else
            area.Top = area.Bottom - frame.Height / 2 * split;
        // Keeps the sheet from having no width while the split is barely above 0. In an upright
        // window it changes nothing.
        area.Right = Math.Max(area.Right, area.Left + 1);
        DrawSheet(canvas, frame, area, duel, duel.Player, 1, beat, 1, duel.Answers);
    }

    /// <summary>One singer before the stage, on a sheet whose inner edge is cut at a slant.</summary>
    private static void DrawSheet(
        SKCanvas canvas,
        Frame frame,
        SKRect area,
        Duel duel,
        Performance singer,
        float size,
        float beat,
        int side,
        float[] notes
    )
    {
        const float slant = 34,
            rim = 16;
        // A sheet that has the picture to itself gets no slant and no rim. The 98 percent is
        // passed once the split exceeds about .04.
        bool isWhole = frame.IsWide
            ? area.Width > frame.Width * .98f
            : area.Height > frame.Height * .98f;
        using var sheet = isWhole ? Shapes.RoundRect(area, 0) : Cut();
        if (!isWhole)
        {
            // Shadow and rim are stroked before the scene, which then covers their inner halves;
            // of the rim, 8 units remain outside the edge.
            using var shadow = Paints.Stroke(Palette.Night0.Opacity(.6f), rim * 2).Blur(16);
            canvas.DrawPath(sheet, shadow);
            canvas.Stroke(sheet, Palette.Paper, rim);
        }
        // Beats since the latest note that has begun. Before the first one it is 9, at which both
        // the punch and the light have faded to nothing.
        float passed = notes
            .Select(note => beat - duel.Beat - note)
            .Where(age => age >= 0)
            .DefaultIfEmpty(9)
            .Min();
        float punch = .07f * MathF.Exp(-4 * passed);
        var pace = new Beat(beat);
        canvas.Inside(
            sheet,
            () =>
            {
                // The larger ratio makes a scene of 960 by 850 cover the area, with 2 percent to
                // spare. A note adds 7 percent, of which less than 1 is left after half a beat.
                float scale = Math.Max(area.Width / 960, area.Height / 850) * (1.02f + punch);
                canvas.Translate(area.MidX, area.MidY);
                canvas.Scale(scale);
                // Brings the middle of the scene to the middle of the area; 425 is half of 850.
                canvas.Translate(-Stage.Middle, -425);
                duel.Stage.DrawBehindSingers(canvas, pace, .7f * MathF.Exp(-1.2f * passed));
                StageLight.Dusk(canvas);
                StageLight.Spot(canvas, Stage.Middle, 800, 230, .9f);
                // Whoever has all of an upright picture for himself would not fit into it.
                float room = Math.Min(1.28f, Math.Min(area.Width / 590, area.Height / 650) / scale);
                // Dividing by scale cancels the scaling of the canvas, so when the area is the
                // limit, the singer neither outgrows it nor swells with the punch.
                singer.Draw(canvas, beat, Stage.Middle, 500, room * size);
                duel.Stage.DrawInFront(canvas, pace);
            }
        );

        // The slanted edges of both sides run through the same two points, 34 units either way of
        // the shared border. Change one and its counterpart must follow, or a wedge opens between
        // the sheets.
        SKPath Cut() =>
            (frame.IsWide, side) switch
            {
                (true, < 0) => Shapes.RoundPolygon(
                    0,
                    (area.Left, area.Top),
                    (area.Right + slant, area.Top),
                    (area.Right - slant, area.Bottom),
                    (area.Left, area.Bottom)
                ),
                (true, _) => Shapes.RoundPolygon(
                    0,
                    (area.Left + slant, area.Top),
                    (area.Right, area.Top),
                    (area.Right, area.Bottom),
                    (area.Left - slant, area.Bottom)
                ),
                (false, < 0) => Shapes.RoundPolygon(
                    0,
                    (area.Left, area.Top),
                    (area.Right, area.Top),
                    (area.Right, area.Bottom - slant),
                    (area.Left, area.Bottom + slant)
                ),
                _ => Shapes.RoundPolygon(
                    0,
                    (area.Left, area.Top + slant),
                    (area.Right, area.Top - slant),
                    (area.Right, area.Bottom),
                    (area.Left, area.Bottom)
                ),
            };
    }

    /// <summary>What one sings flies to the other.</summary>
    private static void DrawNotes(SKCanvas canvas, Frame frame, Duel duel, float beat)
    {
        Fly(duel.Calls, -1);
        Fly(duel.Answers, 1);

        void Fly(float[] notes, int side)
        {
            for (int i = 0; i < notes.Length; i++)
            {
                float age = (beat - duel.Beat - notes[i]) / 1.1f;
                if (age is <= 0 or >= 1)
                    continue;
                // As long as he is alone, his notes leave the picture.
                float alone = 1 - Ease.Part(duel.Beat + notes[i], Begin, WickComes - .4f);
                // In units of half, 1 is the middle of the other sheet. A call normally goes from
                // -.58 to .47 and an answer the opposite way. The very first call has alone at 1
                // and goes from .42 to 1.47 instead.
                float along = side * (.58f - alone - 1.05f * Ease.Smooth(age, 0, 1));
                // Even notes bow to one side and odd ones to the other, from 70 at the ends to 220
                // midway, which keeps close notes apart.
                float bow = (i % 2 * 2 - 1) * (70 + 150 * MathF.Sin(MathF.PI * age));
                float half = (frame.IsWide ? frame.Width : frame.Height) / 4;
                var at = frame.IsWide
                    ? new SKPoint(along * half, bow - 40)
                    : new SKPoint(bow, along * half + 40);
                // Grows from nothing, stays full from about .2 to .8 of the flight and shrinks
                // again, so notes don't pop in or out.
                float size = 1.1f * MathF.Min(1, MathF.Sin(MathF.PI * age) * 1.7f);
                // Answers add 1 just as Player does for Sing: in week 2 the first answer has lane
                // 3 in both.
                int lane = (duel.Week + i + (side > 0 ? 1 : 0)) % 4;
                canvas.Glow(at.X, at.Y, 190 * size, Palette.Lane[lane], .8f);
                canvas.At(
                    at.X,
                    at.Y,
                    size,
                    () => Pictures.Notes.Draw(canvas, lane),
                    30 * along * side
                );
            }
        }
    }
}
