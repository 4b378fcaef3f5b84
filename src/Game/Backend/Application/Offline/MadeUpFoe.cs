using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Somebody to battle when nobody has sung the song before. He has good and bad moments: a few notes go wrong in a row, and
/// then he makes up for them, so that a battle can turn until its end.
/// </summary>
public static class MadeUpFoe
{
    /// <summary>More than any song has.</summary>
    private const int Notes = 1500;

    /// <summary>As a share of all notes, on easy: against a beginner, and against somebody who has won thirty battles.</summary>
    private const float LeastSkill = 0.82f;
    private const float MostSkill = 0.96f;
    private const float SkillPerTrophy = 0.0004f;

    /// <summary>What each step in difficulty takes away, as it does from the player.</summary>
    private const float Strain = 0.03f;

    /// <summary>How far foes of the same strength are apart.</summary>
    private const float Chance = 0.1f;

    /// <summary>The notes that a mood lasts.</summary>
    private const int ShortestMood = 8;
    private const int LongestMood = 40;

    /// <summary>How much better or worse than usual somebody sings in a mood.</summary>
    private const float LeastSwing = 0.06f;
    private const float MostSwing = 0.16f;

    /// <summary>The avatar is the singer's face, by its place among those of the song catalogue.</summary>
    private static readonly (string Name, string Singer, int Avatar)[] Players =
    [
        ("Marigold", "tallow", 3),
        ("Old Tom", "bellows", 6),
        ("Pepper", "bobbin", 5),
        ("Fennel", "jack", 4),
        ("Aunt Bramble", "nell", 1),
        ("Fireflea", "baron", 2),
        ("Thimble", "twins", 7),
        ("Sister Moss", "jack", 4),
        ("Clapper", "nell", 1),
        ("Sparrow", "bobbin", 5),
    ];

    private const string Kind = "made-up-";

    public static bool IsOne(BaseUser? foe) =>
        foe is FakeFoe { id: var id } && id.StartsWith(Kind, StringComparison.Ordinal);

    /// <summary>Sings the other part, as hard as the player does.</summary>
    /// <param name="trophies">Of the player: who has many meets better foes.</param>
    public static FakeFoe Create(FakeFoeRequest request, int trophies, Random random)
    {
        var difficulty = ((GameDifficulty)request.difficulty).OrNormal();
        var (name, singer, avatar) = Players[random.Next(Players.Length)];
        float skill = MathF.Min(LeastSkill + trophies * SkillPerTrophy, MostSkill);
        skill += Chance * (random.NextSingle() - 0.5f) - Strain * (int)difficulty;
        return new FakeFoe
        {
            id = Kind + name,
            name = name,
            avatarId = avatar,
            favoriteCharacter = singer,
            level = 1 + trophies / 100,
            totalTrophy = Math.Max(0, trophies + random.Next(-20, 21)),
            touchAccuracy = skill,
            difficulty = difficulty,
            character = request.character == 0 ? 1 : 0,
            recordingNotes = Sing(skill, random),
        };
    }

    private static RecordingNote[] Sing(float skill, Random random)
    {
        var notes = new RecordingNote[Notes];
        float form = skill;
        int left = 0;
        for (int i = 0; i < Notes; i++)
        {
            if (left-- == 0)
            {
                left = random.Next(ShortestMood, LongestMood);
                // After a bad moment comes a good one.
                float swing = LeastSwing + (MostSwing - LeastSwing) * random.NextSingle();
                form = Math.Clamp(form < skill ? skill + swing : skill - swing, 0, 1);
            }
            int reward = Touch(form, random);
            notes[i] = new RecordingNote
            {
                id = i + 1,
                point = reward > 0 ? 1 : 0,
                rewardScore = reward,
            };
        }
        return notes;
    }

    /// <summary>Half of what is lost goes by misses, the rest by notes that were not hit well.</summary>
    private static int Touch(float form, Random random)
    {
        float lost = 1 - form;
        float dice = random.NextSingle();
        return dice < 0.5f * lost ? 0
            : dice < lost ? GameConfig.SCORE_TOUCHED_COOL
            : dice < 2 * lost ? GameConfig.SCORE_TOUCHED_GOOD
            : GameConfig.SCORE_TOUCHED_PERFECT;
    }
}
