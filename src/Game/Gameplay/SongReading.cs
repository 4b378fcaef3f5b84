using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Reads what the chosen song needs, in the background, while the scene before it still moves.</summary>
internal static class SongReading
{
    /// <summary>What is on every stage. One that is missing here is read when the song begins, which holds up a frame.</summary>
    private static readonly string[] Sheets =
    [
        "pictures/notes",
        "pictures/touch",
        "pictures/lanes",
        "pictures/words",
        "pictures/badges",
        "pictures/countdown",
        "pictures/luck",
        "pictures/loading/town",
    ];

    private static readonly string[] Sounds =
    [
        "Audio/intro1",
        "Audio/intro2",
        "Audio/intro3",
        "Audio/intro4",
        "Audio/missnote1",
        "Audio/gameOver",
        "Audio/gameOverEnd",
        "Audio/blip",
        "Audio/blop",
        "Audio/cheeringppl",
        "Audio/achievement",
        "Audio/pixelText",
        "Audio/clickText",
        "Audio/confirmMenu",
        .. ButtonSound.Clips,
    ];

    private const string WayOut = "pictures/backdrops/night";

    /// <summary>Behind a lost song.</summary>
    private const string Loss = "pictures/backdrops/lightbox";

    /// <summary>Of a goal that a song reaches, and on every question.</summary>
    private static readonly string[] Pictures = [GeneralAchievement.ModeIcon, "icon"];

    public static IEnumerable<float> Run(World world)
    {
        world.Resources.Preload<SpriteSheet>(Sheets);
        world.Resources.Preload<AudioClip>(Sounds);
        world.Resources.Preload<Sprite>(Pictures);
        world.Resources.Preload<Sprite>(Backdrop.FilesOf(world, Loss));
        world.Resources.Preload<Sprite>(Backdrop.FilesOf(world, WayOut));
        world.Resources.Preload<Material>(Character.MissMaterial);
        world.Resources.Preload<AchievementCollection>(AchievementCollection.Path);
        world.Resources.Preload<EventCatalogue>(EventCatalogue.Path);
        world.Resources.Preload<GachaMasterCollection>(GachaMasterCollection.Path);
        SkinKinds.Preload(world.Resources, SkinKinds.All);
        if (PresentPlay.ins?.Song is { } song)
            AssetDeliveryDownload.Instance.PreloadMap(song);
        return world.Resources.FinishPreloading();
    }

    /// <summary>The same for any scene that tells how the song went.</summary>
    public static IEnumerable<float> ReadResult(World world)
    {
        world.Resources.Preload<Sprite>(Backdrop.FilesOf(world, WayOut));
        world.Resources.Preload<AudioClip>(["Audio/confirmMenu", .. ButtonSound.Clips]);
        return world.Resources.FinishPreloading();
    }
}
