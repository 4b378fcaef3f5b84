using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

internal static class SpokenNotice
{
    private const float Width = 400;

    /// <summary>
    /// A short word over the darkened screen, said by a face on the upper edge of its card. An answer may follow below.
    /// </summary>
    /// <returns>The card; its layer is what goes on and off.</returns>
    public static GameObject AddNotice(
        this GameObject canvas,
        string english,
        Func<GameObject, Graphic> addFace
    )
    {
        var notice = canvas.AddClosedLayer().AddCard(new(Width, 0)).At(Anchor.Middle);
        notice.Transform.Rectangle!.FitHeight = true;
        notice.Add(
            new Column
            {
                Padding = new(Space.Inset, Space.Inset, Space.Inset, 80),
                Spacing = new(0, 16),
                FillAcross = true,
            }
        );
        var face = addFace(notice);
        face.Rectangle.IsFree = true;
        face.At(Anchor.Top, 0, 10 - face.Rectangle.Size.Y / 2)
            .GameObject.Add(new Swaying { degrees = 5 });
        notice.AddParagraph(english, TextStyle.Name with { Size = 28 }, Width - 2 * Space.Inset);
        return notice.SettlesIn();
    }

    /// <inheritdoc cref="AddNotice(GameObject, string, Func{GameObject, Graphic})"/>
    public static GameObject AddNotice(this GameObject canvas, string english, Emoji emoji) =>
        canvas.AddNotice(
            english,
            card => card.AddPiece("lantern", new(150), new EmojiLantern(emoji))
        );
}
