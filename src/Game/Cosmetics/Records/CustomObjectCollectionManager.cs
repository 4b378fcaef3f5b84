using Lanternfall.Engine;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Names lists of looks together in one file, as <see cref="ResourceManager"/> does those of characters, for whoever makes
/// them. The game takes the list of each kind by itself: see <see cref="SkinKinds"/>.
/// </summary>
[Promised]
public sealed class CustomObjectCollectionManager : Asset
{
    public HealthBarCollection? healthbarsCollection;
    public TouchEffectCollection? touchEffectsCollection;
    public ComboTextCollection? comboTextCollection;
    public CountDownStartGameCollection? countdownStartGameCollection;
}
