using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class ServerSearch
{
    /// <summary>For what has to be looked for elsewhere: nothing happens before the player asks for it.</summary>
    public static TextField AddServerSearch(
        this GameObject screen,
        string english,
        float top,
        Action search
    )
    {
        var ask = screen.AddIconButton(Icon.Search, Skin.Amber);
        ask.At(Anchor.TopRight, Space.Edge, top).Clicked.Bind(search);
        const float room = Space.IconButton + Space.Gap;
        var field = screen
            .AddSearch(english, Space.Width - room)
            .Across(Anchor.Top, Space.Edge, Space.Edge + room, top);
        field.SentBy(ask);
        return field;
    }
}
