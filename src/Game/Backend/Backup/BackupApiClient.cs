using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>Moves the player's progress from one device to another. It is only ever in one place.</summary>
public interface IBackupClient
{
    /// <summary>Sends the progress away. Once it has arrived, this device has none any more.</summary>
    void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed);

    /// <summary>Brings the progress that was sent away under the id.</summary>
    void Restore(string backupDataId, Action? onSuccess, Action? onFailed);

    /// <summary>Tells whether progress waits there that nobody has fetched yet. No other can be sent meanwhile.</summary>
    void Look(string backupDataId, Action<bool> onSuccess, Action? onFailed);

    /// <summary>
    /// Tells the server what it has not heard yet of the last move, so that the other device can fetch it, or nobody can a
    /// second time.
    /// </summary>
    void Settle(Action? onSuccess, Action? onFailed);

    /// <summary>The server knows the player from another device: he can't move as long as he has this id.</summary>
    bool IsStranger { get; }

    /// <summary>
    /// Progress that was sent away has got lost, as far as the server can tell. Only the player knows whether his other device has
    /// it: no more can be sent until he has said so.
    /// </summary>
    bool IsAstray { get; }

    /// <summary>
    /// Progress that was sent away waits on another server, if that one is there: else it <see cref="IsAstray"/> too. No more can
    /// be sent meanwhile.
    /// </summary>
    bool IsElsewhere { get; }

    /// <summary>The progress that got lost replaces what is here.</summary>
    /// <returns>False where the disk does not give it.</returns>
    bool TakeBack();

    /// <summary>The player's other device has it.</summary>
    void LetBe();
}

/// <summary>
/// Whoever gives or takes progress saves first and confirms then, and asks for nothing else before the server has heard it: a
/// game that is killed and a line that breaks at any moment neither lose nor double anything. The player's id goes the same way,
/// and with it all that servers know of him.
/// </summary>
public sealed class BackupApiClient(Component host) : ApiClientBase(host), IBackupClient
{
    private const string GemKey = "PlayerGem";

    /// <summary>For all that a server takes.</summary>
    private static readonly TransferLimits Whole = new(32 << 20);

    private static readonly CloudFunction ClientData = new("CLIENT_DATA", "clientData");

    /// <summary>Older servers know only whether progress waits, not what became of it.</summary>
    private bool canTell;

    private static Preferences Preferences => World.Current.Preferences;

    public bool IsAstray { get; private set; }

    public bool IsElsewhere { get; private set; }

    public void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed)
    {
        Settle(Collect, onFailed);

        void Collect()
        {
            if (IsAstray && !canTell && SentBackup.HasArrivedBefore)
                LetBe();
            // What waits for another device would be lost with its copy.
            if (SentBackup.Id.Length > 0)
            {
                onFailed?.Invoke();
                return;
            }
            var backup = new BackupDataCollection(backupDataId);
            // The disk may not give a file, and nothing may leave without it.
            if (!Guard.Run(backup.CollectBackupDatas))
            {
                onFailed?.Invoke();
                return;
            }
            LogGems(backup);
            Post(
                backup,
                answer =>
                {
                    if (!answer.success)
                    {
                        onFailed?.Invoke();
                        return;
                    }
                    LetGo(backup, answer);
                    Confirm(End, End);

                    void End() => onSuccess?.Invoke(answer);
                },
                onFailed
            );
        }
    }

    public void Restore(string backupDataId, Action? onSuccess, Action? onFailed)
    {
        var id = backupDataId.Trim();
        Settle(Ask, onFailed);

        void Ask() =>
            Send<RestoreDataResponse>(
                HttpClient.Get(
                    ClientData.Address + "/restore",
                    ClientData.OwnHeaders,
                    new Dictionary<string, string>
                    {
                        ["backupDataId"] = id,
                        ["deviceId"] = World.Current.Data.DeviceId,
                        ["os"] = "android",
                    },
                    Whole
                ),
                answer =>
                {
                    if (answer.backupDatas.Count == 0)
                    {
                        onFailed?.Invoke();
                        return;
                    }
                    var news = new BackupConfirmation
                    {
                        backupDataId = id,
                        move = answer.move,
                        server = answer.server,
                        isRestored = true,
                    };
                    SaveMove(() => Take(answer), answer.isToConfirm ? news : null);
                    Settle(onSuccess, onSuccess);
                },
                onFailed
            );
    }

    public void Look(string backupDataId, Action<bool> onSuccess, Action? onFailed) =>
        Ask(backupDataId, answer => onSuccess(answer.isWaiting), onFailed);

    public void Settle(Action? onSuccess, Action? onFailed) =>
        Confirm(() => LookAfterCopy(onSuccess), onFailed);

    public bool TakeBack()
    {
        if (SentBackup.Read() is not { } copy)
            return false;
        // Its server may come back, and would still hand it out.
        var news = new BackupConfirmation
        {
            backupDataId = SentBackup.Id,
            move = copy.move,
            server = copy.server,
            isRestored = true,
        };
        if (!Guard.Run(() => SaveMove(Return, copy.move.Length > 0 ? news : null)))
            return false;
        IsAstray = IsElsewhere = false;
        SentBackup.Forget();
        return true;

        void Return()
        {
            Take(new() { backupDatas = copy.backupDatas, playerId = copy.deviceId });
            Preferences.Delete(BackupPreferences.UnconfirmedKey);
            SentBackup.HasArrivedBefore = false;
            Preferences.Delete(SentBackup.Key);
        }
    }

    public void LetBe()
    {
        IsAstray = IsElsewhere = false;
        SentBackup.LetBe();
    }

    private void Ask(string backupDataId, Action<BackupState> onSuccess, Action? onFailed) =>
        Send(
            HttpClient.Get(
                ClientData.Address + "/waiting",
                ClientData.OwnHeaders,
                new Dictionary<string, string> { ["backupDataId"] = backupDataId }
            ),
            onSuccess,
            onFailed
        );

    private void Post(
        BackupDataCollection backup,
        Action<BackupResponse> onSuccess,
        Action? onFailed
    ) =>
        Send(
            HttpClient.Post(ClientData.Address + "/backup", backup, ClientData.OwnHeaders),
            onSuccess,
            onFailed
        );

    private void Post(
        BackupConfirmation confirmation,
        Action<BackupResponse>? onSuccess,
        Action? onFailed
    ) =>
        Send(
            HttpClient.Post(ClientData.Address + "/confirm", confirmation, ClientData.OwnHeaders),
            onSuccess,
            onFailed
        );

    private void Confirm(Action? onSuccess, Action? onFailed)
    {
        var unconfirmed = Preferences.GetText(BackupPreferences.UnconfirmedKey);
        if (!BackupFiles.Settle())
            onFailed?.Invoke();
        else if (JsonRecords.ReadOrNull<BackupConfirmation>(unconfirmed) is not { } confirmation)
            onSuccess?.Invoke();
        else if (Preferences.IsRefused)
            onFailed?.Invoke();
        else
            Post(
                confirmation,
                answer =>
                {
                    // Any other server passes over it.
                    if (
                        answer.success
                        && (confirmation.server.Length == 0 || confirmation.server == answer.server)
                    )
                        Preferences.SaveTogether(() =>
                            Preferences.Delete(BackupPreferences.UnconfirmedKey)
                        );
                    (answer.success ? onSuccess : onFailed)?.Invoke();
                },
                onFailed
            );
    }

    /// <summary>
    /// The copy here goes once another device has the progress. If the server that got it has lost it meanwhile, it gets the copy.
    /// </summary>
    /// <param name="next">However that went.</param>
    private void LookAfterCopy(Action? next)
    {
        IsAstray = IsElsewhere = false;
        if (SentBackup.Id.Length == 0)
            next?.Invoke();
        else
            Ask(SentBackup.Id, Answer, next);

        void Answer(BackupState backup)
        {
            var kept = backup.isWaiting ? null : SentBackup.Read();
            if (kept is { address.Length: > 0 } && kept.server != backup.server)
            {
                Host.StartRoutine(LookElsewhere(kept.address, next));
                return;
            }
            if (backup.isFetched)
                SentBackup.Forget();
            if (backup.isMissing && FindCopyFor(backup, kept) is { } copy)
            {
                Post(copy, answer => Follow(copy, answer), next);
                return;
            }
            IsAstray = !backup.isWaiting && !backup.isFetched;
            canTell = backup.isFetched || backup.isMissing;
            next?.Invoke();
        }

        void Follow(BackupDataCollection copy, BackupResponse answer)
        {
            if (answer.isElsewhere)
                SentBackup.Forget();
            if (answer.success)
                Post(NewsOf(copy, answer), _ => next?.Invoke(), next);
            else
                next?.Invoke();
        }
    }

    /// <summary>
    /// Another server answers than the one that got the progress. As long as that one is there too, it has the progress. Where it
    /// is gone, only the player can tell.
    /// </summary>
    private IEnumerator LookElsewhere(string address, Action? next)
    {
        IsElsewhere = address != ClientData.Address;
        bool isGone = true;
        if (IsElsewhere)
        {
            var knock = World.Current.Web.Get(address);
            yield return knock;
            isGone = knock.Status == 0;
        }
        IsAstray = canTell = isGone;
        next?.Invoke();
    }

    /// <summary>Null unless it is this server that had the progress.</summary>
    private static BackupDataCollection? FindCopyFor(BackupState backup, SentBackup.Copy? kept) =>
        kept is { } copy
        && (
            copy.server.Length == 0
            || copy.server == backup.server
            || copy.server == ClientData.Address
        )
            ? new(SentBackup.Id) { deviceId = copy.deviceId, backupDatas = copy.backupDatas }
            : null;

    /// <summary>Where the server can tell what becomes of the progress, a copy stays here until then.</summary>
    private static void LetGo(BackupDataCollection backup, BackupResponse answer)
    {
        if (!answer.isToConfirm)
        {
            SaveMove(() => backup.DeleteAllLocal(), news: null);
            return;
        }
        if (answer.server.Length > 0)
            SentBackup.Write(backup, answer.server, ClientData.Address, answer.move);
        else
            SentBackup.Write(backup, ClientData.Address);
        SaveMove(
            () =>
            {
                backup.DeleteAllLocal(nextPlayer: DataFolder.MakeId());
                Preferences.SetText(SentBackup.Key, backup.backupDataId);
            },
            NewsOf(backup, answer)
        );
    }

    private static BackupConfirmation NewsOf(BackupDataCollection backup, BackupResponse answer) =>
        new()
        {
            backupDataId = backup.backupDataId,
            move = answer.move,
            server = answer.server,
        };

    private static void SaveMove(Action change, BackupConfirmation? news)
    {
        Preferences.SaveTogether(() =>
        {
            change();
            if (news != null)
                Preferences.SetText(
                    BackupPreferences.UnconfirmedKey,
                    JsonRecords.Write(news, indented: false)
                );
        });
        BackupFiles.Settle();
        Newcomer.Meet();
    }

    /// <summary>What was here goes: nobody keeps what a beginner was given, or misses what a beginner has used up.</summary>
    private static void Take(RestoreDataResponse answer)
    {
        int before = LocalProgressStore.GetPlayerGem();
        var here = new BackupDataCollection("");
        here.CollectBackupDatas();
        here.DeleteAllLocal(answer.playerId);
        foreach (var entry in answer.backupDatas)
        {
            if (entry.key == GemKey)
                DebugLog.Log("Restoring PlayerGem: " + entry.data);
            entry.WriteLocal();
        }
        DebugLog.Log(
            $"PlayerGem before restore: {before}, after restore: {LocalProgressStore.GetPlayerGem()}"
        );
    }

    private static void LogGems(BackupDataCollection backup)
    {
        DebugLog.Log("Backing up PlayerGem: " + LocalProgressStore.GetPlayerGem());
        if (backup.backupDatas.Find(entry => entry.key == GemKey) is { } gems)
            DebugLog.Log("PlayerGem found in backup data: " + gems.data);
        else
            DebugLog.LogWarning("PlayerGem not found in backup data!");
    }
}
