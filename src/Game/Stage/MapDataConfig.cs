/*
 * Holds a stage's numbers for four difficulties and picks one by the difficulty that the caller
 * passes in. Every getter hands its four fields to Choose, which returns the chosen one unchanged.
 * A -1 therefore reaches the caller as it is, and the caller has to put the configured value in
 * its place.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>
/// How hard a stage is at each difficulty, in the older form: one field for each number. -1 stands for the configured
/// value where damage is concerned.
/// </summary>
public sealed class MapDataConfig
{
    /// <summary>Multiplies what the player loses by the opponent's hits and by the stage's animations.</summary>
    public float bfDamageReceivedRatioEasy;
    /// <summary>
    /// These are factors, so their neutral value is 1 and not -1. Easy starts at 0, which cancels
    /// the loss: 4 * 0 = 0, where normal keeps 4 * 1 = 4.
    /// </summary>
    public float bfDamageReceivedRatioNormal = 1;
    public float bfDamageReceivedRatioHard = 1;
    public float bfDamageReceivedRatioHell = 1;

    /// <summary>In seconds; notes that follow closer are left out.</summary>
    public float minTimeBetweenTwoNoteEasy = 0.2f;
    /// <summary>
    /// Only easy starts with a gap of its own: at 0.2, a note 0.15 seconds after another is too
    /// close.
    /// </summary>
    public float minTimeBetweenTwoNoteNormal = -1;
    public float minTimeBetweenTwoNoteHard = -1;
    public float minTimeBetweenTwoNoteHell = -1;

    /// <summary>The same for special notes.</summary>
    public float minTimeBetweenTwoSpecialNoteEasy = -1;
    public float minTimeBetweenTwoSpecialNoteNormal = -1;
    public float minTimeBetweenTwoSpecialNoteHard = -1;
    public float minTimeBetweenTwoSpecialNoteHell = -1;
    public float maxHealthEasy = -1;
    public float maxHealthNormal = -1;
    public float maxHealthHard = -1;
    public float maxHealthHell = -1;
    public float damageReceivedWhenMissNoteEasy = -1;
    public float damageReceivedWhenMissNoteNormal = -1;
    public float damageReceivedWhenMissNoteHard = -1;
    public float damageReceivedWhenMissNoteHell = -1;
    /// <summary>
    /// For a press where no note is, kept apart from the loss for a missed note so that a stage can
    /// set one without the other.
    /// </summary>
    public float damageReceivedWhenPressWrongNoteEasy = -1;
    public float damageReceivedWhenPressWrongNoteNormal = -1;
    public float damageReceivedWhenPressWrongNoteHard = -1;
    public float damageReceivedWhenPressWrongNoteHell = -1;

    public float GetDamageReceivedRatio(GameDifficulty difficulty) =>
        Choose(
            difficulty,
            bfDamageReceivedRatioEasy,
            bfDamageReceivedRatioNormal,
            bfDamageReceivedRatioHard,
            bfDamageReceivedRatioHell
        );

    /// <summary>
    /// With the starting values, easy gives 0.2 and the other difficulties give -1.
    /// </summary>
    public float GetMinTimeBetweenTwoNote(GameDifficulty difficulty) =>
        Choose(
            difficulty,
            minTimeBetweenTwoNoteEasy,
            minTimeBetweenTwoNoteNormal,
            minTimeBetweenTwoNoteHard,
            minTimeBetweenTwoNoteHell
        );

    public float GetMinTimeBetweenTwoSpecialNote(GameDifficulty difficulty) =>
        Choose(
            difficulty,
            minTimeBetweenTwoSpecialNoteEasy,
            minTimeBetweenTwoSpecialNoteNormal,
            minTimeBetweenTwoSpecialNoteHard,
            minTimeBetweenTwoSpecialNoteHell
        );

    /// <summary>
    /// Returns a float, while the stage's own maxHealth is a whole number with 0 as its mark for
    /// the configured maximum; here the fields start at -1.
    /// </summary>
    public float GetMaxHealth(GameDifficulty difficulty) =>
        Choose(difficulty, maxHealthEasy, maxHealthNormal, maxHealthHard, maxHealthHell);

    public float GetDamageWhenMissNote(GameDifficulty difficulty) =>
        Choose(
            difficulty,
            damageReceivedWhenMissNoteEasy,
            damageReceivedWhenMissNoteNormal,
            damageReceivedWhenMissNoteHard,
            damageReceivedWhenMissNoteHell
        );

    public float GetDamageWhenPressWrongNote(GameDifficulty difficulty) =>
        Choose(
            difficulty,
            damageReceivedWhenPressWrongNoteEasy,
            damageReceivedWhenPressWrongNoteNormal,
            damageReceivedWhenPressWrongNoteHard,
            damageReceivedWhenPressWrongNoteHell
        );

    /// <summary>
    /// The four numbers have the same type, so the compiler can't notice two in the wrong order:
    /// callers must pass easy, normal, hard, hell. Normal is also the answer for any value not
    /// named in the switch, so an unknown difficulty doesn't throw.
    /// </summary>
    private static float Choose(
        GameDifficulty difficulty,
        float easy,
        float normal,
        float hard,
        float hell
    ) =>
        difficulty switch
        {
            GameDifficulty.easy => easy,
            GameDifficulty.hard => hard,
            GameDifficulty.hell => hell,
            _ => normal,
        };
}
