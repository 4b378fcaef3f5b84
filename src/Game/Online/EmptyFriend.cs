namespace Lanternfall.Game.Online;

/// <summary>Nobody is invited yet.</summary>
public sealed class EmptyFriend : Friend;
