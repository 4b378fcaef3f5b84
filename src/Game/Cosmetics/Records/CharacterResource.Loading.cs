using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Where the object itself comes from.</summary>
public partial class CharacterResource
{
    private string TemplatePath => $"{templateFolder}/{Id}";

    /// <summary>Whether it can be worn without a download.</summary>
    public virtual bool IsCached() =>
        LocalProgressStore.isDebugMode || World.Current.Resources.Exists<Template>(TemplatePath);

    /// <summary>A routine that yields its character, in a <see cref="LoadedObjectResult"/>, as a template to copy.</summary>
    /// <param name="host">On whose behalf it is loaded.</param>
    public virtual IEnumerator Load(Component host)
    {
        Log.Info($"is gif character : {IsGifCharacter} id: {gifCharacterData?.id}");
        return Sources(host).Load<Character>();
    }

    protected ResourceCollectionLoader Sources(Component host)
    {
        var sources = ResourceCollectionLoader.Create(host);
        return sources
            .Add(new StreamingAssetObjectLoader(assetBundleFilePath, Id))
            .Add(new ResourcesObjectLoader(TemplatePath));
    }
}
