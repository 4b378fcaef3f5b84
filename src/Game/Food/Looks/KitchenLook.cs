/*
 * Builds the kitchen's scene and hands its parts to the Kitchen component and to the game's
 * controller. Add is the way in: it picks a KitchenPlan by the window's shape, then furnishes the
 * room, lays the table, and hangs up the signs and the shades. The steps share the one Kitchen
 * object and fill it as they go, so their order counts: the signs need the dishes, and the
 * fainting needs the player. Kitchen.Begin runs after all of them.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>Furnishes the kitchen and lays the table.</summary>
internal static class KitchenLook
{
    /// <summary>
    /// The player at the table and the eater are both made from this name, so that one can stand in
    /// for the other.
    /// </summary>
    private const string Host = "wick";
    private const float BelowSign = 112;
    /// <summary>
    /// In beats per minute. The player at the table dances to it, while the eater gets no beat.
    /// </summary>
    private const int Tempo = 116;

    /// <summary>Of the lanes, whose keys lift the covers too.</summary>
    private static readonly Icon[] Arrows = [Icon.Left, Icon.Down, Icon.Up, Icon.Right];

    /// <summary>From the player's feet to his mouth, for one as large as in a song.</summary>
    private const float MouthHeight = 62;

    /// <summary>
    /// Expects game.gameUI to be there already, with a parent, and to be a FoodGameUI if the window
    /// is wide. It writes the player, the dishes, the shades and the kitchen itself back into the
    /// game.
    /// </summary>
    public static void Add(FoodGameController game)
    {
        var canvas = Screens.AddCanvas("Kitchen", order: -1);
        var kitchen = new Kitchen
        {
            plan = game.IsWide ? KitchenPlan.Wide : KitchenPlan.Upright,
            beat = canvas.Add(new BPMTick { bpm = Tempo }),
        };
        // Wall and table are wider than the window, so something has to clip them. Index 0 puts
        // all this behind whatever else the canvas holds.
        var window = new GameObject("window", canvas).Add<ClipArea>();
        window.GameObject.SiblingIndex = 0;
        kitchen.window = window.Rectangle.Fill();
        var room = new GameObject("room", window.GameObject);
        kitchen.room = room.Add<Rectangle>().Fill();
        (kitchen.room.AnchorMin, kitchen.room.AnchorMax) = (Anchor.Bottom, Anchor.Top);
        Furnish(room, kitchen);
        LayTable(room, kitchen, game);
        AddSigns(canvas.SafeArea(), kitchen, game);
        game.videoPlayerEnter = AddShade(window.GameObject, "enter");
        game.videoPlayerEndGame = AddShade(window.GameObject, "lights-out");
        // Must come after LayTable, which sets defaultPlayer. The player needs an Animator of his
        // own.
        game.videoPlayerEndGame.Add(new Fainting { singer = game.defaultPlayer.Get<Animator>()! });
        kitchen.playing = game.gameUI!.GameObject.Parent!;
        kitchen.music = canvas.World.Resources.Load<AudioClip>("Audio/foodTheme");
        canvas.Add(kitchen);
        kitchen.beat.Add(canvas);
        // Comes when the fields above are filled and the component is on the canvas, since it
        // starts from what they hold.
        kitchen.Begin();
        game.kitchen = kitchen;
    }

    private static void Furnish(GameObject room, Kitchen kitchen)
    {
        kitchen.wall = room.AddPiece("wall", KitchenWall.Size, new KitchenWall()).At(Anchor.Top);
        FollowWindow(kitchen.wall, kitchen.plan.Beyond);
        // A child of the wall, so it moves and shrinks with it when the kitchen is seen from
        // further away.
        kitchen.fire = kitchen
            .wall.GameObject.AddPiece("fire", new(700), new OvenLight())
            .At(Anchor.Top, 0, 30);
    }

    /// <summary>Wide enough for any window, also when it is seen from further away.</summary>
    /// <param name="beyond">How far it goes on at both sides, as a share of the width.</param>
    internal static void FollowWindow(Painting part, float beyond)
    {
        (part.Rectangle.AnchorMin, part.Rectangle.AnchorMax) = (
            new(-beyond, 1),
            new(1 + beyond, 1)
        );
        // With no offset the anchors alone give the width, while the height stays. A beyond of
        // 0.39 makes 1 + 2 * 0.39 = 1.78 times the parent's width, and at the far size of 0.62
        // that is still 1.10, so no edge shows.
        part.Rectangle.SizeOffset = part.Rectangle.SizeOffset with { X = 0 };
    }

    /// <summary>
    /// The order of adding decides what covers what: the player and the eater come before the
    /// table, the place setting and the dishes after it.
    /// </summary>
    private static void LayTable(GameObject room, Kitchen kitchen, FoodGameController game)
    {
        var host = room.AddDancer(Host, 1, kitchen.beat);
        kitchen.plan.HostAtTable.Take(host.Transform.Rectangle!);
        kitchen.host = host;
        game.defaultPlayer = host.singer;
        var mouth = new GameObject("mouth", host.GameObject);
        // Counted in the player's own units, so it grows with him: at size 1.9 the mouth is 62 *
        // 1.9 = 117.8 above his feet, at 2.7 it is 167.4.
        mouth.Transform.LocalPosition = new(0, MouthHeight);
        kitchen.mouth = mouth.Transform;
        game.videoPlayerEat = AddEater(room, kitchen.plan);
        kitchen.table = room.AddPiece("table", DinnerTable.Size, new DinnerTable())
            .At(Anchor.Top, 0, 560);
        FollowWindow(kitchen.table, kitchen.plan.Beyond);
        // The upright plan has no spot for a plate, so nothing is laid there.
        if (kitchen.plan.Plate is { } before)
        {
            var setting = room.AddPiece("setting", PlaceSetting.Size, new PlaceSetting());
            before.Take(setting.Rectangle);
            kitchen.laid.Add(setting.GameObject);
        }
        // Goes in the order of the lanes, and the list must keep it: the arrow keys are matched to
        // the dishes by index.
        for (int place = 0; place < Kitchen.Dishes; place++)
            kitchen.disks.Add(AddDisk(room, kitchen, place));
        game.disks = kitchen.disks;
    }

    /// <summary>
    /// Stacks plate, food and cover in that order, so that the cover hides the food. All three move
    /// with the button. The dish gets no position here, only its size and pivot.
    /// </summary>
    private static Disk AddDisk(GameObject room, Kitchen kitchen, int place)
    {
        var button = new GameObject("dish " + (place + 1), room).Add<Button>().Sounding();
        // Lanes choose dishes too, and whoever still plays them when he has lost would put the ring on one.
        button.IsForFingers = true;
        button.Rectangle.SizeOffset = DishPiece.Size;
        // Scaling then leaves the lower edge where it is, so a dish grows upwards from the table.
        button.Rectangle.Pivot = Anchor.Bottom;
        var owner = button.GameObject;
        owner.AddPiece("plate", DishPiece.Size, new Plate()).MovesWithButton();
        var food = owner.AddPicture(DishPiece.Size).MovesWithButton();
        food.GameObject.Name = "food";
        food.GameObject.Add<Steam>();
        food.GameObject.SetActive(false);
        var cover = owner.AddPiece("cover", DishPiece.Size, new Cover()).MovesWithButton();
        var disk = new Disk { diskUp = cover.GameObject, sprFood = food };
        // Each call has its own disk, so every button chooses the dish that it belongs to.
        button.Clicked.Bind(() => kitchen.Choose(disk));
        return owner.Add(disk);
    }

    private static void AddSigns(GameObject screen, Kitchen kitchen, FoodGameController game)
    {
        // Made before the branch, because both layouts hang their signs on it. The hand follows
        // last, to lie over them.
        kitchen.signs = new GameObject("signs", screen);
        kitchen.signs.Add<Rectangle>().Fill();
        var rules =
            "Lift a cover and sing its song.\nAfter it there is something to eat!".Translated();
        if (game.IsWide)
            AddSignsAside(kitchen, game, rules);
        else
            AddSignsAbove(screen, kitchen, game, rules);
        var hand = kitchen.signs.AddPiece("hand", new(62), new RoundSign(Icon.Touch, Skin.Amber));
        hand.GameObject.Add(new Swaying { height = 8, growth = 0.12f });
        hand.GameObject.SetActive(false);
        kitchen.hand = hand.GameObject;
    }

    /// <summary>The one with the score stays for the song.</summary>
    private static void AddSignsAbove(
        GameObject screen,
        Kitchen kitchen,
        FoodGameController game,
        string rules
    )
    {
        game.RemoveScoreLine();
        // Hangs on the screen and not on kitchen.signs, so hiding those leaves it in view.
        game.gameUI!.textInfo = LabelOf(screen.AddScoreSign(rules));
        game.gameUI.gButtonSkip!.At(Anchor.TopRight, Space.Edge, BelowSign);
        HungerBar.Add(kitchen.signs, game);
        AddPause(kitchen.signs, game.gameUI);
    }

    /// <summary>Over the dishes. A song has signs of its own.</summary>
    private static void AddSignsAside(Kitchen kitchen, FoodGameController game, string rules)
    {
        const float larger = 1.35f;
        var front = kitchen.signs.AddLarger(larger);
        var overDishes = front.AddUpright("over dishes", 0.34f, 0.64f);
        ((FoodGameUI)game.gameUI!).tableInfo = LabelOf(overDishes.AddScoreSign(rules));
        HungerBar.Add(overDishes, game);
        AddPause(front, game.gameUI);
        // Zip pairs by index and stops at the shorter list. Each cap is a child of its dish and
        // goes where that goes, and it joins the place setting in laid.
        foreach (var (disk, arrow) in kitchen.disks.Zip(Arrows))
            kitchen.laid.Add(
                disk.GameObject.AddKeyCap(arrow, 40).At(Anchor.Bottom, 0, -36).GameObject
            );
    }

    /// <summary>
    /// Looks among inactive children too, so a sign that is still hidden gives its label. A sign
    /// without one would yield null.
    /// </summary>
    private static Label LabelOf(Painting sign) =>
        sign.GameObject.InChildren<Label>(includeInactive: true)!;

    /// <summary>
    /// The pause screen is looked up at the click and not now, so it may be set after the button is
    /// made.
    /// </summary>
    private static void AddPause(GameObject signs, GameUI hud)
    {
        var pause = signs.AddIconButton(Icon.Pause, Skin.Amber).TakesBackKey();
        pause
            .At(Anchor.BottomLeft, Space.Edge, Space.Edge)
            .Clicked.Bind(() => hud.OnPauseButtonClick(hud.pauseScreen!));
    }

    /// <summary>Night over the kitchen, which its animation makes lighter or darker.</summary>
    private static GameObject AddShade(GameObject window, string animation)
    {
        // One word names both the object and its animation: "enter" loads "food/enter".
        var shade = new GameObject(animation, window).Add(new Image { color = Palette.Night0 });
        shade.Rectangle.Fill();
        return Animate(shade.GameObject, animation);
    }

    /// <summary>The player with his mouth full.</summary>
    private static GameObject AddEater(GameObject room, KitchenPlan plan)
    {
        // The outer object has the place and the "eat" animation, and the dancer inside keeps an
        // Animator for his poses, so the two don't fight over one. Without a size of its own, its
        // middle is the spot itself.
        var show = new GameObject("eater", room);
        show.Add<Rectangle>().SizeOffset = default;
        plan.HostAtTable.Take(show.Transform.Rectangle!);
        var eater = show.AddDancer(Host, 1).At(Anchor.Middle);
        eater.GameObject.Add(new Munching { eater = eater.singer });
        return Animate(show, "eat");
    }

    private static GameObject Animate(GameObject show, string animation)
    {
        // Switched off before the Animator is added, so the animation waits until somebody
        // switches the object on.
        show.SetActive(false);
        show.Add(
            new Animator
            {
                Animation = show.World.Resources.Load<AnimationSet>("food/" + animation),
            }
        );
        return show;
    }
}
