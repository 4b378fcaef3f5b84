namespace Lanternfall.Engine;

/// <summary>
/// Marks static state that only saves work and would come out the same in any game, such as fonts that were read. It
/// stays when <see cref="ProcessState.Reset"/> takes the rest back.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class CacheAttribute : Attribute;
