using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>The paper of the lanes while the stage opens and closes: no light shines through it yet.</summary>
internal sealed class RestingLanes : Component
{
    private const int Order = -1;
    private static readonly SKColorF Unlit = new(0.8f, 0.78f, 0.86f);

    private readonly List<SpriteRenderer> papers = [];
    private float heightOfTargets;

    public static void Add(GameObject root, IReadOnlyList<float> lanes, bool isRising)
    {
        float line = isRising ? GameConfig.PERFECT_LINE_POS_Y : GameConfig.LINE_POS_Y;
        var resting = new RestingLanes();
        foreach (var (lane, x) in lanes.Index())
        {
            var place = new GameObject("resting lane " + lane, root);
            place.Transform.LocalPosition = new(x, line);
            var paper = LaneTemplate.AddPaper(place, lane, "lane", Order);
            paper.color = Unlit;
            if (isRising)
                paper.Transform.LocalScale *= new Vector2(1, -1);
            resting.papers.Add(paper);
        }
        root.Add(resting);
    }

    /// <summary>The lanes themselves cover them as soon as they have come up, and until the very frame in which they go.</summary>
    protected override void OnLateFrame()
    {
        var targets = GameStatic.Game?.TapAreas.HitLine.OrNone();
        float height = targets?.Position.Y ?? 0;
        bool areCovered = targets is { GameObject.IsActive: true } && height == heightOfTargets;
        heightOfTargets = height;
        foreach (var paper in papers)
        {
            paper.IsEnabled = !areCovered;
            LaneLayout.StretchToEntry(paper);
        }
    }
}
