using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>What bursts where a note is hit, and goes on while it is held.</summary>
internal sealed class TouchEffects(GameController game)
{
    private readonly Dictionary<string, ObjectPool> pools = [];

    /// <summary>The last one of each lane, those of the second lanes behind the others.</summary>
    private readonly TouchEffect?[] last = new TouchEffect?[8];

    /// <summary>The stage's own effect, if that is one.</summary>
    public GameObject? Usual =>
        game.mapData?.tapEffect is { } own && own.Get<TouchEffect>() != null
            ? own
            : game.touchEffectTemplate;

    /// <param name="template">None for the stage's own effect.</param>
    /// <param name="isRemembered">It goes on when the lane is held.</param>
    public void Burst(
        BoxBase box,
        Vector2 position,
        int index,
        GameObject? template,
        bool isRemembered
    )
    {
        if (template?.Get<TouchEffect>() == null)
            template = Usual;
        if (!SettingController.IsShowNoteSplash || template == null)
            return;
        var pool = PoolOf(template);
        if (pool.Get(createWhenEmpty: true) is not { } taken)
            return;
        taken.Transform.LocalPosition = position;
        if (taken.Get<TouchEffect>() is not { } effect)
            return;
        bool isSecond = box.isNoteDownToUp;
        effect.SetEffectDirection(isSecond);
        effect.Play(index);
        pool.ReleaseAfter(taken, effect.time);
        if (isRemembered)
            last[PlaceOf(index, isSecond)] = effect;
    }

    public void Hold(int lane, bool isSecond) => Last(lane, isSecond)?.PlayLongStart(lane);

    public void LetGo(int lane, bool isSecond) => Last(lane, isSecond)?.PlayLongEnd(lane);

    public ObjectPool PoolOf(GameObject template)
    {
        var id = template.Get<TouchEffect>()!.id;
        if (!pools.TryGetValue(id, out var pool))
        {
            pools[id] = pool = new ObjectPool();
            pool.CreateFree(template, game.GameObject);
        }
        return pool;
    }

    private TouchEffect? Last(int lane, bool isSecond) => last[PlaceOf(lane, isSecond)].OrNone();

    private static int PlaceOf(int lane, bool isSecond) => lane % 4 + (isSecond ? 4 : 0);
}
