/*
 * Conditions made of other conditions. TargetsFilter joins their texts and passes its
 * achievementId on; BaseMultipleFilter asks for all or one of them; BaseCountableFilter counts the
 * plays for which all hold and compares that count with a goal. Its two subclasses differ in where
 * the count lives: in the filter object or in the achievement storage. TellTargets has to run
 * before the targets are asked, since nested filters may refuse an empty id.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Achievements;

public enum ConditionMode
{
    AND = 0,
    OR = 1,
}

/// <summary>Has conditions of its own, and speaks for them.</summary>
public abstract class TargetsFilter : BaseAchievementFilter, IKeywordFilter
{
    public BaseAchievementFilter[] targets = [];

    public IEnumerable<IKeywordFilter> KeyworkFilters => targets.OfType<IKeywordFilter>();

    public override bool IsAvatarAchievementFilter =>
        targets.Any(target => target.IsAvatarAchievementFilter);

    /// <summary>
    /// Looks at direct targets only and takes the first that knows an icon, even if that icon is
    /// null.
    /// </summary>
    public Sprite? Icon =>
        targets.OfType<IIconFilter>().Select(target => target.Icon).FirstOrDefault();

    /// <summary>
    /// Targets without a text of their own, such as a MultipleFilter, are dropped so that no stray
    /// " &amp; " is left.
    /// </summary>
    public override string Description =>
        string.Join(" & ", targets.Select(target => target.Description).Where(text => text != ""));

    /// <summary>
    /// Each filter works on the text the one before it returned, so a keyword known to several is
    /// replaced by the first.
    /// </summary>
    public virtual string ReplaceKeywords(string text) =>
        KeyworkFilters.Aggregate(text, (result, filter) => filter.ReplaceKeywords(result));

    protected void TellTargets()
    {
        foreach (var target in targets)
            target.achievementId = achievementId;
    }
}

/// <summary>All of its targets hold, or one of them.</summary>
public abstract class BaseMultipleFilter : TargetsFilter
{
    public ConditionMode ConditionMode;

    public override bool Evaluate(IActivityContext? context)
    {
        if (achievementId.Length > 0)
            return Judge(context);
        DebugLog.LogError("achievementId is required :: " + Name);
        return false;
    }

    protected bool Judge(IActivityContext? context)
    {
        TellTargets();
        // No targets means false in both modes; without this check AND would hold for an empty
        // array. Asking stops once the answer is known, so a counting target further on may miss a
        // play.
        return targets.Length > 0
            && (
                ConditionMode == ConditionMode.AND
                    ? Array.TrueForAll(targets, target => target.Evaluate(context))
                    : Array.Exists(targets, target => target.Evaluate(context))
            );
    }
}

/// <summary>Needs no achievement to belong to.</summary>
[Promised]
public sealed class MultipleFilter : BaseMultipleFilter
{
    public override string Description => "";

    /// <summary>
    /// Skips the check for an id but still passes its own on, so a counting target inside needs one
    /// all the same.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) => Judge(context);
}

/// <summary>Counts the plays for which all of its targets hold.</summary>
public abstract class BaseCountableFilter : TargetsFilter
{
    public int count;
    public CompareOperator compareModes = CompareOperator.EQUALS;

    public abstract int CurrentCount { get; }

    public override AchievementProgress Progress => new(CurrentCount, count);

    public abstract void IncrementCount();

    public override bool Evaluate(IActivityContext? context)
    {
        if (achievementId.Length == 0)
            throw new InvalidOperationException("Achievement id is not assigned!");
        TellTargets();
        if (targets.Length == 0 || !Array.TrueForAll(targets, target => target.Evaluate(context)))
            return false;
        // Counts before comparing, so the present play is included: with a count of 3 and EQUALS,
        // the third matching play holds and a fourth does not. Evaluate thus changes state and
        // should be called once per play.
        IncrementCount();
        return GameUtils.Compare(compareModes, CurrentCount, count);
    }
}

/// <summary>Begins anew with the game.</summary>
[Promised]
public sealed class VolatineCountableFilter : BaseCountableFilter
{
    /// <summary>
    /// Lives in this object alone, so it is lost with it.
    /// </summary>
    public int currentCount;

    public override int CurrentCount => currentCount;

    public override void IncrementCount() => currentCount++;
}

/// <summary>Counts on for ever.</summary>
[Promised]
public sealed class NoneVolatineCountableFilter : BaseCountableFilter
{
    /// <summary>
    /// The counter is found by achievementId alone, so two such filters in one achievement share it
    /// and both raise it.
    /// </summary>
    public override int CurrentCount =>
        LocalStoreHub.Instance.GetAchievementStorage().GetCounter(achievementId);

    public override void IncrementCount() =>
        LocalStoreHub.Instance.GetAchievementStorage().IncrementCounter(achievementId);
}
