/*
 * Sizes each pool from the chart by asking the song clock for the most notes that fall within the
 * time one copy stays in use. Run works out that time for notes, judgement texts and touch
 * effects, and Warm starts the filling as a routine on the game without waiting for it. The stage,
 * the song clock and the note speed must be set before Run, or nothing is warmed.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Fills the pools with as many copies as a chart can need at once, so that none is made while the song runs.</summary>
internal sealed class WarmUp(GameController game)
{
    private const int AnyKind = -1;

    /// <summary>A chart that needs more at once gets them when it comes to that.</summary>
    private const int MostWarmed = 200;

    public void Run()
    {
        // The speed is a divisor below, so zero has to be turned away here as well.
        if (
            game.musicController is not { } clock
            || game.mapData is not { } stage
            || game.Travel.Speed <= 0
        )
        {
            Log.Error(
                "PreCacheTemplates: the stage, the song clock or the speed of the notes is missing"
            );
            return;
        }
        if (SettingController.IsShowNoteSplash)
            WarmEffect(game.TouchEffects.Usual, "", AnyKind);
        // Seconds a note needs from its start to the bottom: 12 units at 8 units a second make
        // 1.5. The absolute value serves both directions of travel.
        float way = Math.Abs(game.defaulBoxPos[0].Position.Y - game.bottom1Transform.Position.Y);
        float travel = way / game.Travel.Speed;
        WarmNotes("", game.boxSquareTemplate, game.boxSquareLongTemplate, travel);
        if (stage.textScoreBonusEffect.OrNone()?.GameObject is { } text)
            Warm(
                game.JudgementTexts.PoolOf(text),
                text,
                text.Parent ?? game.GameObject,
                clock.GetMaxNoteByTag("", AnyKind, 1)
            );
        else
            Log.Warning("PreCacheTemplates: the stage has no judgement text");
        // Looks that share a tag share pools, so only the first of each tag is warmed.
        foreach (
            var look in stage.noteMappingData?.listNotePrefab.DistinctBy(look => look.tag) ?? []
        )
            WarmNotes(
                look.tag,
                look.GetTemplate(false),
                look.isShortNoteOnly ? null : look.GetTemplate(true),
                travel
            );
    }

    private void WarmNotes(string tag, GameObject? single, GameObject? held, float travel)
    {
        // The index doubles as the kind of note: 0 for single, 1 for held. A missing single
        // template is skipped without shifting the held one.
        foreach (var (kind, template) in new[] { single, held }.Index())
        {
            if (template == null)
                continue;
            int count = game.musicController!.GetMaxNoteByTag(tag, kind, travel);
            Warm(game.NotePools.Of(tag, isLong: kind == 1), template, game.boxsContainer, count);
            // Run has already warmed the effect for the empty tag, for both kinds at once.
            if (tag != "" && SettingController.IsShowNoteSplash)
                WarmEffect(template.Get<BoxBase>()?.touchEffectTemplate, tag, kind);
        }
    }

    private void WarmEffect(GameObject? template, string tag, int kind)
    {
        if (template?.Get<TouchEffect>() is not { } effect)
            return;
        int count = game.musicController!.GetMaxNoteByTag(tag, kind, effect.time);
        Warm(game.TouchEffects.PoolOf(template), template, game.GameObject, count);
    }

    /// <summary>
    /// A count of 300 makes 200 copies; a count of 40 makes 40.
    /// </summary>
    private void Warm(ObjectPool pool, GameObject template, GameObject parent, int count) =>
        game.StartRoutine(pool.Prewarm(template, parent, Math.Min(count, MostWarmed)));
}
