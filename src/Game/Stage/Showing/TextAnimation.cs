using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows a text, such as a line of the lyrics, and takes it away again.</summary>
public sealed class TextAnimation : Component
{
    private const float SecondsALetter = 0.05f;

    public Label? textUI;

    /// <summary>Typed out letter by letter.</summary>
    public bool isPlayAnimation = true;
    public bool autoHideWhenFinish = true;

    /// <summary>Seconds that the whole text stays; 0 takes it away at once.</summary>
    public int timeDisplayBeforeHide;

    private Tween hideRoutine;

    public void Play(string text)
    {
        GameObject.SetActive(true);
        hideRoutine.Kill();
        if (!textUI.Exists())
            return;
        World.Tweens.Kill(textUI);
        if (isPlayAnimation)
        {
            textUI.TypeOut(text, text.Length * SecondsALetter).OnComplete(HideLater);
            return;
        }
        textUI.Text = text;
        textUI.visibleLetters = int.MaxValue;
        HideLater();
    }

    private void HideLater()
    {
        if (!autoHideWhenFinish)
            return;
        if (timeDisplayBeforeHide == 0)
            Clear();
        else
            hideRoutine = World.Tweens.Call(timeDisplayBeforeHide, Clear);
    }

    private void Clear()
    {
        if (textUI.Exists())
            textUI.Text = "";
    }
}
