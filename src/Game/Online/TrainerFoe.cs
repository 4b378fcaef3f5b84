namespace Lanternfall.Game.Online;

/// <summary>The computer, to train with.</summary>
public sealed class TrainerFoe : FakeFoe;
