using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Shooting;

/// <summary>What to light the notes with. The chosen one stands in the light; below it all of them wait in a strip.</summary>
internal static class WeaponsScreen
{
    private const float TableTop = 590;

    /// <summary>Adds a button that leads here beside the tabs of the songs.</summary>
    public static GameObject AddWayIn(GameObject line, MenuController controller)
    {
        var button = line.AddIconButton(Icon.Blaster, Skin.Berry, isSquare: true);
        button.Clicked.Bind(() => controller.OpenScreen(Build));
        return button.GameObject;
    }

    public static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Weapons");
        canvas.SetActive(false);
        canvas.AddLightBox();
        var screen = canvas.SafeArea();
        screen.AddPiece("table", new(330, 74), new RoundTable()).At(Anchor.Top, 0, TableTop);
        var shown = new GameObject("shown", screen).Add<Rectangle>();
        shown.Place(Anchor.Top, new(0, -TableTop + 400), new(400, 430));
        screen.Add(new Puffing());
        screen
            .AddHeading("Contraptions")
            .Clicked.Bind(() =>
                controller.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlayShotting))
            );
        screen.AddPurse(hasGems: false);
        var lists = new GameObject("lists", screen);
        // Nothing lies below the strip here.
        lists.Add<Rectangle>().Fill(new(0, -Navigation.Height, 0, 0));
        Wardrobe
            .AddStrip(
                lists,
                new WeaponSelect { tCharacterShow = shown.GameObject, isResetPosition = false }
            )
            .GameObject.SetActive(true);
        return canvas;
    }
}
