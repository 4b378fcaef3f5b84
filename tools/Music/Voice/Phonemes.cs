namespace Lanternfall.Music.Voice;

/// <summary>Resonances as the mouth opens, in hertz; times in seconds; loudness compared with the vowel's.</summary>
/// <param name="VowelShare">The tongue already leans towards the vowel: this part of the vowel's F2 is added.</param>
/// <param name="Murmur">The voice while the mouth is closed.</param>
/// <param name="Breath">How long air flows before the voice sets in.</param>
public sealed record Consonant(
    double F1,
    double F2,
    double VowelShare,
    double F3,
    double Closed,
    double Opening,
    double Murmur,
    double Nasality = 0,
    double Burst = 0,
    double BurstPitch = 1000,
    double Breath = 0
)
{
    public MouthShape Before(MouthShape vowel) =>
        new(F1, F2 + VowelShare * vowel.F2, F3, vowel.F4, Nasality);
}

public static class Phonemes
{
    /// <summary>Averages of men's voices as Hillenbrand and others measured them.</summary>
    public static readonly IReadOnlyDictionary<string, MouthShape> Vowels = new Dictionary<
        string,
        MouthShape
    >
    {
        ["ah"] = new(768, 1333, 2522, 3687),
        ["eh"] = new(580, 1799, 2605, 3677),
        ["ee"] = new(342, 2322, 3000, 3657),
        ["oh"] = new(497, 910, 2459, 3384),
        ["oo"] = new(378, 997, 2343, 3357),
    };

    /// <summary>The shares of the vowel follow Sussman's locus equations.</summary>
    public static readonly IReadOnlyDictionary<string, Consonant> Consonants = new Dictionary<
        string,
        Consonant
    >
    {
        [""] = new(500, 0, 1, 2500, 0.02, 0.03, 0),
        ["b"] = new(220, 100, 0.87, 2250, 0.050, 0.030, 0.16, Burst: 0.3, BurstPitch: 900),
        ["d"] = new(220, 1070, 0.43, 2700, 0.045, 0.034, 0.16, Burst: 0.6, BurstPitch: 4000),
        ["g"] = new(220, 780, 0.71, 2300, 0.050, 0.042, 0.14, Burst: 0.6, BurstPitch: 2100),
        ["p"] = new(
            400,
            100,
            0.87,
            2250,
            0.070,
            0.025,
            0,
            Burst: 0.6,
            BurstPitch: 1000,
            Breath: 0.040
        ),
        ["t"] = new(
            400,
            1070,
            0.43,
            2700,
            0.070,
            0.025,
            0,
            Burst: 1.2,
            BurstPitch: 4300,
            Breath: 0.045
        ),
        ["k"] = new(
            400,
            780,
            0.71,
            2300,
            0.070,
            0.030,
            0,
            Burst: 1.0,
            BurstPitch: 2200,
            Breath: 0.050
        ),
        ["m"] = new(270, 150, 0.8, 2200, 0.080, 0.016, 0.60, Nasality: 1),
        ["n"] = new(270, 1100, 0.4, 2600, 0.080, 0.020, 0.60, Nasality: 1),
        ["w"] = new(300, 600, 0.05, 2250, 0.070, 0.060, 0.34),
        ["y"] = new(270, 2250, 0, 3000, 0.060, 0.060, 0.34),
        ["l"] = new(370, 800, 0.25, 2800, 0.080, 0.030, 0.65),
        ["h"] = new(500, 0, 1, 2500, 0.090, 0.030, 0, Breath: 0.080),
    };
}
