using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

internal static class MoonNotice
{
    /// <summary>For what is added below the words.</summary>
    public const float Room = Width - 2 * Space.Inset;

    private const float Width = 500;

    /// <summary>
    /// Something that has to be told before one can go on. Somebody hangs in the moon above it; who it is shows how serious it is.
    /// </summary>
    public static GameObject AddMoonNotice(
        this GameObject canvas,
        string who,
        Icon icon,
        Skin skin,
        string title,
        string text
    )
    {
        canvas.AddLightBox().holdsPresses = true;
        var screen = canvas.SafeArea();
        var sky = new GameObject("sky", screen).Add<Rectangle>();
        sky.SizeOffset = new(200);
        sky.At(Anchor.Top, 0, 280).GameObject.Add(new Swaying { height = 6, degrees = 2 });
        sky.GameObject.AddVisitor(who, 1.7f).At(Anchor.Middle, 0, -70);
        var popup = screen.AddPopup(icon, skin, Width);
        popup.Transform.Rectangle!.Pivot = Anchor.Top;
        popup.At(Anchor.Top, 0, 580);
        popup.AddText(title, TextStyle.Subject, Room, 0.5f);
        popup.AddParagraph(text, new(21, Palette.Quiet), Room);
        return popup;
    }
}
