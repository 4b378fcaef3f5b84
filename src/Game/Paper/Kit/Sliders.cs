/*
 * Builds a slider from nested pieces, then hands those that follow the value to the Slider and
 * those that change their look to a SliderLook.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

public static class Sliders
{
    private const float Knob = 31;
    private const float Groove = 13;

    /// <summary>Goes from 0 to 1 unless told otherwise. While it is dragged, a tag over the knob shows the value.</summary>
    /// <param name="write">What the tag says; hundredths without it.</param>
    public static Slider AddSlider(
        this GameObject parent,
        float width,
        Func<float, string>? write = null
    )
    {
        var slider = new GameObject("slider", parent).Add<Slider>();
        slider.Rectangle.SizeOffset = new(width, Knob + 8);
        var owner = slider.GameObject;
        var groove = owner.AddPiece("groove", new(0, Groove), new Hole(Ground.Night));
        groove.Across(Anchor.Middle, 0, 0);
        // Half a knob shorter at each end than the slider, 15.5 units, so that the knob's middle
        // can reach 0 and 1 without its edge standing out.
        var track = new GameObject("track", owner).Add<Rectangle>().Fill(new(Knob / 2, 0));
        var room = new GameObject("room", track.GameObject).Add<Rectangle>();
        (room.AnchorMin, room.AnchorMax) = (Anchor.Left, Anchor.Right);
        room.SizeOffset = new(0, Groove - 5);
        // With the pivot at the right, the 12.5 units of extra width go to the left: the fill
        // begins 3 units inside the groove's end, while its right edge keeps to the value.
        var fill = room.GameObject.AddPiece("fill", new(Knob / 2 - 3, 0), new Filling(Skin.Fire));
        (fill.Rectangle.AnchorMin, fill.Rectangle.Pivot) = (Anchor.BottomLeft, Anchor.BottomRight);
        slider.fill = fill.Rectangle;
        var knob = track.GameObject.AddPiece("knob", new(Knob), new Lamp(LampState.Burning));
        slider.knob = knob.Rectangle;
        // A child of the knob, so it travels and grows with it.
        var tag = knob.GameObject.AddPiece("tag", new(52, 33), new Tag()).At(Anchor.Bottom, 0, 38);
        var text = tag.GameObject.AddLabel("", new(18, Palette.Paper), 46, 0.5f);
        text.At(Anchor.Top, 0, 3);
        // Comes last, as it needs the finished pieces.
        owner.Add(
            new SliderLook
            {
                fill = fill,
                knob = knob,
                tag = tag.GameObject,
                text = text,
                write = write,
            }
        );
        return slider;
    }
}
