using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>
/// All settings in one list: first what one plays with and hears, then what one sees in a song, with the song itself beside
/// it, then the rest.
/// </summary>
internal static class SettingsScreen
{
    /// <summary>Over the screens that lead here: the menu, and the pause of a song.</summary>
    public const int Order = 50;
    public const float Room = Space.Width - 2 * Space.Inset;

    /// <summary>Of what stands at the end of a line.</summary>
    public const float Control = 262;

    private const float ListTop = 106;

    /// <returns>Switched off until it is wanted, and still without its cards.</returns>
    public static SettingController Begin()
    {
        var canvas = Screens.AddCanvas("Settings", Order);
        canvas.SetActive(false);
        canvas.AddNight().holdsPresses = true;
        var settings = canvas.Add(new SettingController());
        settings.building = AddCards(canvas, settings);
        return settings;
    }

    private static IEnumerator AddCards(GameObject canvas, SettingController settings)
    {
        var screen = canvas.SafeArea();
        bool isWide = canvas.World.Screen.Orientation == ScreenOrientation.Landscape;
        var (cards, beside) = isWide ? WideSettings.Add(screen, ListTop) : AddColumn(screen);
        DeskSettings.Add(cards, settings);
        yield return null;
        SoundSettings.AddSound(beside, settings);
        SoundSettings.AddDelay(cards, settings);
        yield return null;
        SongSettings.Add(beside, settings);
        yield return null;
        OtherSettings.Add(cards, settings, LanguageSettingPopup.Build(canvas, settings));
        yield return null;
        if (LocalProgressStore.isDebugMode)
            DeveloperSettings.Add(cards, settings);
        screen.AddHeading("Settings", 285).Clicked.Bind(settings.Close);
        AddHiddenSwitch(screen, settings);
        if (canvas.World.Scenes.Active.Name == SceneController.SCENE_MODE_SELECT)
            AddPlayer(screen, settings);
    }

    /// <summary>A card that grows with its lines.</summary>
    public static GameObject AddLinesCard(this GameObject cards)
    {
        var card = cards.AddCard(new(Space.Width, 0));
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(new Column { Padding = new(Space.Inset), Spacing = new(0, 10) });
        return card;
    }

    /// <summary>One that has room for a button at its end.</summary>
    public static GameObject AddLine(this GameObject card, Icon icon, string english) =>
        card.AddSettingLine(icon, english, Room, Stepper.Height);

    /// <summary>Leads to what the player has sung so far, and to other faces, which open below the settings.</summary>
    private static void AddPlayer(GameObject screen, SettingController settings)
    {
        var tag = screen.AddPlayerTag(196).At(Anchor.TopRight, Space.Edge, 31);
        tag.Find("Avatars")!.Get<Button>()!.Clicked.Bind(settings.Close);
        tag.Find("name")!.Get<Button>()!.Clicked.Bind(settings.OpenPlayerStatisticsScreen);
    }

    /// <summary>The heading itself, for who knows.</summary>
    private static void AddHiddenSwitch(GameObject screen, SettingController settings)
    {
        var heading = new GameObject("heading", screen).Add(new Button { IsForFingers = true });
        heading.Rectangle.SizeOffset = new(250, 60);
        heading.At(Anchor.TopLeft, 102, 26).Clicked.Bind(settings.OnClickEnableDebugMode);
    }

    /// <summary>Everything below each other.</summary>
    private static (GameObject Cards, GameObject Beside) AddColumn(GameObject screen)
    {
        var cards = screen.AddScrollingColumn(ListTop + 10);
        // What stands on the cards does not grow with them.
        var column = cards.Get<Column>()!;
        (column.FillAcross, column.Align) = (false, new(0.5f, 1));
        return (cards, cards);
    }
}
