using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Keeps a way to play closed until the player is far enough in the story. It decides when the screen opens.</summary>
public abstract class ModeLocker : Component
{
    public GameObject? lockIcon;
    public SomethingWentWrong? modeWarning;

    private static LevelController Level => LevelController.ins!;

    /// <summary>This week of the story has to be cleared, or its last one if that comes first.</summary>
    protected abstract int UnlockWeek { get; }

    public bool IsLocked => Level.Story.FindLastOpen(GameMode.StoryMode) <= GetUnlockWeek();

    public int GetUnlockWeek() => Math.Min(UnlockWeek, Level.Songs.LastWeekOrBanner);

    /// <summary>In the player's language; {0} is the name of the week.</summary>
    protected virtual string Warning => "Clear {0} in STORY MODE to unlock this mode".Translated();

    public virtual void OnLockedClick() =>
        modeWarning?.ShowWarning(string.Format(Warning, GetUnlockWeekTitle()));

    protected override void OnFirstFrame()
    {
        bool isLocked = IsLocked;
        lockIcon?.SetActive(isLocked);
        if (!isLocked || Get<Button>() is not { } button)
            return;
        button.Clicked.Clear();
        button.Clicked.Bound = [OnLockedClick];
        if (GameObject.InChildren<ButtonFace>() is not { } face)
            return;
        face.Skin = Skin.Unlit;
        face.GameObject.Children[0].Get<Graphic>()?.color = Skin.Unlit.Ink;
    }

    private string GetUnlockWeekTitle()
    {
        int week = GetUnlockWeek();
        var name = Level.Songs.GetWeekTitle(week);
        return name.Length > 0 ? name : "Week " + GameUtils.ToOrdinal(Math.Max(week, 1));
    }
}

public sealed class ChallengeModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.CHALLENGE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Hard mode with multi target, dare you to play.</color>".Translated();
}

/// <summary>For the story with rising notes.</summary>
public sealed class NodeUpModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.NODE_UP_MODE_UNLOCK_WEEk;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Music notes will move from bottom to top.</color>".Translated();
}
