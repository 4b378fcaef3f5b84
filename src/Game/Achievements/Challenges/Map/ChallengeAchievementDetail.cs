/*
 * Shows the card of one challenge in a popup layer and starts the challenge from there. Add makes
 * the layer, and each Show destroys the previous card and builds a new one, sized by the number of
 * conditions and by whether there are modes to choose from. The tabs write the chosen mode into a
 * field, which the play button reads and hands to ChallengeStart.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>The card of one challenge: its conditions, the ways to play it, and the way in.</summary>
public sealed class ChallengeAchievementDetail : Component
{
    private const float Room = Space.Width - 2 * Space.Inset;
    private const float SongTop = 74;
    private const float ConditionsTop = 114;
    private const float ConditionHeight = 44;
    private const float TabsHeight = 70;

    private GameObject place = null!;
    private GameObject? card;

    /// <summary>The chosen way to play it.</summary>
    private GameMode way;

    /// <summary>A layer over the whole screen; a press beside the card closes it.</summary>
    public static ChallengeAchievementDetail Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var place = new GameObject("place", layer).Add<Rectangle>().Fill().GameObject;
        return layer.Add(new ChallengeAchievementDetail { place = place.EndsAboveBanner() });
    }

    public void Show(BaseChallenge challenge, ChallengeAchievement achievement)
    {
        card?.Destroy();
        // Only open modes are offered. Free play stands in when none is open, so modes[0] exists
        // and the play button has a mode to pass on.
        var modes = Array.FindAll(achievement.GameModes, ChallengeStart.IsOpen);
        if (modes.Length == 0)
            modes = [GameMode.FreePlay];
        way = modes[0];
        var conditions = ConditionInk.Read(achievement.Description).ToList();
        // Three conditions put the tabs at 114 + 3 * 44 + 8 = 254. With a single mode there are no
        // tabs, and their 70 are left out of the height.
        float tabsTop = ConditionsTop + conditions.Count * ConditionHeight + 8;
        float height = tabsTop + (modes.Length > 1 ? TabsHeight : 0) + Space.MainButton + 40;
        card = new GameObject("card", place);
        card.Add<Rectangle>().Fill();
        AddSinger(achievement, height);
        var sheet = card.AddCard(new(Space.Width, height)).At(Anchor.Bottom, 0, Space.Edge);
        sheet
            .AddLabel(achievement.Title, TextStyle.Headline, Room - 150)
            .At(Anchor.TopLeft, 26, 22);
        // Without a target song this line is missing, but the conditions still start at 114.
        if (achievement.songFilter.TargetSong is { } song)
            sheet
                .AddLabel($"{song.songName} · {song.singer}", TextStyle.Remark, Room)
                .At(Anchor.TopLeft, 26, SongTop);
        sheet.AddDifficulty((int)achievement.DifficultMode).At(Anchor.TopRight, 24, 30);
        for (int i = 0; i < conditions.Count; i++)
            AddCondition(sheet, ConditionsTop + i * ConditionHeight, conditions[i].Text);
        if (modes.Length > 1)
            AddModes(sheet, modes, tabsTop);
        AddPlay(sheet, challenge, achievement);
        // Closing only hides the layer; the card stays until the next Show destroys it.
        sheet
            .AddIconButton(Icon.Close, Skin.Paper, 52)
            .At(Anchor.TopRight, -8, -26)
            .Clicked.Bind(() => GameObject.SetActive(false));
        GameObject.SetActive(true);
    }

    private void AddSinger(ChallengeAchievement achievement, float height)
    {
        // Needs the card that Show has just made. The offset follows the sheet's height, so the
        // singer stands higher above a taller sheet.
        var portrait = card!.AddPortrait(230).At(Anchor.Bottom, 0, height + 40);
        portrait.Sprite = achievement.songFilter.Icon;
        portrait.GameObject.Add(new Swaying { height = 6, degrees = 2 });
    }

    private static void AddCondition(GameObject sheet, float y, string text)
    {
        sheet.AddIcon(Icon.Target, 30, Palette.Hex("#B0622E")).At(Anchor.TopLeft, 26, y);
        sheet.AddLabel(text, new(24, Palette.Ink), 500).At(Anchor.TopLeft, 68, y);
    }

    private void AddModes(GameObject sheet, GameMode[] modes, float top)
    {
        var names = Array.ConvertAll(modes, ChallengeStart.NameOf);
        var tabs = sheet.AddTabs(Room, names).At(Anchor.Top, 0, top);
        // Here place is the index of the chosen tab, not the field. The names keep the order of
        // the modes, so it fits both arrays.
        tabs.Changed.Add(place => way = modes[place]);
    }

    /// <summary>Who passed it by an advert pays with another one to try it again.</summary>
    private void AddPlay(
        GameObject sheet,
        BaseChallenge challenge,
        ChallengeAchievement achievement
    )
    {
        Icon icon = achievement.IsGotOverByAds(challenge.id) ? Icon.Ad : Icon.Play;
        // The handler reads the way at the press, not when the button is made, so the tab chosen
        // last counts; untouched tabs leave the first open mode.
        sheet
            .AddButton("Play", new(Room, Space.MainButton), Skin.Amber, icon)
            .At(Anchor.Bottom, 0, 26)
            .Clicked.Bind(() => ChallengeStart.Play(this, challenge, achievement, way));
    }
}
