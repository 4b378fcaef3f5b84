/*
 * Builds one card of the goal list and answers presses on it. Add makes the empty card with its
 * button and look, and Show then fills it for one goal; Show only adds pieces, so a second call
 * would pile up on the first. It picks the prizes and measures the text first, since these decide
 * the room for words and the card's height, and then adds either a check sign or the prizes. The
 * goal that Show keeps is the one OnClick follows.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>A goal in the list: what it asks for, how far it is, and what there is to win.</summary>
public sealed class AchievementItemController : Component
{
    /// <summary>From a card's left edge to its words.</summary>
    private const float Text = 116;
    private const float Height = 100;
    private const float HeightWithBar = 122;
    private const float Unlit = 0.4f;
    private const float NamesHeight = 24;
    private const float PrizeSize = 52;
    /// <summary>
    /// One slot of the prize row, 52 + 8 = 60. Show takes it from the width of the words and
    /// AddPrizes steps by it, so both must use the same value.
    /// </summary>
    private const float PrizeRoom = PrizeSize + 8;

    private static readonly TextStyle Names = new(18, Palette.Violet);

    private IAchievement? shown;

    public static AchievementItemController Add(GameObject list)
    {
        var card = list.AddCard(new(Space.Width, Height));
        var item = card.Add<AchievementItemController>();
        card.Add<Button>().Clicked.Bind(item.OnClick);
        var pressed = new Sheet(Skin.Paper.Pressed, Lift: 2);
        card.Add(new StateLook { pressed = new() { artwork = pressed } });
        return item;
    }

    public void Show(IAchievement achievement)
    {
        shown = achievement;
        bool isReached = achievement.Collected;
        bool hasBar = achievement.Progress.Target >= 1 && !isReached;
        var prizes = isReached ? [] : PrizesOf(achievement);
        var names = prizes.Where(prize => !IsAmount(prize)).Select(NameOf).Distinct().ToList();
        AddSeal(achievement, isReached);
        float top = hasBar ? 14 : 22;
        // Two prizes take 2 * 60 = 120 from the words. With none, one slot stays free, where a
        // reached goal gets its check sign.
        float room = Space.Width - Text - Space.Inset - Math.Max(1, prizes.Count) * PrizeRoom;
        GameObject.AddLabel(achievement.Title, TextStyle.Name, room).At(Anchor.TopLeft, Text, top);
        float more = AddLines(achievement.Content, TextStyle.Remark, room, top + 34);
        // The names stand below the content and move down by its extra lines. Their first line
        // adds 24 to the card, further ones what AddLines returns.
        if (names.Count > 0)
            more += NamesHeight + AddLines(string.Join(", ", names), Names, room, top + 60 + more);
        Transform.Rectangle!.Height = (hasBar ? HeightWithBar : Height) + more;
        if (hasBar)
            AddProgress(achievement.Progress);
        if (isReached)
            GameObject
                .AddPiece("reached", new(44), new RoundSign(Icon.Check, Skin.Leaf))
                .At(Anchor.Right, 22);
        else
            AddPrizes(prizes);
    }

    /// <summary>What is reached leads nowhere any more.</summary>
    public void OnClick()
    {
        // Collected is read at the press, not when the card was filled, so a goal reached since
        // then leads nowhere either.
        if (shown is BaseAchievement { Collected: false } goal)
            AchievementWay.Follow(goal);
    }

    /// <returns>The height of all lines but the first.</returns>
    private float AddLines(string text, TextStyle style, float room, float top)
    {
        var lines = GameObject.AddParagraph("", style, room, 0).At(Anchor.TopLeft, Text, top);
        lines.Text = text;
        // Wrapped height minus the height at unlimited width: text that needs no wrapping gives 0
        // and leaves the card's height as it is.
        return lines.PreferredHeight(room) - lines.PreferredHeight(float.MaxValue);
    }

    private void AddSeal(IAchievement achievement, bool isReached)
    {
        var seal = GameObject.AddPicture(new(84)).At(Anchor.Left, 16);
        seal.Sprite = achievement.Icon;
        if (!isReached)
            seal.GameObject.Add(new AlphaGroup { alpha = Unlit });
        if (achievement.UseAvatarAchievementFilter)
            GameObject.AddPortrait(38).At(Anchor.BottomLeft, 60, 2).Sprite =
                achievement.SecondaryIcon;
    }

    private void AddProgress(AchievementProgress progress)
    {
        // Show calls this only for a target of at least 1, so nothing is divided by zero. 12 of 10
        // gives 1.2 and is cut to a full bar, while the label still says 12 / 10.
        float part = Math.Clamp((float)progress.Current / progress.Target, 0, 1);
        GameObject.AddBar(new(230, 18), Skin.Leaf, part).At(Anchor.BottomLeft, Text, 18);
        GameObject
            .AddLabel($"{progress.Current} / {progress.Target}", TextStyle.Remark, 110)
            .At(Anchor.BottomLeft, Text + 242, 15);
    }

    private static List<RewardData> PrizesOf(IAchievement achievement) =>
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED < 1
            ? []
            : [.. achievement.Rewards.Where(CanBeHad)];

    private void AddPrizes(List<RewardData> rewards)
    {
        // The first prize stands at the right edge, each next one 60 further left.
        float right = Space.Inset;
        foreach (var reward in rewards)
        {
            var amount = reward.num > 1 ? TextFormatUtil.FormatThousands(reward.num) : "";
            GameObject
                .AddPrize(new Prize(amount, null, Sprite: reward.icon), PrizeSize)
                .At(Anchor.Right, right);
            right += PrizeRoom;
        }
    }

    /// <summary>Its picture and its number say all.</summary>
    private static bool IsAmount(RewardData reward) =>
        reward.rewardType is RewardType.GET_COIN or RewardType.GET_GEM or RewardType.GET_ITEM;

    private static string NameOf(RewardData reward)
    {
        var name = reward.title.Translated();
        if (LevelController.ins?.Songs.Find(reward.specialRewardId) is { } song)
            name += $" ({song.songName})";
        return reward.num > 1 ? $"{name} ×{reward.num}" : name;
    }

    /// <summary>
    /// Background and song unlocks are left out while the setting equals DISABLE_ALL; other kinds
    /// pass whatever it says.
    /// </summary>
    private static bool CanBeHad(RewardData reward) =>
        reward.rewardType is not (RewardType.UNLOCK_BACKGROUND or RewardType.UNLOCK_MUSIC_SONG)
        || GameConfig.CUSTOM_MAP_OR_SONG_ENABLE != GameConfig.DISABLE_ALL;
}
