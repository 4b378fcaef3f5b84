using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Food;

/// <summary>Furnishes the kitchen and lays the table.</summary>
internal static class KitchenLook
{
    private const string Host = "wick";
    private const float HostSize = 1.9f;
    private const float BelowSign = 112;
    private const int Tempo = 116;

    /// <summary>From the player's feet to his mouth, for one as large as in a song.</summary>
    private const float MouthHeight = 62;

    public static void Add(FoodGameController game)
    {
        var canvas = Screens.AddCanvas("Kitchen", order: -1);
        var kitchen = new Kitchen { beat = canvas.Add(new BPMTick { bpm = Tempo }) };
        var window = new GameObject("window", canvas).Add<ClipArea>();
        window.GameObject.SiblingIndex = 0;
        kitchen.window = window.Rectangle.Fill();
        var room = new GameObject("room", window.GameObject);
        room.Add<Rectangle>().Fill();
        Furnish(room, kitchen);
        LayTable(room, kitchen, game);
        AddSigns(canvas.SafeArea(), kitchen, game);
        game.videoPlayerEnter = AddShade(window.GameObject, "enter");
        game.videoPlayerEndGame = AddShade(window.GameObject, "lights-out");
        game.videoPlayerEndGame.Add(new Fainting { singer = game.defaultPlayer.Get<Animator>()! });
        kitchen.playing = game.gameUI!.GameObject.Parent!;
        kitchen.music = canvas.World.Resources.Load<AudioClip>("Audio/foodTheme");
        canvas.Add(kitchen);
        kitchen.beat.Add(canvas);
        kitchen.Begin();
        game.kitchen = kitchen;
    }

    private static void Furnish(GameObject room, Kitchen kitchen)
    {
        kitchen.wall = room.AddPiece("wall", KitchenWall.Size, new KitchenWall()).At(Anchor.Top);
        FollowWindow(kitchen.wall);
        kitchen.fire = kitchen
            .wall.GameObject.AddPiece("fire", new(700), new OvenLight())
            .At(Anchor.Top, 0, 30);
    }

    /// <summary>Wide enough for any window, also when it is seen from further away.</summary>
    internal static void FollowWindow(Painting part)
    {
        const float beyond = 0.39f;
        (part.Rectangle.AnchorMin, part.Rectangle.AnchorMax) = (
            new(-beyond, 1),
            new(1 + beyond, 1)
        );
        part.Rectangle.SizeOffset = part.Rectangle.SizeOffset with { X = 0 };
    }

    private static void LayTable(GameObject room, Kitchen kitchen, FoodGameController game)
    {
        var host = room.AddDancer(Host, HostSize, kitchen.beat).At(Anchor.Top, 0, 624);
        kitchen.host = host;
        game.defaultPlayer = host.singer;
        var mouth = new GameObject("mouth", host.GameObject);
        mouth.Transform.LocalPosition = new(0, MouthHeight);
        kitchen.mouth = mouth.Transform;
        game.videoPlayerEat = AddEater(room);
        kitchen.table = room.AddPiece("table", DinnerTable.Size, new DinnerTable())
            .At(Anchor.Top, 0, 560);
        FollowWindow(kitchen.table);
        for (int place = 0; place < Kitchen.Dishes; place++)
            kitchen.disks.Add(AddDisk(room, kitchen, place));
        game.disks = kitchen.disks;
    }

    private static Disk AddDisk(GameObject room, Kitchen kitchen, int place)
    {
        var button = new GameObject("dish " + (place + 1), room).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = DishPiece.Size;
        button.Rectangle.Pivot = Anchor.Bottom;
        var owner = button.GameObject;
        owner.AddPiece("plate", DishPiece.Size, new Plate()).MovesWithButton();
        var food = owner.AddPicture(DishPiece.Size).MovesWithButton();
        food.GameObject.Name = "food";
        food.GameObject.Add<Steam>();
        food.GameObject.SetActive(false);
        var cover = owner.AddPiece("cover", DishPiece.Size, new Cover()).MovesWithButton();
        var disk = new Disk { diskUp = cover.GameObject, sprFood = food };
        button.Clicked.Bind(() => kitchen.Choose(disk));
        return owner.Add(disk);
    }

    private static void AddSigns(GameObject screen, Kitchen kitchen, FoodGameController game)
    {
        var rules =
            "Lift a cover and sing its song.\nAfter it there is something to eat!".Translated();
        var sign = screen.AddScoreSign(rules);
        game.RemoveScoreLine();
        game.gameUI!.textInfo = sign.GameObject.InChildren<Label>(includeInactive: true);
        game.gameUI.gButtonSkip!.At(Anchor.TopRight, Space.Edge, BelowSign);
        kitchen.signs = new GameObject("signs", screen);
        kitchen.signs.Add<Rectangle>().Fill();
        HungerBar.Add(kitchen.signs, game);
        var home = kitchen.signs.AddIconButton(Icon.Home, Skin.Paper).TakesBackKey();
        home.At(Anchor.BottomLeft, Space.Edge, Space.Edge).Clicked.Bind(game.GoToHome);
        var hand = kitchen.signs.AddPiece("hand", new(62), new RoundSign(Icon.Touch, Skin.Amber));
        hand.GameObject.Add(new Swaying { height = 8, growth = 0.12f });
        hand.GameObject.SetActive(false);
        kitchen.hand = hand.GameObject;
    }

    /// <summary>Night over the kitchen, which its animation makes lighter or darker.</summary>
    private static GameObject AddShade(GameObject window, string animation)
    {
        var shade = new GameObject(animation, window).Add(new Image { color = Palette.Night0 });
        shade.Rectangle.Fill();
        return Animate(shade.GameObject, animation);
    }

    /// <summary>The player with his mouth full.</summary>
    private static GameObject AddEater(GameObject room)
    {
        var show = new GameObject("eater", room);
        show.Add<Rectangle>().SizeOffset = default;
        show.At(Anchor.Top, 0, 624);
        var eater = show.AddDancer(Host, HostSize).At(Anchor.Middle);
        eater.GameObject.Add(new Munching { eater = eater.singer });
        return Animate(show, "eat");
    }

    private static GameObject Animate(GameObject show, string animation)
    {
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
