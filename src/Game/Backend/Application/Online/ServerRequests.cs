using System.Net;
using System.Text;
using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Backend;

/// <summary>Asks a server in records. Whatever goes wrong is logged and ends in the failure action.</summary>
/// <param name="host">Where the questions run.</param>
/// <param name="address">Of the server, without a slash at its end.</param>
/// <param name="headers">Say who asks.</param>
internal sealed class ServerRequests(
    Component host,
    string address,
    IReadOnlyDictionary<string, string>? headers = null
)
{
    /// <summary>A page of songs has some 10 KB, a recorded battle 50.</summary>
    private static readonly TransferLimits Answer = new(1 << 20, TimeSpan.FromSeconds(15));

    private const int FirstErrorStatus = 400;

    private static Web Web => World.Current.Web;

    /// <summary>The last answer was that the player is not the one he says he is.</summary>
    public bool IsStranger { get; private set; }

    public void Get<T>(
        string path,
        Dictionary<string, string>? queries,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class =>
        Read(Web.Get(address + path, headers, queries, Answer), onSuccess, onFailed);

    public void Post<T>(string path, object request, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        var text = JsonRecords.Write(request, indented: false);
        var body = new StringContent(text, Encoding.UTF8, "application/json");
        Read(Web.Post(address + path, body, headers, Answer), onSuccess, onFailed);
    }

    private void Read<T>(Transfer transfer, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        host.StartRoutine(Run());

        IEnumerator Run()
        {
            yield return Wait.Until(() => transfer.IsDone);
            IsStranger = transfer.Status == (int)HttpStatusCode.Unauthorized;
            bool isTaken =
                Understand<T>(transfer) is { } answer && Guard.Run(() => onSuccess?.Invoke(answer));
            if (!isTaken)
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
                Log.Warning("The server does not answer: " + failure);
            else
                return JsonRecords.Read<T>(transfer.Text);
        }
        catch (JsonException nonsense)
        {
            Log.Warning("The server answers nonsense: " + nonsense.Message);
        }
        return null;
    }
}
