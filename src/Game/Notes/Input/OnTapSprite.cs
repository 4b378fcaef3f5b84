using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>Makes a sprite of the world a button. It needs a collider. A finger that slides off it lets it go.</summary>
/// <remarks>Runs before the notes are touched, since its taps are not meant for them.</remarks>
[RunOrder(frame: -1)]
public sealed class OnTapSprite : Component
{
    private const int None = -1;
    public Signal onTap = new();
    public Signal onTapUp = new();

    /// <summary>Gets the messages OnTapSpriteDown and OnTapSpriteUp, with this component.</summary>
    public GameObject? messageObject;

    /// <summary>A tap on it is not meant for the notes behind it.</summary>
    public bool isPreventTouchNoteBehide = true;
    public bool ignoreWhenPauseGame = true;
    public bool ignoreWhenGameOver = true;

    /// <summary>The place of the finger that presses it among all touches.</summary>
    private int pressedTouchIndex = None;
    private Camera? mainCamera;
    private Camera? mapCamera;
    private BoxCollider? area;

    private static GameController? Game => GameStatic.Game;

    private bool IsIgnoring =>
        Game?.gameState switch
        {
            GameState.PAUSE => ignoreWhenPauseGame,
            GameState.GAME_OVER => ignoreWhenGameOver,
            _ => false,
        };

    protected override void OnFirstFrame()
    {
        mainCamera = Camera.Main;
        mapCamera = World.Find("MapCamera")?.Get<Camera>();
        area = Get<BoxCollider>();
    }

    protected override void OnFrame()
    {
        var touches = World.Input.Touches;
        if (touches.Count == 0)
            LetGo();
        for (int i = 0; i < touches.Count; i++)
            if (touches[i].Phase == TouchPhase.Began)
                Press(touches[i], i);
            else if (i == pressedTouchIndex && HasLeft(touches[i]))
                LetGo();
    }

    private void Press(Touch touch, int index)
    {
        if (pressedTouchIndex != None || World.Presses.Holds(touch) || !IsOnMe(touch))
            return;
        pressedTouchIndex = index;
        if (IsIgnoring)
            return;
        DebugLog.Log("OnMouseDown :: " + GameObject.Name);
        onTap.Raise();
        messageObject?.Send("OnTapSpriteDown", this);
        if (isPreventTouchNoteBehide && area != null)
            Game?.PushObjectPreventTouchDown(area);
        Haptics.Medium();
    }

    /// <summary>Of a finger that the system took away, the release comes when no other is left.</summary>
    private bool HasLeft(Touch touch) =>
        touch.Phase == TouchPhase.Ended || touch.IsDown && !IsOnMe(touch);

    private void LetGo()
    {
        if (pressedTouchIndex == None)
            return;
        pressedTouchIndex = None;
        if (IsIgnoring)
            return;
        DebugLog.Log("OnMouseUp :: " + GameObject.Name);
        onTapUp.Raise();
        messageObject?.Send("OnTapSpriteUp", this);
        if (isPreventTouchNoteBehide && area != null)
            Game?.PushObjectPreventTouchUp(area);
    }

    private bool IsOnMe(Touch touch)
    {
        bool isOnMap = GameObject.Layer == Layers.Named("Map");
        var camera = isOnMap ? mapCamera.OrNone() ?? mainCamera : mainCamera;
        return camera != null && area?.Contains(camera.ScreenToWorld(touch.Position)) == true;
    }
}
