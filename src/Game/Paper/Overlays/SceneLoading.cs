using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Covers the screen while the next scene loads. There is one, which outlives all scenes. A load that stalls can be skipped.
/// </summary>
public sealed class SceneLoading : Component
{
    private static SceneLoading? instance;

    /// <summary>Shows how far it is, or what is being done.</summary>
    public Label? loadingText;

    /// <summary>Shown and hidden together with <see cref="content"/>.</summary>
    public GameObject? bg;
    public GameObject? content;

    /// <summary>Raised when it begins to close.</summary>
    public Signal? onHide;

    /// <summary>Seconds that it takes to close.</summary>
    public float animTime = 0.2f;

    /// <summary>Gets another picture at each start.</summary>
    public Image? loadingImage;
    public List<Sprite> loadingSprites = [];

    /// <summary>Inside <see cref="content"/>.</summary>
    public GameObject? btnSkip;

    /// <summary>Seconds without an end after which the player may skip.</summary>
    public float stallSecondsBeforeSkip = 10;

    /// <summary>What skipping means, if it is more than closing the overlay.</summary>
    public Action? OnSkip;

    /// <summary>Whether skipping closes the overlay.</summary>
    public bool endOnSkip = true;

    private readonly LoadingText progress = new();
    private Routine? closing;
    private bool isSceneDrawn;
    private double startTime;
    private bool isSkipShownAfterStall;

    static SceneLoading() => ProcessState.OnReset(() => instance = null);

    public static SceneLoading Instance =>
        instance.OrNone() ?? Templates.MakeLasting<SceneLoading>("SceneLoadingCanvas");

    /// <summary>Does not make one to find out.</summary>
    public static bool CoversScreen => instance.OrNone()?.IsShown == true;

    public int percent => progress.Percent;

    /// <summary>Until it has closed.</summary>
    public bool IsShown => content is { IsActive: true };

    public bool IsClosing => isSceneDrawn && closing is { IsDone: false };

    /// <summary>From now on; what an earlier load left behind is forgotten.</summary>
    public void StartLoading()
    {
        closing?.Stop();
        (OnSkip, endOnSkip) = (null, true);
        progress.Restart(loadingText);
        Show(true);
        if (loadingImage != null && loadingSprites.Count > 0)
        {
            loadingImage.Sprite = loadingSprites[World.Random.Next(loadingSprites.Count)];
            loadingImage.TakeOwnSize();
        }
        startTime = Clock.RealTime;
        isSkipShownAfterStall = false;
        btnSkip?.SetActive(false);
    }

    public void EndLoading()
    {
        progress.Complete(loadingText);
        closing?.Stop();
        closing = StartRoutine(Close());
    }

    /// <summary>Says what is being done in place of how far it is. A hidden overlay stays hidden.</summary>
    /// <param name="text">In the player's language.</param>
    public void ShowCustomLoadingText(string text) => progress.Say(loadingText, text);

    /// <param name="onSkip">Called when the player does not want to wait.</param>
    /// <param name="endOnSkip">Whether that closes the overlay too.</param>
    public void ShowCustomLoadingTextWithSkipButton(string text, Action onSkip, bool endOnSkip)
    {
        ShowCustomLoadingText(text);
        btnSkip?.SetActive(true);
        btnSkip?.InChildren<TextTranslatorUI>(includeInactive: true)?.OnUpdateTextLandguage();
        (OnSkip, this.endOnSkip) = (onSkip, endOnSkip);
    }

    public void OnClickSkip()
    {
        // While it fades, there is nothing left to skip.
        if (IsClosing)
            return;
        bool ends = endOnSkip;
        OnSkip?.Invoke();
        if (ends)
            EndLoading();
    }

    protected override void OnWake() => instance = instance.OrNone() ?? this;

    protected override void OnFrame()
    {
        progress.Step(loadingText, World.Random);
        if (!isSkipShownAfterStall && Clock.RealTime - startTime >= stallSecondsBeforeSkip)
            OfferSkip();
    }

    private IEnumerator Close()
    {
        isSceneDrawn = false;
        yield return World.Renderer.Rehearse();
        isSceneDrawn = true;
        if (onHide != null)
        {
            Log.Info("On hide sceneloading");
            onHide.Raise();
        }
        // The player may have paused the new scene already.
        yield return Wait.RealSeconds(animTime);
        Show(false);
        btnSkip?.SetActive(false);
    }

    private void OfferSkip()
    {
        if (btnSkip is not { IsSwitchedOn: false })
            return;
        DebugLog.Log(
            $"Showing skip button after {stallSecondsBeforeSkip} seconds of stalled loading"
        );
        btnSkip.SetActive(true);
        isSkipShownAfterStall = true;
        var language = Language.Code;
        if (btnSkip.InChildren<Label>(includeInactive: true) is { } text)
            text.Text = TextTranslator.Instance.GetText("CANCEL", language);
        OnSkip ??= () =>
        {
            DebugLog.Log("Skip button clicked, ending loading");
            EndLoading();
        };
    }

    private void Show(bool isShown)
    {
        bg?.SetActive(isShown);
        content?.SetActive(isShown);
    }
}
