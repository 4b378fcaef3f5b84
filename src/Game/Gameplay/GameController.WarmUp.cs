using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Prepares what play will need, so that nothing has to be made or loaded while the song runs.</summary>
public partial class GameController
{
    public ObjectPool GetTouchEffectPool(GameObject template)
    {
        var id = template.Get<TouchEffect>()!.id;
        if (!touchEffectPoolHash.TryGetValue(id, out var pool))
        {
            touchEffectPoolHash[id] = pool = new ObjectPool();
            pool.CreateFree(template, GameObject);
        }
        return pool;
    }
}
