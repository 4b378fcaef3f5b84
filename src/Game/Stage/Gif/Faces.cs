using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>What the health bar shows of a built character: up to three faces side by side in one picture.</summary>
internal static class Faces
{
    /// <summary>The usual one, then a losing and a winning one if there are any.</summary>
    public static List<Sprite> Cut(Picture picture)
    {
        int count = Math.Clamp(picture.Width / picture.Height, 1, 3);
        int width = picture.Width / count;
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(face => new Sprite(
                    picture,
                    new Bounds(face * width, 0, width, picture.Height),
                    new Vector2(0.5f)
                )),
        ];
    }
}
