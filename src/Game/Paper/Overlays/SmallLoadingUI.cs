using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>A small sign that the game waits for an answer from the network.</summary>
public sealed class SmallLoadingUI : Component
{
    private static SmallLoadingUI? instance;

    /// <summary>Keeps the player from pressing anything meanwhile.</summary>
    public GameObject? bg;

    static SmallLoadingUI() => ProcessState.OnReset(() => instance = null);

    public static SmallLoadingUI Instance =>
        instance.OrNone()
        ?? (instance = Templates.MakeLasting<SmallLoadingUI>("SmallLoadingCanvas"));

    public void ShowLoading(bool withBackground)
    {
        GameObject.SetActive(true);
        bg?.SetActive(withBackground);
    }

    public void HideLoading() => GameObject.SetActive(false);

    protected override void OnWake() => instance = instance.OrNone() ?? this;
}
