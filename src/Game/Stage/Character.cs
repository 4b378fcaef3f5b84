using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Somebody on a stage: turns notes and beats into poses of the animator. What the poses have to be called is told in
/// <see cref="Poses"/>.
/// </summary>
public partial class Character : Component, ISingingCharacter, BeatTickListener
{
    public Animator? animator;

    /// <summary>Its length is fitted to the tempo.</summary>
    public AnimationClip? idleClip;

    /// <summary>By lane; their lengths are fitted to the tempo.</summary>
    public AnimationClip?[] singLongClip = [];
    public float idleSpeedScale = 1;

    /// <summary>For a full dance, to the left and to the right.</summary>
    public int danceEveryNumBeats = 2;

    public Sprite? icon;
    public Sprite? iconDie;
    public Sprite? iconFull;
    public List<Sprite> iconAnimated = [];
    public List<Sprite> iconDieAnimated = [];
    public List<Sprite> iconFullAnimated = [];

    /// <summary>The art faces as the player's character does.</summary>
    public bool isBoyfriendTemplate;

    /// <summary>The name by which notes and events address it.</summary>
    public string tag = "";

    /// <summary>Further names.</summary>
    public string[] tags = [];
    public bool isCustomHealthBarColor;
    public SKColorF healthBarColor;

    /// <summary>What it plays on the player's streak, and what on a very long one.</summary>
    public string animComboName = "Hey";

    /// <inheritdoc cref="animComboName"/>
    public string anim200ComboName = "cheer";

    /// <summary>The player's choice that brought it here. It also says whether the character may sing from samples.</summary>
    public SelectedResourceLoader? characterResource;

    /// <summary>A shadow of it may sing the second notes of chords.</summary>
    public bool hasShadow = true;

    [Promised]
    public bool IsDefaultOpponent => GameObject.Name.Contains("default-op");

    public static string GetCharacterName(string text) => text.Trim().ToLowerInvariant();

    /// <summary>Understands "gf", "girlfriend", "dad", "opponent" and numbers; all else is the player's place.</summary>
    public static CharacterType GetCharacterType(string text) =>
        GetCharacterName(text) switch
        {
            "gf" or "girlfriend" => CharacterType.Girlfriend,
            "dad" or "opponent" => CharacterType.Opponent,
            var name => int.TryParse(name, CultureInfo.InvariantCulture, out int number)
                ? (CharacterType)number
                : CharacterType.Boyfriend,
        };

    /// <summary>Whether it goes by this name.</summary>
    public bool HasTag(string name) => tag == name || tags.Contains(name);

    /// <summary>Loads what the character does not bring with it.</summary>
    public virtual IEnumerator LoadCharacterResource()
    {
        yield return null;
    }

    /// <summary>Each icon that is missing is replaced by the nearest one.</summary>
    public void PrepareCharacterIcon()
    {
        iconFull ??= icon;
        if (iconFullAnimated.Count == 0 && iconAnimated.Count > 0)
            iconFullAnimated = iconAnimated;
        FillWith(iconFullAnimated, iconFull);
        FillWith(iconAnimated, icon);
        FillWith(iconDieAnimated, iconDie);
    }

    protected override void OnWake()
    {
        beatsPerIdle = danceEveryNumBeats;
        LoadSpriteRenderer();
        if (!spriteRenderer.Exists())
            return;
        PrepareLook(spriteRenderer);
        spriteRenderer.IsEnabled = GameConfig.IS_SHOW_CHARACTER > 0;
        FindDances();
        PrepareCharacterIcon();
    }

    protected override void OnFrame() => KeepHolding(Clock.FrameTime);

    protected override void OnDisabled() => isPlayingSpecialAnimation = false;

    private static void FillWith(List<Sprite> icons, Sprite? one)
    {
        if (icons.Count == 0 && one != null)
            icons.Add(one);
    }
}

/// <summary>Both a role and a place on the stage.</summary>
public enum CharacterType
{
    Boyfriend,
    Opponent,
    Girlfriend,
}

/// <summary>Who can sing the notes of the lanes.</summary>
public interface ISingingCharacter
{
    void Sing(int lane);
    void SingLongStart(int lane);
    void SingLongEnd(int lane);
    void MissNote(int lane);
}
