using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Fits the lanes to their hit line: the paper reaches to where notes come in, wherever the line is. For notes that rise,
/// everything hangs the other way round, and of the two rows only the one at the hit line is seen.
/// </summary>
internal sealed class LaneLayout : Component
{
    /// <summary>Where notes come in, half a unit above what covers them.</summary>
    private const float Entry = 2.2f;

    /// <summary>Beyond the edge of the window, where nothing covers the lanes.</summary>
    private const float Beyond = 0.3f;

    public SpriteRenderer[] papers = [];
    private bool isLaidOut;

    protected override void OnFrame()
    {
        if (!isLaidOut && GameStatic.Game is { isNoteDownToUp: true } game)
            LayOutRising(isHitLine: game.GetPerfectArea(isRising: true) == Transform);
        isLaidOut = true;
        foreach (var paper in papers)
            StretchToEntry(paper);
    }

    /// <param name="paper">At the height of the hit line.</param>
    public static void StretchToEntry(SpriteRenderer paper)
    {
        float entry = GameStatic.Game is { IsWide: true, mainCamera.size: var edge }
            ? edge + Beyond
            : Entry;
        float height = entry + MathF.Abs(paper.Transform.Position.Y);
        float stretch = MathF.Max(1, height / paper.sprite!.Bounds.Max.Y);
        var scale = paper.Transform.LocalScale;
        paper.Transform.LocalScale = scale with { Y = MathF.CopySign(stretch, scale.Y) };
    }

    private void LayOutRising(bool isHitLine)
    {
        foreach (var lane in GameObject.Children)
            lane.SetActive(isHitLine);
        foreach (var part in GameObject.Children.SelectMany(lane => lane.Children))
        {
            var place = part.Transform;
            place.LocalPosition *= new Vector2(1, -1);
            if (part.Name is "paper" or "light")
                place.LocalScale *= new Vector2(1, -1);
        }
    }
}
