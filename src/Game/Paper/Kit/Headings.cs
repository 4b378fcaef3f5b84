using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper.Kit;

public static class Headings
{
    private const float Top = 26;

    /// <summary>The way back, and where one is. To the right there is room for a counter.</summary>
    public static Button AddHeading(this GameObject screen, string english)
    {
        var back = screen.AddIconButton(Icon.Back, Skin.Paper).At(Anchor.TopLeft, Space.Edge, Top);
        screen.AddText(english, TextStyle.Title, 330).At(Anchor.TopLeft, 102, Top + 2);
        return back;
    }
}
