/*
 * Builds the ribbon that parts two players, and returns the bar that is given its moving parts,
 * along with the pause button. Add lays down the paper, a second colour over a share of it, the
 * seam on a slider, the rails, and then a PlayerEnd at each side. The lower player keeps the right
 * end. Which singer stands there comes from PresentPlay, and the slider's range and the bar's
 * labels are given out to match.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Duel;

/// <summary>Between the two halves of a duel: its colours meet where the scores say.</summary>
internal static class DuelRibbon
{
    /// <summary>
    /// DuelHud reckons with it too: the foot of the stage is 92 + 40 = 132 high, and the rule
    /// stands 46 + 28 = 74 from the ribbon's middle.
    /// </summary>
    public const float Height = 92;

    /// <summary>For each player.</summary>
    private const float Room = 270;
    private static readonly SKColor[] Theirs = [Palette.Hex("#8DE8D8"), Palette.Hex("#3CC5B4")];

    /// <param name="isFaceToFace">The upper player reads from the other side.</param>
    public static TwoBrawlerHealthBar Add(GameObject screen, bool isFaceToFace, out Button pause)
    {
        // The lower player has the right end.
        bool isFirstLower = PresentPlay.ins?.Start.IsFirstLower == true;
        var ribbon = AddPiece(screen, "ribbon", new Paper());
        var theirs = new GameObject("theirs", ribbon).Add(
            new Image { Sprite = PaintTheirs(), fillAmount = 0.5f }
        );
        theirs.Rectangle.Fill();
        // The range is turned round with the players' ends. A value of 0.7 lies 0.3 of the way
        // from least to most if the first singer is the lower one, and 0.7 of the way if not.
        var split = new GameObject("split", ribbon).Add(
            new Slider { least = isFirstLower ? 1 : 0, most = isFirstLower ? 0 : 1 }
        );
        split.Rectangle.SizeOffset = default;
        split.knob = ribbon.AddPiece("seam", new(5, Height), new Seam()).Rectangle;
        // The middle of either range. It has to agree with the fill of 0.5 above, so that seam and
        // colours start at the same place.
        split.Value = 0.5f;
        AddPiece(ribbon, "rails", new Rails());
        var bar = new TwoBrawlerHealthBar
        {
            isMirrored = !isFirstLower,
            fillImage = theirs,
            iconSlider = split,
        };
        var lower = new PlayerEnd(ribbon, 1, isTurned: false);
        var upper = new PlayerEnd(ribbon, -1, isFaceToFace);
        // The bar's first set of fields belongs to the first singer, wherever he stands. The score
        // goes into the fields named for health.
        var (first, second) = isFirstLower ? (lower, upper) : (upper, lower);
        (bar.myIcon, bar.txtPlayerHealth, bar.txtPlayerScoreRatio) = first;
        (bar.opIcon, bar.txtOpponentHealth, bar.txtOpponentScoreRatio) = second;
        pause = ribbon.AddIconButton(Icon.Pause, Skin.Paper, 56).TakesBackKey();
        // The bar sits on the ribbon itself, because DuelHud.AddRules takes the parent of the
        // bar's object as the place for its words.
        return ribbon.Add(bar);
    }

    private static GameObject AddPiece(GameObject parent, string name, PaperPiece piece) =>
        parent.AddPiece(name, new(0, Height), piece).Across(Anchor.Middle, 0, 0).GameObject;

    private static Sprite PaintTheirs()
    {
        const int height = 155;
        // Narrow, since the colour changes only from top to bottom and the image is stretched over
        // the ribbon.
        return new Sprite(
            Picture.Paint(
                8,
                height,
                canvas =>
                {
                    using var paint = Paints.Vertical(0, height, Theirs);
                    canvas.DrawRect(0, 0, 8, height, paint);
                }
            )
        );
    }

    /// <summary>What tells of one player at his end of the ribbon.</summary>
    private sealed class PlayerEnd
    {
        private readonly Image face;
        private readonly Label score;
        private readonly Label ratio;

        /// <param name="side">-1 for the left end, 1 for the right one.</param>
        public PlayerEnd(GameObject ribbon, int side, bool isTurned)
        {
            var player = new GameObject("player", ribbon).Add<Rectangle>();
            player.SizeOffset = new(Room, Height);
            player.AnchorMin = player.AnchorMax = side < 0 ? Anchor.Left : Anchor.Right;
            player.AnchoredPosition = new(-side * Room / 2, 0);
            player.Transform.LocalRotation = isTurned ? 180 : 0;
            // Turning the player by 180 degrees would also swap face and figures, so their places
            // are mirrored first. For the upper one, side -1 gives end 1: the face at 84 is turned
            // to -84 and stays at the outer edge.
            int end = isTurned ? -side : side;
            face = player.GameObject.AddPortrait(88).At(Anchor.Middle, end * 84, 8);
            score = player
                .GameObject.AddLabel("0", TextStyle.Figure with { Size = 40 }, 130, 0.5f)
                .At(Anchor.Middle, end * -26, 11);
            ratio = player
                .GameObject.AddLabel("", new(19, Palette.Ink), 130, 0.5f)
                .At(Anchor.Middle, end * -26, -22);
        }

        /// <summary>
        /// Score and ratio are both labels, so the compiler would not notice if their order were
        /// changed here but not in Add.
        /// </summary>
        public void Deconstruct(out Image face, out Label score, out Label ratio) =>
            (face, score, ratio) = (this.face, this.score, this.ratio);
    }

    /// <summary>It goes on beyond the screen's edges.</summary>
    private sealed record Paper : PaperPiece
    {
        protected override Margins Margins => new(0, 50, 0, 50);

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            // Drawn twice with opposite lifts, for a shadow along both long edges; the margins of
            // 50 leave room for them.
            using var ribbon = Shapes.Between(box.Left - 30, box.Top, box.Right + 30, box.Bottom);
            canvas.Sheet(ribbon, "#FFD886", "#FFB23E", lift: -10, shadow: .7f, lip: 0);
            canvas.Sheet(ribbon, "#FFD886", "#FFB23E", lift: 10, shadow: .7f, lip: 0);
        }
    }

    private sealed record Seam : PaperPiece
    {
        private const float Light = 150;

        protected override Margins Margins => new(Light, 0, Light, 0);

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            using var ribbon = Shapes.Between(
                box.Left - Light,
                box.Top,
                box.Right + Light,
                box.Bottom
            );
            // The glow reaches 150 from the middle but the ribbon only 46 up and down, so it is
            // cut to the ribbon's height. The white line comes after it, to lie on top.
            canvas.Inside(ribbon, () => canvas.Glow(box.MidX, box.MidY, Light, Palette.Glow, 1));
            using var seam = Shapes.Between(box.Left, box.Top, box.Right, box.Bottom);
            canvas.Fill(seam, SKColors.White);
        }
    }

    /// <summary>Lamps along both edges.</summary>
    private sealed record Rails : PaperPiece
    {
        private const float Thickness = 13;

        protected override Margins Margins => new(0, 10, 0, 10);

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            foreach (float y in new[] { box.Top, box.Bottom - Thickness })
                AddRail(canvas, box.Left - 30, box.Right + 30, y);
        }

        private static void AddRail(SKCanvas canvas, float left, float right, float y)
        {
            using (var rail = Shapes.Between(left, y, right, y + Thickness, 4))
                canvas.Sheet(rail, "#A0356B", "#6E1F57", lift: 2, shadow: .4f, lip: .3f);
            // Lamps stand 60 apart, the first 30 inside the box. In a box from 0 to 360 they run
            // from 30 to 330, as the one at 390 would fall on the rail's end and is left out.
            for (float x = left + 60; x < right; x += 60)
                using (var lamp = Shapes.Circle(x, y + Thickness / 2, 3.6f))
                    canvas.Fill(lamp, Palette.Glow);
        }
    }
}
