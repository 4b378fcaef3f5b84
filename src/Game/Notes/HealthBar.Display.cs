using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>What the player sees of the health: both sides' shares, their faces, and a number.</summary>
public partial class HealthBar
{
    private const float MoveTime = 0.5f;
    private const float LowShare = 0.25f;
    private const float HighShare = 0.75f;
    private static readonly Vector2 IconSize = new(100);

    /// <summary>The opponent's share.</summary>
    public Image? fillImage;

    /// <summary>Carries both icons to where the shares meet.</summary>
    public Slider? iconSlider;
    public Image? myIcon;
    public Image? opIcon;

    /// <summary>For icons that move; found on the icons themselves if none are given.</summary>
    public ImageAnimate? myIconAnimate;

    /// <inheritdoc cref="myIconAnimate"/>
    public ImageAnimate? opIconAnimate;
    public Label? txtHealth;

    /// <summary>For characters with a bar of their own art.</summary>
    public Image? myHealthImage;

    /// <inheritdoc cref="myHealthImage"/>
    public Image? opHealthImage;

    /// <summary>Hangs behind it in place of the usual cloth.</summary>
    public Sprite? cloth;

    /// <summary>The song's time bar, where it stands on this bar.</summary>
    public Transform? timeBarTransformPosition;

    /// <summary>Where the time bar was at first, under its parent.</summary>
    internal Vector2 timeBarPosition;

    /// <summary>How the sides stand: each has a face for a close fight, for winning and for losing.</summary>
    private enum Mood
    {
        Normal,
        Full,
        Die,
    }

    /// <param name="flag">Means something to bars of other modes only.</param>
    public virtual void UpdateBar(bool flag = false)
    {
        ShowShare();
        ShowIcons();
        Controller?.LoadCustomCharacterHealthBar(
            mapData?.CurrentMyPlayer,
            mapData?.CurrentOpPlayer
        );
    }

    /// <summary>Each share has the colour of its owner, or one that is clearly not the player's.</summary>
    public void TakeColours(Character? player, Character? opponent)
    {
        TakeColour(myHealthImage, player);
        TakeColour(opHealthImage, opponent);
        if (
            player is { isCustomHealthBarColor: true }
            && opponent is { isCustomHealthBarColor: true }
        )
            opHealthImage?.color = RivalColour.Beside(
                player.healthBarColor,
                opponent.healthBarColor
            );
    }

    protected override void OnWake()
    {
        if (timeBarTransformPosition != null)
            timeBarPosition = timeBarTransformPosition.LocalPosition;
    }

    protected override void OnFirstFrame()
    {
        ResetHealthIncreaseRatio();
        if (myIcon == null || opIcon == null)
        {
            DebugLog.LogError("HealthBar: myIcon or opIcon is null");
            return;
        }
        foreach (var icon in (ReadOnlySpan<Image>)[myIcon, opIcon])
        {
            icon.Rectangle.Size = IconSize;
            icon.keepsShape = true;
        }
    }

    private void ShowShare()
    {
        float share = (MAX_HEALTH - currentHealth) / MAX_HEALTH;
        MoveShares(share, 1 - share);
        txtHealth?.Text = ((int)currentHealth).ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="fill">Of the bar, counted from the side that fills.</param>
    /// <param name="split">Where the shares meet.</param>
    private protected void MoveShares(float fill, float split)
    {
        if (fillImage != null)
            World.Tweens.Kill(fillImage);
        if (iconSlider != null)
            World.Tweens.Kill(iconSlider);
        fillImage?.FillTo(fill, MoveTime);
        iconSlider?.ValueTo(split, MoveTime);
    }

    private static void TakeColour(Image? share, Character? owner)
    {
        if (share != null && owner is { isCustomHealthBarColor: true })
            share.color = owner.healthBarColor;
    }

    private void FindIconAnimations()
    {
        myIconAnimate ??= myIcon?.Get<ImageAnimate>();
        opIconAnimate ??= opIcon?.Get<ImageAnimate>();
    }

    private protected void ShowIcons()
    {
        var mine =
            currentHealth <= MAX_HEALTH * LowShare ? Mood.Die
            : currentHealth >= MAX_HEALTH * HighShare ? Mood.Full
            : Mood.Normal;
        var theirs = mine switch
        {
            Mood.Die => Mood.Full,
            Mood.Full => Mood.Die,
            _ => Mood.Normal,
        };
        Show(mapData?.CurrentMyPlayer, mine, myIcon, myIconAnimate);
        Show(mapData?.CurrentOpPlayer, theirs, opIcon, opIconAnimate);
    }

    private static void Show(Character? who, Mood mood, Image? icon, ImageAnimate? flipbook)
    {
        if (who == null)
            return;
        var (still, moving) = mood switch
        {
            Mood.Full => (who.iconFull, who.iconFullAnimated),
            Mood.Die => (who.iconDie, who.iconDieAnimated),
            _ => (who.icon, who.iconAnimated),
        };
        if (flipbook != null)
            Play(flipbook, moving);
        else if (icon != null && still != null)
            icon.Sprite = still;
    }

    /// <summary>Pictures that play already go on.</summary>
    private static void Play(ImageAnimate flipbook, List<Sprite> pictures)
    {
        if (pictures.Count > 0 && !pictures.SequenceEqual(flipbook.spriteList))
            flipbook.UpdateSpriteList([.. pictures]);
    }
}
