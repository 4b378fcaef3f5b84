namespace Lanternfall.Game.Profile;

/// <summary>Names and numbers are part of what is stored.</summary>
public enum BoostItemKind
{
    Health = 0,
    SpeedDown = 1,
    SpeedUp = 2,
    GhostTap = 3,
    LuckyStar = 4,
    Speed = 5,
}
