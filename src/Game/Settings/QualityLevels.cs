using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

public enum QualityLevel
{
    VeryLow = 0,
    Low = 1,
    Normal = 2,
    High = 3,
}

/// <summary>How much there is to draw. Stages bring their own extras for some of the levels.</summary>
public static class QualityLevels
{
    /// <summary>In English, to be translated.</summary>
    public static IReadOnlyList<string> Names { get; } = ["Very Low", "Low", "Normal", "High"];

    /// <summary>A number that is no level counts as the default one.</summary>
    public static void Apply(int level)
    {
        if (!Enum.IsDefined((QualityLevel)level))
            level = GameConfig.DEFAULT_QUALITY_LEVEL;
        World.Current.Renderer.ParticleShare = (QualityLevel)level switch
        {
            QualityLevel.VeryLow => 0.25f,
            QualityLevel.Low => 0.5f,
            _ => 1,
        };
    }
}
