using NVorbis;
using NVorbis.Contracts;
using IPacketProvider = NVorbis.Contracts.IPacketProvider;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// The packets of an Ogg Vorbis file, held in memory. The decoder's own reader of files misses many a place that it is sent
/// to; this one goes to the end of any page, exactly.
/// </summary>
internal sealed class VorbisPackets : IPacketProvider
{
    private const int Headers = 3;
    private readonly Contents contents;
    private int next;

    private VorbisPackets(Contents contents) => this.contents = contents;

    public bool CanSeek => true;
    public int StreamSerial => contents.Serial;

    /// <summary>Parts of the file are missing or spoiled.</summary>
    public bool IsDamaged => contents.IsDamaged;

    /// <summary>
    /// None for a file that lacks its beginning, has nearly nothing but gaps, holds more than one piece of sound, or was cut out of
    /// a longer one and counts on from there.
    /// </summary>
    public static VorbisPackets? Find(ReadOnlySpan<byte> file)
    {
        var contents = new Contents(file.Length);
        while (!file.IsEmpty)
            if (!OggPage.Take(ref file, out var page))
                contents.TakeDamage();
            else if (!contents.TakePage(page))
                return null;
        return contents.Ends.Count > 0 ? new VorbisPackets(contents) : null;
    }

    /// <summary>The same ones, for somebody who is at another place.</summary>
    public VorbisPackets Again() => new(contents);

    /// <summary>How many samples each channel has.</summary>
    public long GetGranuleCount() => contents.Ends[^1].Sample;

    /// <summary>The first stretch without sound that ends after this sample; none gives one behind everything.</summary>
    public (long Start, long End) GapAfter(long sample)
    {
        foreach (var gap in contents.Gaps)
            if (gap.End > sample)
                return gap;
        return (long.MaxValue, long.MaxValue);
    }

    /// <summary>Where the decoder really is after it was sent somewhere.</summary>
    public long Place { get; private set; }

    /// <summary>The last place to which <see cref="SeekTo"/> goes, and from which this sample can be reached.</summary>
    public long PlaceBefore(long sample) =>
        contents.FindEnd(sample - contents.LongestLead) is var end and >= 0
            ? contents.Ends[end].Sample
            : 0;

    /// <param name="sample">As <see cref="PlaceBefore"/> tells it.</param>
    public long SeekTo(long sample, int preRoll, GetPacketGranuleCount count)
    {
        int end = sample == 0 ? -1 : contents.FindEnd(sample);
        // Each packet is overlaid by the next one, so the last one before the place has to be read too.
        next = end < 0 ? Headers : contents.Ends[end].Packet;
        // Before a short packet, the decoder gives away more of a long one than the page counts.
        bool leads = end >= 0 && !IsShort(next, count) && IsShort(next + 1, count);
        Place = sample + (leads ? contents.LongestLead : 0);
        return sample;
    }

    private bool IsShort(int packet, GetPacketGranuleCount count) =>
        packet < contents.Packets.Count && count(contents.Read(packet)) == contents.ShortBlock / 2;

    public IPacket? GetNextPacket() => next < contents.Packets.Count ? contents.Read(next++) : null;

    public IPacket? PeekNextPacket() => next < contents.Packets.Count ? contents.Read(next) : null;

    /// <summary>What all that read the same file share.</summary>
    private sealed class Contents(int size)
    {
        private const int BlockSizes = 28;

        /// <summary>More than half an hour of music has. A file could hold nothing but empty ones.</summary>
        private const int MostPackets = 1_000_000;

        /// <summary>No disk harms a file in more places. Whoever listens looks through all of them again and again.</summary>
        private const int MostGaps = 1000;

        /// <summary>One after the other, without what stands around them.</summary>
        private readonly byte[] data = new byte[size];
        private int length;
        private int packetStart;

        /// <summary>Something is missing since the last of the <see cref="Ends"/>.</summary>
        private bool isBroken;
        private int nextPage;

        public bool IsDamaged { get; private set; }
        public int Serial { get; private set; }

        /// <summary>In samples, as are all blocks. They come in two lengths, which the first header tells.</summary>
        public int ShortBlock => 1 << (data[BlockSizes] & 15);

        private int LongBlock => 1 << (data[BlockSizes] >> 4);

        /// <summary>What lies between the middles of a long and a short block and their overlap.</summary>
        public int LongestLead => (LongBlock - ShortBlock) / 4;

        public List<(int Start, int Length)> Packets { get; } = [];

        /// <summary>The last packet that ends on a page, and the sample that follows it.</summary>
        public List<(long Sample, int Packet)> Ends { get; } = [];

        /// <summary>
        /// From sample to sample. The packets after it belong nobody knows where, until their page tells where it ends: from
        /// there one can go on.
        /// </summary>
        public List<(long Start, long End)> Gaps { get; } = [];

        /// <summary>Here the file has something else than a page.</summary>
        public void TakeDamage()
        {
            IsDamaged = true;
            BreakOff();
        }

        public bool TakePage(OggPage page)
        {
            bool isFirst = Packets.Count == 0 && length == 0;
            if (isFirst)
                (Serial, nextPage) = (page.Serial, page.Number);
            if (page.GoesOn != packetStart < length || page.Number > nextPage)
                BreakOff();
            nextPage = page.Number + 1;
            if (
                page.BeginsStream != isFirst
                || page.Serial != Serial
                || isBroken && Packets.Count < Headers
            )
                return false;
            // The end of a packet whose beginning is lost is none.
            int packets = Packets.Count + (page.GoesOn && packetStart == length ? 1 : 0);
            var pieces = page.Pieces;
            foreach (byte piece in page.PieceLengths)
            {
                if (!TakePiece(pieces[..piece]))
                    return false;
                pieces = pieces[piece..];
            }
            return Packets.Count <= packets || TakeEnd(page.Sample);
        }

        /// <summary>The last page that ends with this sample or before it; -1 for none.</summary>
        public int FindEnd(long sample)
        {
            int first = 0;
            int behind = Ends.Count;
            while (first < behind)
            {
                int middle = (first + behind) / 2;
                if (Ends[middle].Sample <= sample)
                    first = middle + 1;
                else
                    behind = middle;
            }
            return first - 1;
        }

        public Packet Read(int number)
        {
            var (start, length) = Packets[number];
            var packet = new Packet(data, start, length)
            {
                IsEndOfStream = number == Packets.Count - 1,
            };
            if (packet.IsEndOfStream)
                packet.GranulePosition = Ends[^1].Sample;
            return packet;
        }

        private bool TakePiece(ReadOnlySpan<byte> piece)
        {
            piece.CopyTo(data.AsSpan(length));
            length += piece.Length;
            if (piece.Length == OggPage.LongestPiece)
                return true;
            Packets.Add((packetStart, length - packetStart));
            packetStart = length;
            return Packets.Count <= MostPackets;
        }

        private bool TakeEnd(long sample)
        {
            int packet = Packets.Count - 1;
            if (packet < Headers)
                return true;
            var last = Ends.Count > 0 ? Ends[^1] : (Sample: 0, Packet: Headers - 1);
            bool isCutOut =
                Ends.Count == 0 && !IsDamaged && sample > (packet - last.Packet) * LongBlock / 2;
            if (sample < last.Sample || isCutOut || Gaps.Count == MostGaps)
                return false;
            if (isBroken)
            {
                Gaps.Add((last.Sample, sample + LongestLead));
                IsDamaged = true;
            }
            isBroken = false;
            Ends.Add((sample, packet));
            return true;
        }

        /// <summary>The rest of the last packet is lost, and maybe more.</summary>
        private void BreakOff()
        {
            length = packetStart;
            isBroken = true;
        }
    }

    private sealed class Packet(byte[] data, int start, int length) : DataPacket
    {
        private int read;

        protected override int TotalBits => 8 * length;

        protected override int ReadNextByte() => read < length ? data[start + read++] : -1;

        public override void Reset()
        {
            read = 0;
            base.Reset();
        }
    }
}
