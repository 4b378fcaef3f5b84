using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Tells the server what became of a backup: the device that sent it has let go of its progress, or another one has it now.
/// </summary>
public sealed class BackupConfirmation : ExtendedRequest
{
    public string backupDataId = "";

    /// <summary>As the server has named it, which passes over what is said of any other.</summary>
    public string move = "";

    /// <summary>Which server that is: no other one has to hear it.</summary>
    public string server = "";
    public bool isRestored;
}

/// <summary>What has become of a backup.</summary>
public sealed class BackupState : IBackendRecord
{
    /// <summary>It is there for the device that is to fetch it.</summary>
    public bool isWaiting;

    /// <summary>Another device has it now.</summary>
    public bool isFetched;

    /// <summary>The server has lost it, or is another one.</summary>
    public bool isMissing;

    /// <summary>Names the server, whatever its address is. Empty for older ones.</summary>
    public string server = "";
}

public sealed class BackupResponse : GeneralResponse
{
    /// <summary>
    /// The server keeps the backup to itself until it hears that this device has let go of it. The player leaves with it:
    /// whoever plays here afterwards is somebody new.
    /// </summary>
    public bool isToConfirm;

    /// <summary>Names this move when it is confirmed.</summary>
    public string move = "";

    /// <summary>The player has this progress on another device already.</summary>
    public bool isElsewhere;

    /// <inheritdoc cref="BackupState.server"/>
    public string server = "";
}
