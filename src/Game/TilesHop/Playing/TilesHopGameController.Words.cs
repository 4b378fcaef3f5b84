using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Words say how well the ball has landed: below its platform, where nothing can be missed any more.</summary>
public partial class TilesHopGameController
{
    private const int OverAll = 1000;

    /// <summary>From where the ball lands, as a part of the screen's height.</summary>
    private const float WordsDown = 0.12f;

    /// <summary>How far to the side the whole word is still seen, in units of the canal.</summary>
    private const float Farthest = 3.8f;
    private const float MissedTime = 0.5f;

    private SpriteRenderer? missed;
    private TextScoreBonusEffect? word;
    private Vector2 landing;

    /// <summary>Each word takes the place of the one before.</summary>
    public override TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template)
    {
        EndWords();
        return word = base.GetTextScoreBonusEffect(template);
    }

    /// <summary>The next word appears with this platform.</summary>
    internal void PlaceWords(Platform platform)
    {
        var screen = World.Renderer.ScreenSize;
        var view = HopView.Of(screen, 0);
        float across = Math.Clamp(platform.Transform.Position.X, -Farthest, Farthest);
        var drum = view.Place(across, HopDrum.Height, HopView.Behind);
        JudgementTexts.Position = mainCamera.ScreenToWorld(
            new(drum.X, screen.Y * (1 - WordsDown) - view.Landing)
        );
        MarkLanding(mainCamera.ScreenToWorld(new(drum.X, screen.Y - drum.Y)));
    }

    /// <summary>Where the note of a lost run is shown large: over the drum that was missed last.</summary>
    public override Vector2 GetPerfectAreaPosition(bool isRising) => landing;

    private void MarkLanding(Vector2 point)
    {
        landing = point;
        foreach (var lane in defaulBoxPos)
            lane.LocalPosition = lane.LocalPosition with { X = point.X };
    }

    internal void ShowMissed()
    {
        EndWords();
        missed ??= new GameObject("missed", GameObject).Add(
            new SpriteRenderer { sortingOrder = OverAll }
        );
        missed.sprite = mapData!.textScoreBonusEffect.OrNone()?.missWord;
        missed.Transform.Position = JudgementTexts.Position;
        missed.Transform.LocalScale = new(0.6f);
        missed.color = missed.color.WithAlpha(1);
        World
            .Tweens.Sequence()
            .Append(missed.Transform.ScaleTo(1, 0.18f).Ease(Easing.OutBack))
            .Append(missed.FadeTo(0, 0.15f).Delay(MissedTime))
            .Tagged(missed);
    }

    private void EndWords()
    {
        word.OrNone()?.End();
        if (missed == null)
            return;
        World.Tweens.Kill(missed);
        missed.color = missed.color.WithAlpha(0);
    }
}
