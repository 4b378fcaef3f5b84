using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>What lies behind everything else of a screen, on the canvas itself and not on its safe area.</summary>
public static class Backdrops
{
    /// <summary>Quiet, for screens full of paper.</summary>
    public static Image AddNight(this GameObject canvas) => canvas.AddBackdrop("night");

    /// <summary>Lit from behind a title at the top, under a garland.</summary>
    public static Image AddEvening(this GameObject canvas)
    {
        var evening = canvas.AddBackdrop("evening");
        GarlandLights.Add(evening);
        return evening;
    }

    /// <summary>The road out of town, along the upper part of the screen.</summary>
    public static Image AddRoad(this GameObject canvas) => canvas.AddBackdrop("road");

    /// <summary>A great light in the middle, for who stands alone on the screen.</summary>
    public static Image AddLightBox(this GameObject canvas) => canvas.AddBackdrop("lightbox");

    /// <summary>Takes the presses that nothing before it wanted, and lets the screen behind it be seen faintly.</summary>
    public static Image AddVeil(this GameObject canvas)
    {
        var veil = Veil.Add(canvas, "veil");
        veil.holdsPresses = true;
        veil.GameObject.SiblingIndex = canvas.SafeArea().SiblingIndex;
        return veil;
    }

    private static Image AddBackdrop(this GameObject canvas, string name)
    {
        var backdrop = new GameObject("backdrop", canvas).Add<Image>();
        backdrop.GameObject.Add(new AspectFit { Rule = AspectRule.Cover });
        backdrop.Rectangle.Fill();
        backdrop.Rectangle.Pivot = Anchor.Top;
        backdrop.GameObject.SiblingIndex = 0;
        backdrop.GameObject.Add(new Backdrop { picture = "pictures/backdrops/" + name });
        canvas.Get<BannerArea>()?.LayGround();
        return backdrop;
    }
}
