/*
 * Stands in for the body of a response and passes on what is written, in pieces of at most 16 KiB.
 * Troubles.Meet puts it in place before the rest of the server answers. When cut, it counts what
 * it has sent and breaks the connection near the middle; otherwise it waits before each piece.
 */
namespace Lanternfall.Serving;

/// <summary>The body of an answer that comes slowly, or not to its end.</summary>
internal sealed class TroubledStream(HttpContext context, TimeProvider time, bool isCut) : Stream
{
    private const int Piece = 16 * 1024;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    /// <summary>
    /// Taken when the stream is made, while the response still has its real body. Looked up later,
    /// it would be this stream itself, and writing would never end.
    /// </summary>
    private readonly Stream body = context.Response.Body;
    private long sent;

    public override bool CanRead => false;
    public override bool CanSeek => false;
    public override bool CanWrite => true;
    public override long Length => throw new NotSupportedException();
    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public override async ValueTask WriteAsync(
        ReadOnlyMemory<byte> bytes,
        CancellationToken stop = default
    )
    {
        while (bytes.Length > 0)
        {
            var piece = bytes[..Math.Min(Piece, bytes.Length)];
            // Of 100,000 bytes written at once, three pieces (49,152) pass; the fourth would go
            // beyond 50,000, so half of it is sent and the line breaks at 57,344. Without a known
            // length the limit is 0, and the first piece is already halved.
            if (isCut && sent + piece.Length > (context.Response.ContentLength ?? 0) / 2)
            {
                await body.WriteAsync(piece[..(piece.Length / 2)], stop);
                await body.FlushAsync(stop);
                context.Abort();
                return;
            }
            if (!isCut)
                await Task.Delay(Pause, time, stop);
            await body.WriteAsync(piece, stop);
            sent += piece.Length;
            bytes = bytes[piece.Length..];
        }
    }

    public override Task WriteAsync(byte[] bytes, int start, int count, CancellationToken stop) =>
        WriteAsync(bytes.AsMemory(start, count), stop).AsTask();

    public override void Write(byte[] bytes, int start, int count) =>
        WriteAsync(bytes, start, count, default).Wait();

    public override Task FlushAsync(CancellationToken stop) => body.FlushAsync(stop);

    public override void Flush() => body.Flush();

    public override int Read(byte[] bytes, int start, int count) =>
        throw new NotSupportedException();

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();
}
