using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Singers and looks for the weeks of an event, as the event's own catalogue has them.</summary>
public sealed class EventData
{
    public string eventId = "";
    public string eventName = "";
    public List<EventReward> listEventReward = [];
    public List<EventWeekSetting> listWeekSetting = [];

    /// <summary>It lies beside the other events, or came as the newer catalogue that brought the event.</summary>
    public static SongData? FindCatalogue(string eventId) =>
        World.Current.Resources.Load<SongData>("events/" + eventId)
        ?? LevelController.ins?.Catalogue.Main;

    /// <summary>None for most events.</summary>
    public static EventData? Find(string eventId) =>
        FindCatalogue(eventId)?.eventData is { } own && own.eventId == eventId ? own : null;

    /// <param name="week">From 0.</param>
    public List<EventReward> GetWeekRewards(int week) =>
        listEventReward.FindAll(reward => reward.weekIndex == week);

    /// <summary>All of the week's rewards are saved together.</summary>
    /// <returns>Those that are new to the player.</returns>
    public List<EventReward> GrantWeekRewards(int week)
    {
        List<EventReward> won = [];
        World.Current.Preferences.SaveTogether(() =>
            won = GetWeekRewards(week).FindAll(reward => UnlockRewardCharacter(eventId, reward))
        );
        return won;
    }

    /// <summary>Whoever has won or bought it elsewhere gets coins.</summary>
    /// <returns>Whether it is new to the player.</returns>
    internal static bool UnlockRewardCharacter(string eventId, EventReward reward)
    {
        bool isNew = !LocalProgressStore.IsCharacterUnlocked(reward.Prefix, reward.rewardId);
        World.Current.Preferences.SetInt(reward.ReceivedKey(eventId), 1);
        LocalProgressStore.SetCharacterUnlock(reward.Prefix, reward.rewardId, 1);
        if (!isNew)
            RewardSystem.ins.GiveCoinsInstead();
        return isNew;
    }
}

public sealed class EventWeekSetting
{
    public int index;
    public string weekName = "";
    public GameDifficulty hardMode;
}

/// <summary>A singer or a look for a week of an event.</summary>
public sealed class EventReward
{
    public int weekIndex;

    /// <summary>1 for a partner, 2 for an opponent, 3 for notes.</summary>
    public int rewardType;
    public string rewardId = "";
    public string rewardName = "";
    public Sprite? rewardIcon;
    public int number = 1;

    /// <summary>Of the keys that say what is unlocked.</summary>
    public string Prefix =>
        rewardType switch
        {
            1 => CharacterSelect.CHARACTER_SELECT_ID_GF,
            2 => CharacterSelect.CHARACTER_SELECT_ID_OP,
            3 => CharacterSelect.CHARACTER_SELECT_ID_NOTE,
            _ => "",
        };

    /// <summary>What it is, in English; empty for a player's singer.</summary>
    public string Kind =>
        rewardType switch
        {
            1 => "GIRLFRIEND",
            2 => "OPPONENT",
            3 => "ARROW",
            _ => "",
        };

    internal RewardPopupEntry News =>
        new()
        {
            icon = rewardIcon,
            name = rewardName.Translated(),
            guideText = Kind.Translated(),
            look = Array.Find(SkinKinds.All, kind => kind.Prefix == Prefix)?.Won(rewardId),
        };

    public bool IsReceived(string eventId) =>
        World.Current.Preferences.GetInt(ReceivedKey(eventId)) > 0;

    internal string ReceivedKey(string eventId) => $"{eventId}_reward_{weekIndex}";
}
