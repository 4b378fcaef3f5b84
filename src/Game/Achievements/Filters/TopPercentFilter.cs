/*
 * Conditions on the player's rank among others, given as a percentage where lower is better.
 * BestPlayersFilter writes the texts from Percent, and each subclass judges the finished record
 * itself. Duel records are refused by both. The rank is not judged during a song, so the condition
 * does not break early and its live line stays in the colour for not met.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>The play belongs to the best, as far as can be told when it is over.</summary>
public abstract class BestPlayersFilter : BaseAchievementFilter, IPlayRecordFilter
{
    protected abstract float Percent { get; }

    public override string Description =>
        string.Format(
            CultureInfo.InvariantCulture,
            "Get into {0}% of top players".Translated(),
            Percent
        );

    public bool IsBroken(GamePlayRecord record) => false;

    public string LiveText(GamePlayRecord record) => Write(isMet: false);

    public string ResultText(SongPlayContext? context) => Write(Evaluate(context));

    private string Write(bool isMet)
    {
        var text = string.Format(
            CultureInfo.InvariantCulture,
            "{0}% of top players".Translated(),
            Percent
        );
        return $"<color={ConditionColors.For(isMet)}>{text}</color>";
    }
}

[Promised]
public sealed class TopPercentFilter : BestPlayersFilter
{
    public float rating;

    protected override float Percent => rating;

    /// <summary>
    /// The limit itself is excluded: with a rating of 5, a topPercent of 4 holds and 5 does not.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: not DuelGamePlayRecord and var record }
        && record.topPercent < rating;
}

/// <summary>The very best.</summary>
[Promised]
public sealed class MaxTopPercentFilter : BestPlayersFilter
{
    protected override float Percent => 1;

    /// <summary>
    /// Here the limit is included, so a topPercent of exactly 1 holds.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: { topPercent: <= 1 } and not DuelGamePlayRecord };
}
