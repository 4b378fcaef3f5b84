/*
 * Wraps the registration methods of ClipCalls so that a handler receives the running game in place
 * of the animation tool. Each wrapper registers a small function under the given name; when the
 * clip calls it, it looks up the game and passes it on with the argument. The other hook classes
 * build their chains from these, and each wrapper returns the calls so that chains can go on.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Operations that need a running game: without one they do nothing.</summary>
internal static class GameCalls
{
    /// <summary>
    /// Read anew at each call, not at registration, so hooks registered before a game starts still
    /// find it.
    /// </summary>
    private static GameController? Game => GameStatic.Game;

    public static ClipCalls<AnimationTool> ToGame(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController> act
    ) =>
        calls.On(
            name,
            _ =>
            {
                // The pattern keeps the game in a local, so the one tested is the one acted on.
                if (Game is { } game)
                    act(game);
            }
        );

    public static ClipCalls<AnimationTool> TextToGame(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController, TextFields> act
    ) =>
        calls.OnText(
            name,
            (_, text) =>
            {
                // The text is wrapped in TextFields only once there is a game to use it.
                if (Game is { } game)
                    act(game, new TextFields(text));
            }
        );

    public static ClipCalls<AnimationTool> NumberToGame(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController, float> act
    ) =>
        calls.OnNumber(
            name,
            (_, number) =>
            {
                if (Game is { } game)
                    act(game, number);
            }
        );

    public static ClipCalls<AnimationTool> IntegerToGame(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController, int> act
    ) =>
        calls.OnInteger(
            name,
            (_, number) =>
            {
                if (Game is { } game)
                    act(game, number);
            }
        );

    public static ClipCalls<AnimationTool> ObjectToGame(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController, GameObject> act
    ) =>
        calls.OnObject(
            name,
            (_, one) =>
            {
                // A missing object ends the call here, so handlers may take theirs as present.
                if (one != null && Game is { } game)
                    act(game, one);
            }
        );

    public static ClipCalls<AnimationTool> AssetToGame<T>(
        this ClipCalls<AnimationTool> calls,
        string name,
        Action<GameController, T> act
    )
        where T : class =>
        calls.OnAsset<T>(
            name,
            (_, asset) =>
            {
                // The same promise as for objects: the handler never sees a null asset.
                if (asset != null && Game is { } game)
                    act(game, asset);
            }
        );
}
