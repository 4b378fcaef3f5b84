using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Achievements;

/// <summary>What the player has reached, and below it what still waits. A press on that leads to its song or week.</summary>
internal static class AchievementsScreen
{
    public static GameObject Build(MenuController menu)
    {
        var canvas = Screens.AddCanvas("Achievements");
        canvas.SetActive(false);
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var list = screen.AddScrollingColumn(112);
        var head = new GameObject("singers", list);
        head.Add<Rectangle>().SizeOffset = new(0, 124);
        head.AddDancer("wick", 0.8f).At(Anchor.BottomRight, 92, -10);
        head.AddDancer("nell", 0.66f).At(Anchor.BottomRight, 214, -10);
        screen.AddHeading("Achievements", 420).Clicked.Bind(menu.CloseSubScreen);
        canvas.Add(new AchievementListController { achievementContainer = list, head = head });
        return canvas;
    }
}
