namespace Lanternfall.Game.Profile;

/// <summary>Stands for a preference that is not there. It is never sent.</summary>
public sealed class EmptyBackupData : BackupData;
