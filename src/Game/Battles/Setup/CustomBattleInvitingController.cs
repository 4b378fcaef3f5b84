/*
 * Shows a notice with a changeable text and keeps one action for its button, which runs whatever
 * the latest Show handed over.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Battles;

/// <summary>Lies over the screen while somebody else has to answer.</summary>
public sealed class CustomBattleInvitingController : Component
{
    public Label? txtContent;
    public Button? btnRetry;

    private Action? primaryAction;

    /// <param name="text">In English.</param>
    public void Show(string text, Action? action)
    {
        txtContent?.Say(text.Translated);
        primaryAction = action;
        GameObject.SetActive(true);
    }

    /// <summary>
    /// The action and the state of the retry button are kept; the next Show replaces the action,
    /// even with null.
    /// </summary>
    public void Hide() => GameObject.SetActive(false);

    public void OnPrimaryButtonClicked() => primaryAction?.Invoke();

    [Promised]
    public void AllowToRetry() => btnRetry?.GameObject.SetActive(true);

    [Promised]
    public void DisableToRetry() => btnRetry?.GameObject.SetActive(false);
}
