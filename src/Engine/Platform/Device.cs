namespace Lanternfall.Engine.Platform;

/// <summary>
/// What the game asks of the machine besides drawing, sound and input. This one stands for a machine without a window:
/// its clipboard is its own, links lead nowhere and no file is ever chosen.
/// </summary>
public class Device
{
    /// <summary>The machine's own clock, with the time zone that it is set to.</summary>
    public TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>As the player reads it from his clock.</summary>
    public DateTime Now => Time.GetLocalNow().DateTime;

    public DateTime UtcNow => Time.GetUtcNow().UtcDateTime;

    /// <summary>Empty when there is no text in it.</summary>
    public virtual string Clipboard { get; set; } = "";

    /// <summary>The machine has no browser that would show this page.</summary>
    public event Action<Uri>? LinkFailed;

    /// <summary>The machine has no dialog for choosing a file.</summary>
    public event Action? ChoosingFailed;

    /// <summary>Shows a web page in the player's browser. Anything but http and https is refused.</summary>
    public bool OpenLink(string address)
    {
        if (
            Uri.TryCreate(address, UriKind.Absolute, out var link)
            && (link.Scheme == Uri.UriSchemeHttp || link.Scheme == Uri.UriSchemeHttps)
        )
        {
            bool isOpened = Open(link);
            if (!isOpened)
                LinkFailed?.Invoke(link);
            return isOpened;
        }
        Log.Warning($"Not a link to a web page: {address}");
        return false;
    }

    /// <summary>Lets the player choose a file.</summary>
    /// <param name="kind">What to choose, in the player's language, such as "Pictures".</param>
    /// <param name="endings">The endings that count, such as "png".</param>
    /// <param name="chosen">Gets the file's path, or null when the player chose none. Comes in a later frame.</param>
    public void ChooseFile(string kind, string[] endings, Action<string?> chosen) =>
        ChooseFiles(kind, endings, areMany: false, files => chosen(files.FirstOrDefault()));

    /// <summary>Lets the player choose one file or, if he likes, several.</summary>
    /// <param name="chosen">Gets the files' paths, or none.</param>
    /// <inheritdoc cref="ChooseFile"/>
    public virtual void ChooseFiles(
        string kind,
        string[] endings,
        bool areMany,
        Action<string[]> chosen
    ) => chosen([]);

    protected virtual bool Open(Uri link) => false;

    protected void FailToChoose() => ChoosingFailed?.Invoke();
}
