using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Light rises in a sleeping lantern while the game loads. It starts shown, because the first scene loads behind it.
/// </summary>
internal static class SceneLoadingTemplate
{
    /// <summary>How high the sleeper floats over the middle of the screen: where the backdrop shines.</summary>
    private const float SleeperHeight = 196;

    private static readonly string[] Sleepers = ["wick", "bobbin", "posy"];

    private static readonly TextStyle Progress = new(
        100,
        SkiaSharp.SKColors.White,
        InterfaceFonts.Title,
        InterfaceFonts.Shine(LetterLight.Cheer)
    );

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.LoadingOrder);
        var column = UprightColumn.Add(root);
        column.Get<UprightColumn>()!.isWhole = true;
        var (bg, curtain) = AddBackground(column);
        var content = new GameObject("content", column.SafeArea());
        content.Add<Rectangle>().Fill();
        content.Add<ClipArea>();
        var loading = new SceneLoading { bg = bg, content = content };
        var scenery = new LoadingScenery
        {
            loading = loading,
            column = column.Get<UprightColumn>(),
            curtain = curtain,
        };
        SkyLanterns.Add(content);
        scenery.garland = LampChain.Add(content);
        AddSleeper(content, loading, scenery);
        scenery.town = TownByNight.Add(content);
        loading.loadingText = content
            .AddLabel("", Progress, Space.Width, 0.5f)
            .At(Anchor.Middle, 0, -121);
        (loading.loadingText.Wraps, loading.loadingText.SmallestSize) = (true, 30);
        ErrandPad.Add(content);
        loading.btnSkip = AddSkip(content, loading);
        root.Add(loading);
        root.Add(scenery);
    }

    private static (GameObject, Image) AddBackground(GameObject column)
    {
        var background = new GameObject("background", column) { SiblingIndex = 0 };
        background.Add<Rectangle>().Fill();
        // A wide scene is still there beside the column, with all that could be pressed.
        var presses = new Image { color = default, holdsPresses = true };
        new GameObject("presses", background).Add(presses).Rectangle.Fill(new(-2000, 0));
        // The picture is higher than the screen: its rest would trail behind the rising curtain.
        var cut = new GameObject("cut", background);
        cut.Add<ClipArea>().Rectangle.Fill();
        var picture = cut.AddLightBox();
        background
            .AddPiece("hem", new(0, Hem.Height), new Hem())
            .Across(Anchor.Bottom, 0, 0, -Hem.Height);
        return (background, picture);
    }

    /// <summary>Dark, with the lit picture over it, of which only the lower part is seen.</summary>
    private static void AddSleeper(GameObject content, SceneLoading loading, LoadingScenery scenery)
    {
        foreach (var sleeper in Sleepers)
        {
            loading.loadingSprites.Add(Find(sleeper, "dark"));
            scenery.lit.Add(Find(sleeper, "lit"));
            scenery.alight.Add(Find(sleeper, "alight"));
        }
        loading.loadingImage = content.AddPicture(default).At(Anchor.Middle, 0, SleeperHeight);
        loading.loadingImage.Sprite = loading.loadingSprites[0];
        loading.loadingImage.TakeOwnSize();
        var light = loading.loadingImage.GameObject.AddPicture(default);
        light.Rectangle.Fill();
        light.fillFrom = FillFrom.Bottom;
        scenery.light = light;

        Sprite Find(string sleeper, string state) =>
            content.World.Resources.Load<Sprite>($"pictures/loading/{sleeper}#{state}")!;
    }

    private static GameObject AddSkip(GameObject content, SceneLoading loading)
    {
        var skip = content.AddButton("Skip", new(180, Space.Button), Skin.Paper);
        skip.TakesBackKey().At(Anchor.Bottom, 0, 30);
        skip.Clicked.Bind(loading.OnClickSkip);
        skip.GameObject.SetActive(false);
        return skip.GameObject;
    }
}
