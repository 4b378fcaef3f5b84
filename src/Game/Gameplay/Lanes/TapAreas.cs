using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>The targets at the hit line: where they are, and how they answer.</summary>
internal sealed class TapAreas(GameController game)
{
    private const float TransparentAlpha = 155 / 255f;

    /// <summary>Of the targets that no note reaches because all rise to the others.</summary>
    private const int UpperLayerOrder = 106;

    /// <inheritdoc cref="UpperLayerOrder"/>
    private const int LowerLayerOrder = 105;

    /// <summary>Of the player's lanes, where notes fall.</summary>
    public TapArea Falling { get; } = new(game, isRising: false);

    /// <summary>Where notes rise; they may be the other side's.</summary>
    public TapArea Rising { get; } = new(game, isRising: true);

    public TapArea[] Both => field ??= [Falling, Rising];

    /// <summary>The hit line.</summary>
    public Transform? HitLine { get; private set; }

    /// <summary>From the lower edge of the lanes to where the hit line comes to rest.</summary>
    public float RoomBelowLine => game.LaneCamera.Size + Falling.FittedHeight;

    public TapArea For(bool isRising) => isRising ? Rising : Falling;

    /// <summary>Lets targets answer to a press. Of two players, each has a row; a single one sees the usual targets move too.</summary>
    /// <param name="isSecond">The press is for notes that rise.</param>
    public void Answer(bool isSecond, Action<TapArea> answer)
    {
        if (!isSecond || !game.isTwoBrawlerMode)
            answer(Falling);
        if (isSecond)
            answer(Rising);
    }

    /// <inheritdoc cref="TapArea.Rest"/>
    public void Rest() => Array.ForEach(Both, area => area.Rest());

    public IEnumerator SetUp()
    {
        yield return new LaneSkin(game).Wear();
        SetTransparent();
        game.SetTapAreaLayer();
        BindHitLine();
    }

    public void BindHitLine() => HitLine = For(game.isNoteDownToUp).Row;

    /// <summary>Replaces the targets while the song runs.</summary>
    public void Change(GameObject template)
    {
        Falling.Replace(template, keepsDecorations: true);
        if (Rising.Row.Exists())
            Rising.Replace(template, keepsDecorations: false);
        SetTransparent();
        game.SetTapAreaLayer();
    }

    /// <inheritdoc cref="TapArea.DyeAnswer"/>
    public void DyeAnswer(int lane, SkiaSharp.SKColorF color) =>
        Array.ForEach(Both, area => area.DyeAnswer(lane, color));

    public void SetTransparent()
    {
        float alpha = SettingController.TapAreaTransparentEnabled ? TransparentAlpha : 1;
        foreach (var area in Both)
            area.Targets?.UpdateTransparent(alpha);
    }

    public void SetLayer()
    {
        foreach (var area in Both)
            if (area.Row.Exists())
                StageLayers.SetLayerRecursively(area.Row.GameObject, "Default");
        if (game.isNoteDownToUp && Falling.Targets is { } unused)
        {
            unused.PrepareSortingOrderLayer();
            unused.ChangeSortingOrderLayer1ByOffset(UpperLayerOrder - unused.SortingOrderLayer1);
            unused.ChangeSortingOrderLayer2ByOffset(LowerLayerOrder - unused.SortingOrderLayer2);
        }
    }

    public void ReadHeights()
    {
        Falling.Height = game.CalculateTapAreaPositionY();
        Rising.Height = game.PerfectLinePositionY;
    }

    /// <summary>As the player has chosen, but above a banner.</summary>
    public float FindHeight()
    {
        if (game.IsHasNoteDownToUp())
            return GameConfig.LINE_POS_Y;
        float chosen = SettingController.TapAreaPosition;
        if (
            SettingController.TapAreaPositionSetting != 0
            || AdsManager.ins is not { } ads
            || !ads.IsBannerDisplayed()
        )
            return chosen;
        float edge = game.mainCamera.size;
        float banner = ads.GetBannerHeight() / game.World.Screen.SafeArea.Height * edge * 2;
        return Math.Max(chosen, banner - edge + GameConfig.LINE_POS_Y_OFFSET_LOW);
    }

    /// <summary>The banner below the lanes has come, gone or grown.</summary>
    public void FollowBanner()
    {
        float before = Falling.Height;
        Falling.Height = game.CalculateTapAreaPositionY();
        if (Falling.Height != before)
            game.UpdateTapAreaPosition(0);
    }
}
