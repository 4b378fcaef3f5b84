namespace Lanternfall.Game;

/// <summary>
/// On a name that others rely on, such as the files of stages, stored data, servers and scenes that are made elsewhere. Nothing
/// here uses it, yet it stays. On a type it speaks for all members, on a part of one for those in that file.
/// </summary>
[AttributeUsage(AttributeTargets.All)]
internal sealed class PromisedAttribute : Attribute;
