using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Selection;

/// <summary>Ways through a long list.</summary>
public sealed partial class ListSongController
{
    private const int RowsBeforeGoToTop = 3;
    private const int RowsAtBottom = 6;
    private const int RowsOfLongList = 24;

    /// <summary>Upright: the top is its highest value. Seen where there are many songs.</summary>
    public Slider? verticalSlider;
    public GameObject? btnGoToTop;

    public void ScrollToTop() => JumpTo(0);

    public void ScrollToBottom() => JumpTo(Math.Max(0, listSongs.Count - RowsAtBottom));

    private void JumpTo(int row)
    {
        scroller.JumpTo(row);
        ShowGoToTop();
    }

    private void OnMoving(bool isMoving)
    {
        if (!isMoving)
            ShowGoToTop();
    }

    /// <summary>Keys bring a row into view at once: the list never moves, and so never comes to rest.</summary>
    private void OnScrollRect(Vector2 position)
    {
        verticalSlider?.SetSilently(position.Y);
        if (!scroller.IsMoving)
            ShowGoToTop();
    }

    private void OnVerticalSlide(float value)
    {
        scroller.NormalizedPosition = new(0, value);
        ShowGoToTop();
    }

    private void ShowGoToTop()
    {
        btnGoToTop?.SetActive(listSongs.Count > 0 && scroller.FirstVisibleRow > RowsBeforeGoToTop);
        verticalSlider?.GameObject.SetActive(listSongs.Count > RowsOfLongList);
        verticalSlider?.SetSilently(scroller.NormalizedPosition.Y);
    }
}
