/*
 * Builds the banner places of the first screen and wires them to the controllers that fill them.
 * Add makes a small poster, a support poster, an older banner place, two full-screen layers and
 * the update popup, and hands the cloud ones to one CloudAdsBannerController. The cloud posters
 * start hidden. Manners then watches the two posters at the foot in each frame and moves the
 * invitation out of their way, so whoever opens or closes a poster need not tell it.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Home;

/// <summary>Where the server's banners appear on the first screen. Without any, none of this is seen.</summary>
internal static class HomeBanners
{
    /// <summary>Over the story that is told on the first screen.</summary>
    private const int Order = 3;

    /// <summary>Under the small ones.</summary>
    private const float Foot = 34;

    /// <summary>What is left of one beside the words.</summary>
    private const float SizeAside = 0.65f;

    private static readonly Vector2 Small = new(560, 150);
    private static readonly Vector2 Full = new(580, 330);

    public static void Add(GameObject screen, HomeController home, Rectangle invitation)
    {
        var canvas = Screens.AddCanvas("Banners", Order);
        canvas.Add<KeepsItsSize>();
        var small = AddPoster(screen, Small, home);
        var support = AddPoster(screen, new(400, 110), home);
        PlaceAtFoot(small.GameObject);
        support.At(Anchor.Top, 0, 8);
        var older = BannerPoster.AddPlace(screen, Small, "home-banner");
        PlaceAtFoot(older.gShow);
        // Only the two posters at the foot are watched; the support poster hangs at the top, away
        // from the words.
        invitation.GameObject.Add(new Manners(invitation, small.GameObject, older.gShow));
        AddFullPlace(canvas);
        new GameObject(nameof(GSRestAPI)).Add<GSRestAPI>();
        new GameObject("CloudAdsBannerController").Add(
            new CloudAdsBannerController
            {
                homeAdsBanner = small,
                supportAdsBanner = support,
                fullScreenAdsBanner = AddPoster(canvas.AddPopupLayer(), Full, home, true),
                forceUpdateBanner = AddForceUpdate(canvas),
            }
        );
    }

    /// <summary>In a wide window there is room beside the words in the middle.</summary>
    private static void PlaceAtFoot(GameObject poster)
    {
        // Upright, the poster sits in the middle and the words move above it. In landscape it goes
        // to the right corner at 0.65 of its size, so 560 by 150 is seen as 364 by about 98.
        // FindRoom counts on this same scale and edge.
        if (!IsWide(poster.World))
        {
            poster.At(Anchor.Bottom, 0, Foot);
            return;
        }
        poster.At(Anchor.BottomRight, Space.Edge, Foot);
        poster.Transform.LocalScale = new(SizeAside);
    }

    private static bool IsWide(World world) =>
        world.Screen.Orientation == ScreenOrientation.Landscape;

    private static void AddFullPlace(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var place = BannerPoster.AddPlace(canvas, Full, BannerAds.Fullscreen, layer);
        layer.Find("outside")!.Get<Button>()!.Clicked.Bind(place.Close);
    }

    /// <param name="isOver">What it lies on comes and goes with it.</param>
    private static CloudAdsBannerItemController AddPoster(
        GameObject parent,
        Vector2 size,
        HomeController home,
        bool isOver = false
    )
    {
        var (poster, background, sign, words) = BannerPoster.Add(parent, size);
        var owner = poster.GameObject;
        var view = new CloudAdsBannerItemController
        {
            backgroundLoader = AddLoader(background),
            iconLoader = AddLoader(sign),
            content = words,
            btnPrev = owner.AddIconButton(Icon.Left, Skin.Paper, 40).At(Anchor.TopRight, 22, 22),
            btnNext = owner.AddIconButton(Icon.Right, Skin.Paper, 40),
            onMatchedGameClicked = home.OnLoadFreePlayScene,
        };
        // The view takes the buttons when it is made, so its own handlers can only be bound
        // afterwards.
        view.btnNext.At(Anchor.BottomRight, 22, 22).Clicked.Bind(view.OnNext);
        view.btnPrev.Clicked.Bind(view.OnPrevious);
        poster.Clicked.Bind(view.OnClick);
        // A poster on a layer hides the whole layer, so that no empty layer stays over the screen;
        // any other hides just itself. The view sits on the object that is switched, and this one
        // is closed before the view joins it.
        var host = isOver ? parent : owner;
        host.SetActive(false);
        return host.Add(view);
    }

    private static ImageLoader AddLoader(Image image) =>
        image.GameObject.Add(new ImageLoader { image = image });

    private static ForceUpdateCloudBannerItemController AddForceUpdate(GameObject canvas)
    {
        const float room = 420 - 2 * Space.Inset;
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Gift, Skin.Leaf, 420);
        popup.AddText("New Version", TextStyle.Subject, room, 0.5f);
        // Both paragraphs start empty and are handed to the view. It has to exist before the
        // buttons below, which bind to its methods.
        var view = new ForceUpdateCloudBannerItemController
        {
            content = popup.AddParagraph("", new(21, Palette.Ink), room),
            backupDataId = popup.AddParagraph("", new(19, Palette.Ink), room),
        };
        popup.AddParagraph(
            "Your progress leaves this device. Type this code on the other one to get it back.",
            TextStyle.Remark,
            room
        );
        popup
            .AddButton("Update", Popups.Answer, Skin.Amber, Icon.Download)
            .Clicked.Bind(view.OnClick);
        popup
            .AddButton("Copy", Popups.Answer, Skin.Paper)
            .Clicked.Bind(view.OnCopyBackupDataButtonClicked);
        popup
            .AddButton("Later", Popups.Answer, Skin.Paper)
            .Clicked.Bind(() => layer.SetActive(false));
        return layer.Add(view);
    }

    /// <summary>The words that invite the player in make room for a poster at the foot of the screen.</summary>
    private sealed class Manners(Rectangle words, params GameObject[] posters) : Component
    {
        private const float Usual = 25;

        protected override void OnWake() => Place();

        protected override void OnFrame() => Place();

        private void Place()
        {
            // Read anew in each frame, as posters come and go by themselves. With no poster the
            // words stand in the middle at 25; beside one they keep that height but may shift and
            // shrink; above one they rise to 34 + 150 = 184.
            bool isFree = !Array.Exists(posters, poster => poster.IsActive);
            bool isBeside = !isFree && IsWide(World);
            var (aside, size) = isBeside ? FindRoom() : (0, 1);
            words.At(Anchor.Bottom, -aside, isFree || isBeside ? Usual : Foot + Small.Y);
            words.Transform.LocalScale = new(size);
        }

        /// <summary>In some languages the words would go on under the poster beside them.</summary>
        private (float Aside, float Size) FindRoom()
        {
            // Room is what the poster leaves after three edges: left of the words, between both,
            // and right of the poster. Positions count from the middle of the screen, so end is
            // where the words must stop. With a screen of 1280 and an edge of 20, room is 1280 -
            // 364 - 60 = 856 and end is 20 + 856 - 640 = 236. Words 560 wide keep size 1 and shift
            // left by 280 - 236 = 44. Words wider than the room shrink to fill it exactly.
            float screen = words.GameObject.Parent!.Transform.Rectangle!.Size.X;
            float room = screen - Small.X * SizeAside - 3 * Space.Edge;
            var label = words.GameObject.InChildren<Label>()!;
            float width = MathF.Min(label.PreferredWidth, words.Size.X);
            float size = MathF.Min(1, room / width);
            float end = Space.Edge + room - screen / 2;
            return (MathF.Max(0, width * size / 2 - end), size);
        }
    }
}
