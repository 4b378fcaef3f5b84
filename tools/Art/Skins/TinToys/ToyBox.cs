/*
 * Paints the card of the pause from the back to the front: a large key, three plates one inside
 * the other, a row of rivets and the socket of the key. All plates are measured from Card, which
 * PauseSet supplies, but key and socket have fixed places that must fit each other.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>The clockwork has run down. "Go on" winds it up again.</summary>
public sealed class ToyBox : PauseSet
{
    protected override void Draw(SKCanvas canvas)
    {
        // At 3.4 times its size the shaft ends at about -354. The socket, drawn last, spans -398
        // to -352 and hides that end.
        canvas.At(0, -374, 3.4f, () => TinNotes.DrawKey(canvas));
        using var box = Shapes.RoundRect(Card, 44);
        using var paint = Shapes.RoundRect(SKRect.Inflate(Card, -10, -10), 36);
        using var face = Shapes.RoundRect(SKRect.Inflate(Card, -34, -34), 22);
        canvas.Sheet(box, "#FFFFFF", "#A9B0D6", lift: 14, shadow: .7f, lip: .8f);
        canvas.Sheet(paint, "#4C9FE0", "#2B5FB0", shadow: 0, lip: 0);
        canvas.Sheet(face, "#FFF8E6", "#FFE6BC", lift: 4, shadow: .4f, lip: .6f);
        DrawRivets(canvas);
        using var socket = Shapes.Between(-46, -398, 46, -352, 20);
        canvas.Sheet(socket, "#FFE3A0", "#D98A35", lift: 5, lip: .8f);
    }

    private static void DrawRivets(SKCanvas canvas)
    {
        // Lies 22 inside the card, halfway between the edge of the blue paint at 10 and that of
        // the face at 34. The rivets leave this middle if one of the two insets changes alone.
        using var line = Shapes.RoundRect(SKRect.Inflate(Card, -22, -22), 30);
        canvas.Around(
            line,
            92,
            i =>
            {
                using var rivet = Shapes.Circle(0, 0, 6);
                canvas.Sheet(rivet, "#FFFFFF", "#A9B0D6", lift: 3, shadow: .5f, lip: .8f);
            },
            start: .5f
        );
    }
}
