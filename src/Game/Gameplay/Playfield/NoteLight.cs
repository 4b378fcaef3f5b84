using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// What shines about a note. On its way past the stage it is a small light; in the lanes it goes out as soon as it cannot be
/// hit any more. Notes of the opponent are unlit from the start.
/// </summary>
internal sealed class NoteLight : Component
{
    private const float UnlitShine = 0.45f;
    private static readonly SKColorF Unlit = new(0.56f, 0.5f, 0.7f);
    private static readonly SKColorF Cold = new(0.45f, 0.4f, 0.62f, 0.8f);

    /// <summary>How it looks then, by lane.</summary>
    public Sprite?[] pictures = [];

    /// <summary>The note while it passes the stage, and the light around it.</summary>
    public SpriteRenderer herald = null!;

    /// <inheritdoc cref="herald"/>
    public SpriteRenderer shine = null!;
    private BoxBase box = null!;
    private bool isGone;

    private int Lane => box.lane % PlayPictures.Lanes;

    /// <summary>The opponent's, unless both sides are to look alike.</summary>
    private bool IsUnlit => box.isOpponent && box.controller?.IsOpNoteSameWithPlayer() != true;

    private MissMarks? Marks =>
        box.controller?.GetPerfectArea(box.isNoteDownToUp)?.GameObject.Get<MissMarks>();

    protected override void OnWake()
    {
        box = Get<BoxBase>()!;
        box.onInit.Add(ComeBack);
        box.onTap.Add(() => Marks?.Hide(Lane));
    }

    protected override void OnFrame()
    {
        if (IsUnlit && box.isTouched && box.IsLongNote())
            StayAtLine();
        if (isGone || box.isTouched || IsUnlit || !box.IsMustTouch || !IsTooLate())
            return;
        isGone = true;
        box.icon.sprite = pictures[Lane];
        box.line?.color = Cold;
        box.lineEnd?.color = Cold;
        Marks?.Show(Lane);
    }

    private bool IsTooLate() =>
        box.controller is { } game
        && game.isPlaying()
        && game.IsBoxOverLine(box, GameConfig.OFFSET_BOX_TOUCHED * game.GetTouchAreaSpeedFactor());

    /// <summary>Keeps the head of a note that the opponent holds. For the player's notes the target shines.</summary>
    private void StayAtLine()
    {
        var head = box.icon;
        head.Transform.Position = head.Transform.Position with { Y = box.PerfectLine };
        head.IsEnabled = box.isShowNote && !box.isTouchEnded;
    }

    private void ComeBack()
    {
        isGone = false;
        box.icon.Transform.LocalPosition = default;
        if (IsUnlit)
            foreach (var part in new[] { box.icon, box.line, box.lineEnd })
                Darken(part);
        // Beside the stage notes have no way past it.
        bool passesStage = box.controller?.IsWide != true;
        herald.IsEnabled = shine.IsEnabled = box.isShowNote && passesStage;
        herald.sprite = box.icon.sprite;
        (herald.color, herald.material) = (box.icon.color, box.icon.material);
        shine.color = ((SKColorF)Palette.Lane[Lane]).WithAlpha(IsUnlit ? UnlitShine : 1);
    }

    /// <summary>On top of the lane's colour, which the note has just taken. What lies behind never shows through.</summary>
    private static void Darken(SpriteRenderer? part)
    {
        if (part == null || BoxBase.DimDye(part))
            return;
        part.color = new(
            part.color.Red * Unlit.Red,
            part.color.Green * Unlit.Green,
            part.color.Blue * Unlit.Blue
        );
    }
}
