using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// A window that lies on its side: the lanes stand upright at its right edge, or two at each edge, from top to bottom, and the
/// stage has the rest.
/// </summary>
internal static class WideWindow
{
    /// <summary>What a lane has of the window's width: together they are as upright as a window of 9:16.</summary>
    public const float Lane = 9f / 16 * 9 / 16 / 4;

    /// <summary>Where the lanes begin when they stand together.</summary>
    public const float LanesLeft = 1 - 4 * Lane;

    /// <summary>How high above the stage's lower edge things hang free, in units of <see cref="AddOverStage"/>.</summary>
    public const float StageFoot = 112;

    /// <summary>Above the sung words, which stand at the stage's foot from edge to edge.</summary>
    /// <inheritdoc cref="StageFoot"/>
    public const float AboveWords = 172;

    /// <summary>Width by height of all lanes in a window of 16:9.</summary>
    private const float UsualLanes = 9f / 16;

    /// <summary>Half of the stage's height that is seen, and its middle.</summary>
    private const float StageSize = 2.1f;
    private const float StageMiddle = 3.87f;

    /// <summary>How high a stage's scenery reaches, with some room for a song that lets the camera step back.</summary>
    public const float EndOfSky = 6.2f;

    /// <summary>Where a stage's floor ends, which songs hide behind their health.</summary>
    private const float EndOfFloor = 0.95f;

    /// <summary>Half the height that fills a window which is hardly wide: with more, the floor would end above its foot.</summary>
    public const float MostOfStage = 2.87f;

    /// <summary>How far the stage is seen to both sides of its middle in a window of 16:9.</summary>
    public const float StageReach = StageSize * LanesLeft * 16 / 9;

    /// <summary>From the middle of the window to its edge, in units of the lanes, when one camera sees all of it.</summary>
    private const float Edge = LaneTemplate.Width / Lane / 2;

    /// <summary>Against others, and in games of another kind, everybody plays on the lanes.</summary>
    public static TapMode TapMode =>
        PresentPlay.ins is { PlayedTraits.HasQuietLanes: true }
            ? SettingController.TapMode
            : TapMode.Lanes;

    public static bool IsParted => TapMode == TapMode.PartedLanes;

    /// <summary>The middles of the lanes.</summary>
    public static IReadOnlyList<float> LanePlaces =>
        IsParted
            ?
            [
                LaneTemplate.Width / 2 - Edge,
                LaneTemplate.Width * 1.5f - Edge,
                Edge - LaneTemplate.Width * 1.5f,
                Edge - LaneTemplate.Width / 2,
            ]
            : LaneTemplate.Places;

    private static float StageLeft => IsParted ? 2 * Lane : 0;

    /// <summary>
    /// Beside the lanes the stage is as wide as the window lets it be. It is seen from so far away that all singers are there
    /// with both hands, and never from so far that its scenery ends.
    /// </summary>
    /// <param name="reach">Of the stage's singers.</param>
    /// <param name="scale">Of the stage.</param>
    /// <param name="ratio">Of the usual shape of the lanes to that which they have.</param>
    /// <returns>How many times more than usual is seen.</returns>
    public static float ShareToSee(float reach, float scale, float ratio)
    {
        const float usual = 1.1f,
            scenery = 1.22f,
            lean = 0.12f; // The camera looks a little towards whoever sings.
        float singers = (reach + lean) * scale / StageReach;
        return Math.Clamp(1, ratio * Math.Clamp(singers, usual, scenery), ratio * scenery);
    }

    /// <summary>What a song sees of its stage at first, for whoever shows it without a song.</summary>
    /// <inheritdoc cref="ShareToSee"/>
    /// <param name="lanes">Width by height of what stands beside it.</param>
    /// <returns>Its middle and its height, in units of the stage.</returns>
    public static (float Middle, float Height) FrameOf(float reach, float scale, float lanes)
    {
        float share = ShareToSee(reach, scale, UsualLanes / lanes);
        float size = MathF.Min(StageSize * share, (EndOfSky - EndOfFloor) / 2);
        return (MathF.Min(StageMiddle, EndOfSky - size), 2 * size);
    }

    public static void Divide(Camera lanes, Camera stage)
    {
        // Parted lanes are seen on both sides of the stage, which lies over the middle of their picture.
        lanes.viewport = IsParted ? new(0, 0, 1, 1) : new(LanesLeft, 0, 4 * Lane, 1);
        stage.viewport = new(StageLeft, 0, LanesLeft, 1);
        stage.size = StageSize;
        stage.Transform.LocalPosition = new(0, StageMiddle);
    }

    /// <summary>Targets come as an upright window has them.</summary>
    public static void PutInLanes(GameObject targets, Transform[] lanes)
    {
        var holes = targets.Get<TapAreaController>()?.sNotesLayer1 ?? [];
        foreach (var (hole, lane) in holes.Zip(lanes))
        {
            var place = hole.Transform;
            while (place.GameObject.Parent is { } above && above != targets)
                place = above.Transform;
            place.LocalPosition = place.LocalPosition with { X = lane.LocalPosition.X };
        }
    }

    /// <summary>Buttons for the thumbs lie where the keys of the lanes are shown.</summary>
    public static void HideKeys(GameObject targets)
    {
        foreach (var key in targets.AllInChildren<Painting>(includeInactive: true))
            key.IsEnabled = false;
    }

    /// <summary>A part of the canvas that lies over the stage. What hangs there is as large as the stage is.</summary>
    public static GameObject AddOverStage(this GameObject screen)
    {
        var part = new GameObject("over stage", screen).Add<Rectangle>().Fill();
        part.PutOverStage(larger: 1.6f);
        return part.GameObject;
    }

    /// <param name="larger">How much larger things are there than elsewhere.</param>
    public static void PutOverStage(this Rectangle part, float larger) =>
        part.Enlarge(StageLeft, LanesLeft, larger);

    /// <summary>A part of the canvas that lies over all of the window, for ways to play that don't divide it.</summary>
    /// <inheritdoc cref="PutOverStage"/>
    public static GameObject AddLarger(this GameObject screen, float larger)
    {
        var part = new GameObject("larger", screen).Add<Rectangle>().Fill();
        part.PutOverWindow(larger);
        return part.GameObject;
    }

    /// <inheritdoc cref="AddLarger"/>
    public static void PutOverWindow(this Rectangle part, float larger) =>
        part.Enlarge(left: 0, width: 1, larger);

    /// <summary>A part of the canvas that lies over the lanes, for what an upright window has around them.</summary>
    public static GameObject AddOverLanes(this GameObject screen) =>
        IsParted ? screen : screen.AddUpright("over lanes", LanesLeft, 4 * Lane);

    /// <summary>A part of the canvas from top to bottom.</summary>
    /// <param name="left">As a share of the width, as is the width.</param>
    public static GameObject AddUpright(
        this GameObject screen,
        string name,
        float left,
        float width
    )
    {
        var part = new GameObject(name, screen).Add<Rectangle>().Fill();
        part.AnchorMin = new(left, 0);
        part.AnchorMax = new(left + width, 1);
        return part.GameObject;
    }
}
