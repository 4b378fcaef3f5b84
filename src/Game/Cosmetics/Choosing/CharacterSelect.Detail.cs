using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Shows one thing: its name, the one button that counts, and the thing itself.</summary>
public abstract partial class CharacterSelect
{
    /// <summary>The player sees what was there before for so long, and then something in its place.</summary>
    private const float Patience = 0.08f;

    /// <summary>Where the thing itself appears.</summary>
    public GameObject? tCharacterShow;
    public Label? tName;
    public Label? tDescription;

    /// <summary>What one has to know about it before one uses it, on a badge.</summary>
    public Label? guideText;

    /// <summary>It stands where the area is; otherwise at its own place in it.</summary>
    public bool isResetPosition = true;
    public float customScale = 1;

    private Routine? detailRoutine;
    private Routine? waiting;

    /// <summary>Where what is shown can be won, if not here.</summary>
    private WayToWin? wayToWin;

    /// <summary>What stands in the area now.</summary>
    public GameObject? previewObject { get; private set; }

    /// <summary>What that was copied from, with its id.</summary>
    private (string Id, GameObject Template)? loaded;

    /// <summary>The first press shows a thing, the next one tries to unlock it or lets it play with the player.</summary>
    public virtual void OnCellClick(CharacterSelectCell cell)
    {
        var pressed = cell.CharacterResource;
        bool isShown = pressed.Id == selectedId;
        bool isLocked = !IsUnlocked(pressed);
        if (isShown && isLocked)
            Unlock(pressed);
        if (!isShown || !HasPreview)
            Show(pressed);
        else if (!isLocked)
            OnSelectedCellTapped();
        if (isShown && !isLocked)
            LeadOn();
    }

    /// <summary>Past the rest of the list, for whoever came with the keys.</summary>
    private void LeadOn()
    {
        if ((nextButton ?? gButtonUse?.Get<Button>()) is { } button)
            World.Presses.Cursor.LeadTo(button);
    }

    /// <summary>More of it is here now than when it was shown.</summary>
    public void OnDownloaded(CharacterResource one)
    {
        if (current == one && !HasPreview)
            Show(one);
    }

    private bool HasPreview => previewObject.Exists() || detailRoutine is { IsDone: false };

    protected virtual void OnSelectedCellTapped() { }

    protected void Show(CharacterResource one)
    {
        detailRoutine?.Stop();
        detailRoutine = StartRoutine(ShowCellDetail(one));
    }

    /// <summary>A routine that ends when the thing stands there.</summary>
    protected virtual IEnumerator ShowCellDetail(CharacterResource one)
    {
        (current, selectedId) = (one, one.Id);
        gButtonVoice?.SetActive(false);
        tName?.Say(() => one.Title.Translated());
        tDescription?.Say(() => one.Description.Translated());
        wayToWin =
            !IsUnlocked(one) && IsWonElsewhere(one) && Kind is { } kind
                ? WayToWin.Find(kind, one)
                : null;
        ShowGuide(wayToWin?.Hint() ?? GuideFor(one));
        RefreshActionButtons();
        UpdateState();
        yield return RunPreview(one);
    }

    /// <summary>In English, what one has to know about a thing; empty for most.</summary>
    protected virtual string GuideFor(CharacterResource one) =>
        one.CanUnlockByAds || IsUnlocked(one) ? "" : EventHint;

    private void ShowGuide(string english)
    {
        guideText?.Say(english.Translated);
        guideText?.GameObject.Parent!.SetActive(english.Length > 0);
    }

    /// <summary>In English, about what no shop sells.</summary>
    protected virtual string EventHint => "This item is received from event only!";

    protected virtual IEnumerator RunPreview(CharacterResource one)
    {
        waiting?.Stop();
        waiting = StartRoutine(ShowThatItComes(one));
        bool isThere = false;
        foreach (var step in ShowCharacterPreview(one).Steps())
            if (step is GameObject shown)
            {
                waiting.Stop();
                PutInPlace(shown);
                PreparePreview(shown, one);
                isThere = true;
            }
            else
                yield return step;
        waiting.Stop();
        SmallLoadingUI.Instance.HideLoading();
        if (!isThere)
        {
            ClearPreview();
            DebugLog.LogWarning("Load character failed");
        }
        else if (InUseId == one.Id)
            KeepForSongs();
        // It may have been downloaded for this.
        CellOf(one)?.ShowDownload();
    }

    /// <summary>A routine that yields a living copy of the thing, below <see cref="tCharacterShow"/>.</summary>
    protected virtual IEnumerator ShowCharacterPreview(CharacterResource one)
    {
        foreach (var step in one.Load(this).Steps())
            if (step is LoadedObjectResult { Object: { } found })
            {
                var template = TemplateOf(found);
                loaded = (one.Id, template);
                yield return MakePreview(template, one);
            }
            else if (step is LoadFailedResult)
                OnLoadFailed(one);
            else
                yield return step;
    }

    /// <summary>Sets up what was made for songs so that it can be looked at here.</summary>
    protected virtual void PreparePreview(GameObject shown, CharacterResource one) { }

    /// <summary>A living thing below <see cref="tCharacterShow"/>.</summary>
    protected virtual GameObject MakePreview(GameObject template, CharacterResource one) =>
        template.Copy(tCharacterShow);

    protected void ClearPreview()
    {
        previewObject.OrNone()?.Destroy();
        previewObject = null;
    }

    protected virtual void OnLoadFailed(CharacterResource one) =>
        ToastManager.Instance.Refuse("Network error, please try again later!".Translated());

    private static GameObject TemplateOf(object found) =>
        found as GameObject ?? ((Component)found).GameObject;

    /// <summary>What was there before stands until now, so that the stage is never empty for a moment.</summary>
    private void PutInPlace(GameObject made)
    {
        ClearPreview();
        previewObject = made;
        if (isResetPosition)
            made.Transform.LocalPosition = default;
        made.Transform.LocalRotation = 0;
        made.Transform.LocalScale *= customScale;
    }

    /// <summary>Stands there until the thing itself has come; none for a sign that it is on its way.</summary>
    protected virtual GameObject? MakeStandIn(CharacterResource one) => null;

    private IEnumerator ShowThatItComes(CharacterResource one)
    {
        yield return Wait.RealSeconds(Patience);
        if (MakeStandIn(one) is { } standIn)
        {
            PutInPlace(standIn);
            yield break;
        }
        yield return Wait.RealSeconds(3 * Patience);
        ClearPreview();
        SmallLoadingUI.Instance.ShowLoading(withBackground: false);
    }
}
