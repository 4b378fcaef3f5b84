namespace Lanternfall.Engine.Sound;

/// <summary>
/// Reads a clip for one listener, from any place on. Long music is unpacked on the way: some seconds ahead by
/// <see cref="ReadAhead"/>, or else when it is wanted.
/// </summary>
public sealed class SampleReader : IDisposable
{
    private const int SecondsAhead = 4;

    /// <summary>A short way back, as after a revival, costs nothing.</summary>
    private const int SecondsKept = 1;

    /// <summary>
    /// What is unpacked at once, in frames: about a millisecond's work, which leaves some garbage. Without a device, most
    /// frames of the game have none of it.
    /// </summary>
    private const int Block = 8192;

    private readonly AudioClip clip;
    private readonly PackedMusic.Unpacker? unpacker;
    private readonly short[] block = [];

    /// <summary>What is unpacked, each frame at its number, counted round and round.</summary>
    private readonly short[] ring = [];

    /// <summary>Held by whoever unpacks. Nobody else changes where the ring begins.</summary>
    private readonly Lock unpacking = new();

    /// <summary>Held for moments only.</summary>
    private readonly Lock copying = new();
    private long start;
    private long end;
    private long wanted;

    /// <summary>There is nothing to unpack, or nobody who would listen.</summary>
    private bool isClosed;

    public SampleReader(AudioClip clip)
    {
        this.clip = clip;
        isClosed = clip.Packed == null;
        if (clip.Packed is not { } music)
            return;
        unpacker = music.Take();
        block = new short[Block * clip.Channels];
        ring = new short[(SecondsAhead + SecondsKept) * clip.SampleRate * clip.Channels];
    }

    /// <summary>In frames.</summary>
    private int MostAhead => SecondsAhead * clip.SampleRate - Block;

    /// <param name="frame">Counts on when the clip begins anew.</param>
    public void Read(long frame, Span<short> target)
    {
        while (!target.IsEmpty)
        {
            int place = (int)(frame % clip.Frames);
            int count = Math.Min(target.Length / clip.Channels, clip.Frames - place);
            count = unpacker == null ? count : Math.Min(count, Block);
            var part = target[..(count * clip.Channels)];
            if (unpacker == null)
                clip.Samples.Slice(place * clip.Channels, part.Length).CopyTo(part);
            else
                ReadPacked(frame, part);
            target = target[part.Length..];
            frame += count;
        }
    }

    /// <summary>Unpacks a little of what will be wanted next; false when there is enough.</summary>
    internal bool ReadAhead()
    {
        lock (unpacking)
        {
            if (isClosed || end - Volatile.Read(ref wanted) > MostAhead)
                return false;
            Unpack();
            return true;
        }
    }

    public void Dispose()
    {
        lock (unpacking)
        {
            if (!isClosed)
                clip.Packed!.Return(unpacker!);
            isClosed = true;
        }
    }

    private void ReadPacked(long frame, Span<short> target)
    {
        if (Take(frame, target))
            return;
        lock (unpacking)
        {
            if (frame < start || frame > end)
                Begin(frame);
            while (!Take(frame, target))
                Unpack();
        }
    }

    private bool Take(long frame, Span<short> target)
    {
        lock (copying)
        {
            int count = target.Length / clip.Channels;
            if (frame < start || frame + count > end)
                return false;
            wanted = frame + count;
            int place = PlaceOf(frame);
            int first = Math.Min(target.Length, ring.Length - place);
            ring.AsSpan(place, first).CopyTo(target);
            ring.AsSpan(0, target.Length - first).CopyTo(target[first..]);
            return true;
        }
    }

    private void Begin(long frame)
    {
        lock (copying)
            start = end = frame;
    }

    private void Unpack()
    {
        int from = (int)(end % clip.Frames);
        int count = Math.Min(Block, clip.Frames - from);
        var next = block.AsSpan(0, count * clip.Channels);
        unpacker!.Read(from, next);
        lock (copying)
        {
            int place = PlaceOf(end);
            int first = Math.Min(next.Length, ring.Length - place);
            next[..first].CopyTo(ring.AsSpan(place));
            next[first..].CopyTo(ring);
            end += count;
            start = Math.Max(start, end - ring.Length / clip.Channels);
        }
    }

    private int PlaceOf(long frame) => (int)(frame * clip.Channels % ring.Length);
}
