using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>Where an avatar comes from.</summary>
public enum PlayerAvatarKind
{
    /// <summary>A singer of the catalogue.</summary>
    Normal = 0,

    /// <summary>A picture that the player sent.</summary>
    Custom = 1,

    /// <summary>Not one yet: it opens the gallery.</summary>
    SelectCustom = 2,
}

/// <summary>An avatar to choose.</summary>
public sealed class PlayerAvatarData
{
    public string avatarId = "";
    public Sprite? sprite;

    /// <summary>It was the player's when the record was made.</summary>
    public bool isSelected;
    public PlayerAvatarKind kind;
    public ResourceUnlockType unlockType;

    /// <summary>In coins or gems.</summary>
    public int price;

    /// <summary>It was won, or the singer himself was.</summary>
    public bool IsOwned =>
        LocalProgressStore.IsAvatarUnlocked(avatarId) || SkinKinds.HasSinger(avatarId);

    /// <summary>Coins and gems have a price; all else keeps what it had.</summary>
    public void SetUnlockType(ResourceUnlockType type)
    {
        unlockType = type;
        if (type == ResourceUnlockType.BY_COIN)
            price = GameConfig.NUM_COIN_UNLOCK_AVATAR;
        else if (type == ResourceUnlockType.BY_GEM)
            price = GameConfig.NUM_GEM_UNLOCK_AVATAR;
    }
}

/// <summary>Those that stand beside each other.</summary>
public sealed class PlayerAvatarRowData
{
    public List<PlayerAvatarData> items = [];
}
