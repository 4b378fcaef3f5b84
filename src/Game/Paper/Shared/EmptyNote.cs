using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class EmptyNote
{
    /// <summary>Somebody small who says that there is nothing in a list. Switched off until that is so.</summary>
    /// <param name="top">Where the list begins.</param>
    public static GameObject AddEmptyNote(
        this GameObject screen,
        Emoji emoji,
        string english,
        float top = 0
    )
    {
        var note = new GameObject("note", screen);
        note.Add<Rectangle>().Fill(new(0, 0, 0, top));
        note.SetActive(false);
        note.AddPiece("light", new(460), new Halo(Palette.Lilac, 0.35f)).At(Anchor.Middle, 0, 70);
        note.AddPiece("lantern", new(230), new EmojiLantern(emoji))
            .At(Anchor.Middle, 0, 70)
            .GameObject.Add(new Swaying { height = 6, degrees = 4 });
        note.AddParagraph(english, TextStyle.Caption with { Size = 26 }, 480)
            .At(Anchor.Middle, 0, -86);
        return note;
    }
}
