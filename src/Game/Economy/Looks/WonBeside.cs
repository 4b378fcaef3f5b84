using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>
/// In a wide window, what was won leaps into the light on the large stage beside the screens, and its words have the column. In
/// all others, the thing stands above them.
/// </summary>
internal sealed class WonBeside : Component
{
    /// <summary>
    /// There is more room, and nothing else to see. It grows to that from the size for which it was painted ahead: so nothing
    /// has to be painted in the moment in which it appears.
    /// </summary>
    private const float Larger = 1.38f;
    private const float Growth = 0.5f;

    /// <summary>How much of the stage is still seen behind the light.</summary>
    public const float Night = 0.72f;

    /// <summary>The thing with its light.</summary>
    public required GameObject show;

    /// <summary>What is told of it, and the answers.</summary>
    public required Rectangle words;
    public required Glance glance;

    /// <summary>Behind the words, where no thing shines.</summary>
    public required GameObject dusk;

    /// <summary>How far the thing stands above the middle of the screen, to leave the words room.</summary>
    public required float up;

    /// <summary>Where the words begin then, from the middle of the screen.</summary>
    public required float below;

    private BesideCanvas? stage;
    private bool? isBeside;
    private float seen;

    protected override void OnWake() =>
        stage = BesideCanvas.Make("won beside", larger: 1, isOverVeils: true);

    protected override void OnEnabled()
    {
        seen = 0;
        stage!.GameObject.SetActive(BesideCanvas.HasPlace(World));
        Follow();
        Grow();
    }

    protected override void OnFrame()
    {
        if (isBeside != true)
            return;
        seen += Clock.UnscaledFrameTime;
        Grow();
        World.Screen.Surroundings?.Darken(Night);
        if (stage!.WasClicked(show.Transform.Rectangle!))
            glance.End();
    }

    /// <summary>The player may pull the window to another shape.</summary>
    protected override void OnLateFrame() => Follow();

    protected override void OnDisabled() => stage.OrNone()?.GameObject.SetActive(false);

    protected override void OnDestroyed() => stage.OrNone()?.GameObject.Destroy();

    private void Follow()
    {
        bool hasPlace = BesideCanvas.HasPlace(World);
        if (isBeside == hasPlace)
            return;
        isBeside = hasPlace;
        stage!.GameObject.SetActive(hasPlace);
        show.SetParent(hasPlace ? stage.GameObject : GameObject, keepWorld: false);
        show.SiblingIndex = 0;
        show.Transform.Rectangle!.Fill(hasPlace ? new(0, -2 * up * Larger, 0, 0) : default);
        dusk.SetActive(hasPlace);
        words.Pivot = hasPlace ? Anchor.Middle : Anchor.Top;
        words.AnchoredPosition = new(0, hasPlace ? 0 : below);
    }

    private void Grow()
    {
        if (isBeside != true)
        {
            show.Transform.LocalScale = Vector2.One;
            return;
        }
        float left = 1 - MathF.Min(1, seen / Growth);
        float painted = Canvas.Of(GameObject).ScaleFactor / stage!.Canvas.ScaleFactor;
        show.Transform.LocalScale = new(painted * (Larger - (Larger - 1) * left * left));
    }
}
