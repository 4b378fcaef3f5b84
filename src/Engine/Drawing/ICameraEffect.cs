namespace Lanternfall.Engine.Drawing;

/// <summary>On a component beside a camera: sends the finished picture, with what earlier cameras drew, through materials.</summary>
public interface ICameraEffect
{
    /// <summary>In the order in which they apply. Nulls are left out; without any material the picture stays as it is.</summary>
    IReadOnlyList<Material?> Passes { get; }
}
