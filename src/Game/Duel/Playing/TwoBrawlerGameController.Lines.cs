using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>
/// Two sets of lanes that meet in the middle of the screen. Notes of the lower one fall, those of the upper one rise: the
/// direction of a note says whose half it is in.
/// </summary>
public sealed partial class TwoBrawlerGameController
{
    private const int TargetOrder = 99;
    private const int LitTargetOrder = 98;

    /// <summary>Where notes of the upper half set out, by lane.</summary>
    public Transform[] defaulBoxPos2 = [];

    /// <summary>Carries them.</summary>
    public GameObject boxsContainer2 = null!;
    public Transform bottom2Transform = null!;

    /// <summary>Half a screen is a short way: where beginners play, notes take more time for it.</summary>
    public override float GetStartSpeed() =>
        IsWide ? base.GetStartSpeed() : base.GetStartSpeed() * ShareOfSpeed;

    private static float ShareOfSpeed =>
        PresentPlay.ins?.Difficulty switch
        {
            GameDifficulty.easy => 0.6f,
            GameDifficulty.hard => 0.85f,
            GameDifficulty.hell => 1,
            _ => 0.7f,
        };

    private protected override Lanes[] MakeLanes() =>
        [.. base.MakeLanes(), new(IsRising: true, defaulBoxPos2, boxsContainer2, bottom2Transform)];

    public override bool IsOpNoteSameWithPlayer() => true;

    [Promised]
    public override bool isTriggerEnterTop(BoxBase box) =>
        box.boxPosition.Y >= topTransform.Position.Y;

    /// <summary>The stage turns to whoever sings next, and to nobody for a few notes only.</summary>
    public override void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (box.isTriggerPerfect)
            return;
        bool mayTurn = StageFocus.TimeSinceNote > GameConfig.TWO_BRAWLER_MIN_TIME_CHANGE_FOCUS;
        if (box.previousBox == null || mayTurn && IsLastBeforeRest(box))
            TurnTo(box.nextBox ?? box);
        else if (mayTurn && box.isOpponent != StageFocus.IsOnOpponent)
            TurnTo(box);
        box.OnTriggerPerfect();
    }

    public override float CalculateTapAreaPositionY() =>
        IsWide ? -SideBySide.LineDistance
        : HasBanner ? -GameConfig.TWO_BRAWLER_HAS_BANNER_LINE_POS_Y
        : -GameConfig.TWO_BRAWLER_LINE_POS_Y;

    internal override float PerfectLinePositionY => -CalculateTapAreaPositionY();

    public override void SetTapAreaLayer()
    {
        base.SetTapAreaLayer();
        foreach (bool isUpper in new[] { false, true })
        {
            var row = TapAreas.For(isUpper).Row!.GameObject;
            if (IsWide)
                DuelLanes.LayOutAside(row, isUpper);
            else
                DuelLanes.LayOut(row, isUpper, isFaceToFace);
        }
        foreach (var area in TapAreas.Both)
        {
            if (area.Targets is not { } targets)
                continue;
            targets.PrepareSortingOrderLayer();
            targets.ChangeSortingOrderLayer1ByOffset(TargetOrder - targets.SortingOrderLayer1);
            targets.ChangeSortingOrderLayer2ByOffset(LitTargetOrder - targets.SortingOrderLayer2);
        }
    }

    public override void OnSizeChange(float oldSize, float newSize)
    {
        base.OnSizeChange(oldSize, newSize);
        bottom2Transform.LocalPosition = -bottom1Transform.LocalPosition;
    }

    /// <summary>Who sits opposite sees notes upright too.</summary>
    internal override void PrepareBox(BoxBase box) =>
        box.icon.Transform.LocalRotation = IsUpperTurned && box.isNoteDownToUp ? 180 : 0;

    /// <summary>Both hit lines, and the keys beyond them, are in sight in every window.</summary>
    internal override float SmallestCamera => GameScene.Height / 2;

    /// <summary>The lines are further out than in other ways to play, and notes must reach them.</summary>
    protected override void ShortenLanes() { }

    /// <summary>The other side sings next, and not at once.</summary>
    private static bool IsLastBeforeRest(BoxBase box) =>
        box.nextBox is { } next
        && next.isOpponent != box.isOpponent
        && MathF.Abs(next.Transform.LocalPosition.Y) - MathF.Abs(box.Transform.LocalPosition.Y)
            > GameConfig.TWO_BRAWLER_MIN_DIS_CHANGE_FOCUS;

    private void TurnTo(BoxBase box) => StageFocus.TurnTo(box.isOpponent, box.noteTag);
}
