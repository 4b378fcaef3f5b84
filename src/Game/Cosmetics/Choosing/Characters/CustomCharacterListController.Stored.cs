using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The ids of what was built on this device, in one line, the newest first.</summary>
public sealed partial class CustomCharacterListController
{
    public static bool HasStored => Stored != "";

    private static string Stored
    {
        get => World.Current.Preferences.GetText(CharacterGifData.BuiltKey);
        set => World.Current.Preferences.SetText(CharacterGifData.BuiltKey, value);
    }

    /// <summary>Disks may take names that differ only in their capitals for the same one.</summary>
    public static bool IsStored(string id) =>
        id != "" && Stored.Split(',').Contains(id, StringComparer.OrdinalIgnoreCase);

    /// <summary>Nothing changes for one that is there already. An id must not contain a comma.</summary>
    public static void AddNewCharacter(string id)
    {
        DebugLog.Log($"AddNewCharacter GifBoyfriends: {Stored} id: {id}");
        if (Stored == "")
            Stored = id;
        else if (!Stored.Split(',').Contains(id))
            Stored = id + "," + Stored;
    }

    public static void RemoveCharacter(string id)
    {
        DebugLog.Log($"RemoveCharacter GifBoyfriends: {Stored} id: {id}");
        Stored = string.Join(',', Stored.Split(',').Where(one => one != id));
    }

    /// <summary>One whose record is lost has its name all the same, so that it can be removed.</summary>
    public static List<CharacterResource> LoadCharacterList()
    {
        DebugLog.Log("LoadCharacterList GifBoyfriends: " + Stored);
        return [.. CharacterGifData.LoadBuilt().Select(Make)];
    }

    private static CharacterResource Make(CharacterGifData built) =>
        SharedCharacters.Name(CharacterResource.CreateFromGifData(built, isGirlfriendOnly: false));
}
