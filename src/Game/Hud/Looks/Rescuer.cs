using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Nell comes with a burning match. When she is the one who went out, only the match is there.</summary>
internal sealed class Rescuer : Component
{
    private const string Face = "characters/nell/nell#icon";

    private static readonly Vector2 Size = new(236, 256);

    /// <summary>Where her hand holds the match.</summary>
    private static readonly Vector2 Hand = new(106, 58);

    public Image? nell;

    public static Rectangle Add(GameObject screen)
    {
        var place = new GameObject("rescuer", screen).Add<Rectangle>();
        place.SizeOffset = Size;
        place.GameObject.Add(new Swaying { height = 5, degrees = 2 });
        var match = place.GameObject.AddPiece("match", new(64, 150), new Match());
        match.At(Anchor.Middle, Hand.X, Hand.Y);
        var nell = place.GameObject.AddPicture(Size, "pictures/rescue#nell");
        nell.At(Anchor.Middle);
        place.GameObject.Add(new Rescuer { nell = nell });
        return place;
    }

    protected override void OnEnabled()
    {
        var player = GameStatic.Game?.mapData?.CurrentMyPlayer;
        nell!.IsEnabled = player?.icon != World.Resources.Load<Sprite>(Face);
    }
}
