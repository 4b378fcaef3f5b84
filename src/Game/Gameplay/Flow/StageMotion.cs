using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>What moves on the stage by itself stops and goes on with the song.</summary>
internal sealed class StageMotion(GameController game)
{
    /// <summary>How fast the animators ran before their first pause.</summary>
    private readonly Dictionary<Animator, float> speeds = [];

    public StageFilms Films { get; } = new(game);

    private List<Animator> Animators => game.mapData?.GameObject.AllInChildren<Animator>() ?? [];

    public void Pause()
    {
        Films.Pause();
        foreach (var animator in Animators)
        {
            speeds.TryAdd(animator, animator.speed);
            animator.speed = 0;
        }
    }

    /// <summary>Only what a pause has stopped.</summary>
    public void GoOn()
    {
        RestoreAnimators();
        Films.GoOn();
    }

    /// <summary>The song has begun, or goes on.</summary>
    public void Play()
    {
        Films.Play();
        RestoreAnimators();
    }

    private void RestoreAnimators()
    {
        foreach (var animator in Animators)
            if (speeds.TryGetValue(animator, out float speed))
                animator.speed = speed;
    }
}
