using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A framed picture with a name that shines on it. All of it can be pressed.</summary>
internal static class Poster
{
    /// <param name="letters">The size of the name.</param>
    /// <param name="isShaded">For a picture that is too bright for words.</param>
    public static Button AddPoster(
        this GameObject parent,
        Vector2 size,
        string picture,
        string name,
        float letters = 48,
        bool isShaded = true
    )
    {
        var poster = new GameObject(name, parent).Add<Button>().Sounding();
        poster.Rectangle.SizeOffset = size;
        var owner = poster.GameObject;
        var art = owner.AddFramed(default, picture).Covering();
        var window = art.GameObject.Parent!;
        var frame = window.Parent!;
        frame.Transform.Rectangle!.Fill();
        frame
            .Find("paper")!
            .Add(
                new StateLook
                {
                    hovered = new() { color = Palette.AmberLight },
                    pressed = new() { color = Palette.Amber },
                }
            );
        if (isShaded)
            window.AddPiece("shade", default, new Shade()).Rectangle.Fill();
        var style = TextStyle.Title with { Size = letters };
        owner
            .AddText(name, style, size.X * (size.X > 400 ? 0.42f : 0.7f))
            .At(Anchor.TopLeft, 30, 18);
        return poster;
    }
}
