namespace Lanternfall.Game.Paper;

/// <summary>What can be called across the stage during a battle. The names are those that travel to the other player.</summary>
internal enum Emoji
{
    Happy,
    Laughing,
    Love,
    Clown,
    Cool,
    Eyeglass,
    Confused,
    Surprise,
    Depression,
    Crying,
    Angry,
    Dislike,
}
