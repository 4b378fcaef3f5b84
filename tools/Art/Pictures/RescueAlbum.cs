/*
 * Writes the album pictures/rescue with a single sprite, nell. It takes Nell's own figure, strips
 * what WithoutDrum leaves out, and draws the rest in a fixed pose at full size.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;

namespace Lanternfall.Art.Pictures;

/// <summary>Who comes with a match when the player's lantern has gone out. The game paints the match.</summary>
public static class RescueAlbum
{
    private static readonly Pose Holding = new()
    {
        Lean = .12f,
        Turn = .7f,
        Sway = .3f,
        FlameSway = .3f,
        Mouth = Mouth.Smile,
        Brows = true,
        BrowLift = 5,
        LeftHand = new(-186, 84, -40, Grip.Mitt),
        RightHand = new(186, -22, 12, Grip.Fist),
    };

    public static void Save(string content)
    {
        var album = new Album("pictures/rescue");
        album.Add(
            "nell",
            canvas => WithoutDrum(Nell.Character.Figure).Draw(canvas, Holding, 0, 0, 1)
        );
        album.Save(content);
    }

    /// <summary>
    /// Works on copies, so Nell keeps her drum everywhere else. Of the body's front pieces only the
    /// first stays, which means there has to be one and their order matters.
    /// </summary>
    private static Figure WithoutDrum(Figure nell) =>
        nell with
        {
            Body = nell.Body with { Front = [nell.Body.Front[0]] },
            Hands = nell.Hands with { Held = [] },
        };
}
