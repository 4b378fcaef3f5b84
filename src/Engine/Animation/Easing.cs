namespace Lanternfall.Engine.Animation;

/// <summary>How a change spreads over its time. Stage files use these names and numbers.</summary>
public enum Easing
{
    /// <summary>The usual one, <see cref="OutQuad"/>.</summary>
    Unset,
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    InElastic,
    OutElastic,
    InOutElastic,
    InBack,
    OutBack,
    InOutBack,
    InBounce,
    OutBounce,
    InOutBounce,

    /// <summary>There and back twice, then there to stay.</summary>
    Flash,

    /// <summary>Flashes that grow.</summary>
    InFlash,

    /// <summary>Flashes that settle.</summary>
    OutFlash,
    InOutFlash,
}
