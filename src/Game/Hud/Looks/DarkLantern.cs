using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>A picture of the player's character as it looks after a miss.</summary>
internal sealed class DarkLantern : Component
{
    private const string Miss = "MissNote0";
    private const float MissTime = 0.15f;

    public Image? picture;

    public static Image Add(GameObject parent)
    {
        var picture = parent.AddPicture(new(230, 270));
        picture.GameObject.Add(new DarkLantern { picture = picture });
        return picture;
    }

    protected override void OnEnabled()
    {
        if (GameStatic.Game?.mapData?.CurrentMyPlayer is { } player)
            picture!.Sprite = Find(player) ?? player.iconDie;
    }

    private static Engine.Drawing.Sprite? Find(Character player) =>
        player
            .animator?.Animation?.Clips.FirstOrDefault(clip =>
                clip.Name.EndsWith(Miss, StringComparison.Ordinal)
            )
            ?.PictureAt(MissTime);
}
