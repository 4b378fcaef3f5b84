using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// The templates of everything that the player has chosen in place of what is built in, loaded once so that no song waits
/// for them. None where the usual one is in use.
/// </summary>
public sealed partial class CustomObjectCacheManager : Singleton<CustomObjectCacheManager>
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

    /// <summary>A routine that loads them behind the loading overlay.</summary>
    public IEnumerator PreloadAll()
    {
        SceneLoading.Instance.ShowCustomLoadingText("Preload custom skins ...".Translated());
        yield return null;
    }
}
