using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Storage;

/// <summary>A bundle that is opened in the background, while the game goes on.</summary>
public sealed class BundleLoading : ILoading
{
    private readonly Task<ResourceBundle> opening;
    private volatile float progress;

    public BundleLoading(Resources resources, string path) =>
        opening = resources.Read(() =>
            ResourceBundle.Open(resources, path, part => progress = part)
        );

    /// <summary>The part that is done, from 0 to 1.</summary>
    public float Progress => progress;

    public bool IsDone => opening.IsCompleted;

    /// <summary>None before it is done, and none when the file holds no bundle.</summary>
    public ResourceBundle? Bundle => opening.IsCompletedSuccessfully ? opening.Result : null;

    /// <summary>Why there is no bundle.</summary>
    public string? Failure => opening.Exception?.GetBaseException().Message;

    /// <summary>The file holds no bundle, however often it is tried.</summary>
    public bool IsDamaged => opening.Exception?.GetBaseException() is InvalidDataException;

    /// <summary>Nobody waits for it any more: should it still come, it is closed at once.</summary>
    public void Abandon() =>
        opening.ContinueWith(
            done => done.Result.Close(),
            TaskContinuationOptions.OnlyOnRanToCompletion
        );
}
