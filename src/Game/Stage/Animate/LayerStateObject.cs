using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>
/// One object of a baked animation: the root, a layer, a symbol that was put there, or a sprite. All that it does is known
/// frame by frame, counted on the root's timeline.
/// </summary>
public sealed class LayerStateObject(string name, GameObject sceneObject)
{
    public readonly string name = name;
    public readonly GameObject sceneObject = sceneObject;

    /// <summary>Shows the sprites; none on objects that only carry others.</summary>
    public SpriteRenderer? renderer;

    /// <summary>Whatever is below only cuts out other layers.</summary>
    public bool isMask;

    /// <summary>The symbol whose colours also count here.</summary>
    public LayerStateObject? colorSource;

    /// <summary>The keys of what was made below it, in that order.</summary>
    public List<string> children = [];
    public Dictionary<int, string> spriteByFrame = [];
    public Dictionary<int, DecomposedMatrix> transformByFrame = [];
    public Dictionary<int, Matrix4x4> matrixByFrame = [];
    public Dictionary<int, int> depthByFrame = [];
    public Dictionary<int, ColorTransform> colorByFrame = [];
}
