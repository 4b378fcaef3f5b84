/*
 * Loads one small animation document in its long and its short spelling and checks what is drawn
 * from it. Write turns the template into either spelling and fills in the kind of symbol and its
 * loop, Make builds the animation with four painted sprites, and Play also sets its last frame.
 * The tests then call UpdateTimeline once per frame and look at the enabled renderers. Some tests
 * replace parts of the written text first, and those replacements match the long spelling alone.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

/// <summary>Animations of a texture atlas, in both spellings of their documents.</summary>
public sealed partial class AtlasAnimationTests : GameTest
{
    /// <summary>What follows "/" is the same key in the short spelling.</summary>
    private const string Document = """
        {
          "ANIMATION/AN": {
            "SYMBOL_name/SN": "show",
            "TIMELINE/TL": { "LAYERS/L": [
              { "Layer_name/LN": "front", "Frames/FR": [
                { "index/I": 0, "duration/DU": 4, "name/N": "begin", "elements/E": [{ "SYMBOL_Instance/SI": {
                  "SYMBOL_name/SN": "wheel", "Instance_Name/IN": "", "symbolType/ST": "KIND", "loop/LP": "LOOP",
                  "firstFrame/FF": 2, MATRIX, "color": { "mode/M": "ALPHA", "alphaMultiplier/AM": 0.5 } } }] },
                { "index/I": 4, "duration/DU": 2, "elements/E": [{ "SYMBOL_Instance/SI": {
                  "SYMBOL_name/SN": "wheel", "Instance_Name/IN": "", "symbolType/ST": "KIND", "loop/LP": "LOOP",
                  "firstFrame/FF": 1, MATRIX } }] }
              ] },
              { "Layer_name/LN": "", "Frames/FR": [{ "index/I": 0, "duration/DU": 6, "elements/E": [
                { "ATLAS_SPRITE_instance/ASI": { "name/N": "d", "Position/POS": { "x": 10, "y": 20 } } }
              ] }] },
              { "Layer_name/LN": "cut", "Layer_type/LT": "MASK", "Frames/FR": [{ "index/I": 0, "duration/DU": 6, "elements/E": [
                { "ATLAS_SPRITE_instance/ASI": { "name/N": "a" } }
              ] }] }
            ] }
          },
          "SYMBOL_DICTIONARY/SD": { "Symbols/S": [
            { "SYMBOL_name/SN": "wheel", "TIMELINE/TL": { "LAYERS/L": [{ "Layer_name/LN": "l", "Frames/FR": [
              { "index/I": 0, "duration/DU": 1, "elements/E": [{ "ATLAS_SPRITE_instance/ASI": { "name/N": "a" } }] },
              { "index/I": 1, "duration/DU": 1, "elements/E": [{ "ATLAS_SPRITE_instance/ASI": { "name/N": "b" } }] },
              { "index/I": 2, "duration/DU": 1, "elements/E": [{ "ATLAS_SPRITE_instance/ASI": { "name/N": "c" } }] }
            ] }] } }
          ] },
          "metadata/MD": { "framerate/FRT": 24 }
        }
        """;

    /// <summary>
    /// Marks d as lying on its side in the atlas. The other sprites are not mentioned and count as
    /// upright.
    /// </summary>
    private const string Turned =
        """{ "ATLAS": { "SPRITES": [{ "SPRITE": { "name": "d", "rotated": true } }] } }""";

    /// <summary>
    /// The wheel shows a, b, c, and its first frame counts from 1. A graphic starts at 2 for four
    /// frames, giving b c a b, then at 1 for two, giving a b. Played once, it runs out after c and
    /// shows nothing until the second key frame. A single frame stands still as bbbb and aa. A
    /// movie clip ignores both starting frames and runs on as abcabc.
    /// </summary>
    [Theory]
    [InlineData(false, "movieclip", "", "abcabc")]
    [InlineData(true, "MC", "", "abcabc")]
    [InlineData(false, "graphic", "loop", "bcabab")]
    [InlineData(true, "G", "LP", "bcabab")]
    [InlineData(false, "graphic", "playonce", "bc--ab")]
    [InlineData(true, "G", "SF", "bbbbaa")]
    public void ShowsTheFramesOfASymbol(bool isShort, string kind, string loop, string seen)
    {
        var animation = Play(isShort, kind, loop);
        var shown = "";
        for (int frame = 0; frame < animation.Duration; frame++)
        {
            // The first update shows frame 0, and the sixth wraps round, which is why currentFrame
            // is 0 again at the end.
            animation.UpdateTimeline();
            shown += Visible(animation)
                .Select(one => one.sprite!.Name)
                .FirstOrDefault(name => name != "d", "-");
        }

        Assert.Equal(seen, shown);
        Assert.Equal(24, animation.framerate);
        Assert.Equal(0, animation.labelFrames["begin"]);
        Assert.Equal(0, animation.currentFrame);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PutsEverythingWhereItWasDrawn(bool isShort)
    {
        var animation = Play(isShort, isShort ? "MC" : "movieclip", "");
        animation.UpdateTimeline();

        var (front, back) = (Find("a"), Find("d"));

        // Moved by 100 to the right and by 50 downwards, twice as large, and half seen.
        Near(new(1.2f, -0.8f), front.Bounds.Center);
        Near(new(0.4f, 0.6f), front.Bounds.Size);
        Assert.Equal(0.5f, front.color.Alpha);
        // Lies in the atlas as 20 by 30, and so is 30 by 20 upright.
        Near(new(0.25f, -0.3f), back.Bounds.Center);
        Near(new(0.3f, 0.2f), back.Bounds.Size);
        // The layer listed first in the document is drawn on top.
        Assert.True(front.sortingOrder > back.sortingOrder);

        SpriteRenderer Find(string name) =>
            Visible(animation).Single(one => one.sprite!.Name == name);
    }

    [Fact]
    public void AFrameBeyondTheEndShowsTheFirstPicture()
    {
        // The wheel has three frames. Frame 9 neither wraps round, which would give c, nor stops
        // at the last one, but falls back to a.
        var animation = Make(
            Write(false, "graphic", "singleframe").Replace("\"firstFrame\": 2", "\"firstFrame\": 9")
        );
        animation.UpdateTimeline();
        Assert.Contains(Visible(animation), one => one.sprite!.Name == "a");
    }

    [Fact]
    public void ATintAddsItsLight()
    {
        var animation = Make(
            Write(false, "movieclip", "")
                .Replace(
                    "\"mode\": \"Alpha\"",
                    "\"mode\": \"Tint\", \"tintColor\": \"#FF0000\", \"tintMultiplier\": 0.5"
                )
        );
        animation.UpdateTimeline();
        var tinted = Visible(animation).Single(one => one.sprite!.Name == "a");
        // Half a tint leaves half of the picture's own colour. The alphaMultiplier still in the
        // text has no effect in this mode.
        Assert.Equal(new(0.5f, 0.5f, 0.5f), tinted.color);
        // The added light cannot be expressed by the renderer's colour, which multiplies, so it
        // travels in the material. Sprites without such light share the plain one.
        Assert.Equal(new(0.5f, 0, 0, 0), tinted.material.GetColor());
        Assert.Same(
            Material.Plain,
            Visible(animation).Single(one => one.sprite!.Name == "d").material
        );
    }

    [Fact]
    public void BringsAllColourEffectsIntoOneForm()
    {
        // A tint of 0.5 keeps 1 - 0.5 of the picture and adds half of the tint's colour; 80 in
        // hexadecimal is 128 of 255.
        var tint = ColorTransform.TintToAdvanced("#FF8000", 0.5f);
        Assert.Equal(new(0.5f, 0.5f, 0.5f), tint.Multiplier);
        Assert.Equal(new(0.5f, 0.5f * 128 / 255, 0, 0), tint.Offset);
        // Darkening lowers the multiplier to 1 - 0.25 = 0.75, and brightening adds an offset of
        // 0.25.
        Assert.Equal(
            new(0.75f, 0.75f, 0.75f),
            ColorTransform.BrightnessToAdvanced(-0.25f).Multiplier
        );
        Assert.Equal(
            new(0.25f, 0.25f, 0.25f, 0),
            ColorTransform.BrightnessToAdvanced(0.25f).Offset
        );

        // Multipliers are multiplied channel by channel. The outer colour multipliers are 1 here,
        // so the inner offset passes unchanged and the two offsets add up.
        var own = new ColorTransform(new(0.5f, 0.5f, 0.5f), new(0.25f, 0, 0, 0));
        var outer = new ColorTransform(new(1, 1, 1, 0.5f), new(0, 0.5f, 0, 0));
        Assert.Equal(
            new(new(0.5f, 0.5f, 0.5f, 0.5f), new(0.25f, 0.5f, 0, 0)),
            own.BlendColor(outer)
        );
    }

    [Fact]
    public void RefusesASymbolThatContainsItself()
    {
        // The third frame of the wheel now shows the wheel at its third frame, which would nest
        // without end.
        var endless = Write(false, "movieclip", "")
            .Replace(
                """ "ATLAS_SPRITE_instance": { "name": "c" }""",
                """
                "SYMBOL_Instance": { "SYMBOL_name": "wheel", "symbolType": "graphic", "loop": "singleframe", "firstFrame": 3 }
                """
            );

        // Both documents must be refused while loading, before any frame is shown: the endless
        // one, and the one whose length of two billion frames could not sensibly be unrolled.
        Assert.Throws<InvalidDataException>(() => Make(endless));
        Assert.Throws<InvalidDataException>(() =>
            Make(
                Write(false, "movieclip", "").Replace("\"duration\": 6", "\"duration\": 2000000000")
            )
        );
    }

    private MainAnimation Play(bool isShort, string kind, string loop)
    {
        var animation = Make(Write(isShort, kind, loop));
        animation.endFrame = animation.Duration - 1;
        return animation;
    }

    /// <summary>
    /// Sets no last frame, which is enough for tests that look at the first update alone.
    /// </summary>
    private static MainAnimation Make(string document)
    {
        var sprites = "abcd".Select(name => new Sprite(Picture.Paint(20, 30, _ => { }))
        {
            Name = name.ToString(),
        });
        var animation = new GameObject("animation").Add<MainAnimation>();
        animation.Init(new TextAsset(document), new TextAsset(Turned), [.. sprites]);
        return animation;
    }

    private static string Write(bool isShort, string kind, string loop)
    {
        var matrix = isShort
            ? """ "M3D": [2,0,0,0, 0,2,0,0, 0,0,1,0, 100,50,0,1] """
            : """ "Matrix3D": { "m00": 2, "m11": 2, "m22": 1, "m30": 100, "m31": 50, "m33": 1 } """;
        // The keys must be resolved first, for the values put in afterwards are already written in
        // the chosen spelling. Keys without a slash are the same in both.
        return Key()
            .Replace(Document, isShort ? "\"$2\"" : "\"$1\"")
            .Replace("MATRIX", matrix)
            .Replace("\"KIND\"", $"\"{kind}\"")
            .Replace("\"LOOP\"", $"\"{loop}\"")
            .Replace("\"ALPHA\"", isShort ? "\"CA\"" : "\"Alpha\"")
            .Replace("\"MASK\"", isShort ? "\"Clp\"" : "\"Clipper\"");
    }

    /// <summary>
    /// Disabled renderers still hang below the animation, so counting them too would report
    /// pictures that are not shown.
    /// </summary>
    private static IEnumerable<SpriteRenderer> Visible(MainAnimation animation) =>
        animation.GameObject.AllInChildren<SpriteRenderer>().Where(one => one.IsEnabled);

    private static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"{actual}");

    /// <summary>
    /// The first group is the long key and the second the short one; the quotation marks are part
    /// of the match, so the replacement has to put them back.
    /// </summary>
    [GeneratedRegex("\"(\\w+)/(\\w+)\"")]
    private static partial Regex Key();
}
