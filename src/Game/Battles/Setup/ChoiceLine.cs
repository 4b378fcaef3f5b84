/*
 * Builds one row of the battle setup and ties it to the selector that runs it. AddLine draws the
 * label, the well and its content, and returns them as a ChoiceLine; Hold then hands those parts
 * to a selector, adds the arrows and places the selector on the well. A line is added first and
 * held once afterwards.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>How one of the choices for a battle looks: a well in the paper, with an arrow at each end.</summary>
/// <param name="Choice">All that a secret choice hides.</param>
internal sealed record ChoiceLine(GameObject Well, GameObject Choice, Label Name, Image Picture)
{
    public const float Height = 92;

    /// <summary>
    /// Of the 92 in Height, 64 are left for the well and 56 for an arrow, so an arrow has 4 to
    /// spare above and below.
    /// </summary>
    private const float WellHeight = Height - 28;
    private const float Arrow = WellHeight - 8;
    private const float Width = 346;
    private const float Across = 50;

    /// <param name="place">From the top.</param>
    public static ChoiceLine AddLine(GameObject bill, int place, Icon icon, string english)
    {
        // Place counts from 0: place 2 starts at 12 + 2 * 92 = 196, and its well 14 lower at 210,
        // which centres 64 within 92.
        float top = 12 + place * Height;
        bill.AddSettingLine(icon, english, 376, Height).At(Anchor.TopLeft, Space.Inset, top);
        var well = bill.AddPiece("choice", new(Width, WellHeight), new Hole(Ground.Paper));
        well.At(Anchor.TopRight, Space.Inset, top + 14);
        var choice = new GameObject("selection", well.GameObject);
        choice.Add<Rectangle>().Fill();
        var content = new GameObject("content", choice).Add(
            new Row { Align = new(0.5f), Spacing = new(10, 0) }
        );
        content.Transform.Rectangle!.Fill(new(Arrow + 10, 0));
        var picture = content.GameObject.AddPicture(new(Across));
        picture.GameObject.SetActive(false);
        var name = content.GameObject.AddLabel("", TextStyle.Name with { Size = 23 });
        return new(well.GameObject, choice, name, picture);
    }

    /// <summary>Gives the line to whoever leads it.</summary>
    public void Hold(CustomBattleSelector selector, Action previous, Action next)
    {
        selector.picture = Picture;
        selector.btnPrev = AddArrow(Icon.Back, Anchor.Left, previous);
        selector.btnNext = AddArrow(Icon.Forward, Anchor.Right, next);
        if (selector is SecretSelector secret)
        {
            secret.selection = Choice;
            secret.unknown = AddMark();
        }
        else if (selector is CustomBattleDifficultyController difficulty)
            difficulty.unknown = AddMark();
        // Comes last, so that the selector has its picture, arrows and mark before it joins the
        // well.
        Well.Add(selector);
    }

    /// <summary>
    /// Hangs on the well and not on Choice, so hiding Choice leaves the mark alone, while the
    /// arrows go with it.
    /// </summary>
    private GameObject AddMark() =>
        Well.AddLabel("?", TextStyle.Figure).At(Anchor.Middle).GameObject;

    private Button AddArrow(Icon icon, Vector2 side, Action step)
    {
        var arrow = Choice.AddIconButton(icon, Skin.Paper, Arrow).At(side, 4);
        arrow.Clicked.Bind(step);
        return arrow;
    }
}
