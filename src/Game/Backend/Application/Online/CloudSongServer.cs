using System.Text;
using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend.Application.Offline;

namespace Lanternfall.Game.Backend.Application.Online;

/// <summary>
/// Brings the songs that players share from a server. All else is still answered on this device. What was played once can
/// be played again when the server is gone.
/// </summary>
/// <param name="host">Where the questions run; they outlive every scene.</param>
/// <param name="address">Of the server, without a slash at its end.</param>
public sealed partial class CloudSongServer(Component host, string address) : MockApplicationServer
{
    /// <summary>A page of songs has some 10 KB.</summary>
    private static readonly TransferLimits Answer = new(1 << 20, TimeSpan.FromSeconds(15));

    private const int FirstErrorStatus = 400;

    private static Web Web => World.Current.Web;

    private void Get<T>(
        string path,
        Dictionary<string, string>? queries,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class =>
        Read(Web.Get(address + path, queries: queries, limits: Answer), onSuccess, onFailed);

    private void Post<T>(string path, object request, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        var body = new StringContent(JsonRecords.Write(request), Encoding.UTF8, "application/json");
        Read(Web.Post(address + path, body, limits: Answer), onSuccess, onFailed);
    }

    private void Read<T>(Transfer transfer, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        host.StartRoutine(Run());

        IEnumerator Run()
        {
            yield return Wait.Until(() => transfer.IsDone);
            if (Understand<T>(transfer) is { } answer)
                onSuccess?.Invoke(answer);
            else
                onFailed?.Invoke();
        }
    }

    private static string? FailureOf(Transfer transfer) =>
        transfer.Failure
        ?? (transfer.Status >= FirstErrorStatus ? "status " + transfer.Status : null);

    private static T? Understand<T>(Transfer transfer)
        where T : class
    {
        try
        {
            if (FailureOf(transfer) is { } failure)
                Log.Warning("The song server does not answer: " + failure);
            else
                return JsonRecords.Read<T>(transfer.Text);
        }
        catch (JsonException nonsense)
        {
            Log.Warning("The song server answers nonsense: " + nonsense.Message);
        }
        return null;
    }
}
