using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

/// <summary>Makes of an ordinary row of lanes one for half a screen: it ends in the middle, and faces its player.</summary>
internal static class DuelLanes
{
    /// <summary>Where keys are shown there is less room below the line than in other ways to play.</summary>
    private const float KeyDistance = 1.2f;
    private const float KeySize = 0.0085f;
    private const float MissDistance = 0.7f;

    /// <summary>From the hit line to beyond the middle of the lanes' world, in every wide window.</summary>
    private const float LongPaper = 14;

    /// <summary>Does nothing to a row that was laid out before.</summary>
    public static void LayOut(GameObject row, bool isUpper, bool isFaceToFace)
    {
        foreach (var (number, lane) in Halve(row, isUpper))
        {
            if (isUpper && isFaceToFace)
                TurnRound(lane);
            else if (isUpper)
                TurnPapers(lane);
            if (!isFaceToFace)
                PlaceMissed(lane, isUpper ? 1 : -1);
            foreach (var key in new[] { lane.Find("key up")!, lane.Find("key down")! })
                if (isFaceToFace)
                    key.Transform.LocalScale = default;
                else
                    PlaceKey(key, isUpper, (isUpper ? DuelKeys.Upper : DuelKeys.Lower)[number]);
        }
    }

    /// <summary>The same for lanes as long as the window is high. The upper row is the lower one turned round.</summary>
    public static void LayOutAside(GameObject row, bool isUpper)
    {
        var keys = isUpper ? DuelKeys.Upper : DuelKeys.Lower;
        foreach (var (number, lane) in Halve(row, isUpper))
        {
            foreach (var paper in new[] { lane.Find("paper")!, lane.Find("light")! })
            {
                float height = paper.Get<SpriteRenderer>()!.sprite!.Bounds.Max.Y;
                var scale = paper.Transform.LocalScale;
                paper.Transform.LocalScale = scale with { Y = LongPaper / height };
            }
            PlaceMissed(lane, outwards: -1);
            foreach (var key in new[] { lane.Find("key up")!, lane.Find("key down")! })
                PlaceKey(key, isUpper: false, keys[number]);
        }
        row.Transform.LocalRotation = isUpper ? 180 : 0;
    }

    /// <summary>Lets nothing of a row be seen in the other half.</summary>
    /// <returns>Its lanes; none if it was laid out before.</returns>
    private static IEnumerable<(int Number, GameObject Lane)> Halve(GameObject row, bool isUpper)
    {
        if (
            row.Get<LaneLayout>() is not { IsEnabled: true } usual
            || row.Get<TapAreaController>() is not { } targets
        )
            return [];
        usual.IsEnabled = false;
        var half = isUpper ? MaskInteraction.VisibleInside : MaskInteraction.VisibleOutside;
        foreach (var fold in row.Get<BeatFolds>()?.folds ?? [])
            fold.maskInteraction = half;
        var lanes = targets.laneAnimators.Select(animator => animator.GameObject).ToArray();
        foreach (var lane in lanes)
        foreach (var paper in new[] { lane.Find("paper"), lane.Find("light") })
            paper!.Get<SpriteRenderer>()!.maskInteraction = half;
        return lanes.Index();
    }

    /// <summary>For somebody who sits opposite. The outer papers still go on outwards.</summary>
    private static void TurnRound(GameObject lane)
    {
        lane.Transform.LocalRotation = 180;
        foreach (var paper in new[] { lane.Find("paper")!, lane.Find("light")! })
            paper.Transform.LocalPosition *= new Vector2(-1, 1);
    }

    /// <summary>For somebody who sits on the same side: nothing that he reads is upside down.</summary>
    private static void TurnPapers(GameObject lane)
    {
        foreach (var paper in new[] { lane.Find("paper")!, lane.Find("light")! })
            paper.Transform.LocalScale *= new Vector2(1, -1);
    }

    /// <summary>Between the line and the key, as other words are.</summary>
    private static void PlaceMissed(GameObject lane, int outwards)
    {
        var missed = lane.Find("missed")!;
        missed.Transform.LocalPosition = new(0, outwards * MissDistance);
        missed.Find("smoke")!.Transform.LocalPosition = new(0, -outwards * MissDistance);
    }

    private static void PlaceKey(GameObject cap, bool isUpper, Key key)
    {
        cap.Transform.LocalPosition = new(0, isUpper ? KeyDistance : -KeyDistance);
        cap.Transform.LocalScale = new(KeySize);
        var usual = cap.Children[0];
        int order = usual.Get<Graphic>()!.sortingOrder;
        usual.DestroyNow();
        LaneTemplate.AddSign(cap, key).sortingOrder = order;
    }
}
