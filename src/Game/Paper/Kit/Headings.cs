using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

public static class Headings
{
    private const float Top = 26;

    /// <summary>The way back, and where one is.</summary>
    /// <param name="width">The room for the title: it leaves some for one counter at the right.</param>
    public static Button AddHeading(this GameObject screen, string english, float width = 330) =>
        screen.AddHeading(english, out _, width);

    /// <param name="title">For screens that serve several things.</param>
    public static Button AddHeading(
        this GameObject screen,
        string english,
        out Label title,
        float width = 330
    )
    {
        var back = screen.AddIconButton(Icon.Back, Skin.Paper).At(Anchor.TopLeft, Space.Edge, Top);
        back.TakesBackKey();
        title = screen.AddText(english, TextStyle.Title, width);
        title.At(Anchor.TopLeft, 102, Top + 2);
        return back;
    }
}
