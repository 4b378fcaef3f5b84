/*
 * Shows two slips that take turns as the upper one, for as long as the pad is enabled. OnFrame
 * counts unscaled time and calls TearOff, which sends the upper slip away and slides the lower one
 * into its place. When the flight ends, Lay swaps the two in the list and writes the next errand
 * on the slip that returns.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Errands of a night stand on a pad of slips; the finished one is torn off and flies away.</summary>
public sealed class ErrandPad : Component
{
    private const float Seconds = 2.4f;
    /// <summary>
    /// Has to stay shorter than Seconds, so that Lay has swapped the slips before the next one is
    /// torn off.
    /// </summary>
    private const float Flight = 0.9f;
    private static readonly Vector2 Size = new(427, 66);
    private static readonly Vector2 Next = new(4, -8);

    /// <summary>The uppermost first.</summary>
    public List<GameObject> slips = [];

    private int errand;
    private float age;

    public static void Add(GameObject content)
    {
        var pad = new GameObject("errands", content);
        pad.Add<Rectangle>().Place(Anchor.Middle, new(0, -231), Size);
        var lower = AddSlip(pad);
        var upper = AddSlip(pad);
        pad.Add(new ErrandPad { slips = [upper, lower] });
    }

    protected override void OnEnabled()
    {
        age = 0;
        errand = World.Random.Next(Errands().Length);
        Lay();
    }

    protected override void OnFrame()
    {
        age += Clock.UnscaledFrameTime;
        if (age >= Seconds)
            TearOff();
    }

    private static string[] Errands() =>
        [
            "Folding the moon".Translated(),
            "Waking the crickets".Translated(),
            "Tuning the bells".Translated(),
            "Teaching moths to waltz".Translated(),
            "Hiding the Baron's roof".Translated(),
        ];

    private static GameObject AddSlip(GameObject pad)
    {
        var slip = pad.AddPiece("slip", Size, new Sheet(Skin.Paper, 34)).GameObject;
        slip.AddLabel("", new(27, Palette.Ink), 380, 0.5f);
        return slip;
    }

    private void TearOff()
    {
        age = 0;
        // Only counts up; Put wraps it. With five errands, 4 shows the last on top and 5 % 5 = 0,
        // the first, below.
        errand++;
        var torn = slips[0];
        torn.Transform.LocalRotateTo(-16, Flight).Unscaled();
        torn.Transform.Rectangle!.MoveTo(new(560, -36), Flight)
            .Ease(Easing.InQuad)
            .Unscaled()
            .OnComplete(Lay);
        // Ends at the place and tilt that Lay gives the upper slip, so nothing jumps when it is
        // laid.
        slips[1].Transform.LocalRotateTo(1, Flight / 3).Unscaled();
        slips[1].Transform.Rectangle!.MoveTo(default, Flight / 3).Unscaled();
    }

    /// <summary>Puts the slip that is away under the other one, with the errand after it.</summary>
    private void Lay()
    {
        // A resting upper slip lies at X 0 and a torn one ends at 560, so only after a flight are
        // they swapped.
        if (slips[0].Transform.Rectangle!.AnchoredPosition.X > 1)
            slips.Reverse();
        Put(slips[0], errand, default, 1);
        Put(slips[1], errand + 1, Next, -2.2f);
        slips[1].SiblingIndex = 0;
    }

    private static void Put(GameObject slip, int errand, Vector2 place, float tilt)
    {
        var errands = Errands();
        slip.InChildren<Label>(includeInactive: true)!.Text = errands[errand % errands.Length];
        slip.Transform.Rectangle!.AnchoredPosition = place;
        slip.Transform.LocalRotation = tilt;
    }
}
