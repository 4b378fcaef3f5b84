/*
 * Fills the object pools before play with copies of notes, splashes and the judgement text, so
 * that they need not be made during the song. PreCacheTemplates works out how long a note travels;
 * WarmNotes and WarmEffect ask the song clock how many the chart has at most within such a time,
 * and Warm starts a routine that makes them. The chart, the lane positions and the note speed must
 * therefore be ready first, which is why SongLoading.PrepareLanes calls it last.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Prepares what play will need, so that nothing has to be made or loaded while the song runs.</summary>
public partial class GameController
{
    /// <summary>
    /// Passed where WarmNotes would pass 0 for single or 1 for held notes, to count without regard
    /// to kind.
    /// </summary>
    private const int AnyKind = -1;

    /// <summary>A chart that needs more at once gets them when it comes to that.</summary>
    private const int MostWarmed = 200;

    public virtual IEnumerator PreloadVideos()
    {
        yield return Films.Preload();
        yield return null;
    }

    /// <summary>Fills the pools with as many copies as the chart can need at once.</summary>
    public virtual void PreCacheTemplates()
    {
        if (musicController is not { } clock || mapData is not { } stage || boxSpeed <= 0)
        {
            Log.Error(
                "PreCacheTemplates: the stage, the song clock or the speed of the notes is missing"
            );
            return;
        }
        if (SettingController.IsShowNoteSplash)
            WarmEffect(stage.tapEffect ?? touchEffectTemplate, "", AnyKind);
        // The time from the start to the bottom line, in which a note occupies its copy: 12 units
        // at speed 4 give 3. The check above keeps the speed from being zero.
        float travel = Math.Abs(defaulBoxPos[0].Position.Y - bottomLinePosition.Y) / boxSpeed;
        WarmNotes("", boxSquareTemplate, boxSquareLongTemplate, travel);
        if (stage.textScoreBonusEffect.OrNone()?.GameObject is { } text)
            Warm(
                GetTextScoreBonusEffectPool(text),
                text,
                text.Parent ?? GameObject,
                clock.GetMaxNoteByTag("", AnyKind, 1)
            );
        else
            Log.Warning("PreCacheTemplates: the stage has no judgement text");
        // Pools are found by tag, so a repeated tag would warm the same pools twice; the first
        // look of each tag counts.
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

    public ObjectPool GetTouchEffectPool(GameObject template)
    {
        // Templates with the same id share one pool, which is set up with whichever came first.
        // The template must have a TouchEffect; WarmEffect checks that before it calls.
        var id = template.Get<TouchEffect>()!.id;
        if (!touchEffectPoolHash.TryGetValue(id, out var pool))
        {
            touchEffectPoolHash[id] = pool = new ObjectPool();
            pool.CreateFree(template, GameObject);
        }
        return pool;
    }

    private void WarmNotes(string tag, GameObject? single, GameObject? held, float travel)
    {
        // The place in the array is the kind, so single must stay first (0) and held second (1).
        foreach (var (kind, template) in new[] { single, held }.Index())
        {
            if (template == null)
                continue;
            int count = musicController!.GetMaxNoteByTag(tag, kind, travel);
            Warm(GetBoxPool(tag, isLong: kind == 1), template, boxsContainer, count);
            // Notes without a tag are left out, because PreCacheTemplates has already warmed the
            // common splash for them.
            if (tag != "" && SettingController.IsShowNoteSplash)
                WarmEffect(template.Get<BoxBase>()?.touchEffectTemplate, tag, kind);
        }
    }

    private void WarmEffect(GameObject? template, string tag, int kind)
    {
        if (template?.Get<TouchEffect>() is not { } effect)
            return;
        int count = musicController!.GetMaxNoteByTag(tag, kind, effect.time);
        Warm(GetTouchEffectPool(template), template, GameObject, count);
    }

    private void Warm(ObjectPool pool, GameObject template, GameObject parent, int count) =>
        StartRoutine(pool.Prewarm(template, parent, Math.Min(count, MostWarmed)));
}
