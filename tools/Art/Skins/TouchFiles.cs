/*
 * Writes three files for the touch of a theme: two animations and the object that plays them.
 * TouchSet.Save calls Save after its album has been saved, with the path of that sheet. The
 * animations are copies of the usual ones that point to the theme's pictures, and Burst describes
 * the object, which finds them by the same path. A change of a file name therefore has to be made
 * in both places.
 */
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Skins;

/// <summary>Writes the objects that the game copies for a touch.</summary>
public static class TouchFiles
{
    /// <summary>
    /// The # belongs to it, so that a longer sheet name that merely begins alike is left alone.
    /// </summary>
    private const string Usual = "pictures/touch#";

    /// <param name="sheet">The path of the set's pictures.</param>
    public static void Save(string content, string theme, string sheet, Flight flight)
    {
        string path = "toucheffects/" + theme;
        string file = Path.Combine(content, path);
        // Has to happen before the first Retell, because writing a file does not create its
        // folder.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Retell("lanes/burst", file);
        // What the lane itself shows while a long note is held.
        Retell("lanes/lane", file + "-lane");
        DataFile.Save(file + ".object.json", Burst(theme, path, sheet, flight));

        void Retell(string usual, string copy)
        {
            // Reads from Fonts.Content but writes below the content folder that was passed in. The
            // swap works because the theme's pictures bear the same names after the #. A text
            // without the usual sheet is copied as it is, and a missing one throws.
            string text = File.ReadAllText(Path.Combine(Fonts.Content, usual + ".animation.json"));
            File.WriteAllText(copy + ".animation.json", text.Replace(Usual, sheet + "#"));
        }
    }

    /// <summary>
    /// Builds the object from nested anonymous types, whose property names are the words of the
    /// file format. Renaming one is a change of the data.
    /// </summary>
    private static object Burst(string theme, string path, string sheet, Flight flight)
    {
        var ring = new
        {
            type = "SpriteRenderer",
            sprite = sheet + "#hit_0",
            sortingOrder = 105,
        };
        // "pieces" is also the name of the child that carries the emitter, and laneAnimation is
        // the path of the second copy made in Save. Both pairs have to stay equal.
        var effect = new
        {
            type = "TouchEffect",
            id = theme,
            particle = "pieces",
            colorLane = Palette.LaneLight.Select(colour => colour.ToString()),
            listTrigger = Enumerable.Repeat("", 4),
            laneAnimation = path + "-lane",
            time = .6f,
        };
        return new
        {
            name = theme,
            components = new object[]
            {
                new { type = "Animator", animation = path },
                new
                {
                    type = "AnimationTrigger",
                    animators = new[] { "" },
                    triggerName = "Hit",
                },
                effect,
            },
            children = new object[]
            {
                new
                {
                    name = "ring",
                    active = false,
                    components = new[] { ring },
                },
                new { name = "pieces", components = new[] { flight.Emitter(sheet + "#spark") } },
            },
        };
    }
}
