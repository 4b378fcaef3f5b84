using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>A button that says how hard the next song will be, and makes it harder with every press.</summary>
internal static class DifficultyButton
{
    public const float Height = 46;

    public static SelectMode AddDifficultyButton(this GameObject parent, float width)
    {
        var button = new GameObject("difficulty", parent).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(width, Height);
        var choice = button.GameObject.Add<SelectMode>();
        choice.listDifficultMode =
        [
            AddLook(button, 0, Skin.Leaf, "Easy"),
            AddLook(button, 1, Skin.Sky, "Normal"),
            AddLook(button, 2, Skin.Gold, "Hard"),
            AddLook(button, 3, Skin.Berry, "Hell"),
        ];
        button.Clicked.Bind(choice.OnClickCurrentMode);
        return choice;
    }

    private static GameObject AddLook(Button button, int level, Skin skin, string english)
    {
        var look = new GameObject("level " + level, button.GameObject);
        look.Add<Rectangle>().Fill();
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
        var flames = content.AddPicture(
            new(18 + 15 * level, 26),
            $"pictures/badges#difficulty-{level}"
        );
        flames.MovesWithButton();
        content.AddText(english, new(Height * 0.46f, skin.Ink)).MovesWithButton();
        return look;
    }
}
