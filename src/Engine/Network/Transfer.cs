using System.Diagnostics;
using System.Net;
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

    /// <summary>In bytes a second. Nobody can answer before he has heard all.</summary>
    private const double SlowestSending = 10_000;

    /// <summary>In bytes a second, on the whole. A server could hold the game with a byte now and then.</summary>
    private const double SlowestReceiving = 500;

    /// <summary>How Linux and macOS say it, and the two ways of Windows.</summary>
    private static readonly int[] DiskFull =
    [
        28,
        unchecked((int)0x80070070),
        unchecked((int)0x80070027),
    ];

    private readonly TransferLimits limits;
    private readonly ArrivingFile? file;
    private readonly CancellationTokenSource stopping = new();
    private readonly Stopwatch running = Stopwatch.StartNew();
    private volatile float progress;
    private volatile bool isUnwanted;

    /// <param name="file">Takes the answer in place of the memory.</param>
    internal Transfer(TransferLimits limits, ArrivingFile? file = null) =>
        (this.limits, this.file) = (limits, file);

    /// <summary>How much of the answer is here, from 0 to 1. It stays 0 while the server does not tell how long it is.</summary>
    public float Progress => progress;

    public bool IsDone { get; private set; }

    /// <summary>The status of the answer, such as 200 or 404; 0 when none came.</summary>
    public int Status { get; private set; }

    /// <summary>Why there is no whole answer; null when there is one, whatever its status.</summary>
    public string? Failure { get; private set; }

    /// <summary>The disk has no room for the file.</summary>
    public bool IsDiskFull { get; private set; }

    /// <summary>Empty when the answer went into a file.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>How many bytes the answer has, wherever it went.</summary>
    public long Size { get; private set; }

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>Gives up. The transfer is then done, with a failure.</summary>
    public void Cancel()
    {
        isUnwanted = true;
        stopping.Cancel();
    }

    /// <summary>Told whether the server has kept silent for as long as it may; not told when nobody wants to know any more.</summary>
    internal Action<bool>? Judged { get; init; }

    /// <param name="post">Brings the result to the main thread.</param>
    internal async Task Run(HttpClient client, Func<HttpRequestMessage> ask, Action<Action> post)
    {
        int status = 0;
        try
        {
            for (bool isWhole = false; !isWhole; )
            {
                using var request = ask();
                file?.AskForRest(request);
                WaitForBytes((request.Content?.Headers.ContentLength ?? 0) / SlowestSending);
                using var answer = await client.SendAsync(
                    request,
                    HttpCompletionOption.ResponseHeadersRead,
                    stopping.Token
                );
                status = (int)answer.StatusCode;
                Judged?.Invoke(false);
                if (file != null && answer.IsSuccessStatusCode)
                    isWhole = await Keep(answer, file);
                else
                {
                    var bytes = await Read(answer);
                    post(() => Finish(status, bytes, bytes.Length, null));
                    return;
                }
            }
            long size = file!.Finish();
            post(() => Finish(status, [], size, null));
        }
        catch (Exception error)
        {
            if (status == 0 && stopping.IsCancellationRequested && !isUnwanted)
                Judged?.Invoke(true);
            post(() =>
            {
                IsDiskFull = error is IOException && DiskFull.Contains(error.HResult);
                Finish(status, [], 0, error.Message);
            });
        }
    }

    private async Task<byte[]> Read(HttpResponseMessage answer)
    {
        if (answer.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable)
            file?.Forget();
        using var all = new MemoryStream();
        await Copy(answer.Content, all);
        return all.ToArray();
    }

    /// <summary>Whether all of the file is there now.</summary>
    private async Task<bool> Keep(HttpResponseMessage answer, ArrivingFile file)
    {
        try
        {
            await using (var part = file.Open(answer))
            {
                await Copy(answer.Content, part);
                part.Flush(flushToDisk: true);
            }
            return file.IsWhole(answer);
        }
        catch (Exception error)
            when (error is InvalidDataException || DiskFull.Contains(error.HResult))
        {
            file.Forget();
            throw;
        }
    }

    /// <param name="target">May hold the beginning already.</param>
    private async Task Copy(HttpContent content, Stream target)
    {
        var arriving = Stopwatch.StartNew();
        long before = target.Length;
        long size = before;
        long? whole = size + content.Headers.ContentLength;
        await using var source = await content.ReadAsStreamAsync(stopping.Token);
        var piece = new byte[Piece];
        int count;
        while ((count = await source.ReadAsync(piece, stopping.Token)) > 0)
        {
            WaitForBytes();
            target.Write(piece, 0, count);
            size += count;
            if (size > limits.MostBytes)
                throw new InvalidDataException($"More than {limits.MostBytes} bytes came");
            double seconds = (arriving.Elapsed - limits.Silence).TotalSeconds;
            if (size - before < seconds * SlowestReceiving)
                throw new TimeoutException("The answer comes too slowly");
            if (whole > 0)
                progress = Math.Min(1, (float)size / whole.Value);
        }
    }

    /// <summary>Gives up when none come for too long, or when the time for all is over.</summary>
    /// <param name="sending">Seconds that the request itself may need.</param>
    private void WaitForBytes(double sending = 0)
    {
        var patience = limits.Silence + TimeSpan.FromSeconds(sending);
        if (limits.Time - running.Elapsed is { } left && left < patience)
            patience = left > TimeSpan.Zero ? left : TimeSpan.Zero;
        stopping.CancelAfter(patience);
    }

    private void Finish(int status, byte[] bytes, long size, string? failure)
    {
        Status = status;
        Bytes = bytes;
        Size = size;
        Failure = failure;
        if (failure == null)
            progress = 1;
        IsDone = true;
    }
}
