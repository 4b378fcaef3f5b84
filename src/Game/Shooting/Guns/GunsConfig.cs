using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Shooting;

/// <summary>All guns there are. The template of each lies beside this list, under its id.</summary>
public sealed class GunsConfig : CustomObjectCollection
{
    public const string Folder = "Prefabs/Guns/";
    public const string Path = Folder + "GunsConfig";

    public static void Register(Resources resources)
    {
        resources.RegisterRecord<GunsConfig>();
        ComponentTypes.Register<GunController>(weight: 100);
    }
}
