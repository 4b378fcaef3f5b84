/*
 * One difficulty to choose: a press only raises OnSelectedDifficultyEvent, and
 * CloudDifficultyController answers by setting IsSelected on all its items, which lights the
 * chosen one and fades the names of the rest.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

public sealed class CloudDifficultyItemController : Component
{
    private const float Unselected = 0.45f;

    public Label? txtName;

    /// <summary>Lies under the chosen one.</summary>
    public GameObject? lit;

    public event Action<GameDifficulty>? OnSelectedDifficultyEvent;

    public GameDifficulty DifficultMode { get; set; }

    /// <summary>
    /// Set from outside; both views are optional and skipped when null.
    /// </summary>
    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            lit?.SetActive(value);
            if (txtName != null)
                txtName.color = Palette.Ink.Opacity(value ? 1 : Unselected);
        }
    }

    public void OnSelectedCallback() => OnSelectedDifficultyEvent?.Invoke(DifficultMode);
}
