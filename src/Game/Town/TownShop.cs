/*
 * Paints the shop at the foot of a TownHouse in three layers whose order matters: the lit room
 * with its people, the counter that hides their feet, and the awning over the top of the room.
 * Heights are measured upwards from the ground, so they are subtracted from it. The number of
 * people and stripes follows from the width, while places, faces and cloth come from the Random
 * shared with the house.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>What a house sells at its foot: open until late, under a striped awning.</summary>
internal sealed class TownShop(SKCanvas canvas, float left, float right, float ground)
{
    private const float Counter = 62;
    private const float Hem = 158;
    private const float Top = 206;

    /// <summary>The cloths, muted by the night.</summary>
    private static readonly SKColor[] Cloths =
    [
        Palette.Berry,
        Palette.Hex("#2E9C93"),
        Palette.Ember,
        Palette.Violet,
    ];

    private readonly float width = right - left;

    public void Paint(TownColours colours, Random chance)
    {
        PaintRoom(colours, chance);
        PaintCounter(colours);
        // The cloth is drawn after the people have used their numbers, so a change in how many
        // stand in the room also changes its colour.
        PaintAwning(colours, Cloths[chance.Next(Cloths.Length)]);
    }

    private void PaintRoom(TownColours colours, Random chance)
    {
        canvas.Glow(left + width / 2, ground - 100, width * 0.72f, Palette.Amber, 0.34f);
        using var room = Shapes.Between(left + 12, ground - Top, right - 12, ground - 30, 10);
        var light = Palette.Mix(Palette.Amber, Palette.Ember, 0.3f);
        canvas.Sheet(room, light, Palette.Mix(light, colours.Night, 0.35f), shadow: 0, lip: 0);
        // A shop 224 wide gets two people and one 342 wide gets three. Below 90 there are none,
        // and the loop that divides by this number does not run.
        int people = (int)(width / 90);
        canvas.Inside(
            room,
            () =>
            {
                for (int i = 0; i < people; i++)
                {
                    // Each has an equal share of the width and stands from its middle up to a
                    // fifth of it further right: in a width of 224 the first is 56 to 78.4 from
                    // the left.
                    float x = left + width * (i + 0.5f + 0.2f * chance.NextSingle()) / people;
                    int who = chance.Next(20);
                    canvas.At(x, ground - Counter + 8, 1.25f, () => Townsperson.Draw(canvas, who));
                }
            }
        );
    }

    private void PaintCounter(TownColours colours)
    {
        var wood = Palette.Mix(colours.Night, Palette.Ember, 0.42f);
        using (var front = Shapes.Between(left + 6, ground - Counter, right - 6, ground + 30))
            canvas.Sheet(front, Palette.Mix(wood, colours.Night, 0.35f), colours.Night, lip: 0);
        using var board = Shapes.Between(
            left,
            ground - Counter - 8,
            right,
            ground - Counter + 10,
            7
        );
        canvas.Sheet(board, Palette.Mix(wood, Palette.Amber, 0.35f), wood, 5, 0.5f, 0.4f);
    }

    private void PaintAwning(TownColours colours, SKColor cloth)
    {
        // The lowest bit makes the number odd, so that both ends are coloured: a width of 224
        // gives 6, then 7. It also keeps it from being zero, by which the next line would divide.
        int stripes = (int)(width / 34) | 1;
        float bow = (width + 24) / stripes;
        var dusk = Palette.Mix(cloth, colours.Night, 0.28f);
        var pale = Palette.Mix(Palette.Paper, colours.Far, 0.34f);
        using var awning = Shapes.Scallops(
            left - 12,
            ground - Top,
            right + 12,
            ground - Hem,
            stripes,
            18
        );
        canvas.Sheet(awning, pale, Palette.Mix(pale, colours.Night, 0.25f), 9, 0.6f, 0.3f);
        // Only every other stripe is laid on the pale awning, each with a single scallop as wide
        // as one of those beneath, so the hems meet.
        for (int i = 0; i < stripes; i += 2)
        {
            float x = left - 12 + i * bow;
            using var stripe = Shapes.Scallops(x, ground - Top, x + bow, ground - Hem, 1, 18);
            canvas.Sheet(stripe, dusk, Palette.Mix(dusk, colours.Night, 0.3f), shadow: 0, lip: 0);
        }
    }
}
