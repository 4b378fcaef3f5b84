using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>What a week's end says of it, set as a song's result is: whose week it was, and its score large over the record.</summary>
internal sealed class WeekBill : Component
{
    /// <summary>Where it is written, line by line. It isn't shown itself.</summary>
    public required Label lines;

    private string shown = "";

    protected override void OnLateFrame()
    {
        if (lines.Text == shown)
            return;
        shown = lines.Text;
        GameObject.DestroyChildren();
        float room = Transform.Rectangle!.Size.X;
        var heading = TextStyle.Remark with { Size = 22 };
        GameObject.AddLabel(shown.Split('\n')[0], heading, room, 0.5f).At(Anchor.Top);
        foreach (var line in ScoreLine.In(shown))
        {
            var figure = TextStyle.Headline with { Size = 66 };
            var number = GameObject.AddLabel(line.Number, figure, room, 0.5f).At(Anchor.Top, 0, 24);
            number.GameObject.SettlesIn();
            line.AddRecord(GameObject, room).At(Anchor.Bottom);
        }
    }
}
