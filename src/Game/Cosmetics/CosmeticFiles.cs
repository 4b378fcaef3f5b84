/*
 * Tells the resource system how to read the collections of wearable things, the files of each skin
 * kind and the skills. A skill's json file is read once for its type and then loaded again from
 * the same path as that class.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The lists of everything that can be worn, as files.</summary>
public static class CosmeticFiles
{
    public static void Register(Resources resources)
    {
        resources.RegisterRecord<ResourceManager>();
        resources.RegisterRecord<CharacterResourceCollection>();
        resources.RegisterRecord<CustomPauseCollection>();
        resources.RegisterRecord<CustomObjectCollectionManager>();
        foreach (var kind in SkinKinds.All)
            kind.Register(resources);
        // The type in the file must equal the class name, so renaming a skill class cuts off its
        // files. Any other type gives null.
        resources.Register([".json"], file => ReadSkill(resources, file));
    }

    /// <summary>The file says which skill it is.</summary>
    private static BaseSkill? ReadSkill(Resources resources, ResourceFile file) =>
        JsonTree.Parse(file.ReadBytes())["type"].AsText() switch
        {
            nameof(AutoPlaySkill) => resources.Load<AutoPlaySkill>(file.Path),
            nameof(HealingSkill) => resources.Load<HealingSkill>(file.Path),
            nameof(IncreaseCoinSkill) => resources.Load<IncreaseCoinSkill>(file.Path),
            _ => null,
        };
}
