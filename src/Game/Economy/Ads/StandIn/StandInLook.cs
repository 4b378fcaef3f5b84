using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

internal static class StandInLook
{
    /// <summary>Over everything, as adverts are.</summary>
    private const int Order = 1100;
    private const float Width = 560;
    private const float BannerHeight = 100;

    public static void Define(World world)
    {
        Templates.Define(world, StandInAd.Path, Build);
        Templates.Define(world, StandInBanner.Path, BuildBanner);
    }

    private static void Build(GameObject root)
    {
        root.BecomeCanvas(Order);
        root.Add<KeepsItsSize>();
        root.AddLightBox().holdsPresses = true;
        var screen = root.SafeArea();
        screen.AddBadge("Advert", Skin.Violet, Icon.Ad).Hang(Anchor.TopLeft, Space.Edge, 30);
        var ad = new StandInAd
        {
            skip = screen.AddButton("Skip", new(130, Space.Button), Skin.Paper),
            progress = screen.AddBar(new(Width - 90, 20), Skin.Fire),
            countDown = screen.AddLabel("", TextStyle.Title with { Size = 34 }, 70, 1),
        };
        ad.skip.TakesBackKey().At(Anchor.TopRight, Space.Edge, 22).Clicked.Bind(ad.Close);
        ad.progress.At(Anchor.Bottom, -40, 150);
        ad.countDown.At(Anchor.Bottom, Width / 2 - 30, 138);
        var text = screen.AddLabel("", TextStyle.Title with { Size = 36 }, Width, 0.5f);
        text.At(Anchor.Bottom, 0, 200);
        var stage = new GameObject("stage", screen);
        stage.Add<Rectangle>().Place(Anchor.Middle, new(0, -30), default);
        stage.Add(new Commercial { text = text });
        root.Add(ad);
    }

    private static void BuildBanner(GameObject root)
    {
        root.BecomeCanvas(Order - 1);
        var strip = root.AddPiece("banner", default, new Hole(Ground.Night, 0), holdsPresses: true);
        strip.Rectangle.AnchorMin = default;
        strip.Rectangle.AnchorMax = new(1, 0);
        strip.Rectangle.Pivot = new(0.5f, 0);
        strip.Rectangle.SizeOffset = new(0, BannerHeight);
        strip.GameObject.AddBadge("Advert", Skin.Violet, Icon.Ad).Hang(Anchor.Middle, 0, 0);
        var button = strip.GameObject.Add<Button>();
        strip.GameObject.SetActive(false);
        root.Add(new StandInBanner { strip = strip.Rectangle, button = button });
    }

    /// <summary>A badge hangs by its sheet, not by its words.</summary>
    private static void Hang(this Label badge, Vector2 anchor, float x, float y) =>
        badge.GameObject.Parent!.At(anchor, x, y);
}
