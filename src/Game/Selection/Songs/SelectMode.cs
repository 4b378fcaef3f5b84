using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player step through the difficulties. What is shown is what songs are played at from now on.</summary>
public sealed class SelectMode : Component
{
    private static readonly int Count = Enum.GetValues<GameDifficulty>().Length;

    /// <summary>One for each difficulty, in their order.</summary>
    public List<GameObject> listDifficultMode = [];

    /// <summary>The choice is for one song, whose start takes it over. All others stay as they are.</summary>
    public bool isForOneSong;

    /// <summary>A change may be a moment for an advertisement.</summary>
    public bool canShowAds = true;

    /// <summary>Called after every change, and whenever the choice appears.</summary>
    public Action? onValueChanged;

    public GameDifficulty currentDifficultMode { get; set; }

    public void NextMode() => Choose((int)currentDifficultMode + 1);

    [Promised]
    public void PreviousMode() => Choose((int)currentDifficultMode + Count - 1);

    public void OnClickCurrentMode() => NextMode();

    public void UpdateTextDifficultMode()
    {
        for (int i = 0; i < listDifficultMode.Count; i++)
            listDifficultMode[i].SetActive(i == (int)currentDifficultMode);
        if (!isForOneSong)
            PresentPlay.ins?.ChooseDifficulty(currentDifficultMode);
    }

    protected override void OnEnabled()
    {
        currentDifficultMode = PresentPlay.ins?.UsualDifficulty ?? currentDifficultMode;
        UpdateTextDifficultMode();
        onValueChanged?.Invoke();
    }

    private void Choose(int difficulty)
    {
        currentDifficultMode = (GameDifficulty)(difficulty % Count);
        UpdateTextDifficultMode();
        onValueChanged?.Invoke();
        if (canShowAds)
            AdsManager.ins?.ShowAdsAndLoading(isMain: false, null, null);
    }
}
