using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using SkiaSharp;

namespace Lanternfall.Engine.Video;

/// <summary>
/// Shows a film at the object's place, with its sound. Where it cannot be decoded a still picture stands in: time, sound
/// and events are the same. It runs whatever the game's time scale is.
/// </summary>
public sealed class VideoPlayer : Drawable
{
    public VideoClip? clip;

    /// <summary>Plays whenever the player is switched on.</summary>
    public bool playOnWake;
    public bool loop;

    /// <summary>1 is the film's own speed.</summary>
    public float speed = 1;

    /// <summary>Fills this camera's view instead of standing at the object's place.</summary>
    public Camera? targetCamera;

    private VideoDecoder? decoder;
    private VideoClip? openClip;
    private AudioSource? sound;
    private Sprite? sprite;
    private double time;
    private bool isStarting;
    private bool isSeeking;

    /// <summary>The film can be unpacked, but others are at it.</summary>
    private bool isKeptWaiting;

    /// <summary>Raised in the frame after <see cref="Prepare"/> or the first <see cref="Play"/>.</summary>
    public event Action? Prepared;

    /// <summary>Raised in the frame after <see cref="Play"/>.</summary>
    public event Action? Started;

    /// <summary>Raised in the frame after <see cref="Time"/> was set.</summary>
    public event Action? SeekCompleted;

    /// <summary>The film came to its end, even when it starts over.</summary>
    public event Action? Ended;

    /// <summary>The file holds no film. The still picture goes on in its place.</summary>
    public event Action? Failed;

    public bool IsPrepared { get; private set; }
    public bool IsPlaying { get; private set; }

    /// <summary>It can begin at once.</summary>
    public bool IsReady => IsPrepared && decoder is not { HasBegun.IsCompleted: false };

    /// <summary>Only the still picture can be shown here. Known when it is ready.</summary>
    public bool IsStill => decoder is null or { HasFailed: true };

    /// <summary>In seconds.</summary>
    public double Length => clip?.Length ?? 0;

    /// <summary>What it shows, picture after picture. None before it is prepared.</summary>
    public Picture? Picture => sprite?.Picture;

    /// <summary>In seconds.</summary>
    public double Time
    {
        get => time;
        set
        {
            Prepare();
            MoveTo(Math.Clamp(value, 0, Length));
            isSeeking = true;
        }
    }

    public override Bounds? WorldBounds =>
        targetCamera == null && sprite != null ? sprite.Bounds.Placed(Transform.World) : null;

    /// <summary>Gets the first picture ready, so that the film can start without delay.</summary>
    public void Prepare()
    {
        if (openClip == clip)
            return;
        Stop();
        openClip = clip;
        if (clip == null)
            return;
        sprite = new Sprite(clip.PaintStill(), Sprite.DefaultPixelsPerUnit * clip.Detail);
        Unpack();
        if (decoder is { HasBegun: var begun })
            World.Resources.Run(begun.Wait);
        if (clip.Sound == null)
            return;
        sound = Get<AudioSource>() ?? GameObject.Add<AudioSource>();
        sound.clip = clip.Sound;
    }

    /// <summary>Plays on from <see cref="Time"/>, or from the start when the film had ended.</summary>
    public void Play()
    {
        Prepare();
        if (clip == null || IsPlaying || !IsRunning)
            return;
        if (time >= Length)
            MoveTo(0);
        if (isKeptWaiting)
            Unpack();
        IsPlaying = true;
        isStarting = true;
        sound?.Play();
    }

    public void Pause()
    {
        IsPlaying = false;
        sound?.Pause();
    }

    /// <summary>Lets go of the film. It has to be prepared again, which <see cref="Play"/> does by itself.</summary>
    public void Stop()
    {
        IsPlaying = false;
        IsPrepared = false;
        openClip = null;
        time = 0;
        sound?.Stop();
        sound = null;
        GiveUpProjector();
        isKeptWaiting = false;
    }

    /// <summary>Until it plays again.</summary>
    internal void GiveUpProjector()
    {
        World.Projectors.GiveBack(this);
        decoder?.Dispose();
        decoder = null;
        isKeptWaiting = true;
    }

    protected internal override void OnEnabled()
    {
        if (playOnWake)
            Play();
    }

    protected internal override void OnFrame()
    {
        if (openClip == null)
            return;
        TellNews();
        if (IsPlaying)
            Advance();
        ShowPicture();
    }

    protected internal override void Draw(SKCanvas canvas)
    {
        if (sprite == null)
            return;
        var place = sprite.Bounds;
        if (targetCamera != null)
        {
            canvas.Place(Affine.Inverse(Transform.World));
            var view = targetCamera.View;
            var scale = view.Size / place.Size;
            place = Bounds.Around(view.Center, place.Size * Math.Max(scale.X, scale.Y));
        }
        canvas.DrawSprite(sprite, place, new SKColorF(1, 1, 1));
    }

    internal override void OnLeft()
    {
        base.OnLeft();
        Stop();
    }

    private void TellNews()
    {
        var (isNew, hasMoved, hasStarted) = (!IsPrepared, isSeeking, isStarting);
        IsPrepared = true;
        isSeeking = isStarting = false;
        if (isNew)
            Tell(Prepared);
        if (hasMoved)
            Tell(SeekCompleted);
        if (hasStarted)
            Tell(Started);
    }

    /// <summary>From the present time on.</summary>
    private void Unpack()
    {
        decoder?.Dispose();
        isKeptWaiting = !World.Projectors.Take(this);
        decoder = isKeptWaiting ? null : VideoDecoder.Open(clip!, time);
    }

    private static void Tell(Action? listeners)
    {
        if (listeners != null)
            Guard.Run(listeners);
    }

    private void MoveTo(double place)
    {
        time = place;
        if (decoder != null)
            Unpack();
        if (sound != null)
            sound.Time = place;
    }

    /// <summary>The sound leads, so that lips and voices agree; where there is none, the frames do.</summary>
    private void Advance()
    {
        if (sound != null)
            sound.pitch = speed;
        time = sound is { IsPlaying: true } ? sound.Time : time + Clock.UnscaledFrameTime * speed;
        if (time < Length)
            return;
        time = Length;
        Pause();
        if (loop)
            Play();
        Tell(Ended);
    }

    private void ShowPicture()
    {
        // Only where somebody watches does a second last a second.
        if (decoder?.TakeDue(time, isPatient: !World.IsWatched) is { } next)
            sprite!.Picture.Image = next;
        if (decoder is not { HasFailed: true })
            return;
        GiveUpProjector();
        isKeptWaiting = false;
        Log.Warning($"The film {clip?.Name} cannot be decoded");
        Tell(Failed);
    }
}
