using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Something to win in a live event.</summary>
public interface IEventRewardItem
{
    string Title { get; }

    /// <summary>Empty for none.</summary>
    string IconUrl { get; }

    /// <summary>Where the icon is kept on the device.</summary>
    string IconCachePath { get; }

    /// <summary>How the player is told that it is his; none while its picture has yet to come.</summary>
    RewardPopupEntry? News { get; }

    void Claim(Action? onSuccess, Action? onFailed);
}

public abstract class EventRewardItem : IEventRewardItem
{
    public string Title { get; set; } = "";
    public string IconUrl { get; set; } = "";

    public abstract string IconCachePath { get; }
    public abstract RewardPopupEntry? News { get; }

    protected static Player Player => BattleGameConfiguration.Instance.Player;

    /// <summary>Without a server there is nobody to give it.</summary>
    public void Claim(Action? onSuccess, Action? onFailed)
    {
        if (ApplicationMonoServer.Instance?.Server is { } server)
            Claim(server, onSuccess, onFailed);
        else
            onFailed?.Invoke();
    }

    protected abstract void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed);
}

public sealed class EventCoinReward : EventRewardItem
{
    public EventCoinReward(int amount)
    {
        Amount = amount;
        Title = amount.ToString(CultureInfo.InvariantCulture);
    }

    public int Amount { get; }

    /// <summary>Coins have no icon of their own.</summary>
    public override string IconCachePath => throw new NotSupportedException();

    public override RewardPopupEntry News =>
        new()
        {
            rewardType = RewardType.GET_COIN,
            treasure = Amount,
            amountText = "x" + Amount,
            name = "Coins".Translated(),
        };

    protected override void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed) =>
        server.CheatCoin(
            new CheatCoinRequest
            {
                playerId = Player.playerId,
                coin = LocalProgressStore.GetPlayerCoin() + Amount,
            },
            answer =>
            {
                LocalProgressStore.SetPlayerCoin(answer.Coin);
                onSuccess?.Invoke();
            },
            onFailed
        );
}

public sealed class EventCharacterReward : EventRewardItem
{
    public EventCharacterReward(SongCharacter character)
    {
        CharacterId = character.characterId;
        Title = character.name;
        IconUrl = character.avatarUrl;
        IconCachePath = character.GetAvatarPath();
    }

    public string CharacterId { get; }

    public override string IconCachePath { get; }

    /// <summary>Of who comes with the game.</summary>
    public Sprite? OwnIcon =>
        World.Current.Resources.Load<Sprite>("characters/icons#" + CharacterId);

    public override RewardPopupEntry? News =>
        OwnIcon is { } face
            ? new()
            {
                icon = face,
                name = Title,
                guideText = SkinKinds.Singers.Single.Translated(),
                look = SkinKinds.Singers.Won(CharacterId),
            }
            : null;

    protected override void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed) =>
        SelectedCharacterResource.GiveToServer(server, CharacterId, Title, onSuccess, onFailed);
}

/// <summary>What an event that is over brings the player.</summary>
/// <param name="score">His points.</param>
/// <param name="rank">The place that is rewarded; 0 for who did not take part.</param>
public sealed record EventRewardResult(
    EventDataMaster eventMaster,
    int score,
    int rank,
    List<RewardData> rewards
)
{
    /// <summary>Singers and looks from the event's own catalogue.</summary>
    public List<EventReward> Singers { get; init; } = [];

    public bool HasRewards => rewards.Count + Singers.Count > 0;
}
