/*
 * Checks the colour picker for notes: what is typed or slid is brought into range and stored per
 * note and slot, and pale colours gain saturation while colours change. The constructor gives the
 * picker three sliders and three fields and opens it on the theme "mint". The cases then change a
 * control, call its handler by hand and read the stored value back.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class NoteColourTests : GameTest
{
    private readonly ColorPicker picker = new();

    public NoteColourTests()
    {
        var owner = new GameObject("colours");
        for (int i = 0; i < 3; i++)
        {
            picker.sliders.Add(new GameObject("slider", owner).Add<Slider>());
            picker.valueTexts.Add(new GameObject("field", owner).Add<TextField>());
        }
        // The picker joins its object after its controls are listed, and is opened last, when a
        // slider and a field exist for each colour part.
        owner.Add(picker);
        picker.OpenCustomNoteColorDetail(new GameObject("theme").Add<NoteThemeData>(), "mint");
    }

    [Theory]
    [InlineData("300", "255", 1)]
    [InlineData("-5", "0", 0)]
    [InlineData("", "0", 0)]
    [InlineData("51", "51", 0.2f)]
    [InlineData("a lot", "255", 1)]
    public void KeepsWhatIsTyped(string typed, string shown, float kept)
    {
        // 51 is kept as 51 / 255 = 0.2. Numbers outside 0 to 255 go to the nearer end, an empty
        // field counts as 0, and text that is no number ends at 255.
        picker.valueTexts[0].Value = typed;
        picker.OnColorChangedInputField(0);

        Assert.Equal(shown, picker.valueTexts[0].Value);
        Assert.Equal(kept, picker.sliders[0].Value, 3);
        Assert.Equal(kept, LocalProgressStore.GetNoteColor("mint_0", 0).Red, 3);
    }

    /// <summary>Songs read these keys.</summary>
    [Theory]
    [InlineData(0, "NOTE-Color-G-mint_1")]
    [InlineData(2, "NOTE-Color-G-mint_1_2")]
    public void EverySetHasItsOwnColours(int slot, string key)
    {
        picker.OnSelectNote(1);
        // Slot 0 adds nothing to the key, while slot 2 adds "_2" after the note's number.
        picker.OnSelectSlot(slot);
        picker.sliders[1].Value = 0.5f;
        picker.OnColorChangedSlider(1);

        // Half of 255 is 127.5 and is stored as the whole step 127, about 0.498. A missing key
        // would give the default 1 and fail here.
        Assert.Equal(127 / 255f, World.Preferences.GetFloat(key, 1), 3);
        Assert.Equal(slot, LocalProgressStore.GetNoteColorSlot("mint"));
    }

    [Fact]
    public void PaleColoursBecomeStrongWhileTheyChange()
    {
        var grey = new SKColorF(0.5f, 0.5f, 0.5f);
        Assert.Equal(grey, ColorPicker.GetColorChangingColor(grey, 1, 5));

        // Grey has saturation 0 and comes back unchanged until this is switched on; afterwards it
        // has about 80 on a scale of 100.
        picker.OnNoteColorChangingToggleChanged(true);
        ColorPicker.GetColorChangingColor(grey, 1, 5).ToHsv(out _, out float saturation, out _);

        Assert.Equal(80, saturation, 0);
    }
}
