using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>How a note looks: a head, and for a long one a line with an end.</summary>
public partial class BoxBase
{
    /// <summary>The lanes' colours as the names of a skin's sprites have them.</summary>
    public static readonly string[] colorList = ["purple", "blue", "green", "red"];

    private const string ColorMaterial = "ColorOverlay";

    /// <summary>By lane.</summary>
    public Sprite?[] iconSpriteList = [];

    /// <inheritdoc cref="iconSpriteList"/>
    public Sprite?[] iconSpriteListOpponent = [];

    /// <inheritdoc cref="iconSpriteList"/>
    public Sprite?[] lineSpriteList = [];

    /// <inheritdoc cref="iconSpriteList"/>
    public Sprite?[] lineSpriteListOpponent = [];

    /// <inheritdoc cref="iconSpriteList"/>
    public Sprite?[] lineEndSpriteList = [];

    /// <inheritdoc cref="iconSpriteList"/>
    public Sprite?[] lineEndSpriteListOpponent = [];

    /// <summary>The head.</summary>
    public SpriteRenderer icon = null!;

    /// <summary>One unit long and stretched to the length of the note.</summary>
    public SpriteRenderer? line;
    public SpriteRenderer? lineEnd;

    /// <summary>Carries the line and its end.</summary>
    public GameObject? lineObj;

    /// <summary>The player's own colours, by lane.</summary>
    public SKColorF[] customColors = [White, White, White, White];

    /// <summary>Where the line is drawn while it is held.</summary>
    public int linePressSortingOrder = 99;

    /// <inheritdoc cref="linePressSortingOrder"/>
    public int lineEndPressSortingOrder = 100;

    private const int InFrontOfOpponents = 5;
    internal static readonly SKColorF White = new(1, 1, 1);

    /// <summary>The one of <see cref="customColors"/> with which this note came; others may follow in other ones.</summary>
    private SKColorF shownColor = White;

    private (int Icon, int Line, int LineEnd)? baseOrders;

    /// <summary>What the parts wear while they keep their own colours.</summary>
    private readonly Dictionary<SpriteRenderer, Material> ownMaterials = [];

    /// <summary>Shows the note in the look of the other side, or in its own again.</summary>
    [Promised]
    public void UpdateNoteSprite(bool isOpponent)
    {
        var own = this.isOpponent;
        this.isOpponent = isOpponent;
        SetLaneSprites(lane);
        this.isOpponent = own;
    }

    public void SetLaneSprites(int index)
    {
        index %= 4;
        var moving = Get<NoteSpriteList>();
        bool isPlayers = !isOpponent || controller?.IsOpNoteSameWithPlayer() == true;
        if (isPlayers)
        {
            Dress(icon, index, iconSpriteList, moving?.iconSpriteList);
            Dress(line, index, lineSpriteList, moving?.lineSpriteList);
            Dress(lineEnd, index, lineEndSpriteList, moving?.lineEndSpriteList);
        }
        else
        {
            Dress(icon, index, iconSpriteListOpponent, moving?.iconSpriteListOpponent);
            Dress(line, index, lineSpriteListOpponent, moving?.lineSpriteListOpponent);
            Dress(lineEnd, index, lineEndSpriteListOpponent, moving?.lineEndSpriteListOpponent);
        }
        icon.IsEnabled = isShowNote;
    }

    /// <summary>Takes over a skin whose sprites are named by colour and part. Without the first lane's head, nothing changes.</summary>
    [Promised]
    public void SetSprite(IReadOnlyDictionary<string, Sprite> sprites, bool withHold)
    {
        if (!sprites.ContainsKey(colorList[0] + "0000"))
            return;
        iconSpriteList = Find("{0}0000");
        icon.sprite = iconSpriteList[0];
        if (!withHold)
            return;
        lineSpriteList = Find("{0} hold piece0000");
        lineEndSpriteList = Find("{0} hold end0000");
        // Skins have this name with its slip of the pen.
        lineEndSpriteList[0] = sprites.GetValueOrDefault("pruple end hold0000");
        line?.sprite = lineSpriteList[0];
        lineEnd?.sprite = lineEndSpriteList[0];

        Sprite?[] Find(string name) =>
            [.. colorList.Select(color => sprites.GetValueOrDefault(string.Format(name, color)))];
    }

    /// <summary>Moving pictures if the renderer can play them, else the still one. One that has neither stays as it is.</summary>
    private void Dress(
        SpriteRenderer? part,
        int index,
        Sprite?[] stills,
        List<SpriteListData>? moving
    )
    {
        if (part == null)
            return;
        if (index < moving?.Count && part.Get<ImageAnimate>() is { } flipbook)
            flipbook.UpdateSpriteList(moving[index].sprites);
        else if (index < stills.Length)
            part.sprite = stills[index];
        else
            return;
        part.IsEnabled = isShowNote;
    }

    /// <summary>
    /// Where two players share the screen, each half shows only its own notes. Elsewhere a part of the stage may hide them.
    /// </summary>
    private void HideBehindMask()
    {
        if (controller is not { HidesNotes: true })
            return;
        var half =
            IsTwoPlayerMode && isNoteDownToUp
                ? MaskInteraction.VisibleInside
                : MaskInteraction.VisibleOutside;
        icon.maskInteraction = half;
        line?.maskInteraction = half;
        lineEnd?.maskInteraction = half;
    }

    /// <summary>What gives a note the colour that the player chose. None for the one that it has.</summary>
    internal static Material? DyeFor(SKColorF color) =>
        color == White ? null : World.Current.Resources.Load<Material>(ColorMaterial);

    /// <summary>Takes the light from a part that has a colour of the player's. False for one that has its own.</summary>
    internal static bool DimDye(SpriteRenderer part)
    {
        var materials = World.Current.Resources;
        if (part.material != materials.Load<Material>(ColorMaterial))
            return false;
        part.material = materials.Load<Material>(ColorMaterial + "Unlit")!;
        return true;
    }

    private void ApplyLaneColor()
    {
        shownColor = customColors[lane % 4];
        if (controller != null)
            shownColor = ColorPicker.GetColorChangingColor(
                shownColor,
                (float)Clock.GameTime,
                LocalProgressStore.GetNoteColorChangingCycleTime()
            );
        var dye = DyeFor(shownColor);
        Paint(icon, shownColor, dye);
        Paint(line, shownColor, dye);
        Paint(lineEnd, shownColor, dye);
    }

    /// <param name="dye">None for a note in its own colours. The box may have been dyed for the one before.</param>
    private void Paint(SpriteRenderer? part, SKColorF color, Material? dye)
    {
        if (part == null)
            return;
        ownMaterials.TryAdd(part, part.material);
        part.color = color.WithAlpha(part.color.Alpha);
        part.material = dye ?? ownMaterials[part];
    }

    /// <summary>The player's notes lie over the opponent's.</summary>
    private void ApplySortingOrder()
    {
        var (first, second, third) = baseOrders ??= (
            icon.sortingOrder,
            line?.sortingOrder ?? 0,
            lineEnd?.sortingOrder ?? 0
        );
        int lift = boxBaseData.offsetSortingOrder + (isOpponent ? 0 : InFrontOfOpponents);
        icon.sortingOrder = first + lift;
        line?.sortingOrder = second + lift;
        lineEnd?.sortingOrder = third + lift;
    }
}
