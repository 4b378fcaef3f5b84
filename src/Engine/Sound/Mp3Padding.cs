namespace Lanternfall.Engine.Sound;

/// <summary>
/// The silence that an MP3 encoder and decoder put around a sound, in frames. Left in, it would make a song start
/// about 25 ms late.
/// </summary>
internal readonly record struct Mp3Padding(int Start, int End)
{
    private const int DecoderDelay = 529;

    /// <summary>
    /// Reads it from the note that encoders leave in the first frame, and wipes that out: the decoder would believe the length
    /// that it tells, which is wrong in songs that were joined. Without a note there is no silence to leave out.
    /// </summary>
    public static Mp3Padding Take(Span<byte> sound)
    {
        const byte firstVersion = 8;
        var header = sound[..Math.Min(sound.Length, 64)];
        int note = Math.Max(header.IndexOf("Info"u8), header.IndexOf("Xing"u8));
        int delays = note + 141;
        if (note < 0 || delays + 3 > sound.Length)
            return default;
        // The frame itself is silent too.
        int version = header[header.IndexOf((byte)0xFF) + 1] & firstVersion;
        int frame = version != 0 ? 1152 : 576;
        int start = sound[delays] << 4 | sound[delays + 1] >> 4;
        int end = (sound[delays + 1] & 15) << 8 | sound[delays + 2];
        header.Slice(note, 4).Clear();
        return new Mp3Padding(frame + start + DecoderDelay, Math.Max(0, end - DecoderDelay));
    }
}
