using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>The ways on at the lower edge of a screen.</summary>
internal static class MainButtons
{
    /// <summary>From the lower edge of the screen.</summary>
    public const float Foot = 34;

    /// <summary>What a list keeps free so that its last member can be read above the button.</summary>
    public const float Room = Foot + Space.MainButton + Space.Gap;

    /// <summary>The one thing that the screen is about.</summary>
    public static Button AddMainButton(this GameObject screen, string english, Icon? icon = null) =>
        screen
            .AddButton(english, new(Space.Width, Space.MainButton), Skin.Amber, icon)
            .Across(Anchor.Bottom, Space.Edge, Space.Edge, Foot);

    /// <summary>For the main button of a screen with a list: what is pulled below it is out of sight and reach.</summary>
    public static void AddMainGround(this GameObject screen) =>
        screen
            .AddPiece("foot", new(0, Room), new Hill(), holdsPresses: true)
            .Across(Anchor.Bottom, 0, 0);

    /// <summary>The same beside the way home, after something has ended.</summary>
    public static Button AddMainButtonWithHome(
        this GameObject screen,
        string english,
        Icon? icon,
        out Button home
    )
    {
        const float height = Space.MainButton;
        const float width = Space.Width - height - Space.Gap;
        home = screen
            .AddIconButton(Icon.Home, Skin.Paper, height)
            .At(Anchor.BottomLeft, Space.Edge, Foot);
        return screen
            .AddButton(english, new(width, height), Skin.Amber, icon)
            .Across(Anchor.Bottom, Space.Edge + height + Space.Gap, Space.Edge, Foot);
    }
}
