namespace Lanternfall.Engine;

/// <summary>
/// Something loaded or made once and shared by all who use it: a picture, a sound, a template. Copies of objects share
/// their assets.
/// </summary>
public abstract class Asset
{
    public string Name { get; set; } = "";

    public override string ToString() => $"{GetType().Name} {Name}";
}
