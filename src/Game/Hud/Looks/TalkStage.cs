using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>While the singers talk, the camera is close to them, and the one who talks moves.</summary>
internal sealed class TalkStage : Component
{
    /// <summary>How much of the screen the stage has meanwhile.</summary>
    private const float Share = 0.9f;
    private const float Top = 6.4f * 16 / 9 / 2;
    private const float Ground = 0.5f;
    private const float Apart = 0.8f;

    /// <summary>Left free at the sides. They wave.</summary>
    private const float Margin = 0.08f;

    /// <summary>How far they step out to the edge of the stage, right over the sheet with their words.</summary>
    private const float Forward = 0.72f;

    /// <summary>The same in a wide window, which the stage has for itself, and the part of it that is seen then.</summary>
    private const float WideForward = 0.4f;
    private const float WideGround = 0.9f;
    private const float WideTop = 4.5f;

    /// <summary>From the middle of a stage to where its scenery ends.</summary>
    internal const float SceneryEnd = 3.5f;

    /// <summary>The crowd would stand in the way, and the light falls where everybody stands during a song.</summary>
    private static readonly string[] Away = [SecondRow.Audience, "scenery/lights"];

    public Dialog? dialog;

    /// <summary>Where the lanes were.</summary>
    public GameObject? night;

    private readonly List<(Transform Who, Vector2 Place)> moved = [];
    private readonly List<GameObject> hidden = [];
    private Bounds usualViewport;
    private DialogLine? acted;
    private bool wasTyping;

    private static GameController? Game => GameStatic.Game;
    private static Camera? Camera => Game?.mapCamera.OrNone();

    protected override void OnEnabled()
    {
        if (Camera is not { } camera || Game?.mapData is not { } stage)
            return;
        usualViewport = camera.viewport;
        camera.viewport = Game.IsWide ? new(0, 0, 1, 1) : new(0, 1 - Share, 1, Share);
        ComeNear(Game, camera);
        night?.SetActive(!Game.IsWide);
        foreach (var one in Others(Game, stage))
            Hide(one.OrNone());
        float forward = Game.IsWide
            ? WideForward - (WideGroundOf(camera) - WideGround) / 3
            : Forward;
        Move(stage.OpponentSideCharacter, new(-Apart, -forward));
        Move(stage.OwnSideCharacter, new(Apart, -forward));
    }

    protected override void OnDisabled()
    {
        if (moved.Count == 0)
            return;
        if (Camera is { } camera)
        {
            var usual = Game!.StageCamera;
            (camera.viewport, camera.size) = (usualViewport, usual.Size);
            camera.Transform.LocalPosition = usual.Place;
        }
        foreach (var (who, place) in moved)
            who.LocalPosition = place;
        moved.Clear();
        foreach (var one in hidden)
            one.OrNone()?.SetActive(true);
        hidden.Clear();
    }

    protected override void OnFrame()
    {
        if (dialog?.Line is not { } line || (line == acted && dialog.IsTyping == wasTyping))
            return;
        var stage = Game?.mapData;
        var speaker = dialog.IsPlayerSpeaking
            ? stage?.OwnSideCharacter
            : stage?.OpponentSideCharacter;
        if (speaker?.animator is { } animator)
            animator.Play(dialog.IsTyping ? FindClip(animator, line.Expression) : "idle");
        (acted, wasTyping) = (line, dialog.IsTyping);
    }

    /// <summary>The window may have changed, and a song that still loads sets up the camera for itself.</summary>
    protected override void OnLateFrame()
    {
        if (moved.Count > 0 && Camera is { } camera)
            ComeNear(Game!, camera);
    }

    private static void ComeNear(GameController game, Camera camera)
    {
        var (ground, top) = game.IsWide ? (WideGroundOf(camera), WideTop) : (Ground, Top);
        camera.size = game.WindowFit.Scale * (top - ground) / 2;
        camera.Transform.LocalPosition = new(0, game.WindowFit.Scale * (top + ground) / 2);
    }

    /// <summary>The widest windows are filled by coming still nearer.</summary>
    private static float WideGroundOf(Camera camera) =>
        MathF.Max(WideGround, WideTop - 2 * SceneryEnd / camera.Aspect);

    /// <summary>All that belongs to the song. The cloth of the HUD hangs where the stage ends then.</summary>
    private static IEnumerable<GameObject?> Others(GameController game, MapData stage) =>
        stage
            .myPlayers.Append(stage.girlFriendPlayer)
            .Where(singer => singer != stage.myPlayer && singer != stage.opPlayer)
            .Select(singer => singer.OrNone()?.GameObject)
            .Concat(Away.Select(stage.GameObject.Find))
            .Append(game.gameUI.OrNone()?.hudContainer.OrNone()?.GameObject)
            .Append(game.gameUI.OrNone()?.buttonPause);

    private void Hide(GameObject? one)
    {
        if (one is not { IsSwitchedOn: true })
            return;
        one.SetActive(false);
        hidden.Add(one);
    }

    private void Move(Character? who, Vector2 step)
    {
        if (who == null)
            return;
        moved.Add((who.Transform, who.Transform.LocalPosition));
        who.Transform.LocalPosition = new(step.X, who.Transform.LocalPosition.Y + step.Y);
        BringIn(who);
        // Whoever went out at the last note burns again.
        who.SetMaterial(who.defaultMaterial);
    }

    /// <summary>Some are so wide that they would hold their hands out of the window.</summary>
    private static void BringIn(Character who)
    {
        var (body, view) = (who.Body, Camera!.View);
        float left = MathF.Max(0, view.Min.X + Margin - body.Min.X);
        float right = MathF.Max(0, body.Max.X - view.Max.X + Margin);
        who.Transform.Move(new(left - right, 0));
    }

    private static string FindClip(Animator animator, string expression) =>
        animator
            .Animation?.Clips.FirstOrDefault(clip =>
                clip.Name.Equals(expression, StringComparison.OrdinalIgnoreCase)
            )
            ?.Name
        ?? "idle";
}
