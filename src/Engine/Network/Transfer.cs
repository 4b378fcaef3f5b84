using System.Text;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Network;

/// <summary>
/// One request on its way and the answer to it. Everything but the progress changes only between frames, so a routine can
/// wait for it and then read on.
/// </summary>
public sealed class Transfer : ILoading
{
    private const int Piece = 64 * 1024;

    private readonly TransferLimits limits;
    private readonly CancellationTokenSource stopping = new();
    private volatile float progress;

    internal Transfer(TransferLimits limits) => this.limits = limits;

    /// <summary>How much of the answer is here, from 0 to 1. It stays 0 while the server does not tell how long it is.</summary>
    public float Progress => progress;

    public bool IsDone { get; private set; }

    /// <summary>The status of the answer, such as 200 or 404; 0 when none came.</summary>
    public int Status { get; private set; }

    /// <summary>Why there is no whole answer; null when there is one, whatever its status.</summary>
    public string? Failure { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>Gives up. The transfer is then done, with a failure.</summary>
    public void Cancel() => stopping.Cancel();

    /// <param name="post">Brings the result to the main thread.</param>
    internal async Task Run(HttpClient client, Func<HttpRequestMessage> ask, Action<Action> post)
    {
        int status = 0;
        try
        {
            if (limits.Time is { } time)
                stopping.CancelAfter(time);
            using var request = ask();
            using var answer = await client.SendAsync(
                request,
                HttpCompletionOption.ResponseHeadersRead,
                stopping.Token
            );
            status = (int)answer.StatusCode;
            var bytes = await Read(answer.Content);
            post(() => Finish(status, bytes, null));
        }
        catch (Exception error)
        {
            post(() => Finish(status, [], error.Message));
        }
    }

    private async Task<byte[]> Read(HttpContent content)
    {
        long? length = content.Headers.ContentLength;
        await using var source = await content.ReadAsStreamAsync(stopping.Token);
        using var all = new MemoryStream();
        var piece = new byte[Piece];
        int count;
        while ((count = await source.ReadAsync(piece, stopping.Token)) > 0)
        {
            all.Write(piece, 0, count);
            if (all.Length > limits.MostBytes)
                throw new InvalidDataException($"More than {limits.MostBytes} bytes came");
            if (length > 0)
                progress = Math.Min(1, (float)all.Length / length.Value);
        }
        return all.ToArray();
    }

    private void Finish(int status, byte[] bytes, string? failure)
    {
        Status = status;
        Bytes = bytes;
        Failure = failure;
        if (failure == null)
            progress = 1;
        IsDone = true;
    }
}
