/*
 * Checks the small widgets of the interface on one canvas: numbers in pictures, running text,
 * option pickers, check boxes and switches. Pictures are recognised by which Sprite object is
 * shown, not by their pixels. Most tests set a widget up, play some frames or press its buttons,
 * and read back what is active, where it stands and which callbacks were heard.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Stage;

public sealed class WidgetTests : GameTest
{
    /// <summary>
    /// This has to stand above Digits, because static fields are set in the order of the text and
    /// the sprites are built on it.
    /// </summary>
    private static readonly Picture Blank = new(SKImage.Create(new SKImageInfo(1, 1)));
    /// <summary>
    /// Ten separate sprites share one picture. The place of a sprite in this array is the digit it
    /// stands for, which is how tests read a number back with Array.IndexOf.
    /// </summary>
    private static readonly Sprite[] Digits =
    [
        .. Enumerable.Range(0, 10).Select(_ => new Sprite(Blank)),
    ];

    private readonly GameObject canvas;

    public WidgetTests() => canvas = new GameObject("canvas").Add<Canvas>().GameObject;

    [Theory]
    [InlineData(0, "")]
    [InlineData(-5, "")]
    [InlineData(40, "40")]
    [InlineData(12345, "999")]
    public void WritesANumberInPictures(int number, string seen)
    {
        var places = MakeThree().Select(one => one.Add<Image>()).ToArray();
        var writer = canvas.Add(new NumberSprite { numberSprites = Digits, numberImages = places });
        // Filling all three places first shows whether old digits are cleared: 40 must hide one
        // place, and 0 or a negative number all of them. 12345 does not fit into three places and
        // becomes 999.
        writer.SetNumber(777);
        writer.SetNumber(number);
        var shown = places
            .Where(one => one.GameObject.IsActive)
            .Select(one => Array.IndexOf(Digits, one.Sprite));
        Assert.Equal(seen, string.Concat(shown));
    }

    [Fact]
    public void ATextRunsThroughTheScreenAgainAndAgain()
    {
        var text = new GameObject("news", canvas).Add(new Label { Text = "News" });
        var scroller = canvas.Add(
            new TextScroller
            {
                uiText = text,
                speed = 2,
                numberTextDupplicate = 9,
                maxTextLength = 14,
            }
        );
        Play();
        // The length limit wins over the 9 copies asked for: three words and two spaces make 14
        // characters, and a fourth copy would make 19.
        Assert.Equal("News News News", text.Text);
        Play(49);
        Assert.Equal(400 - text.PreferredWidth, text.Rectangle.AnchoredPosition.X, 1f);
        Play(100);
        // Only the bounds are checked here: however often the text has come round, it lies between
        // its own width left of zero and 400.
        Assert.InRange(text.Rectangle.AnchoredPosition.X, -text.PreferredWidth, 400);
        scroller.Stop();
        Play();
        Assert.Equal((default, "News"), (text.Rectangle.AnchoredPosition, text.Text));
    }

    [Theory]
    [InlineData(false, "0 1 2 2 1 0 0", "next 1, next 2, previous 1, previous 0")]
    [InlineData(
        true,
        "0 1 2 0 2 1 0",
        "next 1, next 2, next 0, previous 2, previous 1, previous 0"
    )]
    public void StepsThroughItsOptions(bool isCircleLoop, string seen, string told)
    {
        var options = MakeThree();
        var heard = new List<string>();
        var (next, previous) = (AddButton("next"), AddButton("previous"));
        var choice = canvas.Add(
            new CustomSelectOptionUI
            {
                optionObjs = options,
                isCircleLoop = isCircleLoop,
                btnNext = next,
                btnPrevious = previous,
                onNextAction = index => heard.Add($"next {index}"),
                onPreviousAction = index => heard.Add($"previous {index}"),
            }
        );
        Play();
        var shown = new List<int> { Shown() };
        // Three steps forward, then three back. Without the loop the third press in each direction
        // hits the end, changes nothing and is not told, so four calls are heard; with it 2 leads
        // to 0, 0 leads back to 2, and all six are heard.
        for (int i = 0; i < 6; i++)
        {
            (i < 3 ? next : previous).Press();
            shown.Add(Shown());
        }
        // The options end at index 2, so 3 is out of range. It must neither throw nor call back,
        // and without the loop the previous button stays hidden, as at the first option.
        choice.SetCurrentSelection(3);
        Assert.Equal(seen, string.Join(' ', shown));
        Assert.Equal(told, string.Join(", ", heard));
        Assert.Equal(isCircleLoop, previous.GameObject.IsActive);

        // Assert.Single also makes each step fail if no option or more than one is visible.
        int Shown() => Array.IndexOf(options, Assert.Single(options, one => one.IsActive));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, 2)]
    public void ACheckBoxPlaysItsPicturesUnlessTheGameStandsStill(float timeScale, int digit)
    {
        var (on, off) = (MakeLamp(), MakeLamp());
        var box = canvas.Add(new CheckBoxAnimation { enable = on, disable = off });
        int turnedOff = 0;
        box.onDisable.Add(() => turnedOff++);
        // Init shows the last picture at once and does not play the way there. The final count of
        // 1 shows that it does not raise onDisable either.
        box.Init(true);
        Assert.Equal(Digits[2], on.Get<Image>()!.Sprite);
        // At normal speed the lamp turned on by Toggle is still at its first picture after this
        // short Play. With the clock at 0 it could never move on, so it must show the last one,
        // digit 2, straight away.
        World.Clock.TimeScale = timeScale;
        box.Toggle();
        Play();
        Assert.Equal((false, true), (on.GameObject.IsActive, off.GameObject.IsActive));
        Assert.Equal(Digits[digit], off.Get<Image>()!.Sprite);
        Assert.Equal(1, turnedOff);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void ASwitchKeepsItsPreferenceAndTheMusic(int? stored, bool isOn)
    {
        // A null leaves the preference unset, which counts as on, like a stored 1. A 2 counts as
        // off.
        if (stored is { } value)
            World.Preferences.SetInt("lamps", value);
        var (on, off) = (new GameObject("on"), new GameObject("off"));
        var setting = new GameObject("switch").Add(
            new Setting
            {
                settingName = "lamps",
                on = on,
                off = off,
            }
        );
        Assert.Equal((isOn, !isOn), (on.IsActive, off.IsActive));
        // The change turns the objects round, stores 0 for off or 1 for on, and lets the music's
        // level follow: from 2, which was off, the stored value becomes 1 and the music is heard.
        setting.ChangeSetting();
        Assert.Equal((!isOn, isOn), (on.IsActive, off.IsActive));
        Assert.Equal(isOn ? 0 : 1, World.Preferences.GetInt("lamps"));
        Assert.Equal(!isOn, World.Sound.Music.Level > 0);
    }

    private Button AddButton(string name) => new GameObject(name, canvas).Add<Button>();

    private GameObject[] MakeThree() =>
        [.. Enumerable.Range(0, 3).Select(i => new GameObject($"{i}", canvas))];

    private ImageAnimate MakeLamp()
    {
        var lamp = new GameObject("lamp", canvas);
        lamp.Add<Image>();
        // With a change time of 1, one frame is too short to leave the first of the three
        // pictures, which the check box test relies on.
        return lamp.Add(new ImageAnimate { spriteList = Digits[..3], timeChange = 1 });
    }
}
