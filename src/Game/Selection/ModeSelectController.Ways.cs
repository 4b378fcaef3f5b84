using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Selection;

/// <summary>What the buttons of the menu do.</summary>
public sealed partial class ModeSelectController
{
    public void OnClickStoryMode()
    {
        OpenSubScreen(nameof(ModeSelectSubScreen.StoryMode));
        AnalyticsEvents.NavigationMenu.OnClick("StoryMode");
    }

    public void OnClickStoryModeNoteUp()
    {
        OpenSubScreen(nameof(ModeSelectSubScreen.StoryModeNoteUp));
        AnalyticsEvents.NavigationMenu.OnClick("NoteUp");
    }

    public void OnClickFreePlay() => OpenWay(ModeSelectSubScreen.FreePlay);

    public void OnClickPracticeFreePlay() => OpenWay(ModeSelectSubScreen.PracticeFreePlay);

    public void OnClickLooks() => OpenWay(ModeSelectSubScreen.character);

    public void OnClickHome() => LoadScene(SCENE_HOME);

    private void OpenWay(ModeSelectSubScreen screen)
    {
        if (isLoading)
            return;
        OpenSubScreen(screen.ToString());
        AnalyticsEvents.NavigationMenu.OnClick(screen.ToString());
    }
}
