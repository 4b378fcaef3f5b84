using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>The place for a character's skills, in the lower left corner beside the pause button.</summary>
public static class SkillButtons
{
    /// <summary>No singer has two skills for a song.</summary>
    public const Key SkillKey = Key.Space;

    private const float Across = 58;

    /// <summary>From the edge: in a broad upright window, the first key is near.</summary>
    private const float Corner = 8;

    /// <summary>Below it hangs the cap of its key.</summary>
    private const float Foot = 22;

    private static readonly TextStyle Seconds = TextStyle.Title with { Size = 30 };
    private static readonly TextStyle Extra = TextStyle.Title with { Size = 20 };

    public static SkillContainerController Add(GameObject screen)
    {
        var row = new GameObject("skills", screen).Add(new Row { Spacing = new(Space.Gap, 0) });
        row.Transform.Rectangle!.Place(Anchor.BottomLeft, new(Corner, Foot), new(220, Across));
        return row.GameObject.Add(
            new SkillContainerController
            {
                container = row.GameObject,
                itemPrefab = screen.World.Scenes.MakeTemplate("skill", Build),
            }
        );
    }

    private static void Build(GameObject root)
    {
        var button = root.AddPressable("button", new(Across), Skin.Paper);
        root.GetOrAdd<Rectangle>().SizeOffset = new(Across);
        var item = new SkillItemController
        {
            icon = button.GameObject.AddPicture(new(Across * 0.72f)).MovesWithButton(),
            imgRefill = AddRefill(button.GameObject),
            countDown = button.GameObject.AddText("", Seconds, Across, align: 0.5f),
            extraInfo = button.GameObject.AddText("", Extra, align: 1).At(Anchor.BottomRight),
            keyCap = button
                .GameObject.AddKeyCap(SkillKey.ToString(), new(58, 24))
                .At(Anchor.Bottom, 0, -17)
                .GameObject,
        };
        item.keyCap.SetActive(false);
        button.Clicked.Bind(() => item.OnClick());
        root.Add(item);
    }

    /// <summary>A shadow that runs off like the hand of a clock.</summary>
    private static Image AddRefill(GameObject button)
    {
        var shadow = button.AddPicture(new(Across), "pictures/luck#shadow");
        shadow.fillFrom = FillFrom.Anticlockwise;
        return shadow;
    }
}
