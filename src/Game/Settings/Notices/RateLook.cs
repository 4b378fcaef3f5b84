/*
 * Builds the sheet that asks about the game and joins it to its logic. Add puts a dancer, a card,
 * a question and two buttons on a new popup layer, then hands the layer and the still empty labels
 * to a RatePopup, whose Ask fills them in before RandomShow shows the layer.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>Slides in from below; Nell waits for the answer.</summary>
internal static class RateLook
{
    private const float Inset = 30;
    private const float Room = Space.Width - 2 * Inset;

    public static RatePopup Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        layer.AddDancer("nell", 1.8f).At(Anchor.Bottom, 0, 372);
        var sheet = layer.AddCard(new(Space.Width, 0)).At(Anchor.Bottom, 0, Space.Edge);
        // The card is made with height 0 and has to get its height from what the column holds.
        sheet.Transform.Rectangle!.FitHeight = true;
        sheet.Add(
            new Column
            {
                Padding = new(Inset),
                Spacing = new(0, 18),
                FillAcross = true,
            }
        );
        sheet.SettlesIn();
        var question = sheet.AddParagraph("", new(28, Palette.Ink), Room);
        var yes = AddAnswer(sheet, "Yes", Skin.Amber, Space.MainButton, out var yesText);
        var no = AddAnswer(sheet, "No", Skin.Paper, Space.IconButton, out var noText);
        var popup = new RatePopup
        {
            popup = layer,
            status = question,
            yes = yesText,
            no = noText,
        };
        // Bound once for good: OnYes and OnNo run whatever actions the last Ask left, so a new
        // question needs no new binding.
        yes.Clicked.Bind(popup.OnYes);
        no.Clicked.Bind(popup.OnNo);
        // The component sits on the canvas, not on the layer that it switches off and on again.
        return canvas.Add(popup);
    }

    private static Button AddAnswer(
        GameObject sheet,
        string name,
        Skin skin,
        float height,
        out Label text
    )
    {
        var button = sheet.AddPressable(name, new(0, height), skin);
        text = button.GameObject.AddLabel("", new(height * 0.42f, skin.Ink), Room - 40, 0.5f);
        text.MovesWithButton();
        return button;
    }
}
