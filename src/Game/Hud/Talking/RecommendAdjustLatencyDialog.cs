using Lanternfall.Engine.Interface;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>Once, after a song that was heard through wireless headphones: offers to measure how late they are.</summary>
public sealed class RecommendAdjustLatencyDialog : Dialog
{
    public Button? buttonYes;
    public Button? buttonNo;
    public Button? buttonContinue;

    public void OnClickYes()
    {
        SettingController.Open().OpenClickTest();
        hasSound = false;
        if (IsTyping)
            ShowNextLine();
        ShowNextLine();
        buttonYes?.GameObject.SetActive(false);
        buttonNo?.GameObject.SetActive(false);
        buttonContinue?.GameObject.SetActive(true);
    }
}
