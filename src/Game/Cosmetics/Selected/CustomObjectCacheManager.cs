/*
 * Maps each kind of skin to a template object and the id that was in use when it was stored.
 * Reading compares that id with the one in use now, so after a changed choice the old look is not
 * given out, though nothing is cleared. PreloadAll fills the map, characters first and then the
 * worn kinds, passing each load through Keep, which stores objects as they arrive. The named
 * properties are views of the same map.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// The templates of everything that the player has chosen in place of what is built in, loaded once so that no song waits
/// for them. None where the usual one is in use.
/// </summary>
public sealed class CustomObjectCacheManager : Singleton<CustomObjectCacheManager>
{
    /// <summary>
    /// The text is the id in use at the time of storing; the object may be null.
    /// </summary>
    private readonly Dictionary<SkinKind, (string, GameObject?)> templates = [];

    public GameObject? boyfriend
    {
        get => this[SkinKinds.Singers];
        set => this[SkinKinds.Singers] = value;
    }
    public GameObject? girlfriend
    {
        get => this[SkinKinds.Drummers];
        set => this[SkinKinds.Drummers] = value;
    }
    public GameObject? opponent
    {
        get => this[SkinKinds.Rivals];
        set => this[SkinKinds.Rivals] = value;
    }

    [Promised]
    public GameObject? noteTheme
    {
        get => this[SkinKinds.Notes];
        set => this[SkinKinds.Notes] = value;
    }

    [Promised]
    public GameObject? countDownStartGame
    {
        get => this[SkinKinds.Countdowns];
        set => this[SkinKinds.Countdowns] = value;
    }

    [Promised]
    public GameObject? comboText
    {
        get => this[SkinKinds.ComboTexts];
        set => this[SkinKinds.ComboTexts] = value;
    }

    [Promised]
    public GameObject? healthBar
    {
        get => this[SkinKinds.HealthBars];
        set => this[SkinKinds.HealthBars] = value;
    }

    [Promised]
    public GameObject? touchEffect
    {
        get => this[SkinKinds.TouchEffects];
        set => this[SkinKinds.TouchEffects] = value;
    }

    [Promised]
    public GameObject? comboTextEachTurn
    {
        get => this[SkinKinds.TurnTexts];
        set => this[SkinKinds.TurnTexts] = value;
    }

    public GameObject? this[SkinKind kind]
    {
        // Stored under a while b is in use gives null; back at a, the object is found again unless
        // it was replaced. A kind never stored has a null object, so it gives null too.
        get =>
            templates.GetValueOrDefault(kind) is var (id, found) && id == kind.InUse ? found : null;
        set => templates[kind] = (kind.InUse, value);
    }

    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>A routine that loads them behind the loading overlay. What cannot be loaded is left out.</summary>
    public IEnumerator PreloadAll()
    {
        SceneLoading.Instance.ShowCustomLoadingText("Preload custom skins ...".Translated());
        yield return PreloadCharacters();
        // Taken once, so the preload and the loop below go through the same kinds even if a choice
        // changes during the wait.
        SkinKind[] worn = [.. SkinKinds.All.Where(kind => kind.IsWorn)];
        var lists = SkinKinds.Preload(World.Resources, worn);
        // Skins is read only after the lists have finished preloading.
        yield return Wait.Until(() => lists.IsCompleted);
        foreach (var kind in worn)
            if (kind.Skins is { } skins)
                yield return Keep(skins.LoadInUse(), found => this[kind] = found);
    }

    private IEnumerator PreloadCharacters()
    {
        var chosen = SelectedCharacterResource.Instance;
        // Roles without a custom choice are not loaded, and their entries stay as they were.
        if (Choices.HasCustomBoyfriend())
            yield return Keep(chosen.Boyfriend.Load(this), found => boyfriend = found);
        if (Choices.HasCustomOpponent())
            yield return Keep(chosen.Opponent.Load(this), found => opponent = found);
        if (Choices.HasCustomGirlfriend())
            yield return Keep(chosen.Girlfriend.Load(this), found => girlfriend = found);
        yield return null;
    }

    /// <summary>A later object takes the place of an earlier one.</summary>
    private static IEnumerator Keep(IEnumerator loading, Action<GameObject> keep)
    {
        foreach (var step in loading.Steps())
        {
            // A loader may yield a component, such as a Character, or the object itself; both end
            // as a GameObject. A result with a null object or a failed load stores nothing.
            if (step is LoadedObjectResult { Object: { } found })
                keep((found as Component)?.GameObject ?? (GameObject)found);
            // Passed on so that whoever runs the routine still waits for what the loading waits
            // for.
            yield return step;
        }
    }
}
