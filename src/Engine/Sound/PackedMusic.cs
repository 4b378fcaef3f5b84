using System.Collections.Concurrent;
using NVorbis;

namespace Lanternfall.Engine.Sound;

/// <summary>Long music, which stays in memory as its file has it and is unpacked where somebody listens.</summary>
internal sealed class PackedMusic
{
    private readonly VorbisPackets packets;

    /// <summary>To make one takes some milliseconds, for which no sound may wait.</summary>
    private readonly ConcurrentBag<Unpacker> idle = [];

    private PackedMusic(VorbisPackets packets)
    {
        this.packets = packets;
        var first = new Unpacker(packets);
        (SampleRate, Channels) = (first.SampleRate, first.Channels);
        idle.Add(first);
    }

    public int SampleRate { get; }
    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public long Frames => packets.GetGranuleCount();

    /// <summary>What the file lacks is silent, all else is heard in its time.</summary>
    public bool IsDamaged => packets.IsDamaged;

    /// <summary>None for a file that has to be read from its beginning.</summary>
    public static PackedMusic? Find(ReadOnlySpan<byte> file) =>
        VorbisPackets.Find(file) is { } packets ? new PackedMusic(packets) : null;

    public Unpacker Take() =>
        idle.TryTake(out var unpacker) ? unpacker : new Unpacker(packets.Again());

    public void Return(Unpacker unpacker) => idle.Add(unpacker);

    /// <summary>Is at one place of the music at a time. To read on is quick, to go elsewhere takes up to some milliseconds.</summary>
    public sealed class Unpacker(VorbisPackets packets)
    {
        private readonly StreamDecoder decoder = new(packets) { ClipSamples = true };
        private readonly float[] block = new float[8192];
        private long place;

        public int SampleRate => decoder.SampleRate;
        public int Channels => decoder.Channels;

        public void Read(long from, Span<short> target)
        {
            while (!target.IsEmpty)
            {
                var gap = packets.GapAfter(from);
                bool isMissing = gap.Start <= from;
                long length = (isMissing ? gap.End : gap.Start) - from;
                int count = (int)Math.Min(length, target.Length / Channels);
                var part = target[..(count * Channels)];
                if (isMissing)
                    part.Clear();
                else
                    Unpack(from, part);
                target = target[part.Length..];
                from += count;
            }
        }

        private void Unpack(long from, Span<short> target)
        {
            try
            {
                GoTo(from);
                while (!target.IsEmpty && Read(target.Length) is > 0 and var count)
                {
                    ClipReader.Convert(block.AsSpan(0, count), target);
                    target = target[count..];
                }
            }
            // The decoder meets broken files with all kinds of exceptions.
            catch (Exception problem)
            {
                Log.Warning($"Music has a gap: {problem.Message}");
                place = -1;
            }
            target.Clear();
        }

        private void GoTo(long from)
        {
            long near = packets.PlaceBefore(from);
            if (place > from || place < near)
            {
                decoder.SeekTo(near);
                place = packets.Place;
            }
            while (place < from && Read((int)Math.Min(block.Length, (from - place) * Channels)) > 0)
            { }
        }

        private int Read(int samples)
        {
            int whole = Math.Min(samples, block.Length) / Channels * Channels;
            int count = decoder.Read(block, 0, whole);
            place += count / Channels;
            return count;
        }
    }
}
