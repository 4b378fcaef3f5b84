namespace Lanternfall.Game.Paper;

/// <summary>Somebody who plays, with the face and the frame that he wears.</summary>
/// <param name="Who">One of the cast.</param>
internal sealed record Player(
    string Name,
    string Who,
    int Level,
    int Cups,
    AvatarFrame? Frame = null
);
