using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>The boxes that are used again and again. Special notes have pools of their own.</summary>
internal sealed class NotePools(GameController game)
{
    /// <summary>Ten times as many as our densest song has on its slowest lanes.</summary>
    private const int MostOnTheirWay = 1000;

    /// <summary>Boxes are kept for each.</summary>
    private const int MostTags = 200;

    private readonly ObjectPool single = Make(game);
    private readonly ObjectPool held = Make(game);

    private readonly Dictionary<(string Tag, bool IsLong), ObjectPool> special = [];

    /// <summary>Those of single notes, then of special ones, then of held ones.</summary>
    public IEnumerable<(ObjectPool Pool, bool IsLong)> All =>
        special
            .Select(one => (one.Value, one.Key.IsLong))
            .Prepend((single, false))
            .Append((held, true));

    /// <summary>Charts come from anywhere, and nobody could tell more notes apart.</summary>
    public bool HasRoomFor(string noteTag) =>
        All.Sum(one => one.Pool.usedObjects.Count) < MostOnTheirWay
        && (
            special.Count < MostTags || noteTag == "" || special.Keys.Any(key => key.Tag == noteTag)
        );

    /// <param name="noteTag">Empty for ordinary notes.</param>
    public ObjectPool Of(string noteTag, bool isLong)
    {
        if (noteTag == "")
            return isLong ? held : single;
        if (!special.TryGetValue((noteTag, isLong), out var pool))
            special[(noteTag, isLong)] = pool = Make(game);
        return pool;
    }

    public GameObject Take(float length, int noteId, string noteTag, bool isPlayer)
    {
        bool isLong = BoxBase.IsLongNote(length);
        var pool = Of(noteTag, isLong);
        if (pool.Get(createWhenEmpty: false) is { } free)
            return free;
        var template =
            game.mapData?.noteMappingData?.GetNoteTemplate(noteId, noteTag, isPlayer, isLong)
            ?? (isLong ? game.boxSquareLongTemplate : game.boxSquareTemplate);
        pool.CreateFree(template, game.boxsContainer);
        return pool.Get(createWhenEmpty: false)!;
    }

    public IEnumerable<BoxBase> OnTheirWay()
    {
        foreach (var (pool, _) in All)
        foreach (var one in pool.usedObjects)
            yield return one.Get<BoxBase>()!;
    }

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public void Clear(bool destroy)
    {
        foreach (var (pool, _) in All)
            if (destroy)
                pool.DestroyAll();
            else
                pool.ReleaseAll();
    }

    private static ObjectPool Make(GameController game) =>
        new(made => made.Get<BoxBase>()!.SetInfo(game));
}
