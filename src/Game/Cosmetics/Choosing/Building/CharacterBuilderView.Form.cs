/*
 * Fills the form with fields that show the record's values and write typed ones straight back into
 * it. LoadListCharacterDataIntoTextField clears the holder and builds one BuilderForm for the
 * looks, one for the movement and one for each pose, passing RefreshCharacter to each. The fields
 * hold on to the record and poses they were built from, so the form must be built again whenever
 * the record is replaced, as Take and the tabs do.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The record as a form, which changes it directly.</summary>
public sealed partial class CharacterBuilderView
{
    /// <summary>The cards of the form.</summary>
    public GameObject? transformInputFieldHolder;

    /// <summary>
    /// The form wins if it is active. With "More" closed neither is, and then the record itself
    /// counts, not the text.
    /// </summary>
    private bool IsTextOpen =>
        transformInputFieldHolder is not { IsActive: true }
        && inputFieldData is { GameObject.IsActive: true };

    public void LoadListCharacterDataIntoTextField()
    {
        if (transformInputFieldHolder is not { } holder)
            return;
        // The old cards would go on changing the record they were made for.
        foreach (var card in holder.Children)
            card.Destroy();
        AddLook(new BuilderForm(holder, RefreshCharacter), Record);
        AddMovement(new BuilderForm(holder, RefreshCharacter), Record);
        foreach (var pose in Record.animations)
            AddPose(new BuilderForm(holder, RefreshCharacter), pose);
    }

    /// <summary>
    /// Values are read once, here; a later change to the record from elsewhere shows only after the
    /// form is rebuilt.
    /// </summary>
    private static void AddLook(BuilderForm form, CharacterGifData record)
    {
        form.AddAddress("Health Icon", record.health_icon_url, url => record.health_icon_url = url);
        form.AddAddress(
            "Health Die Icon",
            record.health_icon_die_url,
            url => record.health_icon_die_url = url
        );
        AddPointFields(
            form,
            "Foot Position",
            record.footPosition,
            place => record.footPosition = place
        );
        AddColourFields(
            form,
            "Health Bar Colors",
            record.healthbar_colors,
            colour => record.healthbar_colors = colour
        );
        AddColourFields(
            form,
            "Miss Colors",
            record.miss_colors,
            colour => record.miss_colors = colour
        );
        AddPointFields(
            form,
            "Camera Position",
            record.camera_position,
            place => record.camera_position = place
        );
        form.AddSwitch("Is Boyfriend", record.is_boyfriend, isOn => record.is_boyfriend = isOn);
    }

    private static void AddMovement(BuilderForm form, CharacterGifData record)
    {
        form.AddNumbers(
            ["Sing Duration"],
            [record.sing_duration],
            (_, number) => record.sing_duration = number
        );
        // The part is the place in the list of labels: 0 is the scale here, while in a pose 0 is
        // the speed. Labels, values and this choice must keep the same order.
        form.AddNumbers(
            ["Scale", "Speed"],
            [record.scale, record.speed],
            (part, number) => _ = part == 0 ? record.scale = number : record.speed = number
        );
        // The cast drops any fraction, so 2.9 becomes 2.
        form.AddNumbers(
            ["Dance Every Num Beats"],
            [record.danceEveryNumBeats],
            (_, number) => record.danceEveryNumBeats = (int)number
        );
    }

    /// <summary>
    /// Writes to the pose object itself, so changes reach the record without setting its list
    /// again.
    /// </summary>
    private static void AddPose(BuilderForm form, GifAnimation pose)
    {
        form.AddAddress(pose.name, pose.url, url => pose.url = url);
        form.AddNumbers(
            ["Speed", "Scale"],
            [pose.speed, pose.scale],
            (part, number) => _ = part == 0 ? pose.speed = number : pose.scale = number
        );
        form.AddNumbers(
            ["X Offset", "Y Offset"],
            [pose.xOffset, pose.yOffset],
            (part, number) => _ = part == 0 ? pose.xOffset = number : pose.yOffset = number
        );
    }

    /// <summary>A record without a place has none until a part of it is typed.</summary>
    private static void AddPointFields(
        BuilderForm form,
        string english,
        float[] place,
        Action<float[]> keep
    )
    {
        // Any length but 2 is shown as 0, 0 but not stored. Typing 3 into the second field of an
        // empty place then keeps [0, 3]. With a length of 2 the record's own array is changed, and
        // the fields get a copy.
        var parts = place.Length == 2 ? place : [0, 0];
        form.AddNumbers(
            [english],
            [.. parts],
            (part, number) =>
            {
                parts[part] = number;
                keep(parts);
            }
        );
    }

    /// <inheritdoc cref="AddPointFields"/>
    private static void AddColourFields(
        BuilderForm form,
        string english,
        int[] colour,
        Action<int[]> keep
    )
    {
        // Any length but 3 is shown as white, and replaces the record's colour only when a part is
        // typed.
        var parts = colour.Length == 3 ? colour : [255, 255, 255];
        form.AddNumbers(
            [english],
            [.. parts.Select(part => (float)part)],
            (part, number) =>
            {
                // Fractions are dropped and the rest held to a colour's range: 300 becomes 255, -5
                // becomes 0 and 12.7 becomes 12.
                parts[part] = Math.Clamp((int)number, 0, 255);
                keep(parts);
            }
        );
    }
}
