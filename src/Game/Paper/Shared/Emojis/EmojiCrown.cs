using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What a lantern wears on its head. Mostly it burns there, each in its own way.</summary>
/// <param name="Outline">All of it, for the dark line around the lantern.</param>
/// <param name="HasCap">Sits in the usual red cap.</param>
internal sealed record EmojiCrown(SKPath Outline, Action<SKCanvas> Draw, bool HasCap = true)
    : IDisposable
{
    public void Dispose() => Outline.Dispose();
}
