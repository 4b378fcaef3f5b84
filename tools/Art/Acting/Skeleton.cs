/*
 * Turns a character into a tree of nested objects for the game's object file, plus the tracks that
 * animate them. The constructor does all the work: it walks the limbs from the body outwards, and
 * each limb places itself relative to its carrier and adds its tracks to the shared list under its
 * path. Floating hands follow, hung on the figure rather than on the body. Object names and track
 * paths are built side by side and must agree, or a curve would move nothing.
 */
using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Acting;

/// <summary>
/// A figure taken apart: an object with a picture for every limb, hung on its joint, and the tracks that move it.
/// </summary>
public sealed class Skeleton
{
    private const string Whole = "figure";

    private readonly Figure figure;
    private readonly Pose rest;
    private readonly IEnumerable<Pose> moves;
    private readonly LimbPictures pictures;
    /// <summary>
    /// Turns the figure's pixels into game units with the stature's scale included: at scale .5 and
    /// 100 pixels to a unit, 100 pixels become .5.
    /// </summary>
    private readonly float unit;

    private readonly bool glows;

    /// <param name="rest">How it stands when no clip moves it.</param>
    /// <param name="glows">Whether its light is seen around it.</param>
    public Skeleton(Character who, Pose rest, LimbPictures pictures, bool glows = false)
    {
        this.glows = glows;
        figure = who.Figure;
        moves = who.Moves.Values;
        this.rest = rest;
        this.pictures = pictures;
        var stature = Stature.Of(who);
        unit = stature.Scale / Stature.PixelsPerUnit;
        // Must stand before the limbs are hung, since they add to this list. The way of the whole
        // figure is divided by PixelsPerUnit alone, so stature does not change how far it travels.
        Tracks =
        [
            new(Whole, "position.x", frame => frame.Right / Stature.PixelsPerUnit),
            new(Whole, "position.y", frame => frame.Up / Stature.PixelsPerUnit),
        ];
        // Hang runs only as it is enumerated. Spreading it into a list here fills Tracks and
        // FacePath before the constructor ends.
        List<object> children = [.. Hang(figure.Body, Whole + "/", stature.Foot)];
        if (figure.Hands.Left)
            children.Add(Float("left-hand", stature.Foot, pose => pose.LeftHand));
        if (figure.Hands.Right)
            children.Add(Float("right-hand", stature.Foot, pose => pose.RightHand));
        Object = new { name = Whole, children };
    }

    /// <summary>The entry of the object file that holds it all.</summary>
    public object Object { get; }
    public List<Track> Tracks { get; }

    /// <summary>The place of the object that shows the face.</summary>
    public string FacePath { get; private set; } = "";

    /// <param name="origin">The point of the carrier that lies on the carrier's object.</param>
    private IEnumerable<object> Hang(Limb limb, string carrier, SKPoint origin)
    {
        string path = carrier + limb.Name;
        var root = new SKPoint(0, limb.Root);
        // Only the limbs directly on the figure add the hop. Those further out are carried along
        // and would otherwise hop twice.
        var joint = JointOf(limb, origin, hops: carrier == Whole + "/");
        Tracks.AddRange(joint.Tracks(path));

        // Whatever is made later lies in front.
        var children = new List<object>();
        if (glows && limb.Halo != null)
            children.Add(Glow(limb));
        children.AddRange(limb.Behind.SelectMany(other => Hang(other, path + "/", root)));
        // Asked for between the limbs behind and the face, because the order of making decides
        // what covers what. A limb without parts still gets an object, to carry others.
        var components = limb.Parts.Length > 0 ? pictures.Show(limb) : [];
        if (limb.CarriesFace)
        {
            FacePath = path + "/face";
            children.Add(new { name = "face", components = pictures.ShowFace(limb, rest) });
        }
        children.AddRange(limb.Front.SelectMany(other => Hang(other, path + "/", root)));
        yield return joint.Object(limb.Name, rest, components, [.. children]);

        // The smoke hangs beside the flame, not in it, as a flame at 0 has no height and would
        // flatten it too.
        if (limb.IsFlame)
            yield return Smoke(carrier, joint);
    }

    /// <summary>
    /// Height is counted downwards in the figure and upwards in the game, hence origin.Y minus the
    /// limb's. With origin.Y 100, Y 30 and Root 10, the joint lies 60 pixels up, before lift and
    /// hop.
    /// </summary>
    private Joint JointOf(Limb limb, SKPoint origin, bool hops) =>
        new(
            _ => (limb.X - origin.X) * unit,
            pose =>
                (origin.Y - limb.Y - limb.Root + limb.Lift.Of(pose) + (hops ? pose.Hop : 0)) * unit
        )
        {
            // Turns change sign for the same reason. A flame at 1 keeps its full size; at 0 it is
            // .92 wide and 0 tall. Other limbs grow thinner as they stretch.
            Rotation = pose => -limb.Rest - limb.Turn.Of(pose) - Lean(limb, pose),
            Wide = pose =>
                limb.Scale
                * (limb.IsFlame ? .92f + pose.Flame * .08f : 1 - pose.Stretch * limb.Thin),
            Tall = pose =>
                limb.Scale * (limb.IsFlame ? pose.Flame : 1 + pose.Stretch * limb.Stretch),
        };

    /// <summary>A stiff limb turns as far as the middle of a soft one.</summary>
    private static float Lean(Limb limb, Pose pose) =>
        limb.Parts.Length == 0
            ? 0
            : limb.Curl.Of(pose) * limb.Parts[0].Shape.Bounds.Height / 2 * 180 / MathF.PI;

    private object Glow(Limb limb) =>
        new
        {
            name = "halo",
            scale = new[] { 1 / LimbPictures.HaloSize, 1 / LimbPictures.HaloSize },
            components = pictures.ShowHalo(limb),
        };

    private object Smoke(string carrier, Joint flame)
    {
        // The exact opposite of a burning flame: 1 as soon as Flame is 0 or less. The object's own
        // active value below follows the same test on the rest pose.
        Tracks.Add(
            new(carrier + "smoke", "active", frame => frame.Pose.Flame > 0 ? 0 : 1, IsSwitch: true)
        );
        return new
        {
            name = "smoke",
            position = flame.Place(rest),
            active = rest.Flame <= 0,
            components = pictures.ShowSmoke(),
        };
    }

    /// <summary>A hand with an object for every grip, of which one is seen.</summary>
    private object Float(string name, SKPoint foot, Func<Pose, Hand> hand)
    {
        // Hands hang on the figure itself, so they measure from the foot and add the hop
        // themselves.
        var joint = new Joint(
            pose => (hand(pose).X - foot.X) * unit,
            pose => (foot.Y - hand(pose).Y + pose.Hop) * unit
        )
        {
            Rotation = pose => -hand(pose).Turn,
            Wide = pose => hand(pose).Scale,
            Tall = pose => hand(pose).Scale,
        };
        string path = $"{Whole}/{name}";
        Tracks.AddRange(joint.Tracks(path));
        // One object for each grip that some move uses, sorted so that the order of the moves does
        // not matter.
        var grips = moves.Select(pose => hand(pose).Grip).Distinct().Order();
        return joint.Object(name, rest, [], [.. grips.Select(grip => Grasp(path, grip, hand))]);
    }

    private object Grasp(string path, Grip grip, Func<Pose, Hand> hand)
    {
        string own = grip.ToString().ToLowerInvariant();
        // A switch, so the value jumps: for 0, 0, 1, 1 the curve holds 0 up to the third frame and
        // has both 0 and 1 there.
        Tracks.Add(
            new(
                $"{path}/{own}",
                "active",
                frame => hand(frame.Pose).Grip == grip ? 1 : 0,
                IsSwitch: true
            )
        );
        // The side is read from the end of the path, so the name "right-hand" given in the
        // constructor matters here.
        return new
        {
            name = own,
            active = hand(rest).Grip == grip,
            components = pictures.ShowHand(grip, isRight: path.EndsWith("right-hand")),
        };
    }
}
