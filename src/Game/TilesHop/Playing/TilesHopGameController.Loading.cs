using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.TilesHop;

/// <summary>Puts the stage behind its gate and the first platforms on the canal.</summary>
public partial class TilesHopGameController
{
    /// <summary>Films of a stage would hide the canal. Only the stage's camera sees them.</summary>
    internal const string FilmLayer = "LuckyStar";

    /// <summary>The gate shows less of a stage than a usual song does.</summary>
    private const float StageScale = 1.3f;

    /// <summary>None for those of the usual notes.</summary>
    private HopSigns? signs;

    /// <summary>While the stage comes, the canal is painted.</summary>
    public override IEnumerator LoadMapObject(Song song)
    {
        manager.gameTheme.RandomTheme();
        yield return ReadSigns();
        manager.road.Paint(signs);
        yield return base.LoadMapObject(song);
        yield return Wait.Until(() => manager.road.IsPainted);
    }

    /// <summary>Everything is there: the run can be laid out.</summary>
    public override void OnMapDataLoaded()
    {
        base.OnMapDataLoaded();
        SpreadSingers();
        ChartEvents.LeaveOutPresses();
        isMustHit = true;
        if (Spawner.IsOnOtherSide)
            ((TilesHopLevelData)musicController!.levelData!).SwapData();
        manager.player.ChangeSpeed();
        manager.InitGame();
    }

    /// <summary>Whoever is seen in the gate has it for himself.</summary>
    private void SpreadSingers()
    {
        const float further = 0.7f;
        foreach (var one in mapData!.myPlayers.Concat(mapData.opPlayers).Where(one => one.Exists()))
            one.Transform.Move(new(further * MathF.Sign(one.GetFootPosition().X), 0));
    }

    public override void PlayStartAnimations() => ClearStageAnimationLists();

    /// <summary>Platforms are aimed at, not lanes.</summary>
    public override IEnumerator SetupTapAreas()
    {
        yield break;
    }

    public override void SetupMapLayers()
    {
        StageSize.Update();
        mapData!.Transform.LocalScale *= StageScale;
        PutOnMapLayer(mapData.GameObject);
        foreach (var film in mapData.GameObject.AllInChildren<VideoPlayer>(includeInactive: true))
            StageLayers.SetLayerRecursively(film.GameObject, FilmLayer);
    }

    /// <summary>There are no notes on lanes, only words.</summary>
    public override void PreCacheTemplates()
    {
        const string name = "TilesHopGameController.PreCachedPrefab: ";
        if (mapData == null)
            DebugLog.LogError(name + "mapData is null");
        else if (musicController == null)
            DebugLog.LogError(name + "musicController is null");
        else if (defaulBoxPos is not { Length: > 0 })
            DebugLog.LogError(name + "defaulBoxPos is null or empty");
        else if (mapData.textScoreBonusEffect.OrNone()?.GameObject is not { } text)
            DebugLog.LogWarning(name + "mapData.textScoreBonusEffect is null");
        else
            StartRoutine(
                JudgementTexts
                    .PoolOf(text)
                    .Prewarm(text, GameObject, musicController.GetMaxNoteByTag("", -1, 1))
            );
    }

    /// <summary>The notes that the player has chosen give their signs to the platforms.</summary>
    private IEnumerator ReadSigns()
    {
        if (!Choices.HasCustomNote())
            yield break;
        NoteThemeData? theme = null;
        yield return LaneSkin.WearNotes(worn => theme = worn);
        if (theme == null)
            yield break;
        boxSquareTemplate = theme.shortNote ?? boxSquareTemplate;
        boxSquareLongTemplate = theme.longNote ?? boxSquareLongTemplate;
        var id = Choices.GetInUseNote();
        var icons = boxSquareTemplate.Get<BoxBase>()!.iconSpriteList;
        signs = new([
            .. icons.Select(
                (icon, lane) =>
                    icon == null
                        ? null
                        : Dye(Copy(icon), LocalProgressStore.GetNoteColor($"{id}_{lane}", -1))
            ),
        ]);
    }

    /// <summary>The platforms are painted beside the frames, where nobody can read what the graphics card has.</summary>
    private static Sprite Copy(Sprite icon)
    {
        var size = icon.Area.Size;
        return Paint(
            size,
            canvas => canvas.DrawSprite(icon, new Bounds(default, size), BoxBase.White)
        );
    }

    private static Sprite Dye(Sprite sign, SkiaSharp.SKColorF color) =>
        BoxBase.DyeFor(color) is { } dye
            ? Paint(
                sign.Area.Size,
                canvas =>
                {
                    canvas.Scale(sign.PixelsPerUnit);
                    canvas.Translate(-sign.Bounds.Min.X, -sign.Bounds.Min.Y);
                    canvas.DrawSprite(sign, color, dye);
                }
            )
            : sign;

    private static Sprite Paint(Vector2 size, Action<SkiaSharp.SKCanvas> paint) =>
        new(
            Picture.Paint(
                (int)size.X,
                (int)size.Y,
                canvas =>
                {
                    canvas.Translate(0, size.Y);
                    canvas.Scale(1, -1);
                    paint(canvas);
                }
            )
        );
}
