using System.Text.Json;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The list of characters that players built and shared: each is a record within a record.</summary>
internal static class SharedCharacters
{
    /// <summary>The key of those whom the player won, with their names and authors.</summary>
    private const string Won = "SharedSinger-";

    /// <summary>Remembers who he is, for when the list cannot be had.</summary>
    public static void Keep(CharacterResource one) =>
        World.Current.Preferences.SetText(Won + one.Id, one.Name);

    /// <summary>Whether somebody else built him.</summary>
    public static bool Knows(string id) => World.Current.Preferences.GetText(Won + id).Length > 0;

    /// <summary>Gives one that was read from the device his name and author back.</summary>
    public static CharacterResource Name(CharacterResource one)
    {
        if (World.Current.Preferences.GetText(Won + one.Id) is { Length: > 0 } name)
            (one.Name, one.Description) = (name, name.Split('\n')[^1]);
        return one;
    }

    /// <summary>Leaves out what makes no sense. Null when it is no list at all.</summary>
    public static List<CharacterResource>? Read(string json)
    {
        try
        {
            return
            [
                .. JsonTree.Parse(json)["data"].Items.Select(ReadOne).OfType<CharacterResource>(),
            ];
        }
        catch (JsonException damage)
        {
            DebugLog.LogError("The shared characters cannot be read: " + damage.Message);
            return null;
        }
    }

    private static CharacterResource? ReadOne(JsonTree entry)
    {
        var id = entry["ID"].AsText();
        if (!PathGuard.IsPlainName(id) || SelectedCharacterResource.Instance.IsOurs(id))
            return null;
        try
        {
            var data = CharacterGifData.FromJson(entry["Data"].AsText());
            data.id = id;
            var one = CharacterResource.CreateFromGifData(data, entry["GF Only"].AsText() == "1");
            one.Description = string.Format("by {0}".Translated(), entry["Creator"].AsText());
            one.Name = $"{entry["Name"].AsText()}\n{one.Description}";
            return one;
        }
        catch (JsonException damage)
        {
            DebugLog.LogError($"The shared character {id} cannot be read: {damage.Message}");
            return null;
        }
    }
}
