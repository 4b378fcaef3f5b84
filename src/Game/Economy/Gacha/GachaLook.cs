/*
 * Builds the objects of the usual gacha popup and hands them to a GachaPopup. Build makes the
 * popup before the parts, because each helper fills in some of its fields or binds presses to its
 * methods. The popup joins root only when all of that is done, beside the canvas that it later
 * switches on and off as its content. Texts and pictures that depend on the box stay empty here,
 * until the popup's Initialize and UpdateInfo fill them in.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>A lantern full of surprises, in a ring of all that may be in it.</summary>
internal static class GachaLook
{
    /// <summary>To be read early: they must not be late.</summary>
    public static readonly string[] Sounds =
    [
        "Audio/gachaDraw",
        "Audio/gachaReveal",
        "Audio/gachaRare",
    ];

    private const int Order = 3;
    private const int Slots = 10;
    /// <summary>
    /// From the wheel's middle to that of a slot. With ten slots, neighbours are 2 × 246 × sin 18°,
    /// about 152, apart, which leaves room for slots 110 wide. They reach out to 246 + 55 = 301,
    /// within the wheel's half width of 320.
    /// </summary>
    private const float Ring = 246;
    /// <summary>
    /// The wheel hangs by its top edge, so half its height is taken off: -482 + 320 puts that edge
    /// 162 below the top of the screen, and the middle at 482.
    /// </summary>
    private const float Middle = 482;
    private const float SlotSize = 110;
    /// <summary>
    /// Leaves a rim of 8 of the paper on each side of the tile.
    /// </summary>
    private const float TileSize = SlotSize - 16;

    /// <summary>Below what is explained: who lacks items is told so there.</summary>
    private const float RoomForToast = 72;

    public static void Build(GameObject root)
    {
        var canvas = Screens.AddCanvas("screen", Order, root);
        canvas.AddLightBox().holdsPresses = true;
        var screen = canvas.SafeArea();
        var popup = new GachaPopup
        {
            content = canvas,
            drawSoundEff = root.World.Resources.Load<AudioClip>("Audio/gachaDraw"),
            rareSound = root.World.Resources.Load<AudioClip>("Audio/gachaRare"),
        };
        screen.AddHeading("Gacha", 350).Clicked.Bind(popup.Close);
        AddWheel(screen, popup);
        AddStock(screen, popup);
        AddFoot(screen, popup);
        popup.probabilityPopup = ProbabilityLook.Add(canvas);
        // Hidden until Open. Prepare can fill it in before that.
        canvas.SetActive(false);
        root.Add(popup);
    }

    private static void AddWheel(GameObject screen, GachaPopup popup)
    {
        var wheel = new GameObject("wheel", screen);
        wheel.Add<Rectangle>().Place(Anchor.Top, new(0, -Middle + 320), new(640));
        wheel.AddPiece("light", new(620), new Halo(Palette.Amber)).At(Anchor.Middle);
        // Two objects for two motions: the hook sways all the time, while a draw shakes the
        // rotation of the lantern in it. On one object they would both turn the same transform.
        var hook = new GameObject("hook", wheel);
        hook.Add<Rectangle>().SizeOffset = new(250);
        hook.Add(new Swaying { height = 5, degrees = 4 });
        popup.lantern = hook.AddPiece("lantern", new(250), new GachaLantern(Skin.Berry)).GameObject;
        // Slot 0 is at the top, slot 1 at about (145, 199), and so on clockwise. The spin steps
        // through listRewardUI by index, so the order of adding is the way the light runs.
        for (int i = 0; i < Slots; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Slots);
            var slot = AddSlot(wheel);
            slot.Transform.Rectangle!.AnchoredPosition = new Vector2(sin, cos) * Ring;
            popup.listRewardUI.Add(slot);
        }
    }

    private static GachaRewardItemUI AddSlot(GameObject wheel)
    {
        var slot = wheel.AddPiece("slot", new(SlotSize), new Sheet(Skin.Paper, 42)).GameObject;
        // Comes before the paper and so lies under it. Of the gold frame, 124 wide, only 7 show on
        // each side of the 110 of the paper. It starts with an alpha of 0, so no slot is lit
        // before the first draw.
        var lit = new GameObject("lit", slot);
        lit.Add<Rectangle>().SizeOffset = default;
        lit.AddPiece("glow", new(SlotSize * 2), new Halo(Palette.Glow, 1));
        lit.AddPiece("frame", new(SlotSize + 14), new Sheet(Skin.Gold, 52, Lift: 0));
        // The slot's own sheet is painted before its children and would be covered by the light,
        // so the paper is laid once more on top.
        slot.AddPiece("paper", new(SlotSize), new Sheet(Skin.Paper, 42, Lift: 0));
        var white = new Skin(SKColors.White, Palette.Hex("#D5DCEC"), SKColors.White);
        var tile = slot.AddPiece("tile", new(TileSize), new Sheet(white, 42, Lift: 4));
        return slot.Add(
            new GachaRewardItemUI
            {
                selected = lit.Add(new AlphaGroup { alpha = 0 }),
                background = tile,
                backgroundImg = slot.AddPicture(new(TileSize)).At(Anchor.Middle),
                icon = slot.AddPicture(new(TileSize * 0.76f)).At(Anchor.Middle, 0, 8),
                question = slot.AddLabel("?", TextStyle.Title with { Size = 38 }, 30, 0.5f)
                    .At(Anchor.TopRight, 4, 4),
                numText = slot.AddLabel("", TextStyle.Title with { Size = 24 }, TileSize, 0.5f)
                    .At(Anchor.Bottom, 0, 8),
            }
        );
    }

    private static void AddStock(GameObject screen, GachaPopup popup)
    {
        const float height = 38;
        var panel = screen.AddPiece("stock", new(118, height), new Sheet(Skin.Paper, height, 7));
        var stock = panel.At(Anchor.TopRight, Space.Edge, 37).GameObject;
        // The picture ends at 6 + 34 = 40. The number starts at 44 and has 66, up to 110 of the
        // panel's 118.
        popup.iconItemInfo = stock.AddPicture(new(34)).At(Anchor.Left, 6);
        popup.numPlayerItemText = stock.AddLabel("", new(20, Palette.Ink), 66).At(Anchor.Left, 44);
        // Stands 17 below the stock panel, which ends at 37 + 38 = 75.
        var chances = screen.AddIconButton(Icon.Info, Skin.Paper, 44);
        chances.At(Anchor.TopRight, Space.Edge, 92).Clicked.Bind(popup.ShowProbabilities);
    }

    private static void AddFoot(GameObject screen, GachaPopup popup)
    {
        var words = TextStyle.OnGlow with { Size = 21 };
        popup.descriptionText = screen
            .AddParagraph("", words, 500)
            .At(Anchor.Bottom, 0, MainButtons.Room + RoomForToast);
        var size = new Vector2(Space.Width, Space.MainButton);
        // Added before the button, to glow from behind it at the same place and size. UpdateInfo
        // hides it while the player can't pay.
        var call = screen.AddPiece("call", size, new Halo(Palette.Amber));
        call.At(Anchor.Bottom, 0, MainButtons.Foot).GameObject.Add(new Swaying { growth = 0.08f });
        popup.buttonDrawEffect = call.GameObject;
        var button = screen.AddPressable("Draw", size, Skin.Amber);
        button.At(Anchor.Bottom, 0, MainButtons.Foot).Clicked.Bind(popup.DrawGacha);
        popup.mainButton = button.GameObject.Add<MainButton>();
        // Reads as the word, the item's picture and the price, such as "x5", in the order in which
        // they are added.
        var content = button.AddContent(size);
        var style = new TextStyle(size.Y * Buttons.TextShare, Skin.Amber.Ink);
        content.AddText("Draw", style).MovesWithButton();
        popup.iconItemInButton = content.AddPicture(new(56)).MovesWithButton(fades: true);
        popup.numItemPerRoundText = content.AddLabel("", style).MovesWithButton();
        // Sits on the whole button, so the word, the picture and the price turn pale together. The
        // button can still be pressed then, and DrawGacha tells the player what is missing.
        popup.buttonDrawImg = button.GameObject.Add<AlphaGroup>();
    }
}
