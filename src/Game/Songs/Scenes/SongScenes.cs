using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Songs;

/// <summary>The scene that plays the present song, and the one where the player chooses what to play next.</summary>
public static class SongScenes
{
    public static string Game =>
        PresentPlay.ins?.Mode == GameMode.Challenge
            ? Challenge
            : GameModes.Of(PresentPlay.ins?.Mode ?? GameMode.FreePlay).Scene.Name;

    public static string Challenge =>
        GameModes.Of(PresentPlay.ins?.Start.Challenge ?? GameMode.FreePlay).Challenge?.Name
        ?? SceneController.SCENE_GAME_CHALLENGE + PresentPlay.ins?.Mode;

    public static string Menu =>
        PresentPlay.ins switch
        {
            { Mode: GameMode.Cloud } when IsBackToEvents => SceneController.SCENE_MODE_SELECT,
            { Mode: GameMode.Cloud } => GetLobby(SceneController.SCENE_CLOUD_SONG),
            { Mode: GameMode.CharacterTest } => SceneController.SCENE_SELECT_CHARACTER,
            { IsWeeklyEvent: true } => SceneController.SCENE_EVENT_REGULAR,
            _ => SceneController.SCENE_MODE_SELECT,
        };

    /// <summary>The song that is chosen is being played, or about to be. Battles begin in their lobby.</summary>
    public static bool IsInSong =>
        PresentPlay.ins is { Mode: not GameMode.Online }
        && World.Current.Scenes.Active.Name == Game;

    /// <summary>A shared song was chosen among the events, where the player goes on.</summary>
    public static bool IsBackToEvents =>
        PresentPlay.ins?.Start.BackTo == nameof(Destination.Events);

    /// <summary>Where players meet.</summary>
    /// <param name="otherwise">Where to go as long as there is no such place.</param>
    public static string GetLobby(string otherwise) =>
        ClosedScenes.IsOpen(World.Current.Scenes, SceneController.SCENE_BATTLE)
            ? SceneController.SCENE_BATTLE
            : otherwise;
}
