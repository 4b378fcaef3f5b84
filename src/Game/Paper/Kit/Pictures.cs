using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Pictures from the game's content: portraits, covers, marks.</summary>
public static class Pictures
{
    /// <summary>Shows a picture in its own shape, as large as the room allows.</summary>
    /// <param name="path">None for a picture that code sets.</param>
    public static Image AddPicture(this GameObject parent, Vector2 size, string? path = null)
    {
        var image = new GameObject("picture", parent).Add(new Image { keepsShape = true });
        image.Sprite = path == null ? null : parent.World.Resources.Load<Sprite>(path);
        image.Rectangle.SizeOffset = size;
        return image;
    }

    /// <summary>How hard a song is, in flames.</summary>
    /// <param name="level">0 for easy, 3 for hell.</param>
    public static Image AddDifficulty(this GameObject parent, int level)
    {
        var mark = parent.AddPicture(default, $"pictures/badges#difficulty-{level}");
        mark.TakeOwnSize();
        return mark;
    }

    /// <summary>A face in a round frame. Its flame may burn out of the frame.</summary>
    /// <param name="across">Of the frame.</param>
    public static Image AddPortrait(this GameObject parent, float across, string? path = null)
    {
        const float WithFlame = 256 / 168f;
        return parent.AddPicture(new(across * WithFlame), path);
    }

    /// <summary>A frame of paper with a picture behind its window; the picture is cut to the window's shape.</summary>
    public static Image AddFramed(this GameObject parent, Vector2 size, string? path = null)
    {
        var frame = new GameObject("frame", parent).Add<Rectangle>();
        frame.SizeOffset = size;
        var window = new GameObject("window", frame.GameObject).Add<ClipArea>();
        // Just under the paper: further out, its corners would look out from behind the round ones of the frame.
        window.Rectangle.Fill(new((Passepartout.Width - 1) / PaperPiece.Unit));
        var picture = window.GameObject.AddPicture(default, path);
        picture.keepsShape = false;
        picture.Rectangle.Fill();
        frame.GameObject.AddPiece("paper", size, new Passepartout()).Rectangle.Fill();
        return picture;
    }
}
