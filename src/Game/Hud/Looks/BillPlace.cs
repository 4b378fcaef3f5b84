using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Keeps the bill of a result between the stage and the ways on. Where a banner leaves too little room for it, it covers more
/// of the stage.
/// </summary>
/// <param name="page">Shows the bill, and more songs below it.</param>
/// <param name="night">Falls behind the bill's upper edge.</param>
internal sealed class BillPlace(GameObject page, GameObject bill, Painting night) : Component
{
    /// <summary>For the seal.</summary>
    public const float AboveBill = ResultSeal.Above + 12;

    private const float Top = 506;
    private const float Ways = 134;

    /// <summary>More would hide the singers' faces.</summary>
    private const float MostLift = 90;

    private float lift = -1;

    protected override void OnFrame()
    {
        float room = Transform.Rectangle!.Height - Top - Ways;
        float lack = Math.Clamp(bill.Transform.Rectangle!.Height - room, 0, MostLift);
        if (lack == lift)
            return;
        lift = lack;
        page.Transform.Rectangle!.Fill(new(0, Ways, 0, Top - lift - AboveBill));
        night.At(Anchor.Top, 0, Top - lift - 10);
    }
}
