using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>Lets somebody dance below the last row of a short list, where there would be nothing but night.</summary>
internal sealed class Company : Component
{
    private const float Size = 1.35f;
    private const float Height = 400;

    /// <summary>A list without rows has only its edges. Then somebody else has the word.</summary>
    private const float Edges = 40;

    public required ScrollArea list;
    public required Rectangle place;

    /// <summary>What lies over the lower end of the list.</summary>
    public required float foot;

    private float room = -1;

    public static void Add(ScrollArea list, string who, float foot)
    {
        var place = list.GameObject.AddPiece(
            "light",
            new(Height),
            new Halo(Palette.AmberLight, 0.4f)
        );
        place.GameObject.SiblingIndex = 0;
        place.GameObject.AddVisitor(who, Size).At(Anchor.Middle, 0, -90 * Size);
        list.GameObject.Add(
            new Company
            {
                list = list,
                place = place.Rectangle,
                foot = foot,
            }
        );
    }

    protected override void OnWake() => place.GameObject.SetActive(false);

    protected override void OnFrame()
    {
        float rows = list.content?.Height ?? 0;
        float left = list.Rectangle.Height - rows;
        if (left == room)
            return;
        room = left;
        place.GameObject.SetActive(rows > foot + Edges && room >= Height);
        place.At(Anchor.Bottom, 0, foot + (room - Height) / 2);
    }
}
