/*
 * Hands out note boxes from pools, one pool for each tag and length kind. GetBoxFromPool finds the
 * pool through GetBoxPool and creates a box only when none is free. MakeBoxPool also enters each
 * new pool in boxPools, through which code can reach the boxes in use.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>The boxes that are used again and again. Special notes have pools of their own.</summary>
public partial class GameController
{
    internal ObjectPool? boxSquarePool;
    internal ObjectPool? boxSquareLongPool;

    /// <summary>By the notes' tag, with "-long" behind it for held ones.</summary>
    internal readonly Dictionary<string, ObjectPool> specialBoxPoolHash = [];
    internal readonly List<ObjectPool> boxPools = [];

    public virtual GameObject GetBoxFromPool(
        float length,
        int noteId,
        string noteTag,
        bool isPlayer
    )
    {
        bool isLong = BoxBase.IsLongNote(length);
        var pool = GetBoxPool(noteTag, isLong);
        // The pool may not create a box itself here, because the right template depends on the
        // note's id and side, which are only looked up below.
        if (pool.Get(createWhenEmpty: false) is { } free)
            return free;
        // A template of the map goes before the usual one.
        var template =
            mapData?.noteMappingData?.GetNoteTemplate(noteId, noteTag, isPlayer, isLong)
            ?? (isLong ? boxSquareLongTemplate : boxSquareTemplate);
        pool.CreateFree(template, boxsContainer);
        return pool.Get(createWhenEmpty: false)!;
    }

    public ObjectPool GetBoxPool(string noteTag, bool isLong)
    {
        if (noteTag == "")
            return (isLong ? boxSquareLongPool : boxSquarePool) ?? MakeBoxPool();
        var key = isLong ? noteTag + "-long" : noteTag;
        if (!specialBoxPoolHash.TryGetValue(key, out var pool))
            specialBoxPoolHash[key] = pool = MakeBoxPool();
        return pool;
    }

    private ObjectPool MakeBoxPool()
    {
        // A template needs a BoxBase, since each new box is given this controller through it.
        var pool = new ObjectPool(made => made.Get<BoxBase>()!.SetInfo(this));
        boxPools.Add(pool);
        return pool;
    }
}
