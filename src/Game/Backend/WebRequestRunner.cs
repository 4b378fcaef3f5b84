/*
 * Runs HTTP calls as coroutines whose last yield is the result. Get and Fetch go through Follow,
 * which reports progress and turns a status of 400 or more into an error; Put and Post go through
 * Send, which only waits and passes on an answer of any status. In both, a failed transfer becomes
 * a connection error. The runner keeps no state of its own, and cancels each transfer it started
 * when the coroutine ends.
 */
using System.Net;
using System.Text;
using Lanternfall.Engine;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

public sealed class WebRequestRunner : IHttpClient
{
    private const int FirstErrorStatus = 400;
    private const string NoConnection = "Connection error!!!";

    private static Web Current => World.Current.Web;

    public IEnumerator Get(
        string url,
        IReadOnlyDictionary<string, string>? headers = null,
        IReadOnlyDictionary<string, string>? queries = null,
        TransferLimits? limits = null
    )
    {
        // Built once, before the coroutine runs, so that the log and the transfer use the same
        // address.
        var address = Web.WithQueries(url, queries);
        return Follow(address, () => Current.Get(address, headers, limits: limits));
    }

    /// <summary>
    /// Waits first until no transfer to the same path is under way, so that two downloads do not
    /// write one file at once. The last one awaited then serves this call too if it went well and
    /// its file exists; after a 404, for example, the download starts anew.
    /// </summary>
    public IEnumerator Fetch(string url, string path, TransferLimits? limits = null)
    {
        Transfer? earlier = null;
        while (Current.FindArriving(path) is { } arriving)
        {
            earlier = arriving;
            yield return new HttpProgress(0);
        }
        // With nothing to wait for, earlier is still null, which does not match the pattern, so
        // the download starts.
        if (earlier is { Failure: null, Status: < FirstErrorStatus } && File.Exists(path))
            yield return ResultOf(earlier);
        else
            foreach (var step in Follow(url, () => Current.Fetch(url, path, limits)).Steps())
                yield return step;
    }

    public IEnumerator Put<T>(
        string url,
        T data,
        IReadOnlyDictionary<string, string>? headers = null
    ) => Send(HttpMethod.Put, url, data, headers);

    public IEnumerator Post<T>(
        string url,
        T data,
        IReadOnlyDictionary<string, string>? headers = null
    ) => Send(HttpMethod.Post, url, data, headers);

    /// <summary>
    /// Takes a function instead of a transfer, so that nothing starts before the coroutine is first
    /// stepped.
    /// </summary>
    private static IEnumerator Follow(string address, Func<Transfer> start)
    {
        DebugLog.Log(address);
        var transfer = start();
        try
        {
            while (!transfer.IsDone)
                yield return new HttpProgress(transfer.Progress);
            if (transfer.Failure != null)
                yield return new HttpErrorResult(NoConnection);
            else if (transfer.Status >= FirstErrorStatus)
                yield return new HttpErrorResult("Protocol error, checking url again!!!")
                {
                    IsStranger = IsStranger(transfer),
                };
            else
                yield return ResultOf(transfer);
        }
        finally
        {
            // Runs also when the coroutine is disposed halfway, so that an abandoned transfer does
            // not go on.
            transfer.Cancel();
        }
    }

    /// <summary>An answer counts whatever its status: it says itself whether it went well.</summary>
    private static IEnumerator Send<T>(
        HttpMethod method,
        string url,
        T data,
        IReadOnlyDictionary<string, string>? headers
    )
    {
        Log.Info(url);
        // Escaping has to come first: Encoding.ASCII would turn every other letter into a question
        // mark.
        var body = new StringContent(ToAscii(JsonRecords.Write(data)), Encoding.ASCII);
        body.Headers.ContentType = new("application/json");
        var transfer = Current.Send(method, url, body, headers);
        try
        {
            yield return Wait.Until(() => transfer.IsDone);
            yield return transfer.Failure != null
                ? new HttpErrorResult(NoConnection)
                : ResultOf(transfer);
        }
        finally
        {
            transfer.Cancel();
        }
    }

    private static HttpTextResult ResultOf(Transfer transfer) =>
        new(transfer.Text, transfer.Bytes)
        {
            Size = transfer.Size,
            IsStranger = IsStranger(transfer),
        };

    /// <summary>
    /// True for 401 only. After Send the flag stands on an ordinary text result, after Follow on an
    /// error, as 401 is over the limit there.
    /// </summary>
    private static bool IsStranger(Transfer transfer) =>
        transfer.Status == (int)HttpStatusCode.Unauthorized;

    /// <summary>The same JSON without a letter that peers could take for another.</summary>
    private static string ToAscii(string json)
    {
        var text = new StringBuilder(json.Length);
        foreach (char letter in json)
            if (char.IsAscii(letter))
                text.Append(letter);
            else
                text.Append($"\\u{(int)letter:x4}");
        return text.ToString();
    }
}
