namespace Lanternfall.Game.Profile;

/// <summary>What others can see of a player. Sent by name.</summary>
public enum PlayerInfoType
{
    TotalPP = 0,
    MaxPPOfSong = 1,
    FavoriteSong = 2,
    FavoriteCharacterBF = 3,
    FavoriteCharacterGF = 4,
}
