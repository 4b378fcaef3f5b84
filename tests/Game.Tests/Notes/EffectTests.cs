/*
 * Checks how two text effects turn numbers into digit sprites, and how the judgement effect shows
 * its word and goes away again. The tests give an effect three places and ten distinct one-pixel
 * sprites, trigger it once, and read the places back as a string through the position of each
 * sprite in the digit list.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Tests.Notes;

public sealed class EffectTests : GameTest
{
    private readonly List<Sprite> digits =
    [
        .. Enumerable.Range(0, 10).Select(_ => new Sprite(Picture.Paint(1, 1, _ => { }))),
    ];

    private static List<SpriteRenderer> Places(GameObject parent) =>
        [
            .. Enumerable
                .Range(0, 3)
                .Select(_ => new GameObject("place", parent).Add<SpriteRenderer>()),
        ];

    /// <summary>
    /// Places that are switched off are skipped, so a blank result means that no digit is shown. A
    /// sprite from outside the list would read as -1 and fail the comparison.
    /// </summary>
    private string Read(IEnumerable<SpriteRenderer> places) =>
        string.Concat(
            places
                .Where(place => place.GameObject.IsSwitchedOn)
                .Select(place => digits.IndexOf(place.sprite!))
        );

    [Theory]
    [InlineData("0", "")]
    [InlineData("5", "005")]
    [InlineData("42", "042")]
    [InlineData("1234", "123")]
    public void JudgementsTellTheCombo(string combo, string shown)
    {
        var root = new GameObject("judgement");
        SpriteRenderer Word(string name) => new GameObject(name, root).Add<SpriteRenderer>();
        var text = new TextScoreBonusEffect
        {
            container = root,
            gTextPerfect = Word("perfect"),
            gTextGood = Word("good"),
            gTextCool = Word("cool"),
            gTextBad = Word("bad"),
            numSprites = Places(new GameObject("digits", root)),
            numSpritesSource = digits,
        };
        root.Add(text);

        // Combos are padded to three digits and cut at the end: 5 reads 005 and 1234 reads 123,
        // while 0 shows nothing.
        text.PlayEffectByState(JudgementState.GOOD, combo, "", 121);

        Assert.Equal(shown, Read(text.numSprites));
        Assert.True(text.gTextGood.IsRunning);
        Assert.False(text.gTextPerfect.IsRunning);
        Play(60);
        Assert.False(root.IsSwitchedOn);
    }

    [Theory]
    [InlineData(0, "0")]
    [InlineData(7, "7")]
    [InlineData(100, "100")]
    [InlineData(1234, "234")]
    public void TurnsTellHowManyNotesWereHit(int count, string shown)
    {
        var root = new GameObject("turn");
        var text = root.Add(
            new ComboTextEffect
            {
                container = root.Transform,
                numSprites = Places(root),
                numSpritesSource = digits,
            }
        );

        // Here nothing is padded and the last three digits stay, so 1234 reads 234.
        text.ShowComboText(count);

        Assert.Equal(shown, Read(text.numSprites));
    }
}
