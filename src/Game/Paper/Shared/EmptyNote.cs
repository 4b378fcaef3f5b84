using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class EmptyNote
{
    /// <summary>Somebody small who says that there is nothing in a list.</summary>
    public static void AddEmptyNote(this GameObject screen, Emoji emoji, string english)
    {
        screen
            .AddPiece("lantern", new(230), new EmojiLantern(emoji))
            .At(Anchor.Middle, 0, 70)
            .GameObject.Add(new Swaying { height = 6, degrees = 4 });
        screen
            .AddText(english, TextStyle.Caption with { Size = 26 }, Space.Width, 0.5f)
            .At(Anchor.Middle, 0, -86);
    }
}
