using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;
using Lanternfall.Game.Selection.Weeks;

namespace Lanternfall.Game.Events.Today;

/// <summary>A bill that invites to an event.</summary>
internal static class EventBill
{
    private const float Height = 296;

    public static void Fill(GameObject place, EventDataMaster live)
    {
        var size = new Vector2(Space.Width, Height);
        place.Add<Rectangle>().SizeOffset = size;
        var poster = place.AddPoster(size, WeekArt.PictureOf(live.StageWeekId), "");
        poster.Rectangle.Fill();
        poster.Clicked.Bind(() => EventWays.Open(live));
        var bill = poster.GameObject;
        bill.AddText(live.eventName, TextStyle.Title with { Size = 46 }, 350)
            .At(Anchor.TopLeft, 30, 18);
        bill.AddParagraph(live.eventDescription, new(20, Palette.Paper), 290, 0)
            .At(Anchor.TopLeft, 35, 84);
        bill.AddButton("Explore", new(170, Space.Button), Skin.Amber)
            .At(Anchor.BottomLeft, 30, 26)
            .Clicked.Bind(() => EventWays.Open(live));
        EventHost.Add(bill, live, 1.05f).At(Anchor.BottomRight, 130, 34);
    }
}
