using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>The map of all challenges, laid out anew whenever it opens.</summary>
public sealed class ChallengeController : Component
{
    private const float ScrollSeconds = 1;
    private const float ShowSeconds = 0.3f;

    /// <summary>Above a card that the map moves to.</summary>
    private const float RoomAbove = 60;

    public required ChallengeRoadMap? challengeRoadMap;
    public required ScrollArea scrollContainer;
    public required ChallengeAchievementDetail challengeAchievementDetail;

    private ChallengeMobile? mobile;

    public void Show()
    {
        GameObject.SetActive(true);
        BuildRoadMap();
    }

    [Promised]
    public void Hide() => GameObject.SetActive(false);

    protected override void OnEnabled()
    {
        BuildRoadMap();
        RestoreScrollPosition();
    }

    /// <summary>A stop that two ways lead to is open when either way is.</summary>
    private static void Open(BaseChallenge challenge)
    {
        foreach (var next in challenge.NextChallenges)
        {
            next.CanPlay |= challenge.IsGotOver;
            Open(next);
        }
    }

    private static void Close(BaseChallenge challenge)
    {
        challenge.CanPlay = false;
        foreach (var next in challenge.NextChallenges)
            Close(next);
    }

    private void BuildRoadMap()
    {
        scrollContainer.content!.GameObject.Destroy();
        var map = new GameObject("map", scrollContainer.GameObject);
        scrollContainer.content = map.Add<Rectangle>();
        if (challengeRoadMap?.StartChallenge is not { } start)
            return;
        Close(start);
        start.CanPlay = true;
        Open(start);
        mobile = new ChallengeMobile(map, Choose);
        float height = mobile.Hang(start, 0, 0, Space.Width + 12);
        scrollContainer.content.Place(Anchor.Top, default, new(640, height + 60));
        if (mobile.Wanted is { } wanted)
            World.Presses.Cursor.LeadTo(wanted);
    }

    private void Choose(BaseChallenge challenge, ChallengeAchievement achievement)
    {
        if (challenge.Locked)
        {
            ShowWhatComesFirst(challenge);
            return;
        }
        BaseChallenge.VerticalMapScrollValue = scrollContainer.Position.Y;
        challengeAchievementDetail.Show(challenge, achievement);
    }

    /// <summary>The locked one shakes its head; the one that has to be passed for it lights up, moved into sight if need be.</summary>
    private void ShowWhatComesFirst(BaseChallenge locked)
    {
        var (first, top) = mobile!.Refuse(locked);
        first.LightUp();
        if (top < scrollContainer.Position.Y)
            scrollContainer.ScrollTo(new(0, top - RoomAbove), ShowSeconds);
    }

    /// <summary>Back to where the player left, once he has played.</summary>
    private void RestoreScrollPosition()
    {
        if (BaseChallenge.PlayingChallenge == null)
            return;
        float end = BaseChallenge.VerticalMapScrollValue;
        World.Tweens.Number(0, end, ScrollSeconds, To).Tagged(GameObject);

        void To(float y) => scrollContainer.Position = new(0, y);
    }
}
