using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Stage;

/// <summary>How the stage answers to the player.</summary>
public partial class MapData
{
    /// <summary>Says how well a note was hit; none for the game's own.</summary>
    public TextScoreBonusEffect? textScoreBonusEffect;

    /// <summary>Shows how many notes of a turn were hit; none for the game's own.</summary>
    public ComboTextEffect? comboTextEachTurnEffect;

    /// <summary>All below the stage, those that are switched off too.</summary>
    internal List<GameAccuracyHandler> listGameAccuracyChangeHandlers = [];

    /// <inheritdoc cref="listGameAccuracyChangeHandlers"/>
    internal List<GameHealthChangeEventHandler> listGameHealthChangeHandlers = [];

    /// <summary>At once: the opening may move the film and add rules for notes.</summary>
    protected override void OnWake()
    {
        noteMappingData?.listRuntime.Clear();
        RememberVideoPlayerPosition();
    }

    protected override void OnFirstFrame()
    {
        listGameAccuracyChangeHandlers = GameObject.AllInChildren<GameAccuracyHandler>(true);
        listGameHealthChangeHandlers = GameObject.AllInChildren<GameHealthChangeEventHandler>(true);
    }
}
