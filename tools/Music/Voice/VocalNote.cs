/*
 * Times one sung syllable; End follows Start, so moving a note with `with` keeps its Length.
 */
namespace Lanternfall.Music.Voice;

public sealed record VocalNote(
    double Start,
    double Length,
    int Pitch,
    Syllable Syllable,
    double Emphasis = 0,
    bool ScoopsUp = false,
    bool FallsOff = false
)
{
    public double End => Start + Length;
}
