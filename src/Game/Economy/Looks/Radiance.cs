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
        Canvas.Of(screen).GameObject.Add(new EndsWithScenes { light = light.Transform });
        return light;
    }

    /// <summary>
    /// Beside the town, light that went on to the edge of the scenes would be cut off there. This also holds before it is
    /// seen: it is painted ahead, as large as it will be.
    /// </summary>
    private sealed class EndsWithScenes : Component
    {
        public Transform light = null!;

        protected override void OnEnabled() => Follow();

        protected override void OnFrame() => Follow();

        private void Follow()
        {
            float room =
                World.Screen.SceneArea.Left > 0
                    ? Canvas.Of(GameObject).Rectangle.Width
                    : float.MaxValue;
            light.LocalScale = new(MathF.Min(1, room / light.Rectangle!.Width));
        }
    }
}
