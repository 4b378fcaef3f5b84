using Lanternfall.Music.Mix;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music;

/// <summary>What players need to try out singers: melodies for one voice, and a syllable of each singer for every lane.</summary>
public static class Auditions
{
    private const double Length = 0.9;
    private const double Loudness = -20;

    private static readonly string[] Songs =
    [
        "sparrow-hop",
        "low-tide-lullaby",
        "moss-on-the-chimney",
        "paper-hearts",
    ];

    /// <summary>Others are heard from samples.</summary>
    private static readonly string[] Singers = ["nell", "baron"];

    public static void Write(SongBook book, SongFiles files)
    {
        foreach (var song in Songs.Select(book.Read))
            files.WriteSolo(song, book.ChartsOf(song));
        foreach (var singer in book.Library.Singers.Where(one => Singers.Contains(one.Character)))
        foreach (var (lane, syllable) in singer.ShortSyllables.Index())
            files.Write($"voices/{singer.Character}-{lane}", Sing(singer, syllable));
    }

    /// <summary>At the middle of the singer's range.</summary>
    private static StereoSound Sing(Singer singer, Syllable syllable)
    {
        var note = new VocalNote(Finish.Lead, Length, (int)singer.HomePitch, syllable);
        var length = StereoSound.SamplesIn(Finish.Lead + 2 * Length);
        var sound = new StereoSound(length);
        sound.AddMono(new VoiceRenderer(singer, seed: 1).Render([note], length), 1, 0);
        return Finish.OneShot(sound, Length + Finish.Lead, Loudness);
    }
}
