namespace Lanternfall.Game.Frame;

/// <summary>A remote value under this key replaces what the field begins with.</summary>
/// <param name="key">At most 12 characters.</param>
/// <param name="least">Numbers are held to what the game can still be played with.</param>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class RemoteAttribute(
    string key,
    double least = double.MinValue,
    double most = double.MaxValue
) : Attribute
{
    public string Key => key;

    public double Hold(double number) => Math.Clamp(number, least, most);
}
