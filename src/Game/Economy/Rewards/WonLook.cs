namespace Lanternfall.Game.Economy;

/// <summary>Something to wear that was won, and can be put in use at once.</summary>
/// <param name="UseEnglish">What the button says that does so.</param>
/// <param name="SingerId">Who it is; empty for what is nobody.</param>
public sealed record WonLook(string UseEnglish, string SingerId, Action Use);
