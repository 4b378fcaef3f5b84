/*
 * Runs the two animations of a judgement and gives the object back to its pool afterwards. PlayAll
 * moves the word and digits of templates with a container, and PlayLine scales and fades the line
 * of text for those without one. Both tag their sequence with this component, so that a new start
 * or End can find and kill the running one. The list of moved parts carries their resting places
 * from PlayAll to Finish.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>How a judgement comes and goes.</summary>
public sealed partial class TextScoreBonusEffect
{
    private const float Rise = 0.3f;
    private const float WordTime = 0.5f;
    private const float DigitTime = 0.2f;
    private const float RestHeight = 0.2f;
    private const float SinkTime = 0.3f;
    private const float FadeTime = 0.5f;
    private const float TextScale = 0.5f;

    /// <summary>The word and the digits that move, with their places.</summary>
    private readonly List<(SpriteRenderer Part, Vector2 Place)> moving = [];
    private Action? finish;

    /// <summary>Makes room for the next one at once.</summary>
    public void End() => World.Tweens.Kill(this, complete: true);

    private void PlayAll(SpriteRenderer word)
    {
        World.Tweens.Kill(this);
        mainText?.Transform.LocalScale = new(TextScale);
        moving.Clear();
        // The places are noted before any tween starts, because the heights below are reckoned
        // from them and Finish puts the parts back there.
        moving.Add((word, word.Transform.LocalPosition));
        foreach (var digit in numSprites)
            moving.Add((digit, digit.Transform.LocalPosition));
        var sequence = World.Tweens.Sequence().Tagged(this);
        // Word and digits rise by 0.3 together, but the digits arrive after 0.2 seconds and the
        // word after 0.5.
        foreach (var (part, place) in moving)
            sequence.Insert(0, Lift(part, place.Y + Rise, part == word ? WordTime : DigitTime));
        foreach (var (part, place) in moving)
        {
            // From 0.5 on, each part sinks to 0.2 above its place by 0.8 and fades out by 1.0,
            // when the sequence ends.
            sequence.Insert(WordTime, Lift(part, place.Y + RestHeight, SinkTime));
            sequence.Insert(WordTime, part.FadeTo(0, FadeTime));
        }
        if (mainText != null)
            sequence.Insert(WordTime, mainText.FadeTo(0, FadeTime));
        // The delegate is kept in a field, so later plays don't allocate a new one.
        sequence.OnComplete(finish ??= Finish);
    }

    private static Tween Lift(SpriteRenderer part, float y, float seconds) =>
        part.Transform.LocalMoveYTo(y, seconds);

    private void Finish()
    {
        // Only PlayAll leads here, and it is called only with a container. Places and alpha are
        // restored before the release, so that the next use doesn't start raised and transparent.
        container!.SetActive(false);
        foreach (var (part, place) in moving)
        {
            part.Transform.LocalPosition = place;
            part.color = part.color.WithAlpha(1);
        }
        mainText?.color = mainText.color.WithAlpha(1);
        pool?.Release(GameObject, active: false);
    }

    private void PlayLine(SpriteRenderer word, string text, SKColorF color)
    {
        World.Tweens.Kill(this);
        var sequence = World.Tweens.Sequence().Tagged(this);
        // Setting the colour also replaces the alpha that an earlier fade has lowered. The line
        // then takes 0.1 + 0.5 + 0.4 = 1 second.
        if (mainText is { } line)
        {
            (line.Text, line.color) = (text, color);
            line.Transform.LocalScale = new(TextScale);
            sequence
                .Append(line.Transform.ScaleTo(1, 0.1f))
                .Pause(0.5f)
                .Append(line.FadeTo(0, 0.4f));
        }
        sequence.OnComplete(() =>
        {
            word.GameObject.SetActive(false);
            pool?.Release(GameObject, active: false);
        });
    }
}
