using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Paper that falls over a screen again and again.</summary>
internal sealed class Confetti : Component
{
    private const int Count = 54;

    /// <summary>
    /// Of the screen, side by side: so many steps lead back to the first. What falls in one of them keeps its distance, or all
    /// would come to stand in rows after some minutes.
    /// </summary>
    private const int Parts = 4;

    /// <summary>Of its own height, in a second.</summary>
    private const float Speed = 0.11f;

    private readonly List<Rectangle> papers = [];
    private bool isSnow;

    /// <param name="share">Of the screen that it falls through, from the top.</param>
    public static void Add(GameObject screen, float share = 0.62f) => Add(screen, share, new());

    /// <summary>White flakes, from the top to the ground, behind all that is on the safe area.</summary>
    public static void AddSnow(GameObject canvas) =>
        Add(canvas, 1, new() { isSnow = true }).SiblingIndex = canvas.SafeArea().SiblingIndex;

    private static GameObject Add(GameObject screen, float share, Confetti papers)
    {
        var sky = new GameObject("confetti", screen).Add<Rectangle>().Fill();
        sky.AnchorMin = new(0, 1 - share);
        sky.GameObject.Add(papers);
        return sky.GameObject;
    }

    protected override void OnWake()
    {
        for (int i = 0; i < Count; i++)
        {
            var paper = isSnow
                ? GameObject.AddPiece("flake", new(6 + i % 3 * 3), new Disc())
                : GameObject.AddPiece("paper", new(8, 13), new Strip(Skin.Paper, 4));
            if (!isSnow)
                paper.color = Palette.Lane[(i + i / Parts) % Palette.Lane.Length];
            papers.Add(paper.Rectangle);
        }
    }

    protected override void OnFrame()
    {
        float time = (float)Clock.RealTime;
        for (int i = 0; i < Count; i++)
        {
            // Steps that spread the papers evenly, and yet without a pattern.
            float x = i * 0.7549f % 1;
            float fallen = (i * 0.5698f + time * Speed * (0.7f + i % Parts * 0.2f)) % 1;
            var paper = papers[i];
            paper.AnchorMin = paper.AnchorMax = new(x, 1.02f - fallen * 1.04f);
            paper.AnchoredPosition = new(14 * MathF.Sin(time * 2 + i), 0);
            paper.Transform.LocalRotation = time * (90 + 40 * (i % 5)) + i * 50;
        }
    }
}
