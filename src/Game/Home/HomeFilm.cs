/*
 * Builds a framed film and keeps its picture up to date. Add makes a hidden container with an
 * image and a video player, then hands both the container and the player to a GameIntroController,
 * along with the hero as an object to disable during play. This component only carries the
 * player's picture over to the image.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Home;

/// <summary>Shows on a new player's first evening what the game is about, in a frame over the town. A tap leads in as ever.</summary>
internal sealed class HomeFilm : Component
{
    private static readonly GameIntroData Evening = new()
    {
        url = "films/evening",
        startTime = 0,
        endTime = 8,
    };

    private static readonly Vector2 Size = new(340, 448);

    public required VideoPlayer player;
    public required Image image;

    /// <param name="hero">Makes room for it.</param>
    public static void Add(GameObject screen, GameObject hero)
    {
        var container = new GameObject("film", screen);
        container.Add<Rectangle>().SizeOffset = Size;
        container.At(Anchor.Middle, 0, 84).SetActive(false);
        var image = container.AddFramed(Size);
        var player = container.Add<VideoPlayer>();
        container.Add(new HomeFilm { player = player, image = image });
        new GameObject("GameIntroController").Add(
            new GameIntroController
            {
                listGameIntroData = [Evening],
                videoPlayer = player,
                gameIntroContainer = container,
                objectsDisableWhenPlay = [hero],
            }
        );
    }

    protected override void OnLateFrame()
    {
        // A new sprite is made only when the picture is another one. While the player has none,
        // the image keeps what it showed last.
        if (player.Picture is { } picture && image.Sprite?.Picture != picture)
            image.Sprite = new(picture);
    }
}
