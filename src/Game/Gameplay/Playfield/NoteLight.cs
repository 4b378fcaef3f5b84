using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay.Playfield;

/// <summary>
/// What shines about a note. On its way past the stage it is a small light; in the lanes it goes out as soon as it cannot be
/// hit any more. Notes of the opponent are pale from the start.
/// </summary>
internal sealed class NoteLight : Component
{
    private const float OpponentAlpha = 0.45f;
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
        if (isGone || box.isTouched || box.isOpponent || !box.IsMustTouch || !IsTooLate())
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

    private void ComeBack()
    {
        isGone = false;
        float alpha = box.isOpponent ? OpponentAlpha : 1;
        box.icon.color = box.icon.color.WithAlpha(alpha);
        box.line?.color = box.line.color.WithAlpha(alpha);
        box.lineEnd?.color = box.lineEnd.color.WithAlpha(alpha);
        herald.IsEnabled = shine.IsEnabled = box.isShowNote;
        herald.sprite = box.icon.sprite;
        herald.color = box.icon.color;
        shine.color = ((SKColorF)Palette.Lane[Lane]).WithAlpha(alpha);
    }
}
