using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Falls through the lanes and hops from one to the next on the beat. A press of its lane at the hit line takes it.</summary>
public sealed class LuckyStarItem : LuckyItem, BeatTickListener
{
    private const float Bottom = -10;
    private const float FlightTime = 0.5f;

    public AudioClip? activateSoundEff;

    /// <summary>How much faster than the notes it falls.</summary>
    public float speedRate = 2;

    /// <summary>Beats between two hops.</summary>
    public int numBpmChangeLane = 1;

    /// <summary>Sideways, in units a second.</summary>
    public float speedChangeLane = 3;

    /// <summary>Where it comes from.</summary>
    public float defaultPosY = 10;
    public GameMode gameMode;

    private int starLane;
    private int beatCount;
    private float targetX;
    private Vector2 velocity;

    private static GameController? Game => GameStatic.Game;

    public override void Init(LuckyItemInfo info)
    {
        base.Init(info);
        beatCount = 0;
        starLane = World.Random.Next(4);
        Transform.Position = new(LaneX(starLane), defaultPosY);
        Transform.LocalScale = Vector2.One;
        velocity.X = 0;
    }

    public void Tick(int bpm)
    {
        if (!IsStarted || ++beatCount < numBpmChangeLane)
            return;
        beatCount = 0;
        ChangeLane();
    }

    protected override void OnFirstFrame()
    {
        if (Game is not { } game)
            return;
        game.musicController?.Add(GameObject);
        velocity.Y = -game.Travel.Speed * speedRate;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsStarted)
            return;
        Transform.Position += velocity * Clock.FrameTime;
        float x = Transform.Position.X;
        if (velocity.X > 0 && x >= targetX || velocity.X < 0 && x < targetX)
            velocity.X = 0;
        if (Transform.Position.Y < Bottom)
            End();
    }

    protected override void ShowTaken()
    {
        Transform.MoveTo(HealthBarAnchor.Point, FlightTime);
        Transform.ScaleTo(0.5f, FlightTime).OnComplete(Transform.PulseSmall);
        AudioManager2.Instance.PlaySFX(activateSoundEff);
    }

    private float LaneX(int lane) => Game?.defaulBoxPos.ElementAtOrDefault(lane)?.Position.X ?? 0;

    /// <summary>Not where a song is always played on its side, and never from one edge of the window to the other.</summary>
    private void ChangeLane()
    {
        if (GameModes.Of(gameMode).IsLandscape || Game is { AreLanesParted: true })
            return;
        int way = starLane switch
        {
            0 => 1,
            3 => -1,
            _ => World.Random.Next(2) * 2 - 1,
        };
        starLane += way;
        velocity.X = way * speedChangeLane;
        targetX = LaneX(starLane);
    }
}
