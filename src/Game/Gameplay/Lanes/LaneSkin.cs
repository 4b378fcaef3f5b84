/*
 * Chooses the targets of each tap area and the templates that new boxes are made from. Wear drives
 * it as a coroutine: it waits for the player's theme if one is chosen, lets Dress or TakeFrom
 * produce one or two rows of targets, hands these to the falling and rising tap areas, and dyes
 * last. The choices are written back into the stage's data and the game's templates, so
 * game.mapData must be there first, and the areas' heights must be known, as they are read while
 * rows are placed.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>Puts targets into the lanes, and gives the notes the look that goes with them.</summary>
internal sealed class LaneSkin(GameController game)
{
    private const string ThemeMissing =
        "Character selection khong ton tai trong Resources/notes. "
        + "Kiem tra lai id cua nhan vat trong CharacterSelectCell->characterModel";
    private readonly TapArea falling = game.TapAreas.Falling;
    private readonly TapArea rising = game.TapAreas.Rising;

    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>Gives the notes that the player has chosen to whoever shows them.</summary>
    public static IEnumerator WearNotes(Action<NoteThemeData?> use) =>
        SkinKinds.Notes.Wear(worn => use(worn.Get<NoteThemeData>()));

    public IEnumerator Wear()
    {
        var stage = game.mapData!;
        bool isChosen = Choices.HasCustomNote();
        NoteThemeData? theme = null;
        if (isChosen)
            yield return WearNotes(worn => theme = worn);
        // A chosen theme that did not load is only logged; the play goes on with the stage's own
        // look.
        if (isChosen && theme == null)
            DebugLog.LogError(ThemeMissing);
        var (first, second) = theme == null ? TakeFrom(stage) : Dress(stage, theme);
        falling.Use(first);
        if (second != null)
            rising.Use(second);
        // Comes last because it colours the templates and rows chosen above. It also runs when the
        // theme failed to load, and then colours the stage's notes.
        if (isChosen)
            Dye(Choices.GetInUseNote());
    }

    /// <summary>The stage's own targets and notes, or else those of the scene.</summary>
    private (Transform First, Transform? Second) TakeFrom(MapData stage)
    {
        stage.tapArea ??= game.gDefaultTapArea;
        // Falling back to tapArea makes the two equal, which below means that the second row has
        // to be a copy of the first.
        stage.perfectArea ??= stage.tapArea;
        game.boxSquareTemplate = stage.shortNote ?? game.boxSquareTemplate;
        game.boxSquareLongTemplate = stage.longNote ?? game.boxSquareLongTemplate;
        var first = Take(stage.tapArea, falling.Height);
        if (!game.IsNoteUpLayout())
            return (first, null);
        var second =
            stage.perfectArea == stage.tapArea
                ? CopyTo(stage.perfectArea, rising.Height)
                : Take(stage.perfectArea, rising.Height);
        // Take leaves the position of a row found on the stage as it was, so the height is set
        // here for that case.
        second.Position = new(0, rising.Height);
        return (first, second);
    }

    /// <summary>The player's theme. The decorations of the stage's own targets stay.</summary>
    private (Transform First, Transform? Second) Dress(MapData stage, NoteThemeData theme)
    {
        var targets = stage.tapArea == null ? null : Take(stage.tapArea, falling.Height);
        // Only targets with a controller give way to the theme's. Those without one stay, and just
        // the notes change their look.
        if (targets?.GameObject.Get<TapAreaController>() is { } old)
        {
            targets = CopyTo(theme.tapArea!, falling.Height);
            // Must happen before the old row is destroyed, while its decorations can still be
            // taken from it.
            TapArea.MoveDecorations(old.Transform, targets.GameObject);
            old.GameObject.DestroyNow();
        }
        targets ??= CopyTo(theme.tapArea!, falling.Height);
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
        // ToArray reads the animations now; a lazy query would find only the nulls set below.
        var movements = lanes.Select(lane => lane.Animation).ToArray();
        foreach (var lane in lanes)
            lane.Animation = null;
        var copy = CopyTo(area.GameObject, rising.Height);
        // Original and copy both get the movements back, paired by lane. Without a controller both
        // rows are empty and this is a plain copy.
        foreach (var row in new[] { lanes, LanesOf(copy) })
        foreach (var (lane, movement) in row.Zip(movements))
            lane.Animation = movement;
        return copy;

        static Animator[] LanesOf(Transform row) =>
            row.GameObject.Get<TapAreaController>()?.laneAnimators ?? [];
    }

    private void Dye(string themeId)
    {
        var colors = new SKColorF[4];
        for (int lane = 0; lane < colors.Length; lane++)
            colors[lane] = LocalProgressStore.GetNoteColor(themeId + "_" + lane, -1);
        // NotePools makes ordinary boxes from these two templates. Templates that the stage maps
        // to special notes are not coloured here.
        game.boxSquareTemplate.Get<BoxBase>()!.customColors = colors;
        game.boxSquareLongTemplate.Get<BoxBase>()!.customColors = colors;
        foreach (var area in game.TapAreas.Both)
            area.Dye(colors);
    }

    /// <summary>One that stands on the stage itself is taken from there.</summary>
    private Transform Take(GameObject area, float height)
    {
        // Without a parent it counts as a template and is copied. Otherwise the object itself
        // moves under the game, and height is not used.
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
