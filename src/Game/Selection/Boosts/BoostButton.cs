using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>Leads to the boosts, and burns while one waits for the next song.</summary>
internal sealed class BoostButton : Component
{
    /// <summary>For screens on which a song is chosen.</summary>
    public static Button AddTo(
        GameObject screen,
        float size = Space.IconButton,
        bool isSquare = false
    )
    {
        var button = screen.AddIconButton(Icon.Energy, Skin.Paper, size, isSquare);
        button.GameObject.Name = "Help for a song";
        button.GameObject.Add<BoostButton>();
        button.Means("Help for your next song");
        button.Clicked.Bind(() => BoostItemUI.Instance.Open());
        return button;
    }

    protected override void OnFrame() => Get<Button>()!.IsSelected = ActiveBoosts.IsAnyOn;
}
