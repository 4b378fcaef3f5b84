using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>The faces of players: a singer of the catalogue, or a picture of their own.</summary>
public sealed partial class PlayerInfoController
{
    /// <summary>So begin the ids of pictures that players sent.</summary>
    private const string Custom = "custom";

    /// <summary>The folder of their pictures, and the record of those that the player sent himself.</summary>
    public const string CustomAvatars = "custom_avatars";

    /// <summary>Where such a picture is kept. Ids come from other players too: none leads out of the folder.</summary>
    /// <returns>Empty for what can be no id.</returns>
    public static string MakeCustomAvatarPath(string avatarId) =>
        DataPaths.OfId(CustomAvatars, avatarId + ".jpeg");

    /// <summary>Of all pictures that the player ever sent, the newest first.</summary>
    public static List<string> LoadCustomAvatarIds() =>
        BinaryDataStorage.Instance.Load<List<string>>(CustomAvatars) ?? [];

    /// <summary>The files of those that are on this device.</summary>
    internal static IEnumerable<string> FindOwnAvatars() =>
        LoadCustomAvatarIds().Select(MakeCustomAvatarPath).Where(File.Exists);

    /// <summary>Singers are handed over at once, pictures of players as soon as they are there.</summary>
    /// <param name="onSprite">Gets the first singer for an id that nobody knows.</param>
    /// <param name="onFailure">The picture could not be had.</param>
    public void GetAvatarIcon(string avatarId, Action<Sprite?>? onSprite, Action? onFailure)
    {
        if (!avatarId.StartsWith(Custom, StringComparison.Ordinal))
        {
            onSprite?.Invoke(LevelController.ins?.Catalogue.Main?.GetCharacterIcon(avatarId));
            return;
        }
        var copy = MakeCustomAvatarPath(avatarId);
        var address =
            LocalSettings.GetAddress("USER_CONTENT", "/userAsset") + $"/avatars/{avatarId}.jpeg";
        if (copy.Length == 0)
        {
            Fail();
            return;
        }
        StartRoutine(ImageDownloader.DownloadImageCor(address, copy, Take, Fail, allowCache: true));

        void Take(Picture? picture)
        {
            if (picture == null)
                Fail();
            else
                onSprite?.Invoke(Portrait.Cut(picture));
        }

        void Fail()
        {
            DebugLog.Log("Load image failed :: " + address);
            onFailure?.Invoke();
        }
    }
}
