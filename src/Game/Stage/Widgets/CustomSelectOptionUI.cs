using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows one of several objects, with buttons to the next and to the one before.</summary>
public sealed class CustomSelectOptionUI : Component
{
    public GameObject[] optionObjs = [];

    /// <summary>The first one follows the last.</summary>
    public bool isCircleLoop;
    public Button? btnNext;
    public Button? btnPrevious;

    /// <summary>The option itself: a tap leads to the next one too.</summary>
    public Button? btnSelection;

    /// <summary>Told the new place after a step of the player.</summary>
    public Action<int>? onNextAction;
    public Action<int>? onPreviousAction;

    private int currentIndex = -1;

    [Promised]
    public int GetCurrentSelection() => currentIndex;

    /// <summary>Tells nobody. What is no option changes nothing.</summary>
    public void SetCurrentSelection(int index)
    {
        if (index < 0 || index >= optionObjs.Length || index == currentIndex)
            return;
        currentIndex = index;
        for (int i = 0; i < optionObjs.Length; i++)
            optionObjs[i].SetActive(i == index);
        btnNext?.GameObject.SetActive(isCircleLoop || index < optionObjs.Length - 1);
        btnPrevious?.GameObject.SetActive(isCircleLoop || index > 0);
    }

    public void Next() => Step(1, onNextAction);

    public void Previous() => Step(-1, onPreviousAction);

    protected override void OnFirstFrame()
    {
        btnNext?.Clicked.Add(Next);
        btnPrevious?.Clicked.Add(Previous);
        btnSelection?.Clicked.Add(Next);
        SetCurrentSelection(0);
    }

    private void Step(int way, Action<int>? tell)
    {
        int count = optionObjs.Length;
        int index = currentIndex + way;
        if (count == 0 || (!isCircleLoop && (index < 0 || index >= count)))
            return;
        SetCurrentSelection((index + count) % count);
        tell?.Invoke(currentIndex);
    }
}
