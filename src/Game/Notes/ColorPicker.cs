using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>
/// Colours the notes of a theme, each on its own, in one of several sets. What is chosen is kept at once; songs read it.
/// </summary>
public sealed partial class ColorPicker : Component
{
    private const int Most = 255;

    /// <summary>How large the other notes are beside the one that is coloured.</summary>
    private const float Resting = 0.78f;

    /// <summary>The editor itself.</summary>
    public GameObject? container;

    /// <summary>Red, green and blue, from 0 to 1.</summary>
    public List<Slider> sliders = [];

    /// <summary>The same as whole numbers up to 255.</summary>
    public List<TextField> valueTexts = [];

    /// <summary>By lane.</summary>
    public List<Image> listNotesIcon = [];

    /// <summary>Marks the one that is coloured.</summary>
    public List<GameObject> listNotesSelected = [];
    public List<Control> slots = [];

    /// <summary>What each set looks like: one for each lane.</summary>
    public List<Painting> slotDots = [];
    public Toggle? noteColorChangingToggle;

    private readonly int[] shown = new int[3];
    private string noteThemeId = "";
    private int selectedNoteIndex;
    private int selectedSlot = -1;
    private bool colorChanging;
    private float colorChangingTime;

    private string ColourKey => KeyOf(selectedNoteIndex);

    public void OpenCustomNoteColorDetail(NoteThemeData theme, string themeId)
    {
        noteThemeId = themeId;
        container?.SetActive(true);
        var pictures = theme.shortNote?.Get<BoxBase>()?.iconSpriteList ?? [];
        for (int lane = 0; lane < listNotesIcon.Count; lane++)
            listNotesIcon[lane].Sprite = pictures.ElementAtOrDefault(lane);
        selectedSlot = LocalProgressStore.GetNoteColorSlot(themeId);
        OnSelectNote(selectedNoteIndex);
        OnSelectSlot(selectedSlot);
        colorChanging = LocalProgressStore.IsNoteColorChangingEnabled();
        noteColorChangingToggle?.SetSilently(colorChanging);
    }

    public void CloseCustomNoteColorDetail()
    {
        (colorChanging, colorChangingTime) = (false, 0);
        container?.SetActive(false);
    }

    public void OnSelectNote(int lane)
    {
        selectedNoteIndex = lane;
        for (int i = 0; i < listNotesSelected.Count; i++)
            listNotesSelected[i].SetActive(i == lane);
        for (int i = 0; i < listNotesIcon.Count; i++)
            listNotesIcon[i].Transform.LocalScale = new(i == lane ? 1 : Resting);
        SetDefaultColor(Stored(lane));
    }

    public void OnSelectSlot(int slot)
    {
        selectedSlot = slot;
        for (int i = 0; i < slots.Count; i++)
            slots[i].IsSelected = i == slot;
        LocalProgressStore.SetNoteColorSlot(noteThemeId, slot);
        SetDefaultColor(Stored(selectedNoteIndex));
        ShowStoredColors();
    }

    /// <param name="channel">0 for red, 1 for green, 2 for blue.</param>
    public void OnColorChangedSlider(int channel) =>
        Change(channel, (int)(sliders[channel].Value * Most));

    /// <inheritdoc cref="OnColorChangedSlider"/>
    public void OnColorChangedInputField(int channel)
    {
        var text = valueTexts[channel].Value;
        if (!int.TryParse(text, CultureInfo.InvariantCulture, out int value))
            value = text == "" ? 0 : shown[channel];
        value = Math.Clamp(value, 0, Most);
        valueTexts[channel].SetSilently(Write(value));
        Change(channel, value);
    }

    public void OnNoteColorChangingToggleChanged(bool isOn)
    {
        LocalProgressStore.SetNoteColorChangingEnabled(isOn ? 1 : 0);
        colorChanging = isOn;
        if (!isOn)
            ShowStoredColors();
    }

    /// <summary>Shows a colour without keeping it.</summary>
    public void SetDefaultColor(SKColorF colour)
    {
        float[] parts = [colour.Red, colour.Green, colour.Blue];
        for (int i = 0; i < parts.Length; i++)
        {
            shown[i] = (int)(parts[i] * Most);
            sliders[i].SetSilently(parts[i]);
            valueTexts[i].SetSilently(Write(shown[i]));
        }
    }

    public void ShowStoredColors()
    {
        for (int lane = 0; lane < listNotesIcon.Count; lane++)
            Dye(lane, Stored(lane));
        for (int i = 0; i < slotDots.Count; i++)
            slotDots[i].color = DotOf(i / listNotesIcon.Count, i % listNotesIcon.Count);
    }

    protected override void OnFrame()
    {
        if (!colorChanging)
            return;
        colorChangingTime += Clock.UnscaledFrameTime;
        float cycle = LocalProgressStore.GetNoteColorChangingCycleTime();
        for (int lane = 0; lane < listNotesIcon.Count; lane++)
            Dye(lane, GetColorChangingColor(Stored(lane), colorChangingTime, cycle));
    }

    private static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);

    private string KeyOf(int lane) => $"{noteThemeId}_{lane}";

    private SKColorF Stored(int lane) =>
        LocalProgressStore.GetNoteColor(KeyOf(lane), Math.Max(0, selectedSlot));

    private void Dye(int lane, SKColorF colour)
    {
        var note = listNotesIcon[lane];
        note.color = colour;
        note.material = BoxBase.DyeFor(colour) ?? Material.Plain;
    }

    /// <summary>White leaves a note as it is.</summary>
    private SKColorF DotOf(int slot, int lane)
    {
        var dye = LocalProgressStore.GetNoteColor(KeyOf(lane), slot);
        return dye == BoxBase.White ? Palette.Lane[lane] : dye;
    }

    private void Change(int channel, int value)
    {
        if (shown[channel] == value)
            return;
        shown[channel] = value;
        sliders[channel].SetSilently((float)value / Most);
        valueTexts[channel].SetSilently(Write(value));
        var colour = new SKColorF(
            (float)shown[0] / Most,
            (float)shown[1] / Most,
            (float)shown[2] / Most
        );
        LocalProgressStore.SetNoteColor(ColourKey, colour, selectedSlot);
        ShowStoredColors();
    }
}

/// <summary>Notes whose colours go round, if the player wants that.</summary>
public sealed partial class ColorPicker
{
    private const float PaleBelow = 0.5f;
    private const float SaturationOfPale = 0.8f;

    /// <summary>Turns the hue once in a cycle, if the player wants that. Pale colours become strong, so that one sees it.</summary>
    /// <param name="time">In seconds, as is the cycle.</param>
    public static SKColorF GetColorChangingColor(SKColorF color, float time, float cycle)
    {
        if (!LocalProgressStore.IsNoteColorChangingEnabled())
            return color;
        color.ToHsv(out float hue, out float saturation, out float value);
        if (saturation < PaleBelow * 100)
            saturation = SaturationOfPale * 100;
        hue = (Fraction(time / cycle) + hue / 360) % 1 * 360;
        return SKColorF.FromHsv(hue, saturation, value, color.Alpha);
    }

    private static float Fraction(float number) => number - MathF.Floor(number);
}
