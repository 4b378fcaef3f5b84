using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

internal static class StandInLook
{
    /// <summary>Over everything, as adverts are.</summary>
    private const int Order = 1100;

    /// <summary>Over all that ends above it, and under what covers the whole screen.</summary>
    private const int BannerOrder = 950;
    private const float Width = 560;
    private const float BannerHeight = 60;
    private const float SillHeight = 9;

    public static void Define(World world)
    {
        Templates.Define(
            world,
            StandInAd.Path,
            root =>
                Build(root, "Skip")
                    .AddBadge("Advert", Skin.Violet, Icon.Ad)
                    .Hang(Anchor.TopLeft, Space.Edge, 30)
        );
        Templates.Define(world, StandInAd.VisitPath, root => Build(root, "Back"));
        Templates.Define(world, StandInBanner.Path, BuildBanner);
    }

    /// <returns>The screen that it has.</returns>
    private static GameObject Build(GameObject root, string wayOut)
    {
        root.BecomeCanvas(Order);
        root.Add<KeepsItsSize>();
        root.AddLightBox().holdsPresses = true;
        var screen = root.SafeArea();
        var ad = new StandInAd
        {
            skip = screen.AddButton(wayOut, new(130, Space.Button), Skin.Paper),
            progress = screen.AddBar(new(Width - 90, 20), Skin.Fire),
            countDown = screen.AddLabel("", TextStyle.Title with { Size = 34 }, 70, 1),
        };
        // Close works out from the time left whether the advert was watched, so a press before the
        // end earns nothing.
        ad.skip.TakesBackKey().At(Anchor.TopRight, Space.Edge, 22).Clicked.Bind(ad.Close);
        ad.progress.At(Anchor.Bottom, -40, 150);
        // Beside the bar: that is 560 - 90 = 470 wide and shifted 40 to the left, so it ends at
        // 195, and this sits at 250.
        ad.countDown.At(Anchor.Bottom, Width / 2 - 30, 138);
        var text = screen.AddParagraph("", TextStyle.Title with { Size = 36 }, Width, 0.5f);
        text.At(Anchor.Bottom, 0, 200);
        var stage = new GameObject("stage", screen);
        stage.Add<Rectangle>().Place(Anchor.Middle, new(0, -30), default);
        // The paragraph is empty until Commercial fills it in its first frame; a visit sets whom
        // it shows before that.
        stage.Add(new Commercial { text = text });
        root.Add(ad);
        return screen;
    }

    private static void BuildBanner(GameObject root)
    {
        root.BecomeCanvas(BannerOrder);
        var strip = BannerArea.AddGround(root, BannerHeight);
        strip.holdsPresses = true;
        var banner = new StandInBanner
        {
            strip = strip.Rectangle,
            group = strip.GameObject.Add<AlphaGroup>(),
            button = strip.GameObject.Add(new Button { IsForFingers = true }),
            neighbour = Neighbour.Add(strip.GameObject, BannerHeight, align: 0.5f),
        };
        strip
            .GameObject.AddPiece("sill", new(0, SillHeight), new Sill())
            .Across(Anchor.Bottom, 0, 0);
        // Hidden until Show. The banner itself goes on the root, since it switches the strip on
        // and off.
        strip.GameObject.SetActive(false);
        root.Add(banner);
    }

    /// <summary>Somebody from the street looks on from the edge of the stage, where there is one.</summary>
    internal static GameObject? AddListener(GameController game, string who, Action pressed)
    {
        // With null the banner has no listener yet, and tries again in its next frame while the
        // song is played.
        if (game.gameUI.OrNone() is not { cloth: not null } hud)
            return null;
        var stage = game.IsWide
            ? hud.GameObject.AddOverStage()
            : PlayingHud.AddStagePart(hud.GameObject, game.isNoteDownToUp);
        var button = new GameObject("listener", stage).Add(new Button { IsForFingers = true });
        button.Rectangle.SizeOffset = new(52);
        button.GameObject.AddAvatar(44, who).At(Anchor.Middle);
        button.At(Anchor.TopLeft, 14, 122).Clicked.Bind(pressed);
        // The whole stage part, not just the button, so that destroying it leaves nothing behind.
        return stage;
    }

    /// <summary>A badge hangs by its sheet, not by its words.</summary>
    private static void Hang(this Label badge, Vector2 anchor, float x, float y) =>
        badge.GameObject.Parent!.At(anchor, x, y);
}
