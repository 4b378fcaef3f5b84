/*
 * Turns a rating's name into a picture or an animation on one image. Waking indexes the list of
 * looks by name, and UpdateFCRatingIcon then looks the rating up there. Whether the icon may be
 * seen at all is kept from the last call of UpdateVisibility, so a new rating does not bring back
 * an icon that the HUD hides.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud;

/// <summary>Shows the letter that the player's accuracy is worth.</summary>
public sealed class FCRatingIconController : Component
{
    public Image? fcRatingIcon;
    public Animator? fcRatingAnimator;

    /// <summary>The later one counts where two have the same name.</summary>
    public List<FCRatingIconData> defaultRatingIcons = [];

    /// <summary>
    /// Filled once on waking; looks added to the list afterwards are not found.
    /// </summary>
    private readonly Dictionary<string, FCRatingIconData> iconsByRating = [];
    private bool isWanted = true;

    [Promised]
    public bool IsIconActive() => fcRatingIcon is { GameObject.IsActive: true };

    [Promised]
    public Sprite? GetCurrentSprite() => fcRatingIcon?.Sprite;

    public void UpdateFCRatingIcon(string rating)
    {
        if (fcRatingIcon == null)
            return;
        if (!iconsByRating.TryGetValue(rating, out var look))
        {
            Log.Error("No icon available for accuracy rating: " + rating);
            // Hides the icon but leaves isWanted as it is, so the next known rating can show it
            // again.
            fcRatingIcon.GameObject.SetActive(false);
            return;
        }
        fcRatingIcon.GameObject.SetActive(isWanted);
        bool isAnimated = look is { useAnimation: true, animationName: not "" };
        if (fcRatingAnimator != null)
            fcRatingAnimator.IsEnabled = isAnimated;
        // Without an animator even an animated look falls back to its sprite.
        if (isAnimated && fcRatingAnimator != null)
            fcRatingAnimator.Play(look.animationName);
        else
            fcRatingIcon.Sprite = look.iconSprite;
    }

    public void UpdateVisibility(bool isHudShown, bool isForTwo)
    {
        isWanted = isHudShown && !isForTwo;
        // An image that has no sprite yet stays hidden, even when the icon is wanted.
        fcRatingIcon?.GameObject.SetActive(isWanted && fcRatingIcon.Sprite != null);
    }

    protected override void OnWake()
    {
        foreach (var look in defaultRatingIcons)
            if (look.ratingName != "")
                iconsByRating[look.ratingName] = look;
    }
}

/// <summary>How one letter rating looks.</summary>
public sealed class FCRatingIconData
{
    /// <summary>Such as "S+".</summary>
    public string ratingName = "";
    public Sprite? iconSprite;

    /// <summary>Played in place of the picture.</summary>
    public string animationName = "";
    public bool useAnimation;
}
