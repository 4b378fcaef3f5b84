/*
 * Judges one number of a play against a target and words the outcome in colour. NumberFilter does
 * the comparing and writing; a subclass supplies Label, Target and Read, and may override the rest
 * where its number behaves differently. IsBroken tells during a song when the goal is lost: for a
 * target of 5, LESS_THAN breaks at 5 and EQUALS at 6, while other operators do not break, as the
 * number may still grow.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Compares a number of a play with one that is asked for.</summary>
public abstract class NumberFilter : BaseAchievementFilter, IPlayRecordFilter
{
    public CompareOperator compareModes = CompareOperator.LESS_THAN;

    /// <summary>What is counted, in the player's language.</summary>
    protected abstract string Label { get; }
    protected abstract float Target { get; }

    public override string Description =>
        $"{Label} {GameUtils.OperatorText(compareModes, ConditionColors.NotMetColor)} {Say(Target)}";

    /// <summary>
    /// The context supplies the record and Holds compares it; LiveText calls Holds directly because
    /// it already has the record.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: var record } && Holds(record);

    /// <summary>Counts only grow during a song.</summary>
    public virtual bool IsBroken(GamePlayRecord record) =>
        compareModes switch
        {
            CompareOperator.LESS_THAN => Read(record) >= Target,
            CompareOperator.EQUALS => Read(record) > Target,
            _ => false,
        };

    public virtual string LiveText(GamePlayRecord record) => Write(record, Holds(record), "");

    /// <summary>
    /// Without a context the line shows the number of a fresh record, and in the colour for not
    /// met, because Evaluate gives false for null.
    /// </summary>
    public string ResultText(SongPlayContext? context) =>
        Write(context?.Record ?? new(), Evaluate(context), "");

    /// <summary>
    /// Must not fall during a song unless the subclass also overrides IsBroken, as AccuracyFilter
    /// does; otherwise a goal could be called lost and still be reached.
    /// </summary>
    protected abstract float Read(GamePlayRecord record);

    /// <summary>
    /// The unit follows both the target and the number reached. With target 95, a reading of 97.5
    /// and unit "%", the line ends in "95%: 97.5%".
    /// </summary>
    protected string Write(GamePlayRecord record, bool isMet, string unit) =>
        $"<color={ConditionColors.For(isMet)}>{Label} {GameUtils.OperatorText(compareModes, "")} "
        + $"{Say(Target)}{unit}: {Say(Read(record))}{unit}</color>";

    protected bool Holds(GamePlayRecord record) =>
        GameUtils.Compare(compareModes, Read(record), Target);

    /// <summary>
    /// The invariant culture keeps the decimal point the same whatever the system's region is.
    /// </summary>
    private static string Say(float number) => number.ToString(CultureInfo.InvariantCulture);
}

[Promised]
public sealed class ScoreFilter : NumberFilter
{
    public int score;

    protected override string Label => "Score".Translated();
    protected override float Target => score;

    protected override float Read(GamePlayRecord record) => record.score;
}

[Promised]
public sealed class PerfectFilter : NumberFilter
{
    public int perfect;

    protected override string Label => "Perfect".Translated();
    protected override float Target => perfect;

    protected override float Read(GamePlayRecord record) => record.perfectCount;
}

[Promised]
public sealed class GoodFilter : NumberFilter
{
    public int good;

    protected override string Label => "Good".Translated();
    protected override float Target => good;

    protected override float Read(GamePlayRecord record) => record.goodCount;
}

[Promised]
public sealed class CoolFilter : NumberFilter
{
    public int cool;

    protected override string Label => "Cool".Translated();
    protected override float Target => cool;

    protected override float Read(GamePlayRecord record) => record.coolCount;
}

/// <summary>
/// Fewer misses are better, so the inherited LESS_THAN suits it: a totalMiss of 5 allows up to 4.
/// </summary>
public sealed class MissFilter : NumberFilter
{
    public int totalMiss;

    /// <summary>Holds for every play.</summary>
    public static MissFilter UnlimitMissFilter => new() { totalMiss = int.MaxValue };

    /// <summary>
    /// Only the wording changes below 1; judging still goes by compareModes and totalMiss.
    /// </summary>
    public override string Description => totalMiss < 1 ? "No miss".Translated() : base.Description;

    protected override string Label => "Miss".Translated();
    protected override float Target => totalMiss;

    protected override float Read(GamePlayRecord record) => record.missCount;
}

[Promised]
public sealed class AccuracyFilter : NumberFilter
{
    /// <summary>In percent.</summary>
    public float accuracy;

    protected override string Label => "Accuracy".Translated();
    protected override float Target => accuracy;

    /// <summary>It rises and falls until the last note.</summary>
    public override bool IsBroken(GamePlayRecord record) => false;

    /// <summary>
    /// Differs from the inherited text only in the percent sign.
    /// </summary>
    public override string LiveText(GamePlayRecord record) => Write(record, Holds(record), "%");

    protected override float Read(GamePlayRecord record) => record.accuracy;
}
