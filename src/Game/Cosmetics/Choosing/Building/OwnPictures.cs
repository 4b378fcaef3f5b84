using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Copies of pictures from the player's disk, for the singers that he made of them.</summary>
internal static class OwnPictures
{
    /// <summary>Deletes those that no singer of the player's list shows.</summary>
    public static void Tidy()
    {
        var folder = Path.Combine(World.Current.Data.Path, DataPaths.OwnPictures);
        if (!Directory.Exists(folder))
            return;
        var shown = CustomCharacterListController
            .LoadCharacterList()
            .SelectMany(one => one.gifCharacterData!.FindPictures())
            .Select(path => Path.GetFileName(path))
            .ToHashSet();
        foreach (var file in Directory.GetFiles(folder))
            if (!shown.Contains(Path.GetFileName(file)))
                File.Delete(file);
    }
}
