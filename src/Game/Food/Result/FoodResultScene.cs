using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Food;

/// <summary>After a run. Every plate of the pile is a song that was won.</summary>
public static class FoodResultScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_FOOD_GAME_RESULT,
        Build,
        Prepare: world =>
        {
            world.Resources.Preload<AudioClip>(Theme);
            return SongReading.ReadResult(world);
        }
    );

    private const string Theme = "Audio/foodTheme";

    /// <summary>More would not fit into the kitchen.</summary>
    private const int MostPlates = 25;
    private static readonly Vector2 Card = new(Space.Width, 262);

    private static void Build(Scene scene)
    {
        LevelController.FindOrMake();
        Screens.AddCamera();
        int eaten = DataTransaction.Instance.totalDisk;
        var canvas = Screens.AddCanvas("ResultCanvas");
        var end = eaten > 0 ? Outcome.Win : Outcome.Loss;
        canvas.Add(new SeenBeside { topic = () => StageTopic.OfLastSong(end) });
        var screen = canvas.SafeArea();
        AddKitchen(screen, eaten);
        var popup = new GameObject("popup", screen);
        popup.SetActive(false);
        popup.Add<Rectangle>().Fill();
        var result = new FoodGameResultPopup { txtResult = AddBill(popup) };
        result.bgmPerfect =
            result.bgmNormal =
            result.bgmPoor =
                scene.World.Resources.Load<AudioClip>(Theme);
        var again = popup.AddMainButtonWithHome("Again", Icon.Replay, out var home);
        again.Clicked.Bind(result.OnClickBtnReplay);
        home.TakesBackKey().Clicked.Bind(result.OnClickBtnHome);
        (result.btnReplay, result.btnHome) = (again.GameObject, home.GameObject);
        popup.Add(result);
        new GameObject("Result").Add(new FoodGameResultController { gGameResult = popup });
    }

    private static void AddKitchen(GameObject screen, int eaten)
    {
        var wall = screen.AddPiece("wall", KitchenWall.Size, new KitchenWall());
        KitchenLook.FollowWindow(wall.At(Anchor.Top, 0, -24), KitchenPlan.Upright.Beyond);
        var singer = screen.AddDancer("wick", 2.2f).At(Anchor.Top, -104, 600);
        if (eaten > 0)
            singer.Cheer();
        else
            singer.GoOut();
        var table = screen.AddPiece("table", DinnerTable.Size, new DinnerTable());
        KitchenLook.FollowWindow(table.At(Anchor.Top, 0, 540), KitchenPlan.Upright.Beyond);
        var plates = new Plates(Math.Min(eaten, MostPlates));
        var pile = screen.AddPiece("pile", plates.Room, plates).At(Anchor.Top, 176, 648);
        pile.Rectangle.Pivot = Anchor.Bottom;
        pile.GameObject.Add(new Swaying { degrees = 1.5f });
    }

    private static Label AddBill(GameObject popup)
    {
        var card = popup.AddCard(Card).At(Anchor.Bottom, 0, MainButtons.Room);
        var line = Palette.Hex("#EBCFA6");
        card.AddPiece("line", new(3, 190), new Strip(new(line, line, line), 3)).At(Anchor.Middle);
        var lines = new GameObject("lines", card).Add(new Label());
        lines.GameObject.SetActive(false);
        var numbers = new GameObject("numbers", card);
        numbers.Add<Rectangle>().Fill();
        card.SettlesIn().SetActive(false);
        popup.Add(
            new FoodBill
            {
                lines = lines,
                card = card,
                numbers = numbers,
            }
        );
        return lines;
    }
}
