/*
 * Tells the base class where the countdown skins lie and how the chosen id is read; loading,
 * searching and downloading happen there. The routine ends at once for the default id, and
 * otherwise looks in the collection before it tries the items folder.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The countdown before a song.</summary>
public sealed class SelectedCountDownStartGameResource
    : SelectedSkinResource<
        SelectedCountDownStartGameResource,
        CountDownStartGameCollection,
        CountDownStartGameResource
    >
{
    public CountDownStartGameCollection? CountDownStartGameCollection => Skins;

    /// <summary>
    /// The cloud address is a function, so the setting is read at each use and not fixed when this
    /// object is built.
    /// </summary>
    protected override SkinKind Kind { get; } =
        new(
            "countdown",
            "countdownstartgame/CountDownStartGameResourceCollection",
            "countdownstartgame/items/",
            "CountDownStartGameResourceCollection",
            () => GameConfig.COUNT_DOWN_START_GAME_CLOUD_URL,
            PlayerDataStorage.DefaultCountdownId,
            choices => choices.GetInUseCountdown()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCountDownStartGame() => LoadInUse();
}
