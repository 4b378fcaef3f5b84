using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>
/// The cards of the settings in a wide window: two columns, as large as all of them can be seen at once. Who has to hear and try
/// what is changed stands beside them.
/// </summary>
internal sealed class WideSettings : Component
{
    /// <summary>How much larger things are at least, even if one has to scroll for it.</summary>
    private const float LeastScale = 1.1f;

    /// <summary>What a singer of the size 1 needs beside the cards.</summary>
    private const float SingerWidth = 190;
    private const float LeastSinger = 1.2f;
    private const float LargestSinger = 2.2f;

    private readonly GameObject[] columns = new GameObject[2];
    private readonly GameObject[] singers = new GameObject[2];
    private ScrollArea list = null!;

    /// <returns>The left column and the right one.</returns>
    public static (GameObject Left, GameObject Right) Add(GameObject screen, float top)
    {
        var wide = new WideSettings();
        var list = wide.list = new GameObject("list", screen).Add<ScrollArea>();
        list.Rectangle.Fill(new(0, 0, 0, top));
        list.content = new GameObject("content", list.GameObject).Add<Rectangle>();
        for (int i = 0; i < wide.columns.Length; i++)
        {
            var column = wide.columns[i] = new GameObject("column", list.content.GameObject);
            column.Add(new Column { Spacing = new(0, Space.Gap) });
            var place = column.Transform.Rectangle!;
            (place.SizeOffset, place.FitHeight) = (new(Space.Width, 0), true);
        }
        wide.singers[0] = screen.AddDancer("nell", 1).GameObject;
        wide.singers[1] = screen.AddDancer("wick", 1).GameObject;
        screen.Add(wide);
        return (wide.columns[0], wide.columns[1]);
    }

    protected override void OnEnabled() => Follow();

    protected override void OnFrame() => Follow();

    /// <summary>Both columns end at the same height, so that one may be a little larger than the other.</summary>
    private void Follow()
    {
        var room = list.Rectangle.Size - new Vector2(2 * Space.Edge, Space.Gap + Space.Edge);
        var heights = columns.Select(column => column.Transform.Rectangle!.Height).ToArray();
        var scales = heights.Select(height => MathF.Max(LeastScale, room.Y / height)).ToArray();
        float width = scales.Sum() * Space.Width + Space.Gap;
        float shrink = MathF.Min(1, room.X / width);
        float beside = (list.Rectangle.Width - width * shrink) / 2;
        float left = beside;
        float tallest = 0;
        for (int i = 0; i < columns.Length; i++)
        {
            float scale = scales[i] * shrink;
            columns[i].At(Anchor.TopLeft, left, Space.Gap).Transform.LocalScale = new(scale);
            left += (Space.Width * scales[i] + Space.Gap) * shrink;
            tallest = MathF.Max(tallest, heights[i] * scale);
        }
        list.content!.SizeOffset = new(0, tallest + Space.Gap + Space.Edge);
        float size = MathF.Min(LargestSinger, beside / SingerWidth);
        foreach (var singer in singers)
        {
            singer.SetActive(size >= LeastSinger);
            singer.Transform.LocalScale = new(size);
        }
        singers[0].At(Anchor.BottomLeft, beside / 2, 50);
        singers[1].At(Anchor.BottomRight, beside / 2, 50);
    }
}
