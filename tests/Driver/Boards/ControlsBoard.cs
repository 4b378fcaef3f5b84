using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Driving.Boards;

/// <summary>Everything that is pressed, pushed or typed into, one column for each state.</summary>
internal static class ControlsBoard
{
    private const float Step = 150;

    public static void Build(GameObject canvas)
    {
        canvas.AddText("Buttons and controls", TextStyle.Title, 600).At(Anchor.TopLeft, 24, 20);
        AddRow(
            canvas,
            100,
            (x, y) =>
                canvas.AddButton("Continue", new(140, 50), Skin.Amber).At(Anchor.TopLeft, x, y)
        );
        AddRow(
            canvas,
            165,
            (x, y) => canvas.AddButton("Later", new(140, 50), Skin.Paper).At(Anchor.TopLeft, x, y)
        );
        AddRow(
            canvas,
            230,
            (x, y) =>
                canvas
                    .AddButton("Delete", new(140, 50), Skin.Berry, Icon.Bin)
                    .At(Anchor.TopLeft, x, y)
        );
        AddRow(
            canvas,
            295,
            (x, y) => canvas.AddIconButton(Icon.Play, Skin.Amber).At(Anchor.TopLeft, x, y)
        );
        AddRow(
            canvas,
            295,
            (x, y) =>
                canvas
                    .AddIconButton(Icon.Sliders, Skin.Paper, isSquare: true)
                    .At(Anchor.TopLeft, x + 70, y)
        );
        var card = canvas.AddCard(new(592, 400)).At(Anchor.TopLeft, 24, 380);
        AddRow(
            card,
            20,
            (x, y) => card.AddButton("Continue", new(136, 50), Skin.Amber).At(Anchor.TopLeft, x, y)
        );
        AddRow(
            card,
            90,
            (x, y) =>
                card.AddButton("Später fortsetzen", new(136, 50), Skin.Paper, Icon.Sliders)
                    .At(Anchor.TopLeft, x, y)
        );
        card.AddText("Moth Waltz", TextStyle.Name, 300).At(Anchor.TopLeft, 24, 160);
        card.AddText("Baron Gloam", TextStyle.Remark, 300).At(Anchor.TopLeft, 24, 190);
        card.AddText("262,340", TextStyle.Figure, 300).At(Anchor.TopLeft, 24, 220);
        card.AddText("Paused", TextStyle.Headline, 300).At(Anchor.TopLeft, 24, 260);
        float at = 20;
        foreach (var icon in Enum.GetValues<Icon>().Take(18))
        {
            card.AddIcon(icon, 24, Palette.Ink).At(Anchor.TopLeft, at, 330);
            at += 30;
        }
    }

    private static void AddRow(GameObject on, float y, Func<float, float, Control> add)
    {
        for (int i = 0; i < 4; i++)
        {
            var control = add(14 + i * (Step - 4), y);
            control.IsSelected = i == 2;
            control.IsUsable = i != 3;
        }
    }
}
