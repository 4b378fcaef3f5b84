using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>What is on or off. Whatever is on, is lit.</summary>
public static class Toggles
{
    private static readonly Vector2 SwitchSize = new(69, 36);
    private const float Tick = 34;

    /// <summary>A lamp in a groove: pushed to the right it burns.</summary>
    public static Toggle AddSwitch(this GameObject parent, bool isOn = false)
    {
        var toggle = new GameObject("switch", parent).Add(new Toggle { Value = isOn }).Sounding();
        toggle.Rectangle.SizeOffset = SwitchSize;
        var groove = toggle.GameObject.AddPiece("groove", SwitchSize, new Hole(Ground.Night));
        var lamp = toggle.GameObject.AddPiece("lamp", new(29), new Lamp(LampState.Out));
        toggle.GameObject.Add(new SwitchLook { groove = groove, lamp = lamp });
        return toggle;
    }

    /// <summary>At the end of a line that says what it switches. A finger can press all of the line.</summary>
    public static Toggle AddLineSwitch(this GameObject line, bool isOn = false)
    {
        var toggle = line.AddSwitch(isOn).At(Anchor.Right);
        line.Add(new Button { IsForFingers = true })
            .Sounding()
            .Clicked.Bind(() => toggle.Value = !toggle.Value);
        return toggle;
    }

    public static Toggle AddCheckBox(this GameObject parent, bool isOn = false)
    {
        var toggle = new GameObject("check box", parent)
            .Add(new Toggle { Value = isOn })
            .Sounding();
        toggle.Rectangle.SizeOffset = new(Tick);
        toggle.GameObject.AddPiece("hole", new(Tick), new Hole(Ground.Paper, 18));
        var mark = new GameObject("mark", toggle.GameObject);
        mark.Add<Rectangle>().Fill();
        Pressable Sheet(ControlState state) => new(Skin.Amber, 18, OnPaper: true, state);
        var sheet = mark.AddPiece("sheet", new(Tick), Sheet(ControlState.Normal));
        sheet.GameObject.Add(
            new StateLook { disabled = new() { artwork = Sheet(ControlState.Disabled) } }
        );
        mark.AddIcon(Icon.Check, 30, Palette.Ink).MovesWithButton();
        toggle.mark = mark;
        return toggle;
    }
}
