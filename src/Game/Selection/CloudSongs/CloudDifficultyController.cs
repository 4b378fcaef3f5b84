using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player choose among the difficulties that a shared song has.</summary>
public sealed class CloudDifficultyController : Component
{
    public List<CloudDifficultyItemController> items = [];

    public GameDifficulty SelectedDifficulty =>
        items.Find(item => item.IsSelected)?.DifficultMode ?? GameDifficulty.normal;

    /// <summary>Normal is chosen, or else the easiest.</summary>
    public void Show()
    {
        foreach (var item in items)
            item.OnSelectedDifficultyEvent += SelectDifficulty;
        bool hasNormal = items.Exists(item => item.DifficultMode == GameDifficulty.normal);
        SelectDifficulty(hasNormal ? GameDifficulty.normal : items[0].DifficultMode);
    }

    public void SelectDifficulty(GameDifficulty difficulty)
    {
        foreach (var item in items)
            item.IsSelected = item.DifficultMode == difficulty;
    }
}
