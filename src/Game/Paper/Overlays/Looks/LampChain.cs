using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A garland over the screen whose lamps go on one after the other.</summary>
public sealed class LampChain : Component
{
    private const int Count = 18;

    /// <summary>From left to right.</summary>
    public List<Image> lamps = [];

    /// <param name="top">How far below the upper edge the first lamp hangs.</param>
    /// <param name="sag">How much deeper the middle one hangs.</param>
    /// <param name="across">One lamp with its light.</param>
    public static LampChain Add(
        GameObject content,
        float top = 24,
        float sag = 31,
        float across = 73
    )
    {
        var chain = new GameObject("garland", content);
        chain.Add<Rectangle>().Fill();
        var garland = new LampChain();
        var dark = content.World.Resources.Load<Sprite>("pictures/loading/town#bulb-out")!;
        var lit = content.World.Resources.Load<Sprite>("pictures/loading/town#bulb-amber")!;
        for (int i = 0; i < Count; i++)
        {
            float along = (i + 0.5f) / Count;
            float depth = top + 4 * sag * along * (1 - along);
            Hang(chain, dark, along, depth, across);
            garland.lamps.Add(Hang(chain, lit, along, depth, across));
        }
        return chain.Add(garland);
    }

    /// <param name="part">Of all lamps, from 0 to 1. The next one glows already.</param>
    public void Light(float part)
    {
        for (int i = 0; i < lamps.Count; i++)
            lamps[i].color = new(1, 1, 1, Math.Clamp(part * Count - i, 0, 1));
    }

    private static Image Hang(
        GameObject chain,
        Sprite sprite,
        float along,
        float depth,
        float across
    )
    {
        var lamp = chain.AddPicture(new(across));
        lamp.Sprite = sprite;
        lamp.Rectangle.AnchorMin = lamp.Rectangle.AnchorMax = new(along, 1);
        lamp.Rectangle.AnchoredPosition = new(0, -depth);
        return lamp;
    }
}
