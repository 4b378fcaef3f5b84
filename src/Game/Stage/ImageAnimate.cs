using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Shows sprites one after the other on the object's picture.</summary>
public sealed class ImageAnimate : Component
{
    public Sprite?[] spriteList = [];

    /// <summary>Other sequences, to be played by name.</summary>
    public List<ImageAnimateData> dataList = [];

    /// <summary>Seconds from one sprite to the next; without any, the first one stays.</summary>
    public float timeChange;

    /// <summary>Decides how the next sequence plays.</summary>
    public bool isLoop = true;
    public bool autoPlay = true;

    private Sprite?[] currentSprites = [];
    private Image? image;
    private SpriteRenderer? spriteRenderer;
    private float elapsed;
    private int frameIndex;

    public bool isPlaying { get; private set; }

    /// <summary>Plays from the first sprite.</summary>
    public void Play() => Begin(spriteList);

    /// <summary>Plays the sequence of this name, or else the usual one.</summary>
    public void Play(string name)
    {
        foreach (var data in dataList)
            if (data.name == name)
            {
                Begin(data.spriteList);
                return;
            }
        Play();
    }

    /// <summary>Jumps to the last sprite and stays there.</summary>
    public void Stop()
    {
        isPlaying = false;
        frameIndex = currentSprites.Length - 1;
        UpdateSprite(frameIndex);
    }

    public void UpdateSpriteList(Sprite?[] sprites)
    {
        spriteList = sprites;
        Play();
    }

    /// <summary>Shows one sprite; after the last one they begin again.</summary>
    public void UpdateSprite(int index)
    {
        if (currentSprites.Length == 0)
            return;
        var sprite = currentSprites[index % currentSprites.Length];
        if (image.Exists())
            image.Sprite = sprite;
        if (spriteRenderer.Exists())
            spriteRenderer.sprite = sprite;
    }

    protected override void OnWake()
    {
        image = Get<Image>();
        spriteRenderer = Get<SpriteRenderer>();
    }

    protected override void OnFirstFrame()
    {
        // Who was told to play before the first frame goes on.
        if (isPlaying)
            return;
        currentSprites = spriteList;
        if (autoPlay)
            Play();
    }

    protected override void OnFrame()
    {
        if (!isPlaying || timeChange <= 0 || currentSprites.Length == 0)
            return;
        elapsed += Clock.FrameTime;
        if (elapsed <= timeChange)
            return;
        elapsed -= timeChange;
        UpdateSprite(frameIndex++);
        if (!isLoop && frameIndex >= currentSprites.Length)
            isPlaying = false;
    }

    private void Begin(Sprite?[] sprites)
    {
        isPlaying = true;
        elapsed = 0;
        frameIndex = 0;
        currentSprites = sprites;
        UpdateSprite(0);
    }
}
