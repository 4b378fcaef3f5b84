using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Builds what lies over the lanes and the stage, and hands it to the game's controller.</summary>
public static class PlayingHud
{
    /// <summary>How much of the window the stage has, above the lanes or, when notes rise, below them.</summary>
    private const float StageShare = 530 / 1920f;
    private const float Beyond = 6;

    /// <param name="hud">For ways to play that have one of their own.</param>
    public static void Add(GameController game, GameUI? hud = null)
    {
        var canvas = Screens.AddCanvas("Hud");
        GameObject.Build("hud", canvas, owner => Build(owner, canvas, game, hud ?? new GameUI()));
    }

    private static void Build(GameObject owner, GameObject canvas, GameController game, GameUI hud)
    {
        owner.Add<Rectangle>().Fill();
        hud.hudContainer = owner.Transform;
        var screen = game.IsWide ? canvas.SafeArea().AddOverLanes() : canvas.SafeArea();
        var front = game.IsWide ? owner.AddOverStage() : owner;
        var theatre = game.IsWide ? front : AddTheatre(owner, game.isNoteDownToUp);
        game.timeBar = LampTimeBar.Add(theatre);
        hud.textInfo = AddScoreLine(theatre, GameUI.TellsAllInOneLine);
        var cloth = front.AddPiece("cloth", new(0, Cloth.Height), new Cloth()).Rectangle;
        PlaceCloth(cloth, game);
        hud.cloth = cloth;
        game.healthBar = HealthLook.Add(front);
        PlaceCloth(game.healthBar.Transform.Rectangle!, game);
        var row = FootRow.Add(screen, game);
        var foot = game.IsWide ? WideFoot.Add(row, owner, game) : new WideFoot(row, row);
        hud.fcRatingIconController = RatingLook.Add(foot.Signs, game.isNoteDownToUp, foot.Aside);
        game.timeBar.txtTimeLeft = AddTimeLeft(foot.Signs, game.isNoteDownToUp, foot.Aside);
        hud.listStartGame =
        [
            game.timeBar.GameObject,
            hud.textInfo.GameObject,
            hud.fcRatingIconController.GameObject,
            game.healthBar.GameObject,
            NumberSign.AddScore(theatre, game),
            NumberSign.AddCombo(theatre, game),
        ];
        AddFrameRate(canvas, screen);
        CountdownLook.Add(screen, hud);
        if (LocalProgressStore.isDebugMode)
            DebugTimeBar.Add(screen, game.isNoteDownToUp);
        AddPause(foot.Pause, hud, game);
        hud.gGameOver = GameOverLook.Add(hud);
        hud.gReplayScreen = RevivalLook.Add(hud, isAuto: false);
        hud.gReplayAutoScreen = RevivalLook.Add(hud, isAuto: true);
        game.gameUI = owner.Add(hud);
        if (IsLesson)
            owner.Add<TutorialController>();
    }

    /// <summary>It opens the story. Whoever sings the song again for himself is left alone.</summary>
    private static bool IsLesson =>
        PresentPlay.ins is { } play
        && play.Song?.id == Song.TutorialId
        && (LocalProgressStore.isTutorialGame || play.Mode == GameMode.StoryMode);

    private static void AddPause(GameObject screen, GameUI hud, GameController game)
    {
        bool isAbove = game.isNoteDownToUp;
        var button = screen.AddIconButton(Icon.Pause, Skin.Amber).TakesBackKey();
        button.At(isAbove ? Anchor.Top : Anchor.Bottom, 0, isAbove ? 7 : 18);
        AddScreens(button, hud, game);
    }

    /// <summary>What opens over a song.</summary>
    /// <param name="button">Pauses it.</param>
    internal static void AddScreens(Button button, GameUI hud, GameController game)
    {
        bool isAbove = game.isNoteDownToUp;
        hud.buttonPause = button.GameObject;
        // Whoever still plays lanes when they mean nothing any more would choose it, and pause by his next Enter.
        button.IsForFingers = true;
        var over = Screens.AddCanvas("Screens", order: 10).SafeArea();
        hud.gButtonSkip = AddSkip(over, game).At(Anchor.TopRight, Space.Edge, Space.Edge);
        hud.gButtonSkipTutorial = AddSkip(over, "Skip tutorial", () => SkipLesson(game))
            .At(isAbove ? Anchor.TopRight : Anchor.BottomRight, Space.Edge, 20);
        bool isWide = over.World.Screen.Orientation == ScreenOrientation.Landscape;
        var pause = PauseLook.Usual.Add(over, isWide);
        var menu = hud.pauseScreen = pause.GameObject;
        button.Clicked.Bind(() => hud.OnPauseButtonClick(menu));
        On(menu, "Go on", () => hud.OnPauseScreenPlayButtonClick(menu));
        On(menu, "Again", pause.OnBtnReplayClick);
        On(menu, "Settings", () => SettingController.Open());
        On(menu, "Leave", hud.OnPauseScreenExitButtonClick);
    }

    private static void SkipLesson(GameController game)
    {
        LevelController.ins?.Story.CloseLesson();
        game.NextLevel();
    }

    /// <summary>Past what the stage shows before and after a song.</summary>
    internal static GameObject AddSkip(GameObject screen, GameController game)
    {
        var skip = AddSkip(screen, "Skip", game.SkipAnimation);
        var button = skip.Get<Button>()!.TakesBackKey();
        // An arrow pressed after the last note, or to turn a page, would choose it, and the next Enter skip the whole talk.
        button.IsForFingers = true;
        return skip;
    }

    private static GameObject AddSkip(GameObject screen, string name, Action skip)
    {
        var button = screen.AddButton("Skip", new(0, 50), Skin.Paper, Icon.Skip).FitsWords();
        button.GameObject.Name = name;
        button.Clicked.Bind(skip);
        button.GameObject.SetActive(false);
        return button.GameObject;
    }

    private static void On(GameObject screen, string button, Action action) =>
        screen
            .AllInChildren<Button>(includeInactive: true)
            .Find(one => one.GameObject.Name == button)!
            .Clicked.Bind(action);

    internal static GameObject AddTheatre(GameObject owner, bool isBelow)
    {
        var theatre = AddStagePart(owner, isBelow);
        StageWings.Add(theatre);
        return theatre;
    }

    /// <summary>The part of an upright window where the stage is seen.</summary>
    internal static GameObject AddStagePart(GameObject owner, bool isBelow)
    {
        var part = new GameObject("theatre", owner).Add<Rectangle>().Fill();
        if (isBelow)
            part.AnchorMax = new(1, StageShare);
        else
            part.AnchorMin = new(0, 1 - StageShare);
        return part.GameObject;
    }

    /// <summary>Notes come out from behind it, or pass under it.</summary>
    internal static void PlaceCloth(Rectangle cloth, GameController game)
    {
        if (game.IsWide)
        {
            (cloth.AnchorMin, cloth.AnchorMax) = (default, Anchor.BottomRight);
            cloth.Pivot = Anchor.Bottom;
            return;
        }
        bool isStageBelow = game.isNoteDownToUp;
        float border = isStageBelow ? StageShare : 1 - StageShare;
        (cloth.AnchorMin, cloth.AnchorMax) = (new(0, border), new(1, border));
        cloth.Pivot = isStageBelow ? Anchor.Bottom : Anchor.Top;
        cloth.AnchoredPosition = new(0, isStageBelow ? -Beyond : Beyond);
    }

    /// <summary>Where notes come out.</summary>
    /// <param name="height">Of the window, as is what comes back.</param>
    internal static float TopOfLanes(float height, bool isWide) =>
        isWide ? height : height * (1 - StageShare) + Beyond - Cloth.Height;

    /// <summary>Beside the pause button, opposite the rating.</summary>
    private static Label AddTimeLeft(GameObject screen, bool isAbove, float? aside)
    {
        var (edge, x, y) = isAbove ? (Anchor.Top, 160, 26) : (Anchor.Bottom, 205, 39);
        var time = screen
            .AddLabel("", TextStyle.Caption, width: 90, align: 0.5f)
            .At(edge, -(aside ?? x), y);
        if (isAbove && aside == null)
            time.Rectangle.PutBetweenKeys(0.25f);
        return time;
    }

    /// <summary>Leaves it as high as it is.</summary>
    /// <param name="border">Between two lanes, as a share of the width.</param>
    internal static void PutBetweenKeys(this Rectangle sign, float border)
    {
        sign.AnchorMin = sign.AnchorMax = sign.AnchorMin with { X = border };
        sign.AnchoredPosition = sign.AnchoredPosition with { X = 0 };
    }

    /// <summary>In the corner that no finger needs.</summary>
    private static void AddFrameRate(GameObject canvas, GameObject screen)
    {
        var text = screen.AddParagraph("", TextStyle.Caption, width: 200, align: 0);
        text.At(Anchor.BottomLeft, 12, 6);
        canvas.Add(new FpsCounter { _fpsText = text });
    }

    /// <summary>All that matters less than score and combo, between their signs and above the singers.</summary>
    /// <param name="isLong">There it would be too small to read, so it lies below them.</param>
    private static Label AddScoreLine(GameObject theatre, bool isLong)
    {
        const float padding = 10;
        float aside = isLong ? padding : NumberSign.Room + padding;
        var room = new GameObject("score", theatre);
        room.Add<Rectangle>().SizeOffset = new(0, 80);
        room.Across(Anchor.Top, aside, aside, isLong ? NumberSign.Foot : 27);
        return ScoreStrip.Add(room);
    }
}
