/*
 * Makes the rows of targets and chooses the note templates that match them. SetupTapAreas takes
 * both from the stage or from the player's theme, then registers each row with its effects, its
 * controller and the music controller. A second row exists only where IsNoteUpLayout holds.
 * ChangeTapArea later swaps the rows in place and repeats the registration, because the lists and
 * controllers kept here would otherwise still point to the destroyed ones.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>The targets at the hit line, and the look of the notes that goes with them.</summary>
public partial class GameController
{
    private const string ThemeMissing =
        "Character selection khong ton tai trong Resources/notes. "
        + "Kiem tra lai id cua nhan vat trong CharacterSelectCell->characterModel";

    /// <summary>One a lane, for targets without a controller.</summary>
    internal ImageAnimate[] listTouchEffect = [];

    /// <summary>The same of the second tap area.</summary>
    internal ImageAnimate[] listNoteTargetEffect = [];
    /// <summary>
    /// Null when the targets have no Animator, even if they carry a controller.
    /// </summary>
    internal TapAreaController? tapAreaController;
    internal TapAreaController? tapAreaController2;

    public virtual IEnumerator SetupTapAreas()
    {
        var stage = mapData!;
        if (!Choices.HasCustomNote())
            UseTapAreaOf(stage);
        else
        {
            // The callback fills this while the coroutine waits. It stays null if no theme was
            // worn or the worn object has no theme data, and then the stage's targets serve.
            NoteThemeData? theme = null;
            yield return WearNotes(worn => theme = worn);
            if (theme != null)
                UseTheme(theme, stage);
            else
            {
                DebugLog.LogError(ThemeMissing);
                UseTapAreaOf(stage);
            }
            // The lane colours are applied to the stage's own targets as well when the theme is
            // missing. It has to come after the rows are made, as it dyes their pictures.
            ColorLanes(Choices.GetInUseNote());
        }
        TakeTapArea();
        if (IsNoteUpLayout())
            TakeTapArea2();
        // Transparency and layer are set on both rows at once, so both must have been taken by
        // now.
        SetTapAreaTransparent();
        SetTapAreaLayer();
        BindPerfectArea();
    }

    /// <summary>Replaces the targets while the song runs.</summary>
    public virtual void ChangeTapArea(GameObject template)
    {
        var old = tTapArea!;
        // The copy reads its parent and position from the old row, so that one is destroyed only
        // afterwards. Its decorations have to move first too, or they would go with it.
        tTapArea = Replace(old, template);
        if (ControllerOf(old) is { } controller)
            MoveDecorations(controller, tTapArea.GameObject);
        old.GameObject.DestroyNow();
        TakeTapArea();
        // Taking a row shows it only if play has started; here it is shown in any case.
        tTapArea.GameObject.SetActive(true);
        if (IsNoteUpLayout() && tTapArea2.Exists())
        {
            old = tTapArea2;
            tTapArea2 = Replace(old, template);
            old.GameObject.Destroy();
            TakeTapArea2();
            tTapArea2.GameObject.SetActive(true);
        }
        SetTapAreaTransparent();
        SetTapAreaLayer();
    }

    /// <summary>Gives the notes that the player has chosen to whoever shows them.</summary>
    protected static IEnumerator WearNotes(Action<NoteThemeData?> use) =>
        SkinKinds.Notes.Wear(worn => use(worn.Get<NoteThemeData>()));

    /// <summary>The stage's own targets and notes, or else those of the scene.</summary>
    private void UseTapAreaOf(MapData stage)
    {
        // The order matters: a stage without a perfect area shares its tap area, and that may
        // itself have just come from the scene.
        stage.tapArea ??= gDefaultTapArea;
        stage.perfectArea ??= stage.tapArea;
        boxSquareTemplate = stage.shortNote ?? boxSquareTemplate;
        boxSquareLongTemplate = stage.longNote ?? boxSquareLongTemplate;
        tTapArea = Take(stage.tapArea, tapAreaPositionY);
        if (!IsNoteUpLayout())
            return;
        // When both names mean one object that stands on the stage, taking it twice would give
        // both rows the same transform. The second is therefore a copy.
        tTapArea2 =
            stage.perfectArea == stage.tapArea
                ? CopyTo(stage.perfectArea, perfectLinePositionY)
                : Take(stage.perfectArea, perfectLinePositionY);
        // A row taken from the stage ignores the height it was asked for, so the place is set
        // here.
        tTapArea2.Position = new(0, perfectLinePositionY);
    }

    /// <summary>The player's theme. The decorations of the stage's own targets stay.</summary>
    private void UseTheme(NoteThemeData theme, MapData stage)
    {
        if (stage.tapArea == null)
            tTapArea = CopyTo(theme.tapArea!, tapAreaPositionY);
        else
        {
            // The stage's row is taken only to see whether it has a controller. If so, the theme's
            // copy inherits its decorations and replaces it; without one, the stage's targets stay
            // and only the notes change.
            tTapArea = Take(stage.tapArea, tapAreaPositionY);
            if (ControllerOf(tTapArea) is { } old)
            {
                tTapArea = CopyTo(theme.tapArea!, tapAreaPositionY);
                MoveDecorations(old, tTapArea.GameObject);
                old.GameObject.DestroyNow();
            }
        }
        tTapArea.LocalScale = Vector2.One;
        // Whoever reads the stage from here on finds the theme's templates. A note that the theme
        // lacks keeps the template used so far.
        stage.tapArea = theme.tapArea;
        stage.perfectArea = theme.tapArea;
        stage.shortNote = boxSquareTemplate = theme.shortNote ?? boxSquareTemplate;
        stage.longNote = boxSquareLongTemplate = theme.longNote ?? boxSquareLongTemplate;
        if (IsNoteUpLayout())
            tTapArea2 = CopyAtRest(tTapArea);
    }

    /// <summary>The lanes stand still meanwhile: a copy would take what moves just then for where it belongs.</summary>
    private Transform CopyAtRest(Transform area)
    {
        // The movements are remembered by lane, taken off for the copy and then given back to the
        // original and the copy alike. Zip pairs them by position, so both rows need the same
        // order of lanes.
        var lanes = ControllerOf(area)?.laneAnimators ?? [];
        var movements = lanes.Select(lane => lane.Animation).ToArray();
        foreach (var lane in lanes)
            lane.Animation = null;
        var copy = CopyTo(area.GameObject, perfectLinePositionY);
        foreach (var row in new[] { lanes, ControllerOf(copy)?.laneAnimators ?? [] })
        foreach (var (lane, movement) in row.Zip(movements))
            lane.Animation = movement;
        return copy;
    }

    private void ColorLanes(string themeId)
    {
        var colors = new SkiaSharp.SKColorF[4];
        // Each lane has its own stored colour under the theme's id and the lane's number: "abc"
        // gives "abc_0" to "abc_3".
        for (int lane = 0; lane < colors.Length; lane++)
            colors[lane] = LocalProgressStore.GetNoteColor(themeId + "_" + lane, -1);
        boxSquareTemplate.Get<BoxBase>()!.customColors = colors;
        boxSquareLongTemplate.Get<BoxBase>()!.customColors = colors;
        // Both layers of both rows are dyed, but no more than the first four targets of each, as
        // there are only four colours.
        foreach (var row in new[] { ControllerOf(tTapArea), ControllerOf(tTapArea2) })
        foreach (var layer in new[] { row?.sNotesLayer1, row?.sNotesLayer2 })
        foreach (var (lane, target) in (layer ?? []).Take(colors.Length).Index())
            Dye(target, colors[lane]);
        for (int lane = 0; lane < colors.Length; lane++)
            DyeAnswer(lane, colors[lane]);
    }

    /// <summary>The note that lights up at a hit looks like the one that was hit.</summary>
    internal void DyeAnswer(int lane, SkiaSharp.SKColorF color)
    {
        // The picture is looked up by the name "answer" beside the lane's first-layer target.
        // Rows, lanes or pictures that are missing are skipped.
        foreach (var row in new[] { ControllerOf(tTapArea), ControllerOf(tTapArea2) })
            if (row?.sNotesLayer1.ElementAtOrDefault(lane)?.GameObject.Parent is { } target)
                Dye(target.Find("answer")?.Get<SpriteRenderer>(), color);
    }

    private static void Dye(SpriteRenderer? picture, SkiaSharp.SKColorF color)
    {
        if (picture == null || BoxBase.DyeFor(color) is not { } dye)
            return;
        // The picture keeps its own alpha: one at 0.6 is still at 0.6 after dyeing, whatever the
        // alpha of the colour.
        picture.color = color.WithAlpha(picture.color.Alpha);
        picture.material = dye;
    }

    /// <summary>One that stands on the stage itself is taken from there.</summary>
    private Transform Take(GameObject area, float height)
    {
        // Only a template without a parent is copied to the given height. One on the stage is
        // moved below the controller itself, so the stage no longer holds it.
        if (area.Parent == null)
            return CopyTo(area, height);
        area.SetParent(GameObject);
        area.Transform.LocalScale = Vector2.One;
        return area.Transform;
    }

    private Transform CopyTo(GameObject template, float height)
    {
        var copy = template.Copy(GameObject);
        copy.Transform.Position = new(0, height);
        copy.Transform.Rotation = 0;
        return copy.Transform;
    }

    /// <summary>
    /// Takes the place of the old row but the size of the template. The old one leaves the music
    /// controller here, while destroying it is left to the caller.
    /// </summary>
    private Transform Replace(Transform old, GameObject template)
    {
        var copy = template.Copy(old.GameObject.Parent);
        copy.Transform.Position = old.Position;
        copy.Transform.LocalScale = template.Transform.LocalScale;
        musicController?.Remove(old.GameObject);
        return copy.Transform;
    }

    /// <summary>Everything below the old targets that does not belong to them.</summary>
    private static void MoveDecorations(TapAreaController from, GameObject to)
    {
        // Targets and the controller's listed parts stay behind and are destroyed with the old
        // row.
        var targets = from.sNotesLayer1.Concat(from.sNotesLayer2).Select(one => one.GameObject);
        foreach (var child in from.GameObject.Children.Except([.. targets, .. from.parts]))
            child.SetParent(to);
    }

    /// <summary>
    /// Needs tTapArea to be set. The row stays hidden until play has started, which is why the
    /// effects are searched among inactive objects too.
    /// </summary>
    private void TakeTapArea()
    {
        var area = tTapArea!.GameObject;
        if (AreLanesParted)
            WideWindow.PutInLanes(area, defaulBoxPos);
        if (IsWide && WideWindow.TapMode == TapMode.Buttons)
            WideWindow.HideKeys(area);
        area.SetActive(Flow.IsStarted);
        listTouchEffect = [.. area.AllInChildren<ImageAnimate>(includeInactive: true)];
        tapAreaController = AnimatedControllerOf(area);
        musicController?.Add(area);
    }

    private void TakeTapArea2()
    {
        var area = tTapArea2!.GameObject;
        if (AreLanesParted)
            WideWindow.PutInLanes(area, defaulBoxPos);
        area.SetActive(Flow.IsStarted);
        listNoteTargetEffect = [.. area.AllInChildren<ImageAnimate>(includeInactive: true)];
        tapAreaController2 = AnimatedControllerOf(area);
        musicController?.Add(area);
    }

    /// <summary>
    /// Stricter than ControllerOf, which asks for no Animator. Targets without one are left to the
    /// plain list of effects.
    /// </summary>
    private static TapAreaController? AnimatedControllerOf(GameObject area) =>
        area.Get<Engine.Animation.Animator>() == null ? null : area.Get<TapAreaController>();
}
