using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Notes;

/// <summary>Says how well a note was hit.</summary>
public partial class TextScoreBonusEffect : PoolItemComponent;
