namespace Lanternfall.Engine.Sound;

/// <summary>A level shared by many sources. It also lowers the groups below it.</summary>
public sealed class SoundGroup(SoundGroup? parent = null) : Asset
{
    /// <summary>From 0 (silent) to 1, the default.</summary>
    public float Level { get; set; } = 1;

    internal float Gain => Level * (parent?.Gain ?? 1);
}
