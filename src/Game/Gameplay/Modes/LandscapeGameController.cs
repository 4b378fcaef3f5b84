using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Free play in a window that lies on its side. Any other song is wide too where the window is (<see cref="WideWindow"/>); these
/// have lines, a camera and advertising banners that are tuned apart.
/// </summary>
public class LandscapeGameController : GameController
{
    /// <summary>The lanes fill their part of the window when the camera is so far away.</summary>
    private const float UsualZoom = 1.3f;
    private const float BannerAfterRevival = 0.5f;

    /// <summary>Two thumbs hold the window: what slides under them is no press.</summary>
    public override bool IsMultiTouchEnabled() => false;

    /// <summary>The targets of both sides are at one height.</summary>
    internal override float PerfectLinePositionY => CalculateTapAreaPositionY();

    /// <summary>Low is near the edge of the window. All else is as high, or right above a banner.</summary>
    public override float CalculateTapAreaPositionY()
    {
        const float edge = GameScene.Height / 2;
        bool isLow = SettingController.TapAreaPositionSetting == 0;
        if (!isLow && AdsManager.ins?.IsBannerDisplayed() != true)
            return SettingController.IsTapAreaPositionOwn
                ? SettingController.TapAreaPosition
                : GameConfig.LANDSCAPE_LINE_POS_Y;
        float banner = isLow ? 0 : AdsManager.ins!.GetBannerHeight() / World.Screen.Size.Y;
        return banner * GameScene.Height - edge + GameConfig.LANDSCAPE_LINE_POS_Y_OFFSET;
    }

    public override void FitMapToScreen()
    {
        if (IsBannerAllowed())
            AdsManager.ins?.showBannerView(checkInGame: false);
        base.FitMapToScreen();
    }

    public override void RefreshTapAreaPosition()
    {
        if (isPlaying())
            HideBannerUnlessAllowed();
        base.RefreshTapAreaPosition();
    }

    public override void OnStartAnimationFinished()
    {
        base.OnStartAnimationFinished();
        HideBannerUnlessAllowed();
    }

    public override void ResumeGame()
    {
        base.ResumeGame();
        HideBannerUnlessAllowed();
    }

    public override void Revival(bool halfHealth)
    {
        AdsManager.ins?.showBannerView(checkInGame: true);
        base.Revival(halfHealth);
        StartRoutine(CoroutineUtils.WaitAndCall(BannerAfterRevival, HideBannerUnlessAllowed));
    }

    public override void ShowGameOver()
    {
        base.ShowGameOver();
        AdsManager.ins?.hideBannerView(force: true);
    }

    /// <summary>All of the stage is in sight from the beginning.</summary>
    public override IEnumerator LockFocusAtStart()
    {
        yield break;
    }

    /// <summary>Whether this way to tap leaves room for a banner below the lanes.</summary>
    public bool IsBannerAllowed() =>
        SettingController.TapAreaPositionSetting != 0
        && WideWindow.TapMode switch
        {
            TapMode.PartedLanes => GameConfig.ENABLE_BANNER_IN_LANDSCAPE_CONTROL_2 > 0,
            TapMode.Columns => GameConfig.ENABLE_BANNER_IN_LANDSCAPE_CONTROL_3 > 0,
            _ => false,
        };

    internal override float LaneZoom => GameConfig.LANDSCAPE_CAMERA_ZOOM_OUT / UsualZoom;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        AdsManager.ins?.showBannerView(checkInGame: true);
    }

    private void HideBannerUnlessAllowed() =>
        AdsManager.ins?.hideBannerView(force: !IsBannerAllowed());
}
