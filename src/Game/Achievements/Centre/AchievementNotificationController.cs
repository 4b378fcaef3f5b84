using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Says what was just reached, over whatever goes on. It covers the sign of a song, and nothing that is still to be played.
/// </summary>
public sealed class AchievementNotificationController : Component
{
    private const float SecondsShown = 6;

    /// <summary>More than these would hide what lies below: the others follow.</summary>
    private const int MostAtOnce = 2;
    private const float SecondsBeforeOthers = 2.5f;
    private const float SecondsToGo = 0.5f;

    public GameObject? collectedAchievementContainer;

    private readonly List<IAchievement> waiting = [];
    private Routine? showing;

    /// <summary>Several stand below each other.</summary>
    public void Show(IReadOnlyList<IAchievement> achievements)
    {
        if (achievements.Count == 0)
            return;
        waiting.AddRange(achievements);
        GameObject.SetActive(true);
        if (showing is not { IsDone: false })
            showing = StartRoutine(ShowAll());
    }

    public void Hide() => GameObject.SetActive(false);

    public void BindToUI(IAchievement achievement)
    {
        var card = collectedAchievementContainer!.AddCard(new(0, 92));
        var seal = card.AddPicture(new(84)).At(Anchor.Left, 12);
        seal.Sprite = achievement.Icon;
        seal.GameObject.Add(new Swaying { degrees = 5, growth = 0.06f });
        if (achievement.UseAvatarAchievementFilter)
            seal.GameObject.AddPortrait(36).At(Anchor.BottomRight, -8, -4).Sprite =
                achievement.SecondaryIcon;
        card.AddLabel(achievement.Title, TextStyle.Name, 460).At(Anchor.TopLeft, 112, 14);
        card.AddLabel(achievement.Content, TextStyle.Remark, 460).At(Anchor.TopLeft, 112, 48);
        card.SettlesIn();
        float shown = waiting.Count > 0 ? SecondsBeforeOthers : SecondsShown;
        card.Get<Painting>()!.holdsPresses = false;
        card.Transform.ScaleTo(0, SecondsToGo).Delay(shown).Unscaled().OnComplete(card.Destroy);
    }

    /// <summary>Leaves nothing behind: a screen that is always there would cost every frame a little.</summary>
    private IEnumerator ShowAll()
    {
        while (waiting.Count > 0)
        {
            GameUtils.DestroyChildren(collectedAchievementContainer!);
            var next = waiting.Take(MostAtOnce).ToList();
            waiting.RemoveRange(0, next.Count);
            next.ForEach(BindToUI);
            AudioManager2.Instance.PlaySFX("achievement");
            bool isLast = waiting.Count == 0;
            yield return Wait.RealSeconds(
                (isLast ? SecondsShown : SecondsBeforeOthers) + SecondsToGo
            );
        }
        GameObject.Destroy();
    }
}

internal static class AchievementNews
{
    /// <summary>Above every scene, also above the one that is opened next.</summary>
    private const int Order = 50;

    public static AchievementNotificationController Add(GameObject owner)
    {
        var canvas = Screens.AddCanvas("news", Order);
        canvas.SetParent(owner);
        var news = new GameObject("news", canvas.SafeArea());
        news.Add(new Column { Spacing = new(0, 10), FillAcross = true });
        news.Transform.Rectangle!.Place(Anchor.Top, new(0, -22), new(Space.Width, 0));
        news.Transform.Rectangle.FitHeight = true;
        return canvas.Add(
            new AchievementNotificationController { collectedAchievementContainer = news }
        );
    }
}
