using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>How a player looks to the others.</summary>
public sealed class PlayerCard : PlayerInfoItem
{
    public string name = "";

    /// <summary>The avatar's place among the icons of the song catalogue; an own picture counts as the first one.</summary>
    public int avatarId;
    public string avatarIdText = "";
    public string frameId = "";
    public string favoriteCharacter = "";

    public static PlayerCard OfDevice()
    {
        var avatar = LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId();
        var icons = LevelController.ins?.Catalogue.Main?.CharacterIconDatas ?? [];
        return new PlayerCard
        {
            name = BaseUser.LocalName,
            avatarId = Math.Max(0, icons.ToList().FindIndex(icon => icon.iconId == avatar)),
            avatarIdText = avatar,
            frameId = LocalProgressStore.GetCurrentLocalFrameId(),
            favoriteCharacter = Player.FavoriteCharacter,
        };
    }
}
