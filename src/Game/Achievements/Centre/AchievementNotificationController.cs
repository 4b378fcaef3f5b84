using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>One sheet with all goals that were just reached, and the small things that they have brought.</summary>
public sealed class AchievementNotificationController : Component
{
    /// <summary>Above every scene, and below questions.</summary>
    private const int Order = 50;
    private const float Width = 540;
    private const float Room = Width - 2 * Space.Inset;
    private const float RowHeight = 60;
    private const float Gap = 6;

    /// <summary>What the heading, the button and the air around the sheet need of the screen.</summary>
    private const float Frame = 300;

    /// <summary>The others can be seen among all goals.</summary>
    private const int MostGoals = 7;

    /// <summary>Two lines of it find room in a row.</summary>
    private static readonly TextStyle Writing = TextStyle.Name with { Size = 23 };

    public GameObject? collectedAchievementContainer;

    /// <summary>Whoever sings some weeks in one go has reached more than the screen can show at once.</summary>
    private ScrollArea list = null!;
    private readonly List<RewardPopupEntry> won = [];

    public static AchievementNotificationController Add(GameObject owner)
    {
        var canvas = Screens.AddCanvas("news", Order);
        canvas.SetParent(owner);
        canvas.SetActive(false);
        var made = new AchievementNotificationController();
        var layer = canvas.AddClosedLayer();
        var glance = Glance.Add(layer, made.Hide);
        layer.Add<Button>().TakesBackKey().Clicked.Bind(glance.End);
        var sheet = layer.AddPopup(Icon.Medal, Skin.Gold, Width);
        sheet.AddText("Well sung!", TextStyle.Subject, Room, 0.5f);
        made.list = new GameObject("list", sheet).Add<ScrollArea>();
        made.collectedAchievementContainer = new GameObject("reached", made.list.GameObject);
        made.list.content = made.collectedAchievementContainer.Add<Rectangle>();
        made.list.content.FitHeight = true;
        made.collectedAchievementContainer.Add(
            new Column { Spacing = new(0, Gap), FillAcross = true }
        );
        sheet.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(glance.End);
        return canvas.Add(made);
    }

    /// <param name="prizes">Each with its name.</param>
    /// <param name="things">Singers and looks. They have their moment when the sheet is put away.</param>
    public void Show(
        IReadOnlyList<IAchievement> achievements,
        IReadOnlyList<(RewardPopupEntry News, string Name)> prizes,
        IReadOnlyList<RewardPopupEntry>? things = null
    )
    {
        if (achievements.Count == 0)
            return;
        won.AddRange(things ?? []);
        collectedAchievementContainer!.DestroyChildren();
        foreach (var one in achievements.Take(MostGoals))
            BindToUI(one);
        foreach (var (news, name) in prizes)
            AddPrize(news, name);
        GameObject.SetActive(true);
        FitList(Math.Min(achievements.Count, MostGoals) + prizes.Count);
        AudioManager2.Instance.PlaySFX("achievement");
    }

    public void Hide()
    {
        GameObject.SetActive(false);
        RewardSystem.ins.Tell(won);
        won.Clear();
    }

    /// <summary>Where more follows, the last row that is seen is only half there: nobody takes it for the end.</summary>
    private void FitList(int rows)
    {
        const float step = RowHeight + Gap;
        float height = rows * step - Gap;
        float room = Transform.Rectangle!.Size.Y - Frame;
        float part = (MathF.Floor(room / step - 0.5f) + 0.5f) * step;
        list.Rectangle.SizeOffset = new(Room, height <= room ? height : part);
        list.Position = default;
    }

    public void BindToUI(IAchievement achievement)
    {
        var row = AddRow();
        // Its sprite has air around the medal.
        row.AddPicture(new(RowHeight + 16)).At(Anchor.Left, -8).Sprite = achievement.Icon;
        row.AddLabel(achievement.Title, Writing, Room - 80).At(Anchor.Left, 76);
    }

    private void AddPrize(RewardPopupEntry news, string name)
    {
        var row = AddRow();
        var picture = news.icon == null ? new RoundSign(Icon.Gift, Skin.Berry) : null;
        row.AddPrize(new Prize(news.amountText, picture, Sprite: news.icon), RowHeight - 4)
            .At(Anchor.Left, 2);
        var text = new[] { news.message, news.guideText, name }.First(one => one.Length > 0);
        row.AddParagraph(text, Writing, Room - 80, 0).At(Anchor.Left, 76);
    }

    private GameObject AddRow()
    {
        var row = new GameObject("row", collectedAchievementContainer!);
        row.Add<Rectangle>().SizeOffset = new(Room, RowHeight);
        return row;
    }
}
