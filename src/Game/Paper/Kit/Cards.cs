using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Sheets of paper that content lies on.</summary>
public static class Cards
{
    public static GameObject AddCard(this GameObject parent, Vector2 size, Skin? skin = null) =>
        parent.AddPiece("card", size, new Sheet(skin ?? Skin.Paper), holdsPresses: true).GameObject;

    /// <summary>A card as large as what it lies on.</summary>
    public static GameObject AddCardAllOver(this GameObject parent)
    {
        var card = parent.AddCard(default);
        card.Transform.Rectangle!.Fill();
        return card;
    }

    public static Painting AddIcon(
        this GameObject parent,
        Icon icon,
        float size,
        SkiaSharp.SKColor color
    )
    {
        var made = parent.AddPiece("icon", new(size), new Symbol(icon));
        made.color = color;
        return made;
    }

    /// <summary>Anything else that is cut from paper.</summary>
    public static Painting AddPiece(
        this GameObject parent,
        string name,
        Vector2 size,
        Artwork? artwork,
        bool holdsPresses = false
    )
    {
        var made = new GameObject(name, parent).Add(
            new Painting { Artwork = artwork, holdsPresses = holdsPresses }
        );
        made.Rectangle.SizeOffset = size;
        return made;
    }

    /// <summary>Whether the shadow of what lies there falls on paper and not on the night.</summary>
    internal static bool IsPaper(this GameObject ground)
    {
        for (var above = ground; above != null; above = above.Parent)
            if (above.Get<Painting>() is { Artwork: Sheet })
                return true;
        return false;
    }
}
