namespace Lanternfall.Game.Frame;

/// <summary>
/// What components of object files remember things under. Files from elsewhere choose the name: it reaches nothing else that
/// is stored, and takes little room.
/// </summary>
public static class RememberedName
{
    private const int MostLetters = 64;

    /// <summary>So many objects might as well be in the file. It leaves room for some hundred.</summary>
    public const int Weight = 100;

    /// <param name="component">What remembers it.</param>
    public static string Of(string component, string name) =>
        $"{component}_{name[..Math.Min(name.Length, MostLetters)]}";
}
