/*
 * Builds the object tree of the screen that follows a duel. Build makes the canvas, ties a
 * controller and a result component to each other, and lets AddCards and AddButtons fill the
 * result's fields. Both components join their objects only when these fields are set. The winner
 * label and the button row start switched off, and the result component switches them on one by
 * one when it is shown.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Duel;

/// <summary>The end of a duel. The players sit as they have played, so each card faces its own.</summary>
public static class DuelResultScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_TWO_BRAWLER_GAME_RESULT,
        Build,
        Prepare: SongReading.ReadResult
    );

    private static readonly TextStyle Shining = TextStyle.Title with
    {
        Size = 84,
        Look = InterfaceFonts.Shine(LetterLight.Cheer),
    };

    private static void Build(Scene scene)
    {
        LevelController.FindOrMake();
        Screens.AddCamera();
        var canvas = Screens.AddCanvas("ResultCanvas");
        canvas.Add(new SeenBeside { topic = () => StageTopic.OfLastSong(FindEnd()) });
        var light = canvas.AddPiece("light", default, new Versus());
        light.Rectangle.Fill(new(0, -200));
        light.GameObject.SiblingIndex = 0;
        var screen = canvas.SafeArea();
        Confetti.Add(screen, 1);
        var controller = new TwoBrawlerGameResultController();
        // The controller has to be in the result before AddButtons runs: the home button is bound
        // to one of its methods there, and null would throw.
        var result = new TwoBrawlerGameResult { controller = controller };
        AddCards(screen, result, scene.World.Input.Touches.AreFingers);
        result.middle = new GameObject("middle", screen);
        result.middle.Add<Rectangle>().SizeOffset = new(Space.Width, 200);
        // Empty for now, as the winner is put in when the result is shown.
        result.gameResult = result
            .middle.AddLabel("", Shining, Space.Width, 0.5f)
            .At(Anchor.Middle, 0, 52);
        result.gameResult.GameObject.Add(new Swaying { growth = 0.05f });
        result.gameResult.GameObject.SetActive(false);
        AddButtons(result.middle, result);
        controller.twoBrawlerGameResult = screen.Add(result);
        new GameObject("Result").Add(controller);
    }

    /// <summary>For the one who sings as the player does in other songs.</summary>
    private static Outcome FindEnd() =>
        DataTransaction.Instance.twoBrawlerGamePlay?.Result switch
        {
            DuelResult.FirstPlayerWin => Outcome.Win,
            DuelResult.SecondPlayerWin => Outcome.Loss,
            _ => Outcome.Draw,
        };

    private static void AddCards(GameObject screen, TwoBrawlerGameResult result, bool isFaceToFace)
    {
        // Decides who sits where. If the first player is lower, the second gets the upper card,
        // and the other way round, so the two never share a side.
        bool isFirstLower = PresentPlay.ins!.Start.IsFirstLower;
        result.firstPlayer = Add(CharacterType.Boyfriend, isUpper: !isFirstLower);
        result.secondPlayer = Add(CharacterType.Opponent, isUpper: isFirstLower);

        // Only the upper card can be turned, and only where fingers play: then its player is taken
        // to sit across the screen. Otherwise both cards stand upright.
        DuelCard Add(CharacterType role, bool isUpper) =>
            new(screen, LastSingers.Find(role), isUpper, isTurned: isUpper && isFaceToFace);
    }

    private static void AddButtons(GameObject screen, TwoBrawlerGameResult result)
    {
        var row = new GameObject("buttons", screen).Add<Rectangle>();
        row.SizeOffset = new(Space.Width, Space.MainButton);
        row.At(Anchor.Middle, 0, -62);
        result.buttonContainer = row.GameObject;
        var home = row.GameObject.AddIconButton(Icon.Home, Skin.Paper, 72).TakesBackKey();
        home.At(Anchor.Middle, -172).Clicked.Bind(result.controller.OnBtnHomeClick);
        result.btnReplay = AddAgain(Icon.Replay, result.OnClickBtnReplay);
        result.btnUnlockAndReplay = AddAgain(Icon.Ad, result.OnClickBtnUnlockAndReplay);
        result.buttonContainer.SetActive(false);

        // Both buttons made here take the same place in the row. That works because the result
        // switches on just one of them, by whether the song is unlocked.
        GameObject AddAgain(Icon icon, Action play)
        {
            var button = row.GameObject.AddButton(
                "Again",
                new(316, Space.MainButton),
                Skin.Amber,
                icon
            );
            button.At(Anchor.Middle, 40).Clicked.Bind(play);
            return button.GameObject;
        }
    }
}
