using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

public sealed class WebRequestRunner : IHttpClient
{
    private const int FirstErrorStatus = 400;

    public IEnumerator Get(
        string url,
        IReadOnlyDictionary<string, string>? headers = null,
        IReadOnlyDictionary<string, string>? queries = null
    )
    {
        DebugLog.Log(url);
        var transfer = World.Current.Web.Get(url, headers, queries);
        try
        {
            while (!transfer.IsDone)
                yield return new HttpProgress(transfer.Progress);
            if (transfer.Failure != null)
                yield return new HttpErrorResult("Connection error!!!");
            else if (transfer.Status >= FirstErrorStatus)
                yield return new HttpErrorResult("Protocol error, checking url again!!!");
            else
                yield return new HttpTextResult(transfer.Text, transfer.Bytes);
        }
        finally
        {
            transfer.Cancel();
        }
    }
}
