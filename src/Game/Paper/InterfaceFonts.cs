using Lanternfall.Engine;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// The two fonts of the interface. Each begins with the face of the language that is spoken; what it lacks, such as in the
/// names of players, comes from the faces of the others.
/// </summary>
public static class InterfaceFonts
{
    /// <summary>The name by which the game's older parts ask for the text font.</summary>
    private const string TextFontName = "Arial.ttf";

    /// <summary>By the content that they come from, too.</summary>
    [Cache]
    private static readonly Dictionary<(string, Letters), Face> Faces = [];

    /// <summary>Fat letters. Those of the text are the world's own font.</summary>
    public static Font Title { get; } = new() { Name = "Title" };

    /// <summary>Fat letters for grades and ratings, in all languages.</summary>
    public static Font Grade { get; } = new() { Name = "Grade" };

    /// <summary>How titles shine.</summary>
    public static TextLook TitleLook { get; } = Shine(LetterLight.Title);

    public static void Use(World world)
    {
        world.Resources.Put(TextFontName, world.TextFont);
        Speak(world, "en");
    }

    /// <param name="language">Its code, such as "en".</param>
    public static void Speak(World world, string language)
    {
        var spoken = Lettering.Of(language);
        world.TextFont.Faces = InOrder(spoken.Text, lettering => lettering.Text);
        Title.Faces = InOrder(spoken.Title, lettering => lettering.Title);
        Grade.Faces = [FaceOf(Lettering.Grades)];
    }

    /// <summary>The look of letters that shine, for labels.</summary>
    public static TextLook Shine(LetterLight light) =>
        new(
            new(light.Bottom.Opacity(light.Halo), .3f, Blur: .22f),
            new(Palette.Night0.Opacity(.55f), light.Rim, Down: .09f, Blur: .06f),
            new(light.Edge, light.Rim),
            new(light.Edge, light.Rim, Down: .045f)
        )
        {
            Gradient = (light.Top, light.Bottom),
        };

    private static Face[] InOrder(Letters first, Func<Lettering, Letters> choose) =>
        [.. Lettering.All.Select(choose).Prepend(first).Distinct().Select(FaceOf)];

    private static Face FaceOf(Letters letters)
    {
        var key = (Fonts.Content, letters);
        if (!Faces.TryGetValue(key, out var face))
            Faces[key] = face = new Face(
                Path.Combine(Fonts.Content, "fonts", letters.File),
                letters.Scale,
                letters.Thicken
            )
            {
                Except = letters.Except is var (which, from) ? (which, FaceOf(from)) : null,
            };
        return face;
    }
}
