using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The largest pictures among the looks. They are read in the background: no frame waits for them.</summary>
internal static class LookPictures
{
    /// <summary>Of which songs, and so their skins, are made.</summary>
    private static readonly string[] Sheets =
    [
        "pictures/notes",
        "pictures/lanes",
        "pictures/touch",
        "pictures/words",
        "pictures/countdown",
    ];

    public static string OfStage(string week) => "pictures/weeks/" + week;

    public static Task ReadSkins(World world) => world.Resources.Preload<SpriteSheet>(Sheets);

    public static Task ReadStages(World world) =>
        world.Resources.Preload<Sprite>([
            .. (LevelController.ins?.Catalogue.Songs ?? [])
                .Select(song => song.weekId)
                .Where(week => week.Length > 0)
                .Distinct()
                .Select(OfStage),
        ]);
}
