/*
 * Defines the lobby scene: what is loaded beforehand, and how its screens are built and joined.
 * The BattleController is the hub, and the screens are built around it, each handed those made
 * earlier that it needs. The order in Build therefore follows these dependencies and cannot be
 * shuffled freely.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Where players find somebody to battle against.</summary>
public static class LobbyScene
{
    /// <summary>Who dances there as long as the player has chosen nobody else.</summary>
    public const string Boyfriend = "wick";

    /// <inheritdoc cref="Boyfriend"/>
    public const string Girlfriend = "nell";

    /// <summary>
    /// A beat lasts 60 / 126, about 0.48 seconds. The stage's dancers follow it, so it has to fit
    /// the theme that is preloaded below.
    /// </summary>
    private const int ThemeTempo = 126;

    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_BATTLE,
        Build,
        Prepare: world =>
        {
            world.Resources.Preload<AudioClip>("Audio/" + BattleController.Theme);
            world.Resources.Preload<SpriteSheet>("characters/icons");
            // Places of the stage, and the night behind all boards.
            world.Resources.Preload<Sprite>([.. WeekPlaces.Pictures, "pictures/backdrops/night"]);
            // Both usual dancers are needed whomever the player has chosen, for they dance until
            // the chosen ones have come.
            Dancer.Preload(world, Boyfriend);
            Dancer.Preload(world, Girlfriend);
            return world.Resources.FinishPreloading();
        }
    );

    private static void Build(Scene scene)
    {
        // The living stage has a camera of its own.
        Screens.AddCamera().layerMask = 0;
        var beat = new GameObject("beat").Add(new BPMTick { bpm = ThemeTempo });
        var timers = new GameObject("timers").Add<TimerController>();
        var setup = MatchSetupScreen.Build(timers);
        var lobby = new BattleController
        {
            difficultyController = new GameObject("difficulty").Add<DifficultyController>(),
            customBattleController = setup,
            friendController = FriendsScreen.Build(setup),
            door = new GameObject("door").Add<GameVersionController>(),
        };
        var bell = BattleLobbyScreen.Build(lobby, beat);
        // The invitations need the bell, which the lobby screen gives back, and the setup was
        // built before either. So the controller is handed on to it afterwards, in the next line.
        lobby.notificationController = InvitationsScreen.Build(bell, timers);
        setup.notificationController = lobby.notificationController;
        lobby.gClosed = ClosedLobby.Build(lobby);
        ClosedLobby.AddReasons(lobby, lobby.door);
        // Joins the scene last, when the fields set above are filled.
        new GameObject("BattleController").Add(lobby);
    }
}
