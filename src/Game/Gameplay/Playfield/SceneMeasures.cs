/*
 * Remembers camera sizes, positions and the background's scale at construction, and Restore writes
 * them back to the same game. It must therefore be constructed before the first fit changes any of
 * them.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a screen fit changes, as the scene was built. Every fit starts from here.</summary>
internal sealed class SceneMeasures
{
    private readonly GameController game;
    private readonly float mainSize;
    private readonly Vector2 top;
    private readonly Vector2 bottom;
    private readonly Vector2 background;

    /// <summary>Of the map camera.</summary>
    public float MapSize { get; }

    /// <inheritdoc cref="MapSize"/>
    public Vector2 MapPlace { get; }

    public SceneMeasures(GameController game)
    {
        this.game = game;
        mainSize = game.mainCamera.size;
        // The map camera and the background may be absent; these fallbacks then stand in for their
        // values, and Restore leaves the absent object alone.
        MapSize = game.mapCamera.OrNone()?.size ?? 0;
        MapPlace = game.mapCamera.OrNone()?.Transform.Position ?? default;
        top = game.topTransform.LocalPosition;
        bottom = game.bottom1Transform.LocalPosition;
        background = game.background.OrNone()?.Transform.LocalScale ?? Vector2.One;
    }

    /// <summary>
    /// The map camera gets back its size but not its position, which is only offered as MapPlace.
    /// </summary>
    public void Restore()
    {
        game.mainCamera.size = mainSize;
        if (game.mapCamera.Exists())
            game.mapCamera.size = MapSize;
        game.topTransform.LocalPosition = top;
        game.bottom1Transform.LocalPosition = bottom;
        if (game.background.Exists())
            game.background.Transform.LocalScale = background;
    }
}
