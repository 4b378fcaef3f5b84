namespace Lanternfall.Engine.Sound;

/// <summary>A level shared by many sources. It also lowers the groups below it.</summary>
public sealed class SoundGroup(SoundGroup? parent = null) : Asset
{
    /// <summary>0 is silent, 1 as loud as recorded.</summary>
    public float Level { get; set; } = 1;

    internal float Gain => Level * (parent?.Gain ?? 1);
}
