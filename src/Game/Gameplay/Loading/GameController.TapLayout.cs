using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>How high the hit line is, and how late the notes come.</summary>
public partial class GameController
{
    private const float TransparentAlpha = 155 / 255f;

    /// <summary>Of the targets that no note reaches because all rise to the others.</summary>
    private const int UpperLayerOrder = 106;

    /// <inheritdoc cref="UpperLayerOrder"/>
    private const int LowerLayerOrder = 105;

    /// <summary>What the keys of the lanes need beyond the hit line.</summary>
    private const float KeyRoom = 1.85f;

    /// <summary>Before the layout is fitted to the screen.</summary>
    internal float tapAreaPositionY;

    /// <inheritdoc cref="tapAreaPositionY"/>
    internal float perfectLinePositionY;

    /// <summary>The player's own, in milliseconds: notes come later by so much.</summary>
    internal float noteTimeDelay;

    /// <summary>From the lower edge of the lanes to where the hit line comes to rest.</summary>
    internal float RoomBelowLine => LaneCamera.mainCameraSize + FitToScreen(tapAreaPositionY);

    /// <summary>Whether there is a second tap area.</summary>
    public virtual bool IsNoteUpLayout() => isNoteDownToUp || isTwoBrawlerMode;

    public virtual void LoadTapAreaPositionConfig()
    {
        tapAreaPositionY = CalculateTapAreaPositionY();
        perfectLinePositionY = GameConfig.PERFECT_LINE_POS_Y;
    }

    public virtual float CalculateTapAreaPositionY()
    {
        if (IsHasNoteDownToUp())
            return GameConfig.LINE_POS_Y;
        float chosen = SettingController.TapAreaPosition;
        if (
            SettingController.TapAreaPositionSetting != 0
            || AdsManager.ins is not { } ads
            || !ads.IsBannerDisplayed()
        )
            return chosen;
        float banner = ads.GetBannerHeight() / World.Screen.SafeArea.Height * mainCamera.size * 2;
        return Math.Max(chosen, banner - mainCamera.size + GameConfig.LINE_POS_Y_OFFSET_LOW);
    }

    /// <summary>Leads the tap areas to their places. Notes keep their time.</summary>
    public virtual void UpdateTapAreaPosition(float duration)
    {
        if (!tTapArea.Exists())
            return;
        MoveTapArea(tTapArea, tapAreaPositionY, duration, "UpdateTapAreaPosition1");
        if (IsNoteUpLayout() && tTapArea2.Exists())
            MoveTapArea(tTapArea2, perfectLinePositionY, duration, "UpdateTapAreaPosition2");
    }

    /// <summary>The banner below the lanes has come, gone or grown.</summary>
    public virtual void RefreshTapAreaPosition()
    {
        float before = tapAreaPositionY;
        tapAreaPositionY = CalculateTapAreaPositionY();
        if (tapAreaPositionY != before)
            UpdateTapAreaPosition(0);
    }

    public virtual void SetTapAreaTransparent()
    {
        float alpha = SettingController.TapAreaTransparentEnabled ? TransparentAlpha : 1;
        ControllerOf(tTapArea)?.UpdateTransparent(alpha);
        ControllerOf(tTapArea2)?.UpdateTransparent(alpha);
    }

    public virtual void SetTapAreaLayer()
    {
        foreach (var area in new[] { tTapArea, tTapArea2 })
            if (area.Exists())
                SetLayerRecursively(area.GameObject, "Default");
        if (isNoteDownToUp && ControllerOf(tTapArea) is { } unused)
        {
            unused.PrepareSortingOrderLayer();
            unused.ChangeSortingOrderLayer1ByOffset(UpperLayerOrder - unused.SortingOrderLayer1);
            unused.ChangeSortingOrderLayer2ByOffset(LowerLayerOrder - unused.SortingOrderLayer2);
        }
    }

    public virtual void LoadNoteTimeDelayConfig()
    {
        bool isBluetooth = false;
        if (GameConfig.ADJUST_LATENCY_ENABLE >= 1)
        {
            isBluetooth = BluetoothAudioDetector.IsBluetoothOutputConnected();
            DebugLog.Log("isConnectedBluetooth : " + isBluetooth);
        }
        noteTimeDelay = SettingController.GetTimeNoteDelay(isBluetooth ? "bluetooth" : "");
    }

    private static TapAreaController? ControllerOf(Transform? area) =>
        area.OrNone()?.GameObject.Get<TapAreaController>();

    private void MoveTapArea(Transform area, float height, float duration, string tag)
    {
        World.Tweens.Kill(tag);
        area.LocalMoveYTo(FitToScreen(height), duration)
            .Tagged(tag)
            .OnStep(RecomputeTravelTime)
            .OnComplete(RecomputeTravelTime);
    }

    /// <summary>The wider the window, the less it shows of the lanes. The keys stay in sight.</summary>
    private float FitToScreen(float height)
    {
        const float edge = GameScene.Height / 2;
        float distance = Math.Abs(height);
        float room = Math.Min(KeyRoom, edge - distance);
        float place = Math.Min(distance * layoutScale, edge * layoutScale - room);
        return MathF.CopySign(place, height);
    }
}
