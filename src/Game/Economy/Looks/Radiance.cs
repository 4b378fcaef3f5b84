using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

internal static class Radiance
{
    /// <summary>Turning beams and a glow behind something that was won.</summary>
    /// <param name="up">From the middle of the screen.</param>
    public static GameObject Add(GameObject screen, float beams, float glow, float up)
    {
        var light = new GameObject("light", screen);
        light.Add<Rectangle>().Place(Anchor.Middle, new(0, up), new(beams));
        light
            .AddPiece("beams", new(beams), new Sunbeams(Palette.AmberLight))
            .At(Anchor.Middle)
            .GameObject.Add<Turning>();
        light.AddPiece("glow", new(glow), new Halo(Palette.AmberLight, 1)).At(Anchor.Middle);
        return light;
    }
}
