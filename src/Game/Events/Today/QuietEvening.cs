using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The bill that hangs there while no other does: for the next event, if one is planned. It leads to the songs.</summary>
internal static class QuietEvening
{
    /// <summary>Below today's coins, or the words that there is no event.</summary>
    private const float Top = 266;

    public static void Fill(GameObject place, EventDataMaster? next)
    {
        var poster = EventBill.Fill(
            place,
            next?.StageWeekId ?? "",
            next?.eventName ?? "A quiet evening",
            next?.eventDescription ?? "No bill on the wall. More room for your songs!"
        );
        place.Transform.Rectangle!.Across(Anchor.Top, Space.Edge, Space.Edge, Top);
        var bill = poster.GameObject;
        var menu = ModeSelectController.ins!;
        var sing = bill.AddButton("Free play", new(190, Space.Button), Skin.Amber);
        sing.At(Anchor.BottomLeft, 30, 26).Clicked.Bind(menu.OnClickFreePlay);
        poster.Clicked.Bind(menu.OnClickFreePlay);
        poster.IsForFingers = true;
        EventHost
            .Add(bill, WeekPlaces.HostOf(next?.StageWeekId ?? "") ?? "gale", 1.05f)
            .At(Anchor.BottomRight, 130, 34);
        if (next?.StartsAt is not { } start)
            return;
        var day = bill.AddBadge("", Skin.Berry, Icon.Clock);
        day.Text = $"{start:yyyy-MM-dd}";
        day.GameObject.Parent!.At(Anchor.TopRight, 24, 24);
    }
}
