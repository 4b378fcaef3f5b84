using Lanternfall.Game.Songs;

namespace Lanternfall.Art.Building;

/// <summary>
/// How a song threatens: a miss and the opponent's notes take more, and the whole bar holds more, the harder it is. The
/// opponent never pulls below the middle, so that only misses lose a song.
/// </summary>
public static class SongHealth
{
    public static object PerMiss(string song) =>
        song == Song.TutorialId
            ? new
            {
                damageReceivedWhenMissNoteEasy = 1,
                damageReceivedWhenMissNoteNormal = 1,
                damageReceivedWhenMissNoteHard = 1,
                damageReceivedWhenMissNoteHell = 1,
            }
            : new
            {
                bfDamageReceivedRatioEasy = 1,
                maxHealthEasy = 44,
                maxHealthNormal = 64,
                maxHealthHard = 72,
                maxHealthHell = 100,
                damageReceivedWhenMissNoteEasy = 1,
                damageReceivedWhenMissNoteNormal = 2,
                damageReceivedWhenMissNoteHard = 4,
                damageReceivedWhenMissNoteHell = 9,
            };

    public static object? PerOpponentsNote(string song) =>
        song == Song.TutorialId
            ? null
            : new
            {
                difficultyConfigs = new object[]
                {
                    new { enemyDamage = 1, minHPRemainWhenEnemyDamage = 22 },
                    new { enemyDamage = 1.5, minHPRemainWhenEnemyDamage = 32 },
                    new { enemyDamage = 2, minHPRemainWhenEnemyDamage = 36 },
                    new
                    {
                        enemyDamage = 2,
                        minHPRemainWhenEnemyDamage = 50,
                        minSpeed = 1,
                    },
                },
            };
}
