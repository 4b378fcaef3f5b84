using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>The targets at the hit line, and the look of the notes that goes with them.</summary>
internal sealed class TapAreas(GameController game)
{
    private const string ThemeMissing =
        "Character selection khong ton tai trong Resources/notes. "
        + "Kiem tra lai id cua nhan vat trong CharacterSelectCell->characterModel";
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
    public Transform? perfectArea { get; private set; }

    /// <summary>From the lower edge of the lanes to where the hit line comes to rest.</summary>
    public float RoomBelowLine => game.LaneCamera.mainCameraSize + Falling.FittedHeight;

    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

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

    public IEnumerator SetUp()
    {
        var stage = game.mapData!;
        bool isChosen = Choices.HasCustomNote();
        NoteThemeData? theme = null;
        if (isChosen)
            yield return WearNotes(worn => theme = worn);
        if (isChosen && theme == null)
            DebugLog.LogError(ThemeMissing);
        var (falling, rising) = theme == null ? TakeFrom(stage) : Dress(stage, theme);
        Falling.Use(falling);
        if (rising != null)
            Rising.Use(rising);
        if (isChosen)
            Dye(Choices.GetInUseNote());
        SetTransparent();
        game.SetTapAreaLayer();
        BindPerfectArea();
    }

    public void BindPerfectArea() => perfectArea = For(game.isNoteDownToUp).Row;

    /// <summary>Gives the notes that the player has chosen to whoever shows them.</summary>
    public static IEnumerator WearNotes(Action<NoteThemeData?> use) =>
        SkinKinds.Notes.Wear(worn => use(worn.Get<NoteThemeData>()));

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

    /// <summary>The stage's own targets and notes, or else those of the scene.</summary>
    private (Transform Falling, Transform? Rising) TakeFrom(MapData stage)
    {
        stage.tapArea ??= game.gDefaultTapArea;
        stage.perfectArea ??= stage.tapArea;
        game.boxSquareTemplate = stage.shortNote ?? game.boxSquareTemplate;
        game.boxSquareLongTemplate = stage.longNote ?? game.boxSquareLongTemplate;
        var falling = Take(stage.tapArea, Falling.Height);
        if (!game.IsNoteUpLayout())
            return (falling, null);
        var rising =
            stage.perfectArea == stage.tapArea
                ? CopyTo(stage.perfectArea, Rising.Height)
                : Take(stage.perfectArea, Rising.Height);
        rising.Position = new(0, Rising.Height);
        return (falling, rising);
    }

    /// <summary>The player's theme. The decorations of the stage's own targets stay.</summary>
    private (Transform Falling, Transform? Rising) Dress(MapData stage, NoteThemeData theme)
    {
        var targets = stage.tapArea == null ? null : Take(stage.tapArea, Falling.Height);
        if (targets?.GameObject.Get<TapAreaController>() is { } old)
        {
            targets = CopyTo(theme.tapArea!, Falling.Height);
            TapArea.MoveDecorations(old.Transform, targets.GameObject);
            old.GameObject.DestroyNow();
        }
        targets ??= CopyTo(theme.tapArea!, Falling.Height);
        targets.LocalScale = Vector2.One;
        stage.tapArea = stage.perfectArea = theme.tapArea;
        stage.shortNote = game.boxSquareTemplate = theme.shortNote ?? game.boxSquareTemplate;
        stage.longNote = game.boxSquareLongTemplate = theme.longNote ?? game.boxSquareLongTemplate;
        return (targets, game.IsNoteUpLayout() ? CopyAtRest(targets) : null);
    }

    /// <summary>The lanes stand still meanwhile: a copy would take what moves just then for where it belongs.</summary>
    private Transform CopyAtRest(Transform area)
    {
        var lanes = LanesOf(area);
        var movements = lanes.Select(lane => lane.Animation).ToArray();
        foreach (var lane in lanes)
            lane.Animation = null;
        var copy = CopyTo(area.GameObject, Rising.Height);
        foreach (var row in new[] { lanes, LanesOf(copy) })
        foreach (var (lane, movement) in row.Zip(movements))
            lane.Animation = movement;
        return copy;

        static Engine.Animation.Animator[] LanesOf(Transform row) =>
            row.GameObject.Get<TapAreaController>()?.laneAnimators ?? [];
    }

    private void Dye(string themeId)
    {
        var colors = new SkiaSharp.SKColorF[4];
        for (int lane = 0; lane < colors.Length; lane++)
            colors[lane] = LocalProgressStore.GetNoteColor(themeId + "_" + lane, -1);
        game.boxSquareTemplate.Get<BoxBase>()!.customColors = colors;
        game.boxSquareLongTemplate.Get<BoxBase>()!.customColors = colors;
        foreach (var area in Both)
            area.Dye(colors);
    }

    /// <summary>One that stands on the stage itself is taken from there.</summary>
    private Transform Take(GameObject area, float height)
    {
        if (area.Parent == null)
            return CopyTo(area, height);
        area.SetParent(game.GameObject);
        area.Transform.LocalScale = Vector2.One;
        return area.Transform;
    }

    private Transform CopyTo(GameObject template, float height)
    {
        var copy = template.Copy(game.GameObject);
        copy.Transform.Position = new(0, height);
        copy.Transform.Rotation = 0;
        return copy.Transform;
    }
}
