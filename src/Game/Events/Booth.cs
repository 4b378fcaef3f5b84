using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Events;

/// <summary>
/// The upper part of every event's own screen: a stand at the festival, with its name under the roof. Singers are put before
/// it, and then the counter that they stand behind.
/// </summary>
internal static class Booth
{
    private const float RoofHeight = 104;

    /// <summary>How much of the roof, and its rod, lies above the screen.</summary>
    private const float Hidden = 14;

    private const float NameTop = 138;

    /// <summary>For a week that has no stage of its own.</summary>
    private const string AnyPlace = "market";

    /// <param name="week">Whose stage the event shows behind its singers.</param>
    /// <param name="height">Down to where the singers' feet are hidden.</param>
    /// <returns>Where the event's name is written.</returns>
    public static Label AddBooth(this GameObject canvas, string week, float height)
    {
        canvas.Add(
            new SeenBeside
            {
                topic = () => new(LevelController.ins?.Songs.OfWeek(week).FirstOrDefault()),
            }
        );
        canvas.AddStagePicture(WeekPlaces.HostOf(week) == null ? AnyPlace : week, height + 40);
        var screen = canvas.SafeArea();
        screen.AddPiece("ground", new(0, 1400), new Hill()).Across(Anchor.Top, 0, 0, height + 22);
        return screen
            .AddLabel("", TextStyle.Title with { Size = 54 }, 380)
            .At(Anchor.TopLeft, 30, NameTop);
    }

    /// <summary>Below the event's name: how long it still runs.</summary>
    public static Label AddTimeLeft(this GameObject screen)
    {
        var time = screen.AddBadge("", Skin.Berry, Icon.Clock);
        time.GameObject.Parent!.At(Anchor.TopLeft, 32, NameTop + 74);
        return time;
    }

    /// <summary>Lies over everything that scrolls up under it, and has the way back on it.</summary>
    public static Button AddRoof(this GameObject screen, Skin skin)
    {
        screen
            .AddPiece("roof", new(0, RoofHeight), new Awning(skin))
            .Across(Anchor.Top, 0, 0, -Hidden);
        return screen.AddBack();
    }
}
