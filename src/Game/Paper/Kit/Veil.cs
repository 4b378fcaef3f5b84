using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a screen behind its picture be seen faintly, and the town around the scenes as faintly.</summary>
public sealed class Veil : Component
{
    public static Image Add(GameObject parent, string name, float strength = 0.72f)
    {
        var veil = new GameObject(name, parent).Add(
            new Image { color = Palette.Night0.Opacity(strength) }
        );
        veil.Rectangle.Fill();
        veil.GameObject.Add<Veil>();
        return veil;
    }

    protected override void OnFrame() =>
        (World.Screen.Surroundings as NightTown)?.Darken(Get<Image>()!.color.Alpha);
}
