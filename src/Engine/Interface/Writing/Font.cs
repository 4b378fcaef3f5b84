using System.Text;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>
/// What text is written in: a row of faces, of which the first that can draw a whole word is taken. It follows the language
/// by getting other faces.
/// </summary>
public sealed class Font : Asset
{
    private static readonly Rune Missing = new('□');

    public Font(params Face[] faces) => Faces = faces;

    /// <summary>First choice first. All text that is written in this font follows a change.</summary>
    public Face[] Faces
    {
        get;
        set
        {
            field = value;
            Changes++;
        }
    }

    /// <summary>Goes up whenever any font gets other faces.</summary>
    internal static int Changes { get; private set; }

    /// <summary>
    /// In units of the canvas. Where all labels are written in this font if they name no other one, those that would be a little
    /// smaller have this size.
    /// </summary>
    public float LeastSize
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changes++;
        }
    }

    /// <summary>As a share of the font size.</summary>
    internal float CapitalHeight => Faces.Length == 0 ? 0 : Faces[0].CapitalHeight;

    /// <summary>None for what takes no room, such as marks that no face has.</summary>
    internal Glyph? Find(Rune letter) =>
        Search(letter) ?? (Letters.IsInvisible(letter) ? null : Search(Missing));

    private Glyph? Search(Rune letter)
    {
        foreach (var face in Faces)
            if (face.Find(letter) is { } glyph)
                return glyph;
        return null;
    }
}
