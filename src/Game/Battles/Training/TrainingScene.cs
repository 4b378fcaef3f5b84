/*
 * Defines the training scene and builds it from the free play list, with rows that start battles
 * against the computer. The search field and the difficulty button act on that list directly,
 * while the TrainingController fills it on its first frame and handles the way back.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Where one battles the computer, on any song and without a server.</summary>
public static class TrainingScene
{
    private const float SearchTop = 108;
    private const float ListTop = 184;
    /// <summary>
    /// Width of the difficulty button, also taken off the search field beside it so that the two do
    /// not overlap.
    /// </summary>
    private const float Difficulty = 146;

    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_LEVEL_SELECT,
        Build
    );

    private static void Build(Scene scene)
    {
        LevelController.FindOrMake().Play.SetMode(GameMode.Online);
        Screens.AddCamera();
        var canvas = Screens.AddCanvas("Training");
        canvas.AddNight();
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var songs = FreePlayScreen.AddList(screen, templates, ListTop);
        songs.gameMode = GameMode.Online;
        // Sets the row that carries BattleSongUI, through which a song of this list starts as a
        // battle.
        songs.songWithButtonPlayFullPrefab = templates.AddTrainingRow(new BattleSongUI());
        var training = new TrainingController { listSongController = songs };
        screen.AddHeading("Training").Clicked.Bind(training.OnBackButtonClicked);
        screen
            .AddSearch("Song or singer", Space.Width - Difficulty - Space.Gap)
            .Across(Anchor.Top, Space.Edge, Space.Edge + Difficulty + Space.Gap, SearchTop)
            .Changed.Bind(songs.OnSearchSong);
        // A new difficulty refreshes the visible rows without reloading the list.
        screen
            .AddDifficultyButton(Difficulty)
            .At(Anchor.TopRight, Space.Edge, SearchTop + 7)
            .onValueChanged = songs.scroller.RefreshVisible;
        new GameObject("Training").Add(training);
    }
}
