using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Keeps any object of the stage in the middle, wherever it goes. Meanwhile no character gets there.</summary>
internal sealed class ObjectFocus(GameController game)
{
    private const float Endless = -1;
    private GameObject? followed;

    /// <summary>The stage has moved to the object, and now moves with it.</summary>
    private bool isThere;
    private float elapsed;
    private Vector2 stageStart;
    private Vector2 objectStart;

    public bool IsActive { get; private set; }

    /// <summary>In seconds; -1 until told otherwise.</summary>
    public float Duration { get; set; } = Endless;

    public void Begin(GameObject one)
    {
        if (!game.background.Exists())
            return;
        followed = one;
        IsActive = true;
        isThere = false;
        elapsed = 0;
        game.World.Tweens.Kill(game.background);
        var stage = game.background.Transform;
        stage
            .MoveTo(stage.Position - one.Transform.Position, game.StageFocus.MoveTime)
            .OnComplete(Arrive);
    }

    /// <summary>One frame of following, after everything has moved.</summary>
    public void GoOn(float frameTime)
    {
        if (!IsActive || !isThere || !game.background.Exists())
            return;
        var stage = game.background.Transform;
        bool isOver = Duration != Endless && elapsed >= Duration;
        if (isOver || !followed.Exists())
        {
            IsActive = isThere = false;
            Duration = Endless;
            stage.MoveTo(default, game.StageFocus.MoveTime);
            return;
        }
        elapsed += frameTime;
        var way = followed.Transform.LocalPosition - objectStart;
        stage.Position = stageStart - way * stage.LocalScale.X;
    }

    private void Arrive()
    {
        if (!followed.Exists())
            return;
        isThere = true;
        stageStart = game.background!.Transform.Position;
        objectStart = followed.Transform.LocalPosition;
    }
}
