/*
 * Checks how texts are read, broken into lines, fitted and painted. Read turns a string with
 * markup into a Wording, Fit lays it out in a room at a font size of 1, and LinesOf joins the
 * resulting lines with bars so that a test can compare them as one string. Widths and heights in
 * those tests are therefore multiples of the font size. Paint goes the whole way through a label
 * and a frame and returns the bytes of the screen. The faces are loaded once for the class, but
 * each test has its own world.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Interface;

public class TextTests : IDisposable
{
    private static readonly string Fonts = Path.Combine(ContentFolder.Find(), "fonts");
    private static readonly Face Jua = new(Path.Combine(Fonts, "BMJUA_ttf.ttf"));
    private static readonly Face Balsamiq = new(Path.Combine(Fonts, "BalsamiqSans_700Bold.ttf"));
    private static readonly Face Rounded = new(
        Path.Combine(Fonts, "MPLUSRounded1c_800ExtraBold.ttf")
    );
    private readonly World world = new();

    /// <summary>
    /// The order matters: a letter found in several faces is normally taken from the earliest,
    /// which makes Jua the usual one.
    /// </summary>
    public TextTests() => world.TextFont.Faces = [Jua, Balsamiq, Rounded];

    public void Dispose() => world.Close();

    [Theory]
    [InlineData("one two three", 3, "one|two|three")]
    [InlineData("one  two", 3, "one|two")]
    [InlineData("one\n\ntwo", 9, "one||two")]
    [InlineData("well-known", 4, "well-|known")]
    [InlineData("unbreakable", 3, "unbre|akable")]
    [InlineData("Qui chante ?", 5, "Qui|chante ?")]
    // No line begins with 」 or っ or 、 and none ends with 「.
    [InlineData("今夜の「曲」を", 4, "今夜の|「曲」を")]
    [InlineData("歌って、待つ", 2, "歌っ|て、|待つ")]
    [InlineData("1曲のあいだ体力が2倍。", 8, "1曲のあいだ|体力が2倍。")]
    [InlineData("선택하세요 노래를", 5, "선택하세요|노래를")]
    public void BreaksLinesWhereReadersExpectIt(string text, float width, string lines) =>
        Assert.Equal(lines, LinesOf(text, new Vector2(width, 99), TextOverflow.Show));

    /// <summary>
    /// The first text breaks into 17 and 14 letters, where filling the first line as far as it goes
    /// would leave a short rest. A line break in the text itself is kept, even if the lines are
    /// uneven.
    /// </summary>
    [Theory]
    [InlineData("Every song brings some new coins", 14, "Every song brings|some new coins")]
    [InlineData("Every song\nbrings", 14, "Every song|brings")]
    public void CentredTextsHaveEvenLines(string text, float width, string lines) =>
        Assert.Equal(lines, LinesOf(text, new(width, 99), TextOverflow.Show, isCentred: true));

    /// <summary>
    /// A second line adds 1.25 to the height, so 2.25 holds exactly two. The last row fits and must
    /// not get an ellipsis.
    /// </summary>
    [Theory]
    [InlineData("one two three four", 5, 1, "one two…")]
    [InlineData("one two three four", 4, 2.25, "one two|three…")]
    [InlineData("one two", 5, 1, "one two")]
    public void CutsWhatDoesNotFit(string text, float width, float height, string lines) =>
        Assert.Equal(lines, LinesOf(text, new Vector2(width, height), TextOverflow.Cut));

    /// <summary>They would take three lines if each ended where readers take breath.</summary>
    [Fact]
    public void PhrasesArePartedBeforeTheyCostALine() =>
        Assert.Equal(
            "夜の公園で歌う灯|火祭りの仲間たち",
            LinesOf("夜の公園で歌う灯火祭りの仲間たち", new(8, 2.5f), TextOverflow.Cut)
        );

    /// <summary>
    /// The result must fill at least nine tenths of the width, so shrinking too far fails as well.
    /// The long word has height to spare for several lines but is made smaller rather than broken.
    /// </summary>
    [Theory]
    [InlineData("one two three four", 5, 1)]
    [InlineData("unbreakable", 4, 9)]
    public void ShrinksOnlyAsFarAsItMust(string text, float width, float height)
    {
        var fit = Fit(text, new Vector2(width, height), TextOverflow.Shrink);

        Assert.InRange(fit.Size, 0.5f, 0.99f);
        Assert.InRange(fit.Width, width * 0.9f, width + 0.01f);
        Assert.Single(fit.Lines);
    }

    /// <summary>The number, which makes the difference, is beyond the edge of the picture.</summary>
    [Fact]
    public void ATextWithANumberLooksAsIfPaintedWhole()
    {
        var look = new TextLook(
            new(SKColors.Gold.WithAlpha(150), .3f, Blur: .22f),
            new(SKColors.Navy, .2f),
            new(SKColors.Navy, .2f, Down: .045f)
        )
        {
            Gradient = (SKColors.White, SKColors.Orange),
        };
        var whole = Paint("Moths", look);
        var letters = Paint("Moths" + new string('\u2003', 20) + "1", look);
        double off = whole.Zip(letters, (one, other) => Math.Abs(one - other)).Average();
        // The lower bound makes sure that the number really led to another way of painting; the
        // upper one allows a difference too small to see, as an average over all bytes.
        Assert.InRange(off, 0.01, 3);
    }

    /// <summary>A screen that opens brings many at once.</summary>
    [Fact]
    public void TextsThatArePaintedSideBySideLookTheSame()
    {
        var look = TextLook.Shadow(SKColors.Navy, blur: 0.1f);
        var alone = Paint("Moths", look, copies: 2);
        // Passing `draw` is what makes the frame paint new texts ahead, and the result has to be
        // the same to the byte.
        Assert.Equal(alone, Paint("Moths", look, copies: 2, draw: () => { }));
    }

    /// <summary>The largest letters of a face are many times as wide, and all that room would be painted and sent to the card.</summary>
    [Fact]
    public void APictureOfATextIsAsLargeAsItsLetters()
    {
        var letter = Read("l")[0];
        using var ink = new Ink(letter.Glyph, letter.Style, 100, capitals: 70);
        var room = ink.Measure([]);
        Assert.InRange(room.Width, 25, 50);
        Assert.InRange(room.Height, 80, 120);
    }

    /// <summary>
    /// Été alone would be written in Balsamiq, as in the first row. In the second, the word 曲é
    /// needs Rounded for both its letters, and Été goes along with it. In the third, 자 and 曲 come
    /// from different faces, so Été stays in Balsamiq.
    /// </summary>
    [Theory]
    [InlineData("Moth Été дом", "JBB")]
    [InlineData("Moth Été 曲é", "JRR")]
    [InlineData("Été 자é 曲", "BJR")]
    public void WritesForeignWordsInOneFaceWhereItCan(string text, string faces)
    {
        var letters = Read(text);

        // The place of a word in the string serves as its place among the letters, which holds
        // only for texts without markup whose letters are one char each. Just the first letter of
        // each word is checked.
        var starts = text.Split(' ').Select(word => letters[text.IndexOf(word)].Glyph.Face);
        Assert.Equal(
            faces.Select(face =>
                face == 'J' ? Jua
                : face == 'B' ? Balsamiq
                : Rounded
            ),
            starts
        );
    }

    [Fact]
    public void ReadsMarkupAndLeavesWhatIsNone()
    {
        var text = Read("<b>a</b> <3 <size=200%>b<color=#f00>c</color></size>d <i>");

        // Neither "<3" nor the unknown tag "<i>" is markup, so both remain as letters. Without the
        // tags, c is at place 6, red and twice as large, and d at 7 is plain again.
        Assert.Equal("a <3 bcd <i>", Letters(text, 0, text.Count));
        Assert.True(text[0].Style.IsBold);
        Assert.Equal(new TextStyle(new(1, 0, 0), 2, false), text[6].Style);
        Assert.Equal(TextStyle.Plain, text[7].Style);
    }

    [Fact]
    public void BearsTextsOfStrangers()
    {
        // The lantern takes two chars, so dropping the last one leaves half a surrogate pair,
        // which is no valid letter.
        var cutApart = "one 🏮"[..^1];
        Assert.Equal("one ", Letters(Read(cutApart), 0, 4));
        new GameObject("field").Add<TextField>().Value = cutApart;

        // A huge text is cut off while it is read, somewhere between the two bounds.
        Assert.InRange(Read(new string('a', 1_000_000)).Count, 1000, 10_000);
    }

    [Fact]
    public void TypesATextOutLetterByLetter()
    {
        var canvas = new GameObject("canvas").Add<Canvas>();
        var label = new GameObject("label", canvas.GameObject).Add<Label>();
        // Seven letters in 0.7 seconds are one every tenth of a second, so three frames show
        // three; the tags do not count. A new text, set below, ends the typing and is visible at
        // once.
        label.TypeOut("<b>one</b> two", 0.7f);

        for (int i = 0; i < 3; i++)
            world.RunFrame(0.1);
        Assert.Equal(3, label.visibleLetters);

        label.Text = "all of it";
        Assert.True(label.visibleLetters >= label.LetterCount);
    }

    [Fact]
    public void LetsItsRectangleFollowTheTextAndTheLanguage()
    {
        var canvas = new GameObject("canvas").Add<Canvas>();
        var label = new GameObject("label", canvas.GameObject).Add(new Label { Text = "Wide" });
        label.Rectangle.FitWidth = true;
        float wide = label.Rectangle.Width;

        label.Text = "Wide Wide";
        // Two words and the space between them. The width is right without a frame, while the
        // change of faces below is given one.
        Assert.InRange(label.Rectangle.Width, wide * 2, wide * 2.5f);

        label.Text = "Wide";
        world.TextFont.Faces = [Rounded];
        world.RunFrame(0.02);
        Assert.NotEqual(wide, label.Rectangle.Width);
    }

    /// <param name="copies">They lie over each other.</param>
    /// <param name="draw">As in a window, which paints what is new before it draws.</param>
    private byte[] Paint(string text, TextLook look, int copies = 1, Action? draw = null)
    {
        var canvas = new GameObject("canvas").Add<Canvas>().GameObject;
        var label = new GameObject("label", canvas).Add(
            new Label
            {
                Text = text,
                Look = look,
                FontSize = 150,
                Align = new(0, 0.5f),
                Wraps = false,
            }
        );
        label.Rectangle.SizeOffset = new(600, 300);
        for (int i = 1; i < copies; i++)
            label.GameObject.Copy(canvas);
        world.RunFrame(0.01, draw);
        var picture = world.Renderer.Capture();
        // The label has to be gone before the next call, or it would appear in that picture too,
        // so one more frame is run after it is destroyed.
        canvas.Destroy();
        world.RunFrame(0.01);
        using var pixels = SKBitmap.FromImage(picture.Image);
        return pixels.Bytes;
    }

    private Wording Read(string text)
    {
        var wording = new Wording();
        wording.Read(text, world.TextFont, 20, isPlain: false);
        return wording;
    }

    private TextFit Fit(string text, Vector2 room, TextOverflow overflow, bool isCentred = false)
    {
        var fit = new TextFit();
        var rules = new TextRules(1, 0.5f, 1.25f, Wraps: true, overflow, isCentred);
        fit.Fit(Read(text), rules, room, 0.5f);
        return fit;
    }

    private string LinesOf(string text, Vector2 room, TextOverflow overflow, bool isCentred = false)
    {
        // Fit reads the text again for itself. The places From and To still suit this wording,
        // since the same string gives the same letters.
        var wording = Read(text);
        var lines = Fit(text, room, overflow, isCentred).Lines;
        return string.Join(
            '|',
            lines.Select(line =>
                Letters(wording, line.From, line.To).TrimEnd() + (line.IsCut ? "…" : "")
            )
        );
    }

    /// <summary>
    /// The letter at `from` is included and the one at `to` is not.
    /// </summary>
    private static string Letters(Wording text, int from, int to) =>
        string.Concat(Enumerable.Range(from, to - from).Select(place => text[place].Rune));
}
