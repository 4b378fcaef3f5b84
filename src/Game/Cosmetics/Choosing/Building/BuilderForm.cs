/*
 * Builds a card of labelled lines whose fields and switches hand their values back through
 * callbacks. Each Add method makes a line, fills it and listens for the end of editing or a
 * switch; all changes then run through Keep, which stores first and reports afterwards. The last
 * kept value lives in the captured parameter or array, and new input is compared with that.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A card with lines of fields. Each keeps its value when the player leaves it.</summary>
internal sealed class BuilderForm
{
    private const float Names = 190;
    private const float Gap = 10;
    private const float Room = Space.Width - 2 * Space.Inset;

    private readonly GameObject card;
    private readonly Action onChanged;

    /// <param name="onChanged">Something was kept.</param>
    public BuilderForm(GameObject parent, Action onChanged)
    {
        this.onChanged = onChanged;
        card = parent.AddBuilderCard();
    }

    /// <summary>
    /// The captured value moves along with each change, so leaving the field again with the same
    /// text keeps nothing.
    /// </summary>
    public void AddAddress(string english, string value, Action<string> keep)
    {
        var line = AddLine(english);
        AddField(line, value, 0, 1, "Web address")
            .Ended.Add(text => Keep(text != value, () => keep(value = text)));
    }

    public void AddSwitch(string english, bool value, Action<bool> keep) =>
        AddLine(english).AddLineSwitch(value).Changed.Add(isOn => Keep(true, () => keep(isOn)));

    /// <summary>One field for each part. What is no number is not kept.</summary>
    /// <param name="english">A name for the line, or one for each part.</param>
    public void AddNumbers(string[] english, float[] values, Action<int, float> keep)
    {
        var line = AddLine(english);
        for (int i = 0; i < values.Length; i++)
        {
            // A copy for each turn, because the handler runs long after the loop has moved i on.
            int part = i;
            var field = AddField(line, Write(values[part]), part, values.Length);
            field.Ended.Add(text => Read(field, text, part));
        }

        // Infinity and NaN parse as floats but are refused here like plain words, and the field
        // then goes back to the last kept number.
        void Read(TextField field, string text, int part)
        {
            bool isNumber =
                float.TryParse(text, CultureInfo.InvariantCulture, out float number)
                && float.IsFinite(number);
            if (!isNumber)
                field.SetSilently(Write(values[part]));
            Keep(isNumber && number != values[part], () => keep(part, values[part] = number));
        }
    }

    private static string Write(float value) => value.ToString(CultureInfo.InvariantCulture);

    private static TextField AddField(
        GameObject line,
        string value,
        int place,
        int places,
        string hint = ""
    )
    {
        // The extra Gap makes up for the one the last field does not need, so the fields end
        // exactly at Room. Were Room 400, two fields would be (400 - 190 + 10) / 2 - 10 = 100
        // wide, at 190 and 300.
        float width = (Room - Names + Gap) / places - Gap;
        var field = line.AddField(hint, width).At(Anchor.Left, Names + place * (width + Gap));
        field.Value = value;
        return field;
    }

    /// <summary>
    /// Needs at least one name, since the first also names the object.
    /// </summary>
    private GameObject AddLine(params string[] english)
    {
        var line = new GameObject(english[0], card);
        line.Add<Rectangle>().SizeOffset = new(0, Space.Button);
        var name = line.AddLabel("", new(20, Palette.Ink), Names - 14).At(Anchor.Left);
        name.Say(() => string.Join(", ", english.Select(part => part.Translated())));
        return line;
    }

    /// <summary>
    /// The value is stored before onChanged runs, so a listener that reads the record already finds
    /// the new one.
    /// </summary>
    private void Keep(bool isNew, Action keep)
    {
        if (!isNew)
            return;
        keep();
        onChanged();
    }
}
