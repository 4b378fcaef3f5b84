using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit.Pieces;

namespace Lanternfall.Game.Paper.Kit;

/// <summary>What the player types into.</summary>
public static class Fields
{
    private const float TextSize = 21;
    private const float Radius = 26;

    /// <summary>On paper.</summary>
    /// <param name="hint">In English; stands there until something is typed.</param>
    public static TextField AddField(this GameObject parent, string hint, float width)
    {
        var size = new Vector2(width, Space.Button);
        var field = new GameObject("field", parent).Add<TextField>();
        field.Rectangle.SizeOffset = size;
        var well = field.GameObject.AddPiece("well", size, new Hole(Ground.Paper, Radius));
        well.Rectangle.Fill();
        well.GameObject.Add(
            new StateLook
            {
                selected = new() { artwork = new Hole(Ground.Paper, Radius, Palette.Amber) },
                disabled = new() { artwork = new Hole(Ground.Unlit, Radius) },
            }
        );
        AddWriting(field, hint, new(17, 0));
        return field;
    }

    /// <summary>On the night, for what is to be found in a list.</summary>
    /// <inheritdoc cref="AddField"/>
    public static TextField AddSearch(this GameObject parent, string hint, float width)
    {
        var field = new GameObject("search", parent).Add<TextField>();
        field.Rectangle.SizeOffset = new(width, Space.IconButton);
        field.AddFace(Skin.Paper, null);
        field.GameObject.AddIcon(Icon.Search, 32, Palette.Idle).At(Anchor.Left, 17);
        AddWriting(field, hint, new(62, 0, 20, 0));
        return field;
    }

    private static void AddWriting(TextField field, string hint, in Engine.Drawing.Margins room)
    {
        var faint = field.GameObject.AddText(hint, new(TextSize, Palette.Quiet));
        faint.Rectangle.FitWidth = false;
        faint.Rectangle.Fill(room);
        var written = field.GameObject.AddLabel("", new(TextSize, Palette.Ink));
        written.Rectangle.FitWidth = false;
        written.Rectangle.Fill(room);
        (field.placeholder, field.label) = (faint.GameObject, written);
    }
}
