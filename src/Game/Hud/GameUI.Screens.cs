using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Hud;

/// <summary>Gives way to the stage and to the screens at the end of a song.</summary>
public partial class GameUI
{
    private const float TapAreaBelow = -10;
    private const float TapAreaTime = 0.5f;
    private static readonly Vector2 FarAway = new(999);

    public GameObject? gGameResult;
    public GameObject? gWeekClear;

    public virtual void ShowResultScreen()
    {
        gGameResult?.SetActive(true);
        HideSkipButton();
        HidePlaying();
    }

    public void ShowWeekClearScreen()
    {
        gWeekClear?.SetActive(true);
        gGameResult?.SetActive(false);
        AdsManager.ins?.ShowAdsAndLoading(isMain: false, null, null);
    }

    public void HideSkipButton() => ShowSkipButton(false);

    /// <summary>The stage shows something: nothing lies over it.</summary>
    public virtual void StartAnimation()
    {
        ShowSkipButton(true);
        gButtonSkipTutorial?.SetActive(false);
        HidePlaying();
        if (Game?.mapData?.videoPlayer is { } film)
            film.Transform.Position = FarAway;
    }

    public virtual void EndAnimation()
    {
        HideSkipButton();
        buttonPause?.SetActive(true);
        RefreshHudVisibility();
        if (Game is not { } game)
            return;
        foreach (var area in game.TapAreas.Both)
            LetRise(area.Row.OrNone());
        game.UpdateTapAreaPosition(TapAreaTime);
        game.mapData?.ResetVideoPlayerPositionToDefault();
        AdsManager.ins?.hideBannerView(force: false);
    }

    /// <summary>While there is something to skip, the back key does that and doesn't pause.</summary>
    private void ShowSkipButton(bool isShown)
    {
        gButtonSkip?.SetActive(isShown);
        buttonPause?.Get<ButtonKey>()?.IsEnabled = !isShown;
    }

    private void HidePlaying()
    {
        foreach (var part in listStartGame)
            part.SetActive(false);
        foreach (var area in Game?.TapAreas.Both ?? [])
            area.Row.OrNone()?.GameObject.SetActive(false);
    }

    /// <summary>From below the screen, where it was hidden.</summary>
    private static void LetRise(Transform? tapArea)
    {
        if (tapArea == null || tapArea.GameObject.IsSwitchedOn)
            return;
        tapArea.LocalPosition = tapArea.LocalPosition with { Y = TapAreaBelow };
        tapArea.GameObject.SetActive(true);
    }
}
