/*
 * Builds the difficulty button and a fixed badge of the same height, both from the Levels table.
 * The button holds one complete look per level, stacked in the same place. SelectMode receives
 * these looks as a list and handles the clicks.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>A button that says how hard the next song will be, and makes it harder with every press.</summary>
internal static class DifficultyButton
{
    public const float Height = 46;

    /// <summary>
    /// The position is the level: the badge casts GameDifficulty to an index here, and AddLook uses
    /// it for names and pictures. Reordering rows would change what both show.
    /// </summary>
    private static readonly (Skin Skin, string English)[] Levels =
    [
        (Skin.Leaf, "Easy"),
        (Skin.Sky, "Normal"),
        (Skin.Gold, "Hard"),
        (Skin.Berry, "Hell"),
    ];

    public static SelectMode AddDifficultyButton(this GameObject parent, float width)
    {
        var button = new GameObject("difficulty", parent).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(width, Height);
        var choice = button.GameObject.Add<SelectMode>();
        // Looks are added in table order, so list index and level agree.
        choice.listDifficultMode = [.. Levels.Select((_, level) => AddLook(button, level))];
        button.Clicked.Bind(choice.OnClickCurrentMode);
        return choice;
    }

    /// <summary>In the place of the button, where songs are always as hard as this.</summary>
    public static GameObject AddDifficultyBadge(
        this GameObject parent,
        GameDifficulty difficulty,
        float width
    )
    {
        var (skin, english) = Levels[(int)difficulty];
        var badge = parent.AddBadge(english, skin, Icon.Flame).GameObject.Parent!;
        // Turned off so that the width set next holds, whatever the length of the word.
        badge.Transform.Rectangle!.FitWidth = false;
        badge.Transform.Rectangle.SizeOffset = new(width, Height);
        return badge;
    }

    private static GameObject AddLook(Button button, int level)
    {
        var (skin, english) = Levels[level];
        var look = new GameObject("level " + level, button.GameObject);
        look.Add<Rectangle>().Fill();
        // Always painted in its normal state; the pieces follow a press through MovesWithButton
        // instead.
        var face = new Pressable(skin, null, button.GameObject.IsPaper(), ControlState.Normal);
        look.AddPiece("face", default, face).MovesWithButton().Rectangle.Fill();
        var content = new GameObject("content", look);
        content.Add(
            new Row
            {
                FillAcross = true,
                Align = new(0.5f),
                Padding = new(14, 0),
                Spacing = new(6, 0),
            }
        );
        content.Transform.Rectangle!.Fill();
        // Each level widens the picture by 15: 18, 33, 48, then 63 for the last.
        var flames = content.AddPicture(
            new(18 + 15 * level, 26),
            $"pictures/badges#difficulty-{level}"
        );
        flames.MovesWithButton();
        content.AddText(english, new(Height * 0.46f, skin.Ink)).MovesWithButton();
        return look;
    }
}
