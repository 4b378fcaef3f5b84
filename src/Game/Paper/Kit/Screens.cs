using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>What every screen begins with.</summary>
public static class Screens
{
    /// <summary>Lets a scene of screens be seen, with the night behind their canvases.</summary>
    public static Camera AddCamera()
    {
        var camera = new GameObject("Main Camera") { Tag = "MainCamera" }.Add<Camera>();
        camera.background = Palette.Night1;
        return camera;
    }

    /// <summary>
    /// Makes a canvas over the whole screen. Backdrops lie on it directly, all else belongs on its
    /// <see cref="SafeArea"/>.
    /// </summary>
    /// <param name="order">Canvases with higher numbers lie over those with lower ones.</param>
    public static GameObject AddCanvas(string name, int order = 0, GameObject? parent = null) =>
        GameObject.Build(
            name,
            parent,
            canvas =>
            {
                canvas.BecomeCanvas(order);
                var screen = canvas.SafeArea().Transform.Rectangle!;
                canvas.Add(new BannerArea { listReposition = [screen] });
            }
        );

    /// <summary>The same of an object that is there already and does not live yet, such as a template.</summary>
    public static Canvas BecomeCanvas(this GameObject canvas, int order = 0)
    {
        var made = canvas.Add(new Canvas { sortingOrder = order });
        new GameObject("SafeArea", canvas).Add<Rectangle>().Fill();
        canvas.Add<CanvasScaleMatchModifier>();
        canvas.Add<CanvasHelper>();
        return made;
    }

    /// <summary>The ground of a screen that stays upright over a wide scene: the night, with the town beside it.</summary>
    /// <returns>As good as a canvas, with a safe area of its own.</returns>
    internal static GameObject AddUprightNight(this GameObject canvas)
    {
        // All of it, so that nothing below can be pressed beside the column either.
        canvas.AddNight().holdsPresses = true;
        var column = UprightColumn.Add(canvas, town: 1);
        column.SafeArea().EndsAboveBanner();
        return column;
    }

    /// <summary>Leaves the foot of the screen to the neighbours' news, as long as there are any.</summary>
    public static GameObject EndsAboveBanner(this GameObject part)
    {
        Canvas.Of(part).Get<BannerArea>()!.Keep(part.Transform.Rectangle!);
        return part;
    }

    /// <summary>
    /// The middle of a screen, from top to bottom. For cards that don't grow with the window, and all that is to stay in line
    /// with them.
    /// </summary>
    public static GameObject AddMiddle(this GameObject screen)
    {
        var middle = new GameObject("middle", screen).Add<Rectangle>().Fill();
        middle.KeepInTheMiddle();
        return middle.GameObject;
    }

    /// <summary>As wide as an upright window, however wide this one is.</summary>
    public static void KeepInTheMiddle(this Rectangle part)
    {
        part.AnchorMin = part.AnchorMin with { X = 0.5f };
        part.AnchorMax = part.AnchorMax with { X = 0.5f };
        part.SizeOffset = part.SizeOffset with { X = Space.Width + 2 * Space.Edge };
    }

    /// <summary>The part of a canvas that no notch and no round corner hides.</summary>
    public static GameObject SafeArea(this GameObject canvas) => canvas.Find("SafeArea")!;
}
