using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class ServerSearch
{
    /// <summary>For what has to be looked for elsewhere: nothing happens before the button is pressed.</summary>
    public static TextField AddServerSearch(
        this GameObject screen,
        string english,
        float top,
        Action search
    )
    {
        screen
            .AddIconButton(Icon.Search, Skin.Amber)
            .At(Anchor.TopRight, Space.Edge, top)
            .Clicked.Bind(search);
        const float button = Space.IconButton + Space.Gap;
        return screen
            .AddSearch(english, Space.Width - button)
            .Across(Anchor.Top, Space.Edge, Space.Edge + button, top);
    }
}
