/*
 * Builds the boost panel in code and defines it as the template from which BoostItemUI.Instance is
 * made. Build sets up the canvas, the layer and the sheet; AddBoosts then lays out four cards and
 * the speed slider, and AddWays the buttons to the looks. On the way they fill the fields of
 * BoostItemUI and BoostItem, which these need to run the panel. Heights are mostly counted from
 * the bottom of a page that is 520 high.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>A sheet that comes up over the songs.</summary>
internal static class BoostPanelLook
{
    /// <summary>Below the shop.</summary>
    private const int Order = 30;
    private const float Height = 520;
    /// <summary>
    /// The sheet is 520 + 160 = 680 high and set 160 lower: its top stays level with the page's,
    /// and the rest runs on past the lower edge.
    /// </summary>
    private const float Below = 160;
    private const float BoostHeight = 196;
    private const string Explanation = "What you choose helps you in the next song.";

    public static void Define(World world) => Templates.Define(world, BoostItemUI.Path, Build);

    private static void Build(GameObject root)
    {
        root.BecomeCanvas(Order);
        root.Add<KeepsItsSize>();
        var panel = new BoostItemUI();
        // BoostItemUI switches this layer on and off, so whatever should vanish with the panel has
        // to hang under it.
        var layer = panel.content = root.AddPopupLayer();
        root.Add<BannerArea>();
        var place = new GameObject("place", layer).Add<Rectangle>().Fill().GameObject;
        place.EndsAboveBanner();
        // It goes on below the neighbours' news.
        place
            .AddPiece(
                "sheet",
                new(664, Height + Below),
                new Sheet(Skin.Night, 60),
                holdsPresses: true
            )
            .At(Anchor.Bottom, 0, -Below);
        var page = new GameObject("page", place);
        page.Add<Rectangle>().Place(Anchor.Bottom, default, new(640, Height));
        // At 520 - 14 = 506, a little below the upper edge of the sheet, so that no gap shows
        // between them.
        page.AddVisitor("bobbin", 0.9f).At(Anchor.Bottom, 170, Height - 14);
        page.AddText("Help for a song", TextStyle.Title with { Size = 40 }, 380)
            .At(Anchor.BottomLeft, 32, Height - 76);
        AddBoosts(page, panel);
        AddWays(page, panel);
        // Added last, when content, the boost items and the click handlers are all in place.
        root.Add(panel);
    }

    private static void AddBoosts(GameObject page, BoostItemUI panel)
    {
        var row = new GameObject("boosts", page).Add(
            new Row { FillAcross = true, Spacing = new(12, 0) }
        );
        // The cards start at 520 - 296 = 224 and reach 224 + 196 = 420, which keeps them under the
        // title at 444.
        row.Transform.Rectangle!.Place(
            Anchor.Bottom,
            new(0, Height - 296),
            new(Space.Width, BoostHeight)
        );
        // The order of these calls is also the order in boostItems. The speed item is passed on at
        // once, because AddSpeed gives it a slider and an explanation.
        Add(BoostItemKind.Health, Icon.Heart, Skin.Berry);
        AddSpeed(page, Add(BoostItemKind.Speed, Icon.Speed, Skin.Leaf));
        Add(BoostItemKind.GhostTap, Icon.Touch, Skin.Sky);
        Add(BoostItemKind.LuckyStar, Icon.Star, Skin.Gold);

        BoostItem Add(BoostItemKind kind, Icon icon, Skin skin)
        {
            var item = AddBoost(row.GameObject, kind, icon, skin);
            panel.boostItems.Add(item);
            return item;
        }
    }

    private static BoostItem AddBoost(GameObject row, BoostItemKind kind, Icon icon, Skin skin)
    {
        var name = BoostItem.NameOf(kind);
        var boost = row.AddPressable(name, new(0, BoostHeight), Skin.Paper, 42);
        // The width given above is 0; with the same Grow on each card, the row shares its width
        // evenly among them.
        boost.Rectangle.Grow = 1;
        var card = boost.GameObject;
        card.AddRosette(icon, skin, 88).At(Anchor.Top, 0, 16);
        card.AddText(name, new(18, Palette.Ink), 126, 0.5f)
            .At(Anchor.Bottom, 0, 54)
            .MovesWithButton();
        var effect = AddEffect(card, kind);
        var left = card.AddCount();
        // The label sits inside a sign of its own, so its parent is what gets moved. The plus sign
        // below takes the same corner, and BoostItem holds both.
        left.GameObject.Parent!.At(Anchor.TopRight, -4, -6);
        var more = card.AddPiece("more", new(40), new RoundSign(Icon.Plus, Skin.Amber));
        var item = new BoostItem
        {
            boostType = kind,
            button = boost,
            txtInfo = effect,
            txtNum = left,
            more = more.At(Anchor.TopRight, -4, -6).GameObject,
        };
        // Bound only now, as the handler belongs to the item, and the item needs the finished
        // button first.
        boost.Clicked.Bind(item.OnBtnClick);
        return card.Add(item);
    }

    /// <summary>What it changes, and how much. A figure alone would read as how many the player has.</summary>
    private static Label AddEffect(GameObject card, BoostItemKind kind)
    {
        var foot = new GameObject("effect", card).Add(
            new Row { Align = new(0.5f), Spacing = new(6, 0) }
        );
        foot.Transform.Rectangle!.SizeOffset = new(130, 34);
        foot.At(Anchor.Bottom, 0, 15);
        foot.GameObject.AddText(EffectOf(kind), TextStyle.Remark).MovesWithButton();
        // The figure starts empty and goes to BoostItem as txtInfo; only the words beside it are
        // settled here.
        return foot.GameObject.AddLabel("", TextStyle.Figure with { Size = 24 }).MovesWithButton();
    }

    /// <summary>
    /// Speed is the default case, so a kind added later would also read as "Speed" until it gets a
    /// line here.
    /// </summary>
    private static string EffectOf(BoostItemKind kind) =>
        kind switch
        {
            BoostItemKind.Health => "Health",
            BoostItemKind.GhostTap => "Free presses",
            BoostItemKind.LuckyStar => "A surprise",
            _ => "Speed",
        };

    /// <summary>Only while that boost burns.</summary>
    private static void AddSpeed(GameObject page, BoostItem item)
    {
        // 520 - 354 = 166, between the "Looks" caption at 100 and the cards, which start at 224.
        const float bottom = Height - 354;
        // The slider's value isn't the rate itself: RateAt turns it into one, and WriteRate makes
        // the text from that.
        var speed = page.AddSlider(
            Space.Width - 60,
            value => BoostItem.WriteRate(BoostItem.RateAt(value))
        );
        speed.At(Anchor.BottomRight, Space.Edge, bottom);
        speed.GameObject.AddIcon(Icon.Speed, 38, Palette.AmberLight).At(Anchor.Left, -56);
        speed.Changed.Bind(_ => item.OnSliderValueChange());
        item.slider = speed;
        var words = TextStyle.Caption with { Size = 20 };
        // Stands at the same height as the slider. The item gets hold of both, so the one can give
        // way to the other.
        item.explanation = page.AddText(Explanation, words, Space.Width, 0.5f)
            .At(Anchor.Bottom, 0, bottom)
            .GameObject;
    }

    /// <summary>
    /// Pairs each kind of look with the panel method that passes on its list's name, so a new kind
    /// needs both an entry here and a method there.
    /// </summary>
    private static void AddWays(GameObject page, BoostItemUI panel)
    {
        page.AddText("Looks", TextStyle.Caption with { Size = 21 }).At(Anchor.BottomLeft, 32, 100);
        var row = new GameObject("looks", page).Add(
            new Row { Align = new(0.5f), Spacing = new(9, 0) }
        );
        row.Transform.Rectangle!.Place(Anchor.Bottom, new(0, 30), new(Space.Width, 56));
        Add(SkinKinds.Singers, panel.OnClickListBoyfriends);
        Add(SkinKinds.Stages, panel.OnClickListMaps);
        Add(SkinKinds.Songs, panel.OnClickListSongs);
        Add(SkinKinds.Notes, panel.OnClickListNotes);
        Add(SkinKinds.HealthBars, panel.OnClickListHealthBars);
        Add(SkinKinds.TouchEffects, panel.OnClickTouchEffectButton);
        Add(SkinKinds.ComboTexts, panel.OnClickComboTextButton);
        Add(SkinKinds.TurnTexts, panel.OnClickComboTextEachTurnButton);
        Add(SkinKinds.Countdowns, panel.OnClickCountDownButton);
        Add(SkinKinds.Pauses, panel.OnClickCustomPauseButton);

        void Add(SkinKind kind, Action open)
        {
            // A kind that is off gets no button, and the centred row closes up without a gap.
            if (kind.IsOn())
                row.GameObject.AddIconButton(kind.Icon, Skin.Paper, 51).Clicked.Bind(open);
        }
    }
}
