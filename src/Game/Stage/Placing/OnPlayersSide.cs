using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Made for a player at the right of the stage. Where somebody at the left sings for him, it is mirrored.</summary>
public sealed class OnPlayersSide : Component
{
    protected override void OnEnabled()
    {
        if (GameStatic.Game?.mapData?.myPlayer.OrNone() is not { } player)
            return;
        bool isLeft = player.GetFootPosition().X < Transform.Position.X;
        Transform.LocalScale = new(isLeft ? -1 : 1, 1);
    }
}
