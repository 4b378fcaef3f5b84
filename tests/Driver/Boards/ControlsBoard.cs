/*
 * Shows buttons in the upper part of the canvas, tabs and a search field below them, and the other
 * controls on a card. Most kinds go through AddRow, which calls a given function four times and
 * puts the results side by side in different states. Fields, tabs and the wide list of languages
 * stand alone, placed directly.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Driving.Boards;

/// <summary>Everything that is pressed, pushed or typed into, in each of its states.</summary>
internal static class ControlsBoard
{
    /// <summary>
    /// AddRow takes 4 off this, so columns are 144 apart, and buttons 136 wide have 8 between them.
    /// </summary>
    private const float Step = 148;

    public static void Build(GameObject canvas)
    {
        canvas.AddNight();
        var screen = canvas.SafeArea();
        screen.AddHeading("Buttons and controls");
        AddButtons(screen);
        screen
            .AddTabs(Space.Width, "Favourites", "New", "All songs", "Story")
            .At(Anchor.Top, 0, 400);
        screen.AddSearch("Song or singer", 520).At(Anchor.TopLeft, Space.Edge, 466);
        AddControls(screen.AddCard(new(Space.Width, 470)).At(Anchor.Top, 0, 538));
    }

    private static void AddButtons(GameObject on)
    {
        AddRow(on, 105, () => on.AddButton("Continue", new(136, Space.Button), Skin.Amber));
        AddRow(on, 163, () => on.AddButton("Later", new(136, Space.Button), Skin.Paper));
        AddRow(on, 221, () => on.AddButton("Delete", new(136, Space.Button), Skin.Berry, Icon.Bin));
        AddRow(on, 279, () => AddPrice(on, "1,200"));
        AddRow(on, 335, () => on.AddIconButton(Icon.Play, Skin.Amber));
        // The same y as the row above, but moved 70 to the right, so that each square button
        // stands beside a round one within the same column.
        AddRow(on, 335, () => on.AddIconButton(Icon.Sliders, Skin.Paper, isSquare: true), 70);
    }

    private static void AddControls(GameObject card)
    {
        AddRow(card, 18, () => card.AddCheckBox(isOn: true));
        AddRow(card, 18, () => card.AddCheckBox(), 50);
        AddRow(card, 64, () => card.AddSwitch(isOn: true));
        AddRow(card, 112, () => card.AddSwitch());
        AddRow(card, 160, () => Set(card.AddSlider(130), 0.62f));
        AddRow(card, 206, () => card.AddDropDown(134, ["Classic", "Modern"]));
        AddRow(card, 262, () => card.AddButton("Continue", new(134, Space.Button), Skin.Paper));
        card.AddField("Your name", 270).At(Anchor.TopLeft, Space.Inset, 326);
        card.AddField("", 270).At(Anchor.TopLeft, Space.Inset, 396).Value = "Wick";
        card.AddDropDown(270, ["English", "Français", "日本語", "한국어", "Русский", "Tiếng Việt"])
            .At(Anchor.TopRight, Space.Inset, 328);
    }

    /// <summary>
    /// The label of the price comes back through an out parameter, so it is filled here, and the
    /// button alone is returned for AddRow to place.
    /// </summary>
    private static Button AddPrice(GameObject on, string text)
    {
        var button = on.AddPriceButton(new(136, Space.Button), CurrencyType.Coin, out var price);
        price.Text = text;
        return button;
    }

    /// <summary>
    /// Gives the slider back, so that setting its value fits into the single expression that AddRow
    /// is given.
    /// </summary>
    private static Slider Set(Slider slider, float value)
    {
        slider.Value = value;
        return slider;
    }

    /// <summary>As it is ordinarily, selected and disabled; the second one is there to be pressed.</summary>
    private static void AddRow(GameObject on, float y, Func<Control> add, float right = 0)
    {
        // Calls add anew for each column, since one control cannot stand in four places. The
        // columns begin at 0, 144, 288 and 432, plus the inset and what right adds.
        for (int i = 0; i < 4; i++)
        {
            var control = add().At(Anchor.TopLeft, Space.Inset + right + i * (Step - 4), y);
            // Only a Button is selected in the third column; any other control looks there as it
            // was made.
            if (i == 2 && control is Button)
                control.IsSelected = true;
            control.IsUsable = i != 3;
        }
    }
}
