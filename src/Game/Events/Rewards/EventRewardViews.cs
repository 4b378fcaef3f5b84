using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

internal static class EventRewardViews
{
    /// <summary>
    /// Coins with their number, or the face of a singer: whoever comes with the game has it there, others bring a picture.
    /// </summary>
    /// <param name="name">Where there is room to say who it is.</param>
    public static void AddReward(
        this GameObject row,
        IEventRewardItem reward,
        float across,
        Label? name = null
    )
    {
        if (reward is not EventCharacterReward { OwnIcon: var known })
        {
            var coins = row.AddPrize(Prize.Coins(reward.Title), across);
            coins.Add(new CoinRewardItem { txtTitle = coins.InChildren<Label>() }).Show(reward);
            return;
        }
        var tile = row.AddPrize(new("", null, Sprite: known), across);
        var singer = new CharacterRewardItem { txtTitle = name };
        if (reward.IconUrl.Length > 0)
        {
            var face = tile.AddPicture(new(across * 0.9f)).At(Anchor.Middle);
            singer.iconImageLoader = face.GameObject.Add(new ImageLoader { image = face });
        }
        tile.Add(singer).Show(reward);
    }
}
