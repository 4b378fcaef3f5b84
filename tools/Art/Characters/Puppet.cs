/*
 * Draws a figure as a tree of limbs, starting at its body. DrawLimb places a limb on the bent
 * surface of its carrier, BendOf turns the pose into that limb's own bend, and DrawBurning paints
 * it and calls DrawLimb again for the limbs it carries. Hands stand outside the tree and are
 * painted after the body, with bellows between them if the figure has any. The pose is only read,
 * so the picture depends on what the constructor was given.
 */
namespace Lanternfall.Art.Characters;

/// <summary>
/// Poses one figure and draws it, the middle of the body at 0, 0. The only place where shapes, joints and poses meet.
/// </summary>
public sealed class Puppet(SKCanvas canvas, Figure figure, Pose pose, bool glow = false)
{
    /// <summary>Outline around a limb.</summary>
    public const float HeavyLine = 9.5f;

    /// <summary>Line between the parts of a limb.</summary>
    public const float FineLine = 7;

    private static readonly SKColor Smoke = Palette.Hex("#B9A7D9").Opacity(.85f);
    private static readonly SKPath Wisp = Shapes.Svg(
        "M 0,-4 C 26,-24 -22,-38 2,-60 C 18,-76 -4,-86 -10,-78"
    );

    private readonly PartPainter parts = new(canvas, figure, pose);

    public void Draw()
    {
        canvas.Save();
        canvas.Translate(0, -pose.Hop);
        // Bellows hang between two hands, so a figure lacking either one gets none. They go before
        // or after the body, but before the hands, which must cover their ends.
        var bellows = figure.Hands is { Left: true, Right: true } hands ? hands.Bellows : null;
        bool isBehind = bellows?.Passes(figure.Face, pose.LeftHand, pose.RightHand) == true;
        if (isBehind)
            DrawBellows();
        DrawLimb(figure.Body, Bend.None);
        if (!isBehind)
            DrawBellows();
        if (figure.Hands.Left)
            DrawHand(pose.LeftHand, isRight: false);
        if (figure.Hands.Right)
            DrawHand(pose.RightHand, isRight: true);
        canvas.Restore();

        void DrawBellows()
        {
            if (bellows?.Between(pose.LeftHand, pose.RightHand) is { } part)
                parts.Draw([part], Bend.None, HeavyLine * .8f);
        }
    }

    /// <summary>Only the light around a limb that neither bends nor stretches.</summary>
    public void DrawHalo(Limb limb) => DrawHalo(limb.Halo!, limb.Parts[0], Bend.None);

    private void DrawLimb(Limb limb, Bend carrier)
    {
        // A limb whose scale falls to 0 vanishes along with everything it carries. So does one
        // bound to another picture than the pose shows; a limb without a picture of its own
        // passes.
        float scale = limb.Scale + limb.Grow.Of(pose);
        if (scale <= 0 || (limb.Picture ?? pose.Picture) != pose.Picture)
            return;
        // The carrier's bend moves the joint and adds to the angle, so that limbs stay attached
        // when the body leans or stretches. Lift is taken off afterwards, straight up in the
        // carrier's space.
        var joint = carrier.Map(limb.X, limb.Y);
        float turn = carrier.Angle(limb.Y) + limb.Rest + limb.Turn.Of(pose);
        canvas.At(joint.X, joint.Y - limb.Lift.Of(pose), scale, Draw, turn);

        void Draw()
        {
            // The wisp of smoke replaces the whole flame, including its halo and the limbs it
            // carries.
            if (limb.IsFlame && pose.Flame <= 0)
                canvas.Stroke(Wisp, Smoke, 11);
            else
                DrawBurning(limb, BendOf(limb));
        }
    }

    private void DrawBurning(Limb limb, Bend bend)
    {
        // Painted from back to front: light, limbs behind, the limb itself, its face, limbs in
        // front. All of them share this limb's bend.
        if (glow && limb.Halo is { } halo)
            DrawHalo(halo, limb.Parts[0], bend);
        foreach (var other in limb.Behind)
            DrawLimb(other, bend);
        parts.Draw(limb.Parts, bend, limb.Outline);
        if (limb.CarriesFace)
            new FacePainter(canvas, figure, pose, parts).Draw(limb.Parts[0], bend);
        foreach (var other in limb.Front)
            DrawLimb(other, bend);
    }

    private Bend BendOf(Limb limb)
    {
        float curve = limb.Curl.Of(pose);
        // A flame grows in height with Flame but hardly in width: at .5 it is half as high and .96
        // as wide. Other limbs get thinner as they stretch.
        return limb.IsFlame
            ? new(curve, .92f + pose.Flame * .08f, pose.Flame, 0)
            : new(curve, 1 - pose.Stretch * limb.Thin, 1 + pose.Stretch * limb.Stretch, limb.Root);
    }

    private void DrawHalo(Halo halo, Part around, Bend bend)
    {
        // A fully dimmed lantern keeps 28 percent of its light.
        float strength = halo.Strength * (1 - pose.Dim * .72f);
        using var shape = bend.Warp(around.Shape);
        using var wide = Paints
            .Fill(halo.Colour.Opacity(strength))
            .Blur(halo.Spread)
            .Blend(SKBlendMode.Screen);
        using var near = Paints
            .Fill(halo.Colour.Opacity(strength * .8f))
            .Blur(halo.Spread * .4f)
            .Blend(SKBlendMode.Screen);
        canvas.DrawPath(shape, wide);
        canvas.DrawPath(shape, near);
    }

    private void DrawHand(Hand hand, bool isRight)
    {
        const float size = 1.26f;
        canvas.At(hand.X, hand.Y, hand.Scale * size, Draw, hand.Turn);

        void Draw()
        {
            // What the hand holds is painted before the mirroring, so it is not flipped on the
            // left; the glove then covers it.
            parts.Draw(figure.Hands.Held, Bend.None, HeavyLine * .6f);
            if (!isRight)
                canvas.Scale(-1, 1);
            // The light stays at the upper left, also on a mirrored hand.
            var shade = new Shade(figure.Hands.Shade, isRight ? -6 : 6, -6);
            var glove = new Part(Hands.Shape(hand.Grip), new Flat(figure.Hands.Colour), shade);
            parts.Draw([glove], Bend.None, HeavyLine * .5f + 2);
            if (hand.Grip == Grip.Fist)
                canvas.Stroke(Hands.Knuckles, Palette.Outline, 4.5f);
        }
    }
}
