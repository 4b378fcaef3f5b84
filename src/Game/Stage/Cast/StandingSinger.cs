using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

internal static class StandingSinger
{
    /// <summary>A dancer is one picture: who is put together from many parts cannot be one.</summary>
    public static bool IsManyParts(this Dancer dancer) => dancer.singer is SkeletalCharacter;

    /// <summary>In a dancer's place, somebody who only sways.</summary>
    public static void AddStandingSinger(this GameObject spot, string who, float size)
    {
        var picture = spot.AddPicture(new Vector2(200, 190) * size, "characters/standing#" + who);
        picture.Rectangle.Pivot = Anchor.Bottom;
        picture.GameObject.Add(new Swaying { height = 4, degrees = 3 });
    }
}
