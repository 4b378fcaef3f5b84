using Lanternfall.Music.Band;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

/// <summary>Besides the finished sound it keeps what was played and sung, so that it can be measured.</summary>
public sealed record Recording(
    Song Song,
    StereoSound Band,
    StereoSound Voices,
    ILookup<Instrument, BandNote> BandNotes,
    IReadOnlyDictionary<Role, float[]> DryVoices
)
{
    /// <summary>Notes with a voice: others are left to instruments.</summary>
    public IEnumerable<SungNote> VoicedNotes =>
        Song.SungNotes.Where(note => DryVoices.ContainsKey(note.Role));

    public StereoSound Together => StereoSound.Sum([Band, Voices], Band.Length);
}
