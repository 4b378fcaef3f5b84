using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// On the picture of a singer who isn't on this device yet: where the stage is beside the screen, it hangs there, as large as he
/// will stand.
/// </summary>
internal sealed class PortraitBeside : Component
{
    private const float Across = 860;

    private BesideCanvas stage = null!;
    private Image large = null!;

    protected override void OnWake()
    {
        stage = BesideCanvas.Make("portrait beside", larger: 1);
        // Behind whoever says something there.
        stage.Canvas.sortingOrder = -1;
        large = stage.GameObject.AddPicture(new(Across)).At(Anchor.Middle, 0, 62);
    }

    protected override void OnEnabled() => Follow();

    protected override void OnLateFrame() => Follow();

    protected override void OnDisabled() => stage.OrNone()?.GameObject.SetActive(false);

    protected override void OnDestroyed() => stage.OrNone()?.GameObject.Destroy();

    private void Follow()
    {
        var small = Get<Image>()!;
        bool isBeside = StageBeside.HasRoom(World) && BesideCanvas.HasPlace(World);
        stage.GameObject.SetActive(isBeside);
        large.Sprite = small.Sprite;
        small.color = small.color.WithAlpha(isBeside ? 0 : 1);
    }
}
