using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What of the sheet is seen: how he begins, what everybody wants to choose, or all that there is.</summary>
internal sealed class BuilderPages : Component
{
    public required CharacterBuilderView builder;
    public required GameObject beginning;
    public required GameObject basics;
    public required GameObject more;

    /// <summary>His name, which stands over the last two.</summary>
    public required GameObject name;

    /// <summary>Beside the name: another picture, or another singer by the name that is typed.</summary>
    public required GameObject another;

    /// <inheritdoc cref="another"/>
    public required GameObject load;

    /// <summary>The pose as the form calls it, which says little to whoever doesn't see that.</summary>
    public required GameObject pose;

    /// <summary>Seen as soon as there is somebody to keep.</summary>
    public required GameObject[] forKeeping;

    /// <summary>Seen if he is in the player's list.</summary>
    public required GameObject remove;

    private bool isMoreOpen;

    public void OpenMore()
    {
        builder.LoadListCharacterDataIntoTextField();
        isMoreOpen = true;
        Show();
    }

    /// <returns>False where there was nothing to close.</returns>
    public bool CloseMore()
    {
        if (!isMoreOpen)
            return false;
        // A text that nobody can read is left behind.
        if (!builder.TryTakeText())
            builder.CharacterDataToJson();
        isMoreOpen = false;
        Show();
        return true;
    }

    protected override void OnEnabled() => isMoreOpen = false;

    protected override void OnFrame() => Show();

    private void Show()
    {
        bool isThere = builder.HasPictures;
        beginning.SetActive(!isMoreOpen && !isThere);
        basics.SetActive(!isMoreOpen && isThere);
        more.SetActive(isMoreOpen);
        name.SetActive(isMoreOpen || isThere);
        another.SetActive(!isMoreOpen);
        load.SetActive(isMoreOpen);
        pose.SetActive(isMoreOpen && isThere);
        foreach (var button in forKeeping)
            button.SetActive(isThere);
        remove.SetActive(isThere && builder.IsKept);
    }
}
