using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Notes rise from the bottom to a hit line at the top: every test of a line is turned round.</summary>
public class DTUGameController : GameController
{
    private const int UpperLayerOrder = 106;
    private const int LowerLayerOrder = 105;

    public override Transform? GetPerfectArea(bool isRising) => tTapArea2;

    public override Vector2 GetPerfectAreaPosition(bool isRising) => tTapArea2Position;

    public override void BindPerfectArea() => perfectArea = tTapArea2;

    public override bool IsSecondLaneSetBox(BoxBase box) => box.isNoteDownToUp;

    public override bool isTriggerEnterTop(BoxBase box) => topLinePosition.Y <= box.boxPosition.Y;

    public override bool isTriggerEnterBottom1(BoxBase box) =>
        bottom1Transform.LocalPosition.Y <= box.boxPosition.Y;

    public override bool isTriggerExitBottom1(BoxBase box) =>
        bottom1Transform.LocalPosition.Y <= box.boxPosition.Y - box.sizeY;

    public override bool isTriggerPerfect(BoxBase box) =>
        TellIfPerfect(box, tTapArea2Position.Y <= box.boxPosition.Y);

    public override bool IsBoxOverLine(BoxBase box, float offset) =>
        box.boxPosition.Y >= tTapArea2Position.Y + offset;

    public override bool IsBoxPassTouchArea(BoxBase box) =>
        box.boxPosition.Y - Reach(box) - TouchReach > tTapArea2Position.Y;

    /// <summary>The whole screen: the targets are in the upper half, the player's thumbs in the lower one.</summary>
    public override bool IsPressLine(float x, float y) => true;

    public override bool IsTouchOnBox(Vector2 point, BoxBase box, bool allowTouched, bool isStrict)
    {
        float y = box.boxPosition.Y;
        return !(allowTouched && isStrict && box.isTouched)
            && MathF.Abs(point.X - box.boxPosition.X) <= HalfBoxWidth
            && y - Reach(box) <= point.Y
            && point.Y <= y + HalfBox
            && !box.isOpponent
            && (allowTouched || !box.isTouched);
    }

    public override bool IsTouchNearBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    )
    {
        float y = box.boxPosition.Y;
        return MathF.Abs(point.X - box.boxPosition.X) <= NearBoxWidth
            && y - MathF.Max(TouchReach, Reach(box)) <= point.Y
            && point.Y <= y + TouchReach
            && !box.isOpponent
            && (allowTouched && isStrict || !box.isTouched);
    }

    /// <summary>Always to the choice of modes.</summary>
    public override IEnumerator ReturnToMenu()
    {
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        AdsManager.GoOnAfterAd(() => World.Scenes.Load(SCENE_MODE_SELECT));
    }

    public override void SetTapAreaLayer()
    {
        base.SetTapAreaLayer();
        if (tTapArea?.GameObject.Get<TapAreaController>() is not { } targets)
            return;
        targets.PrepareSortingOrderLayer();
        targets.ChangeSortingOrderLayer1ByOffset(UpperLayerOrder - targets.SortingOrderLayer1);
        targets.ChangeSortingOrderLayer2ByOffset(LowerLayerOrder - targets.SortingOrderLayer2);
    }
}
