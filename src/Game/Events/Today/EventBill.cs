/*
 * Lays out the bills that hang on the board of events. The overload for an EventDataMaster gives a
 * finished bill, with its host and its ways into the event. The other makes only poster, title and
 * text; ModeEventItemController and QuietEvening add their own host, buttons and presses to it.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A bill that invites to an event.</summary>
internal static class EventBill
{
    private const float Height = 296;

    /// <returns>What leads into the event.</returns>
    public static Button Fill(GameObject place, EventDataMaster live)
    {
        var poster = Fill(place, live.StageWeekId, live.eventName, live.eventDescription);
        poster.Clicked.Bind(() => EventWays.Open(live));
        poster.IsForFingers = true;
        var explore = poster.GameObject.AddExplore();
        explore.Clicked.Bind(() => EventWays.Open(live));
        EventHost.Add(poster.GameObject, live, 1.05f).At(Anchor.BottomRight, 130, 34);
        return explore;
    }

    /// <param name="week">Whose place is seen on it.</param>
    public static Button Fill(GameObject place, string week, string title, string text)
    {
        var size = new Vector2(Space.Width, Height);
        // The place itself gets the size, and the poster is then stretched to fill it.
        place.Add<Rectangle>().SizeOffset = size;
        var poster = place.AddPoster(size, WeekPlaces.PictureOf(week), "");
        poster.Rectangle.Fill();
        var bill = poster.GameObject;
        bill.AddText(title, TextStyle.Title with { Size = 46 }, 350).At(Anchor.TopLeft, 30, 18);
        bill.AddParagraph(text, new(20, Palette.Paper), 290, 0).At(Anchor.TopLeft, 35, 84);
        return poster;
    }

    /// <summary>
    /// Binds no press; whoever adds the button has to do so.
    /// </summary>
    public static Button AddExplore(this GameObject bill) =>
        bill.AddButton("Explore", new(170, Space.Button), Skin.Amber).At(Anchor.BottomLeft, 30, 26);
}
