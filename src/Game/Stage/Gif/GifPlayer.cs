using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows an animated picture in the renderer on its object, over and over.</summary>
public sealed class GifPlayer : Component
{
    private const float Hop = 0.16f;

    /// <summary>Of a beat: he stands for a moment between two hops.</summary>
    private const float InTheAir = 0.6f;

    public float speed = 1;

    /// <summary>Where the pictures lie.</summary>
    public Vector2 place;
    private AnimatedPicture? picture;
    private float time;

    /// <summary>In seconds, at its own speed; 0 without a picture.</summary>
    public float Length => picture?.Length ?? 0;

    public Sprite? FirstFrame => picture?.Frames[0].Sprite;

    /// <summary>Begins with the first frame.</summary>
    public void Play(AnimatedPicture? shown)
    {
        picture = shown;
        Restart();
    }

    public void Restart()
    {
        time = 0;
        Show();
    }

    /// <summary>One single picture dances too.</summary>
    /// <param name="beat">In seconds.</param>
    public void Dance(float beat)
    {
        if (picture is { Frames.Count: 1 })
            Transform.LocalJumpTo(place, Hop, beat * InTheAir);
    }

    protected override void OnFrame()
    {
        if (Length <= 0)
            return;
        time = (time + Clock.FrameTime * speed) % Length;
        Show();
    }

    private void Show()
    {
        if (picture == null)
            return;
        float left = time;
        int frame = 0;
        while (frame < picture.Frames.Count - 1 && left >= picture.Frames[frame].Duration)
            left -= picture.Frames[frame++].Duration;
        Get<SpriteRenderer>()!.sprite = picture.Frames[frame].Sprite;
    }
}
