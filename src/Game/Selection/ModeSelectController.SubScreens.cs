using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The screens that open in place of the menu.</summary>
public sealed partial class ModeSelectController
{
    private const string SearchPrefix = "search_";

    /// <summary>Those that were made when they were first opened.</summary>
    private readonly Dictionary<Func<MenuController, GameObject>, GameObject> screens = [];

    /// <summary>The songs that the player chose looks for; empty for none.</summary>
    private string songsBeforeLooks = "";

    /// <summary>Opens what lay over them again.</summary>
    private Action? sheetBeforeLooks;

    /// <summary>Brings a screen that is not ready yet, unless the player goes elsewhere meanwhile.</summary>
    private Routine? opening;

    /// <summary>The buttons of the menu that lead to the ways to play.</summary>
    internal readonly Dictionary<GameMode, Button> waysIn = [];

    public GameObject? menu;

    /// <summary>Of the music that is heard on the menu.</summary>
    public BPMTick? beat;

    public GameObject storyScreen => Find(StoryScreen.Build);
    public GameObject songScreen => Find(FreePlayScreen.Build);

    public override void OpenSubScreen(string name)
    {
        var before = currentSubScene;
        base.OpenSubScreen(name);
        if (GameModes.FindByScreen(currentSubScene) is { } mode)
            OpenSongsOf(mode);
        else if (currentSubScene.StartsWith(SearchPrefix, StringComparison.Ordinal))
            Show(songScreen, Level.Play.Mode);
        else if (currentSubScene == nameof(ModeSelectSubScreen.character))
        {
            if (before != currentSubScene)
                (songsBeforeLooks, sheetBeforeLooks) = (before, null);
            opening?.Stop();
            opening = StartRoutine(OpenLooks());
        }
        else if (currentSubScene == BackupScreen.Name)
            OpenScreen(BackupScreen.Build);
    }

    public override void OpenScreen(Func<MenuController, GameObject> build) =>
        Show(Find(build), Level.Play.Mode);

    public override void CloseSubScreen()
    {
        OnCloseSubScreen();
        currentSubScene = "";
        var wayIn = waysIn.GetValueOrDefault(Level.Play.Mode);
        Show(menu, GameMode.StoryMode);
        World.Presses.Cursor.AppearAgain(wayIn);
        AudioManager2.Instance.PlayBGMusic("menuTheme");
    }

    /// <param name="openSheet">Brings back the sheet over the songs that led to the looks.</param>
    public void OpenLooksFrom(Action openSheet)
    {
        OpenSubScreen(nameof(ModeSelectSubScreen.character));
        sheetBeforeLooks = openSheet;
    }

    public override void CloseLooks()
    {
        var (songs, openSheet) = (songsBeforeLooks, sheetBeforeLooks);
        (songsBeforeLooks, sheetBeforeLooks) = ("", null);
        if (songs == "")
        {
            CloseSubScreen();
            return;
        }
        OpenSubScreen(songs);
        openSheet?.Invoke();
    }

    private SelectCharacterViewUI Looks => Find(LooksScreen.Build).Get<SelectCharacterViewUI>()!;

    /// <summary>Where the player comes from stays in sight until there is something to see.</summary>
    private IEnumerator OpenLooks()
    {
        yield return Looks.MakeAhead();
        OpenScreen(LooksScreen.Build);
    }

    /// <summary>Screens ask for the songs of the present mode when they are built.</summary>
    private void OpenSongsOf(GameMode mode)
    {
        Level.Play.SetMode(mode);
        var traits = GameModes.Of(mode);
        var screen =
            traits.StoryOf != null ? storyScreen
            : traits.BuildScreen != null ? Find(traits.BuildScreen)
            : songScreen;
        Show(screen, mode);
    }

    /// <summary>One that is new is still switched off.</summary>
    private GameObject Find(Func<MenuController, GameObject> build)
    {
        if (!screens.TryGetValue(build, out var screen))
            screens[build] = screen = build(this);
        return screen;
    }

    private void Show(GameObject? screen, GameMode mode)
    {
        opening?.Stop();
        Level.Play.SetMode(mode);
        // One that is open already begins anew too: it may be for another mode now.
        foreach (var one in screens.Values.Prepend(menu))
            one?.SetActive(false);
        screen?.SetActive(true);
    }
}
