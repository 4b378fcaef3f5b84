/*
 * Shows the current player's character as lost, and chooses anew each time the component is
 * enabled. A character with a single picture is drawn by the Image, while a SkeletalCharacter is
 * replaced by a Dancer placed as a child.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>A picture of the player's character as it looks after a miss.</summary>
internal sealed class DarkLantern : Component
{
    private static readonly Vector2 Size = new(230, 270);

    public Image? picture;

    /// <summary>Whoever is made of many pictures comes himself.</summary>
    private Dancer? guest;

    public static Image Add(GameObject parent)
    {
        var picture = parent.AddPicture(Size);
        picture.GameObject.Add(new DarkLantern { picture = picture });
        return picture;
    }

    protected override void OnEnabled()
    {
        // Without a game, map or player, whatever was shown last stays.
        if (GameStatic.Game?.mapData?.CurrentMyPlayer is not { } player)
            return;
        // The guest of the last time goes first, or they would pile up with each enabling.
        guest?.GameObject.Destroy();
        guest = null;
        picture!.Sprite = player.PictureWhenOut ?? player.iconDie;
        picture.material = (player as CharacterGif)?.Unlit ?? Material.Plain;
        picture.IsEnabled = player is not SkeletalCharacter;
        if (picture.IsEnabled)
            return;
        guest = Dancer.Add(GameObject, player, 1);
        // Scales the dancer to the picture's height of 270: one that measures 540 from top to
        // bottom is halved.
        guest.Transform.LocalScale *= Size.Y / (guest.Above + guest.Below);
        guest.At(Anchor.Bottom, 0, guest.Below).GoOut();
    }
}
