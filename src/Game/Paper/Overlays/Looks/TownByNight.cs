using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Windows light up from left to right, and two who should sleep are about.</summary>
public sealed class TownByNight : Component
{
    private const string Pictures = "pictures/loading/town#";

    /// <summary>Of the pictures. On a screen that lies on its side the town goes on beside them.</summary>
    private const float Width = 640;

    /// <summary>They lap over each other, or light would shine through between them.</summary>
    private const float Next = Width - 2;

    private static readonly Vector2 Baron = new(-194, 10);

    /// <summary>Her drum stands behind the hill.</summary>
    private static readonly Vector2 Nell = new(182, -60);

    private static readonly SKColor Earth = Palette.Hex("#201857");

    public Image? windows;
    public Image? sneaking;
    public Image? cheering;

    public static TownByNight Add(GameObject content)
    {
        var ground = new GameObject("town", content);
        ground.Add<Rectangle>().Place(Anchor.Bottom, default, new(Width, 285));
        for (int i = -2; i <= 2; i++)
            Add(ground, "dark").At(Anchor.Bottom, i * Next, 36);
        var lit = Add(ground, "lit").At(Anchor.Bottom, 0, 36);
        var baron = Add(ground, "baron").At(Anchor.Bottom, Baron.X, Baron.Y);
        var nell = Add(ground, "nell").At(Anchor.Bottom, Nell.X, Nell.Y);
        for (int i = -2; i <= 2; i++)
            Add(ground, "hill").At(Anchor.Bottom, i * Next);
        AddEarth(ground);
        return ground.Add(
            new TownByNight
            {
                windows = lit,
                sneaking = baron,
                cheering = nell,
            }
        );
    }

    /// <summary>What is seen under the hill when the screen ends above something else.</summary>
    private static void AddEarth(GameObject ground)
    {
        var earth = new GameObject("earth", ground).Add(new Image { color = Earth });
        earth.Rectangle.AnchorMin = earth.Rectangle.AnchorMax = Anchor.Bottom;
        earth.Rectangle.Pivot = Anchor.Top;
        earth.Rectangle.SizeOffset = new(5 * Width, 100);
        // Over the edge, or a line of what stands behind the hill shines through.
        earth.Rectangle.AnchoredPosition = new(0, 2);
    }

    /// <param name="part">Of the town, from 0 to 1.</param>
    public void Light(float part)
    {
        if (windows != null)
            windows.fillAmount = part;
    }

    protected override void OnFrame()
    {
        float time = (float)Clock.RealTime;
        Move(sneaking, Baron, MathF.Sin(time * 1.3f) * 8);
        Move(cheering, Nell, MathF.Abs(MathF.Sin(time * 3)) * 6);
    }

    private static void Move(Image? who, Vector2 place, float up)
    {
        if (who != null)
            who.Rectangle.AnchoredPosition = place + new Vector2(0, up);
    }

    private static Image Add(GameObject ground, string name)
    {
        var picture = ground.AddPicture(default, Pictures + name);
        picture.TakeOwnSize();
        return picture;
    }
}
