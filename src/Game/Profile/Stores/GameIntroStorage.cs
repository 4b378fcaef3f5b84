/*
 * Remembers shown films by url alone, so a new start or end time does not make one unseen.
 */
namespace Lanternfall.Game.Profile;

public sealed class GameIntroStorage : PrefsValue, IGameIntroStorage
{
    public bool IsGameIntroShown(GameIntroData intro) => Get(KeyOf(intro), 0) != 0;

    public void SetGameIntroShown(GameIntroData intro) => Set(KeyOf(intro), 1);

    private static string KeyOf(GameIntroData intro) => "gameintro-" + intro.url;
}
