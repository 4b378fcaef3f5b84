/*
 * Puts a poster for the running regular event on the menu, with its picture, name, description and
 * a dancer. Without such an event, or before a LevelController exists, Add leaves the menu as it
 * is.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Selection.Weeks;

namespace Lanternfall.Game.Events.Weekly;

/// <summary>On the menu: the event that is played week by week, while there is one.</summary>
internal static class EventPoster
{
    public const string Singer = "posy";

    public static void Add(GameObject posters, float width, BPMTick beat)
    {
        var live = LevelController.ins?.eventService.FindRunningEventOfType(
            EventMasterType.REGULAR
        );
        if (live == null)
            return;
        var poster = posters.AddPoster(
            new(width, 0),
            WeekArt.PictureOf(live.StageWeekId),
            live.eventName,
            34
        );
        poster.Rectangle.Grow = 1;
        // Opens the event that was found when the poster was built; the click doesn't search
        // again.
        poster.Clicked.Bind(() => EventWays.Open(live));
        poster
            .GameObject.AddParagraph(live.eventDescription, new(17, Palette.Paper), 150, 0)
            .At(Anchor.TopLeft, 31, 68);
        poster.GameObject.AddDancer(Singer, 0.8f, beat).At(Anchor.BottomRight, 70, 22);
    }
}
