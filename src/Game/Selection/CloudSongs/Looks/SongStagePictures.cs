using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Where to find pictures of what a shared song takes from the game.</summary>
internal static class SongStagePictures
{
    /// <summary>The evening stands for a stage that is drawn by lot.</summary>
    public static string PathOf(SongStage stage) => WeekPlaces.PictureOf(WeekOf(stage) ?? "");

    /// <summary>One of the cast; nobody where the lot decides.</summary>
    public static string FaceOf(BaseSongResource singer, SongStage stage) =>
        singer.AssetId switch
        {
            PlayerDataStorage.DefaultBoyfriendId => "wick",
            PlayerDataStorage.DefaultGirlfriendId => "nell",
            PlayerDataStorage.DefaultOpponentId => WeekPlaces.HostOf(WeekOf(stage) ?? "") ?? "",
            var known => known,
        };

    /// <summary>Stages are named after the songs that have them.</summary>
    private static string? WeekOf(SongStage stage) =>
        LevelController
            .ins?.Catalogue.Main?.listSong.Find(song => song.id == stage.AssetId)
            ?.weekId;
}
