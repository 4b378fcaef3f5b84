using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Shows short texts that rise a little and disappear by themselves.</summary>
public sealed class ToastManager : Singleton<ToastManager>, IToastCache
{
    private readonly ObjectPool toastPool = new();
    private GameObject? toastHolder;

    /// <param name="text">In the player's language.</param>
    /// <param name="unused">Has no effect.</param>
    /// <param name="onComplete">Called when the toast is gone.</param>
    /// <param name="place">
    /// What it is about, such as the button that was pressed. When the player can't reach that any more, he has gone on: the
    /// toast goes at once, and nothing follows.
    /// </param>
    public void showToast(
        string text,
        bool unused = false,
        Action? onComplete = null,
        GameObject? place = null
    ) => Show(text, onComplete, place, about: null);

    /// <summary>Done: the button that was pressed for it lights up.</summary>
    /// <inheritdoc cref="showToast"/>
    public void Confirm(string text, GameObject? place = null)
    {
        var pressed = World.Presses.LastButton?.GameObject;
        pressed?.LightUp();
        Show(text, onComplete: null, place, pressed);
    }

    /// <summary>What the player asked for can't be had: its button shakes its head, and the text says why.</summary>
    /// <inheritdoc cref="showToast"/>
    public void Refuse(string text, Action? onComplete = null, GameObject? place = null)
    {
        var pressed = World.Presses.LastButton?.GameObject;
        pressed?.ShakeHead();
        Show(text, onComplete, place, pressed);
    }

    /// <summary>Something else has to be typed first.</summary>
    public void AskFor(TextField field, string text)
    {
        field.GameObject.ShakeHead();
        field.Focus();
        Show(text, onComplete: null, place: null, field.GameObject);
    }

    public void backToCache(GameObject toast) => toastPool.Release(toast);

    private void Show(string text, Action? onComplete, GameObject? place, GameObject? about)
    {
        if (toastHolder.OrNone() is not { } holder)
        {
            toastHolder = holder = Templates.Make("Prefabs/ToastHolder")!;
            holder.KeepAcrossScenes();
        }
        foreach (var older in toastPool.usedObjects)
            older.Get<Toast>()!.GiveWay();
        var toast = toastPool.Get(createWhenEmpty: true);
        if (toast == null)
        {
            toast = Templates.Make("Toast")!;
            toastPool.AddInUse(toast);
        }
        toast.SetActive(true);
        GameUtils.SetParentUnitScale(toast, holder);
        toast.Get<Toast>()!.showToast(this, text, onComplete, place);
        toast.Get<Toast>()!.StandBy(about);
    }
}

/// <summary>Takes toasts back that are over.</summary>
public interface IToastCache
{
    void backToCache(GameObject toast);
}
