using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>One of the lists of shared songs. They share the place where the songs are shown.</summary>
public abstract partial class CloudSongsHeaderController : Component
{
    public GameObject? gSongsContainer;
    public GameObject? loadingCircle;

    /// <summary>Says that nothing is there.</summary>
    public GameObject? noSong;

    /// <summary>Says that nobody answers, and lets the player ask again.</summary>
    public GameObject? noAnswer;

    protected readonly RequestFilter filter = RequestFilter.Default;

    /// <summary>Counts what was asked for. Answers to older questions would end up in the wrong list.</summary>
    private int question;

    public abstract CloudSongHeaderType HeaderType { get; }

    public bool IsActive { get; private set; }

    protected static CloudSongQuery Query => CloudSongQuery.Instance;

    protected static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    public virtual void Show(string keyword)
    {
        IsActive = true;
        Begin(keyword);
    }

    public virtual void Blur()
    {
        question++;
        IsActive = false;
        ShowNotes(isEmpty: false, isSilent: false);
    }

    /// <summary>The player types something to find among the songs of this list.</summary>
    public abstract void OnSearchSong(string keyword);

    /// <summary>Asks for the same once more.</summary>
    public void LoadAgain()
    {
        noAnswer?.SetActive(false);
        loadingCircle?.SetActive(true);
        LoadSongs();
    }

    protected abstract void LoadSongs();

    /// <summary>Asks the server. Only the answer to the last question counts.</summary>
    protected void Ask<T>(Action<IApplicationServer, Action<T>, Action> ask, Action<T> onAnswer)
    {
        int asked = ++question;
        if (ApplicationMonoServer.Instance?.Server is { } server)
            ask(server, WhenWanted(onAnswer), () => WhenWanted<object?>(_ => OnLoadFailed())(null));
        else
            OnLoadFailed();

        Action<TAnswer> WhenWanted<TAnswer>(Action<TAnswer> act) =>
            answer =>
            {
                if (asked == question && this.Exists())
                    act(answer);
            };
    }

    protected virtual void OnLoadFailed()
    {
        loadingCircle?.SetActive(false);
        ShowNotes(isEmpty: false, isSilent: IsListEmpty);
    }

    protected void Begin(string keyword)
    {
        EmptyList();
        ShowNotes(isEmpty: false, isSilent: false);
        loadingCircle?.SetActive(true);
        filter.pageIndex = 0;
        filter.keyword = keyword;
        LoadSongs();
    }

    protected void ShowNotes(bool isEmpty, bool isSilent)
    {
        noSong?.SetActive(isEmpty);
        noAnswer?.SetActive(isSilent);
    }
}
