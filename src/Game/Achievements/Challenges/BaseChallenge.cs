using Lanternfall.Engine;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

public interface IChallenge
{
    /// <summary>Whether what is being played can no longer be completed.</summary>
    bool IsBroken(GamePlayRecord record);

    /// <summary>Whether what is being played is completed by this.</summary>
    bool Evaluate(IGameActivity activity);
}

/// <summary>A stop on the road of challenges. Whoever passes any of its goals may go on.</summary>
public abstract class BaseChallenge : Asset, IChallenge
{
    public string id = "";
    public ChallengeAchievement[] challengeAchievements = [];

    /// <summary>Several are a fork.</summary>
    public BaseChallenge?[] nextChallenges = [];

    /// <summary>The last song that was judged, and whether it passed. It is judged once: some conditions count.</summary>
    private static (GamePlayRecord? Record, bool HasPassed) verdict;

    static BaseChallenge() =>
        ProcessState.OnReset(() =>
        {
            PlayingChallenge = null;
            PlayingChallengeAchievement = null;
            VerticalMapScrollValue = 0;
            verdict = default;
        });

    /// <summary>What is being played, or was last.</summary>
    public static BaseChallenge? PlayingChallenge { get; private set; }

    /// <inheritdoc cref="PlayingChallenge"/>
    public static ChallengeAchievement? PlayingChallengeAchievement { get; private set; }

    /// <summary>Where the player left the map.</summary>
    public static float VerticalMapScrollValue { get; set; }

    /// <summary>Known once the map is laid out.</summary>
    public bool CanPlay { get; set; }

    [Promised]
    public string Id => id;
    public ChallengeAchievement[] ChallengeAchievements => challengeAchievements;
    public IReadOnlyList<BaseChallenge> NextChallenges =>
        [.. nextChallenges.OfType<BaseChallenge>()];
    public bool HasNextChallenge => NextChallenges.Count > 0;
    public bool Locked => !CanPlay && !IsGotOver;

    public bool IsGotOver =>
        Array.Exists(challengeAchievements, goal => goal.IsGotOver(id))
        || LocalStoreHub.Instance.GetChallengeStorage().IsAllChallengesUnlocked();

    /// <summary>Judges the goal that is being played. What is passed is kept.</summary>
    public virtual bool Evaluate(IGameActivity activity)
    {
        if (activity is not FinishedSongActivity { Record: var record })
            return false;
        if (record == verdict.Record)
            return verdict.HasPassed;
        bool hasPassed = record.isWin && PlayingChallengeAchievement?.Evaluate(activity) == true;
        verdict = (record, hasPassed);
        if (hasPassed)
        {
            PlayingChallengeAchievement!.SetGotOver(id);
            AnalyticsEvents.Challenge.OnChallengeCollected(id, PlayingChallengeAchievement.id);
        }
        return hasPassed;
    }

    public virtual bool IsBroken(GamePlayRecord record) =>
        PlayingChallengeAchievement?.IsBroken(record) == true;

    public virtual void SetPlaying(ChallengeAchievement achievement) =>
        (PlayingChallenge, PlayingChallengeAchievement) = (this, achievement);
}

[Promised]
public sealed class GeneralChallenge : BaseChallenge;

/// <summary>Cannot be passed by playing.</summary>
[Promised]
public sealed class EmptyChallenge : BaseChallenge
{
    public override bool Evaluate(IGameActivity activity) => false;
}

/// <summary>All challenges, from the first one on.</summary>
public sealed class ChallengeRoadMap : Asset
{
    public const string Path = "challenges/ChallengeRoadMap";

    public BaseChallenge? start;

    public BaseChallenge? StartChallenge => start;
}
