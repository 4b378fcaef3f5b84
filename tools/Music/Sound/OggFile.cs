/*
 * Encodes a stereo sound as an Ogg Vorbis file. The encoder turns samples into packets, the stream
 * gathers packets into pages, and the pages go to the file. Headers come first, then padding, the
 * samples in small portions and the end mark, with the encoder emptied after each portion.
 */
using OggVorbisEncoder;

namespace Lanternfall.Music.Sound;

public static class OggFile
{
    private const int SamplesPerWrite = 1024;

    /// <summary>The encoder loses as many at the start, which would put every note 21 ms ahead of its chart.</summary>
    private const int SwallowedSamples = 1024;

    /// <param name="quality">0 to 1: 0.5 takes about 20 kilobytes a second.</param>
    public static void Write(string path, StereoSound sound, string title, float quality)
    {
        using var file = File.Create(path);
        var info = VorbisInfo.InitVariableBitRate(2, StereoSound.SampleRate, quality);
        // A fixed serial number keeps files identical from build to build.
        var stream = new OggStream(1);
        WriteHeaders(stream, info, title);
        // Flushed so that the sound starts on a new page, as the format demands.
        WritePages(stream, file, isFlushing: true);

        var encoder = ProcessingState.Create(info);
        // Silence goes in first, to be lost in place of the music.
        encoder.WriteData(
            [new float[SwallowedSamples], new float[SwallowedSamples]],
            SwallowedSamples,
            0
        );
        float[][] samples = [sound.Left, sound.Right];
        for (var start = 0; start < sound.Length; start += SamplesPerWrite)
        {
            // The last portion may be shorter: 2500 samples go in as 1024, 1024 and 452.
            encoder.WriteData(samples, Math.Min(SamplesPerWrite, sound.Length - start), start);
            WritePackets(encoder, stream, file);
        }
        encoder.WriteEndOfStream();
        WritePackets(encoder, stream, file);
        // Writes out the last page even if it is not full.
        WritePages(stream, file, isFlushing: true);
    }

    private static void WriteHeaders(OggStream stream, VorbisInfo info, string title)
    {
        var comments = new Comments();
        comments.AddTag("TITLE", title);
        // Decoders expect exactly this order: info, comments, codebooks.
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(comments));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
    }

    private static void WritePackets(ProcessingState encoder, OggStream stream, Stream file)
    {
        while (!stream.Finished && encoder.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            WritePages(stream, file, isFlushing: false);
        }
    }

    private static void WritePages(OggStream stream, Stream file, bool isFlushing)
    {
        // Without flushing, a page comes out only once enough packets have gathered, which keeps
        // the file small.
        while (stream.PageOut(out var page, isFlushing))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
