/*
 * Answers each hit on one of the player's notes with a copy of its picture that flies up, shrinks
 * and fades. OnWake fills a pool from a template and binds Catch to the game's onTouchBox. Catch
 * dresses a pooled copy as the note and starts a sequence of tweens, whose end hands the copy
 * back.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Shooting;

/// <summary>A note that was hit flares up and flies off as a small lantern.</summary>
internal sealed class CaughtNotes(ShottingGameController game) : Component
{
    private const int Order = 113;
    private const float Flight = 0.5f;
    private const float Height = 3.4f;

    /// <summary>How far it spreads outwards, as a share of its lane's place.</summary>
    private const float Aside = 0.2f;
    private const float SmallSize = 0.28f;
    private const float FlareSize = 1.25f;

    private readonly ObjectPool pool = new();

    protected override void OnWake()
    {
        var template = World.Scenes.MakeTemplate(
            "caught note",
            note => note.Add(new SpriteRenderer { sortingOrder = Order })
        );
        pool.CreateFree(template, GameObject);
        game.onTouchBox += Catch;
    }

    private void Catch(BoxBase? box)
    {
        // The note is checked first, so null or a rival's note takes nothing out of the pool.
        if (box is not { isOpponent: false } || pool.Get(createWhenEmpty: true) is not { } note)
            return;
        var picture = note.Get<SpriteRenderer>()!;
        (picture.sprite, picture.material) = (box.icon.sprite, box.icon.material);
        // A copy that has flown before was left at alpha 0, so it has to start again at 1.
        picture.color = box.icon.color.WithAlpha(1);
        var place = note.Transform;
        place.Position = box.boxPosition;
        place.LocalScale = new(FlareSize);
        // A note at x = 2 drifts out to 2.4, one at x = -2 to -2.4.
        var goal = place.Position + new Vector2(box.boxPosition.X * Aside, Height);
        World
            .Tweens.Sequence()
            .Append(place.MoveTo(goal, Flight))
            .Join(place.ScaleTo(SmallSize, Flight).Ease(Easing.OutCubic))
            .Join(picture.FadeTo(0, Flight / 2).Delay(Flight / 2))
            .OnComplete(() => pool.Release(note, active: false))
            .Tagged(note);
    }
}
