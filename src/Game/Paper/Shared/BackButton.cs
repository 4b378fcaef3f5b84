using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class BackButton
{
    /// <summary>The way back on a screen without a heading, at the same place as with one.</summary>
    public static Button AddBack(this GameObject screen) =>
        screen
            .AddIconButton(Icon.Back, Skin.Paper)
            .TakesBackKey()
            .At(Anchor.TopLeft, Space.Edge, 26);
}
