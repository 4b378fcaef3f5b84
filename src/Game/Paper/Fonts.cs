using System.Collections.Concurrent;
using Lanternfall.Engine;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The faces in the folder "fonts" of the game's content. Each is read once, when it is first used.</summary>
[Cache]
public static class Fonts
{
    private static readonly ConcurrentDictionary<string, SKTypeface> Faces = new();

    /// <summary>The content folder. Set it before the first word is drawn.</summary>
    public static string Content { get; set; } = "content";

    /// <summary>Fat letters of English titles.</summary>
    public static SKTypeface Title => Load("CherryBomb-Regular.otf");

    /// <summary>Fat letters in which no B looks like an 8.</summary>
    public static SKTypeface Grade => Load("Nunito_900Black.ttf");

    /// <summary>Round letters of English text.</summary>
    public static SKTypeface Text => Load("BMJUA_ttf.ttf");

    /// <summary>A face by its file name; fails when the file is missing.</summary>
    public static SKTypeface Load(string file) => Faces.GetOrAdd(file, Read);

    private static SKTypeface Read(string file)
    {
        string path = Path.Combine(Content, "fonts", file);
        return SKTypeface.FromFile(path) ?? throw new FileNotFoundException("No font at " + path);
    }
}
