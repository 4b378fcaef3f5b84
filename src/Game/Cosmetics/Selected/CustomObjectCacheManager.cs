using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// The templates of everything that the player has chosen in place of what is built in, loaded once so that no song waits
/// for them. None where the usual one is in use.
/// </summary>
public sealed class CustomObjectCacheManager : Singleton<CustomObjectCacheManager>
{
    public GameObject? boyfriend;
    public GameObject? girlfriend;
    public GameObject? opponent;
    public GameObject? noteTheme;
    public GameObject? countDownStartGame;
    public GameObject? comboText;
    public GameObject? healthBar;
    public GameObject? touchEffect;
    public GameObject? comboTextEachTurn;

    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>A routine that loads them behind the loading overlay. What cannot be loaded is left out.</summary>
    public IEnumerator PreloadAll()
    {
        SceneLoading.Instance.ShowCustomLoadingText("Preload custom skins ...".Translated());
        yield return PreloadCharacters();
        if (Choices.HasCustomNote())
            yield return Keep(
                SelectedNoteResource.Instance.GetInUseNote(),
                found => noteTheme = found
            );
        if (GameConfig.COUNT_DOWN_START_GAME_ENABLE > 0 && Choices.HasCustomCountdown())
            yield return Keep(
                SelectedCountDownStartGameResource.Instance.GetCountDownStartGame(),
                found => countDownStartGame = found
            );
        if (GameConfig.CUSTOM_COMBO_TEXT_ENABLE > 0 && Choices.HasCustomComboText())
            yield return Keep(
                SelectedComboTextResource.Instance.GetCustomComboText(),
                found => comboText = found
            );
        if (GameConfig.CUSTOM_HEALTH_BAR_ENABLE > 0 && Choices.HasCustomHealthBar())
            yield return Keep(
                SelectedHealthBarResource.Instance.GetCustomHealthBar(),
                found => healthBar = found
            );
        if (GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE > 0 && Choices.HasCustomTouchEffect())
            yield return Keep(
                SelectedTouchEffectResource.Instance.GetCustomTouchEffect(),
                found => touchEffect = found
            );
        if (
            GameConfig.CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE > 0
            && Choices.HasCustomComboTextEachTurn()
        )
            yield return Keep(
                SelectedComboTextEachTurnResource.Instance.GetCustomComboTextEachTurn(),
                found => comboTextEachTurn = found
            );
    }

    private IEnumerator PreloadCharacters()
    {
        var chosen = SelectedCharacterResource.Instance;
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
            if (step is LoadedObjectResult { Object: { } found })
                keep((found as Component)?.GameObject ?? (GameObject)found);
            yield return step;
        }
    }
}
