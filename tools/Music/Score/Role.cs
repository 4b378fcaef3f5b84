namespace Lanternfall.Music.Score;

/// <summary>
/// Where a singer stands. A rival sings beside the opponent, a partner beside the player. The girlfriend is a friend
/// while she accompanies and a soloist while the player has to hit her notes.
/// </summary>
public enum Role
{
    Opponent,
    Player,
    Friend,
    Rival,
    Partner,
    Soloist,
}

public static class Roles
{
    public static bool IsCharted(this Role role) => role != Role.Friend;

    public static bool IsHitByPlayer(this Role role) =>
        role is Role.Player or Role.Partner or Role.Soloist;

    /// <summary>Such notes are tagged, so that the stage knows which of two singers moves.</summary>
    public static bool IsSecond(this Role role) => role is Role.Rival or Role.Partner;
}
