using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>Keeps the part of the screen free that an advertising banner takes.</summary>
public sealed partial class BannerArea : Component
{
    /// <summary>The banner's height as a share of its width; 0 while none is shown.</summary>
    public static float heightDevideWidth;

    static BannerArea() => ProcessState.OnReset(() => heightDevideWidth = 0);
}
