using System.Text;
using Lanternfall.Engine;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Asks an outside service, or a storage server in its place. Addresses hold its keys, which belong to the installation: they are
/// never logged.
/// </summary>
public sealed class GSRestAPI : Component
{
    private const string Credential = "SS";
    private static GSRestAPI? instance;

    /// <summary>Which of the service's two states is asked.</summary>
    public Stage stage;

    /// <summary>The storage server answers.</summary>
    public bool isUseBackupServer;

    static GSRestAPI() => ProcessState.OnReset(() => instance = null);

    public enum Stage
    {
        LIVE,
        PREVIEW,
    }

    /// <summary>The first one; it outlives all scenes, and further ones remove themselves.</summary>
    public static GSRestAPI? Instance => instance.OrNone();

    private string Service
    {
        get
        {
            var key = LocalSettings.Get("GS_KEY");
            var root = LocalSettings.Get("GS_DOMAIN") is { Length: > 0 } domain
                ? $"https://{key}.{stage}.{domain}"
                : LocalSettings.Server;
            return $"{root}/callback/{key}/{Credential}/{LocalSettings.Get("GS_SECRET")}";
        }
    }

    /// <param name="successCallback">Gets whatever was answered, errors of the server too.</param>
    /// <param name="failCallback">There was no answer.</param>
    /// <param name="backupObject">The file of the storage server with the same answer; empty for none.</param>
    public void GetRequest(
        string json,
        Action<string> successCallback,
        Action failCallback,
        string backupObject
    )
    {
        var body = new StringContent(json, Encoding.UTF8, "application/json");
        var transfer =
            isUseBackupServer && backupObject.Length > 0
                ? World.Web.Send(
                    HttpMethod.Get,
                    $"{LocalSettings.GetAddress("STORAGE_URL", "/storage")}/{backupObject}",
                    body
                )
                : World.Web.Post(Service, body);
        StartRoutine(Await(transfer, successCallback, failCallback));
    }

    protected override void OnWake()
    {
        if (Instance != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
    }

    private static IEnumerator Await(Transfer transfer, Action<string> onSuccess, Action onFailed)
    {
        yield return transfer;
        if (transfer.Failure == null && Guard.Run(() => onSuccess(transfer.Text)))
            yield break;
        Log.Warning("Error While Sending: no answer from the banner service");
        onFailed();
    }
}
