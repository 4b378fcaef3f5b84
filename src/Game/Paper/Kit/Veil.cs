using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a screen behind its picture be seen faintly, and the town around the scenes as faintly.</summary>
public sealed class Veil : Component
{
    private static readonly List<Veil> Shown = [];

    static Veil() => ProcessState.OnReset(Shown.Clear);

    private float Strength => Get<Image>()!.color.Alpha;
    private Canvas Layer => Canvas.Of(GameObject);

    public static Image Add(GameObject parent, string name, float strength = 0.72f)
    {
        var veil = new GameObject(name, parent).Add(
            new Image { color = Palette.Night0.Opacity(strength) }
        );
        veil.Rectangle.Fill();
        veil.GameObject.Add<Veil>();
        return veil;
    }

    /// <summary>How dark, from 0 to 1, the screens are that lie below a canvas.</summary>
    public static float Below(Canvas canvas)
    {
        float darkest = 0;
        foreach (var veil in Shown)
            if (veil.Layer.sortingOrder < canvas.sortingOrder && !Backdrop.Hides(veil.Layer))
                darkest = MathF.Max(darkest, veil.Strength);
        return darkest;
    }

    protected override void OnEnabled() => Shown.Add(this);

    protected override void OnDisabled() => Shown.Remove(this);

    protected override void OnFrame()
    {
        // The loading screen lies over all veils, and beside it the town is awake.
        if (!SceneLoading.CoversScreen && !Backdrop.Hides(Layer))
            World.Screen.Surroundings?.Darken(Strength);
    }
}
