using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Makes a playable stage of a game scene.</summary>
public partial class GameController
{
    internal bool isMapLoaded;
    internal bool isIntroLoaded;

    /// <summary>"default-map" unless the player chose another stage.</summary>
    internal string mapId = "";
    internal bool isUseCustomMap;

    /// <summary>The objects of the stage's opening.</summary>
    internal List<GameObject>? startAnimations;

    public virtual IEnumerator LoadMapData(Song song)
    {
        yield break;
    }

    public virtual IEnumerator LoadMapObject(Song song)
    {
        yield break;
    }

    /// <summary>The stage stands, but nothing on it was changed yet.</summary>
    public virtual void OnMapInstantiated(MapData stage) { }

    public virtual void OnMapDataLoaded() { }

    public virtual void PlayStartAnimations() { }

    public virtual void ClearStageAnimationLists() { }

    public virtual IEnumerator StartSongIntro()
    {
        yield break;
    }

    public virtual void OnStartAnimationFinished() { }

    public virtual void ApplyCharacterSwap(Song song) { }

    public virtual void LoadDifficultyConfig(GameDifficulty difficulty) { }

    public virtual void PrepareNoteSortingOrder(LevelData chart) { }
}
