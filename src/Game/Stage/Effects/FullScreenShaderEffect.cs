/*
 * Keeps the materials that a camera effect hands out as its passes, in the order in which they
 * were added. SetFullScreenEffect adds and removes them.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Sends what its camera sees through materials, one after the other.</summary>
public sealed class FullScreenShaderEffect : Component, ICameraEffect
{
    /// <summary>Used while there are no others.</summary>
    public Material? material;
    public List<Material?> materials = [];

    /// <summary>
    /// Reused at each read of Passes, so the fallback needs no new array; its one entry may be
    /// null.
    /// </summary>
    private readonly Material?[] single = new Material?[1];

    public IReadOnlyList<Material?> Passes
    {
        get
        {
            if (materials.Count > 0)
                return materials;
            single[0] = material;
            return single;
        }
    }

    /// <summary>One that is there already becomes the last.</summary>
    public void AddMaterial(Material? added)
    {
        if (added == null)
            return;
        // Taken out first, so that it is listed once: adding A to [A, B] gives [B, A].
        materials.RemoveAll(one => one == added);
        materials.Add(added);
        Log.Info($"Added material: {added.Name}. Total materials: {materials.Count}");
    }

    public void RemoveMaterial(Material? removed)
    {
        if (removed == null)
            return;
        materials.RemoveAll(one => one == removed);
        // The fallback goes too, or Passes would still return the removed material once the list
        // is empty.
        if (material == removed)
            material = null;
        Log.Info($"Removed material: {removed.Name}. Remaining materials: {materials.Count}");
    }

    [Promised]
    public void ClearMaterials() => materials.Clear();
}
