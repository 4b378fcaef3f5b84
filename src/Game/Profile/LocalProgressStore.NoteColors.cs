/*
 * Stores a colour as three numbers, one key per channel, for each note and slot. Which slot is
 * selected is stored once for a whole skin, under the note's id without its last "_" part.
 * GetNoteColor joins the two: it finds the slot if asked to, then reads the channels.
 */
using SkiaSharp;

namespace Lanternfall.Game.Profile;

/// <summary>The player's own colours for notes, in several slots a skin.</summary>
public static partial class LocalProgressStore
{
    private const string ColorChanging = "NOTE-Color-Changing-Enabled";
    private const int SavedSlot = -1;

    /// <summary>White when none was chosen. Slot -1 means the one that is selected.</summary>
    public static SKColorF GetNoteColor(string noteId, int slot)
    {
        // For "arrow_2" with slot -1, the slot is looked up under "arrow"; if that is 3, red comes
        // from "NOTE-Color-R-arrow_2_3". An id with no "_" after its first character is used
        // whole.
        int end = noteId.LastIndexOf('_');
        if (slot == SavedSlot)
            slot = GetNoteColorSlot(end > 0 ? noteId[..end] : noteId);
        var keys = GetNoteColorKeys(noteId + Suffix(slot));
        return new SKColorF(
            Preferences.GetFloat(keys[0], 1),
            Preferences.GetFloat(keys[1], 1),
            Preferences.GetFloat(keys[2], 1)
        );
    }

    /// <summary>Alpha is not kept.</summary>
    public static void SetNoteColor(string noteId, SKColorF color, int slot)
    {
        // Pass a real slot: -1 is resolved in GetNoteColor alone and would become part of the key
        // here.
        var keys = GetNoteColorKeys(noteId + Suffix(slot));
        Preferences.SetFloat(keys[0], color.Red);
        Preferences.SetFloat(keys[1], color.Green);
        Preferences.SetFloat(keys[2], color.Blue);
    }

    public static int GetNoteColorSlot(string noteId) =>
        Preferences.GetInt("NOTE-Color-Slot-" + noteId);

    public static void SetNoteColorSlot(string noteId, int slot) =>
        Preferences.SetInt("NOTE-Color-Slot-" + noteId, slot);

    public static bool IsNoteColorChangingEnabled() => IsOn(ColorChanging);

    public static void SetNoteColorChangingEnabled(int value) => SetAndSave(ColorChanging, value);

    /// <summary>In seconds.</summary>
    public static float GetNoteColorChangingCycleTime() =>
        Preferences.GetFloat("NOTE-Color-Changing-Cycle-Time", 5);

    /// <summary>Red, green and blue.</summary>
    public static string[] GetNoteColorKeys(string noteId) =>
        ["NOTE-Color-R-" + noteId, "NOTE-Color-G-" + noteId, "NOTE-Color-B-" + noteId];

    /// <summary>
    /// Slot 0 has the plain id as its key; slot 2 adds "_2".
    /// </summary>
    private static string Suffix(int slot) => slot == 0 ? "" : "_" + slot;
}
