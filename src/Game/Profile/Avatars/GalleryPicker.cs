using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Lets the player choose pictures of his own.</summary>
public sealed class GalleryPicker : Singleton<GalleryPicker>
{
    private static readonly string[] Endings = ["png", "jpg", "jpeg", "webp"];

    /// <param name="callback">Gets the file's path, or none when the player chose nothing.</param>
    public void SelectImage(Action<string?> callback) =>
        World.Device.ChooseFile("Pictures".Translated(), Endings, callback);

    /// <param name="callback">Gets the files' paths.</param>
    public void SelectImages(Action<string[]> callback) =>
        World.Device.ChooseFiles("Pictures".Translated(), Endings, areMany: true, callback);
}
