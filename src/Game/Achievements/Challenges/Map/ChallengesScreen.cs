/*
 * Builds the screen that holds the map of challenges: a canvas with a scrolling list, a heading
 * that leads back, and the detail of a goal. A ChallengeController on the canvas ties them
 * together and fills the list when it is shown.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

internal static class ChallengesScreen
{
    public static GameObject Build(MenuController menu) => Build(menu.CloseSubScreen).GameObject;

    /// <summary>Switched off, for any scene.</summary>
    /// <param name="goBack">What the way back does.</param>
    public static ChallengeController Build(Action goBack)
    {
        var canvas = Screens.AddCanvas("Challenges", order: 2);
        // Switched off before the controller is added, because that one builds its map as soon as
        // it is enabled.
        canvas.SetActive(false);
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var view = new GameObject("list", screen).Add<ScrollArea>();
        view.Rectangle.Fill(new(0, 0, 0, 104));
        // Empty, but needed: BuildRoadMap destroys the object of the present content before it
        // hangs a new map.
        view.content = new GameObject("map", view.GameObject).Add<Rectangle>();
        screen.AddHeading("Challenges", 420).Clicked.Bind(goBack);
        return canvas.Add(
            new ChallengeController
            {
                challengeRoadMap = canvas.World.Resources.Load<ChallengeRoadMap>(
                    ChallengeRoadMap.Path
                ),
                scrollContainer = view,
                challengeAchievementDetail = ChallengeAchievementDetail.Add(canvas),
            }
        );
    }
}
