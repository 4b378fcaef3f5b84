using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Stage;

/// <summary>
/// A character made of animated pictures, built by a player. Its record lies on the device under its id; its pictures are
/// downloaded.
/// </summary>
public sealed partial class CharacterGifData
{
    private const int LanesWithHolds = 5;

    public string id = "";
    public GifAnimation[] animations = [];

    /// <summary>Across and up, from the middle of the pictures.</summary>
    public float[] footPosition = [];
    public string health_icon_url = "";
    public string health_icon_die_url = "";

    /// <summary>The art faces as the player's character does.</summary>
    public bool is_boyfriend;

    /// <summary>Red, green and blue, up to 255.</summary>
    public int[] healthbar_colors = [];

    /// <inheritdoc cref="healthbar_colors"/>
    public int[] miss_colors = [];

    /// <summary>Across and up; where the camera looks.</summary>
    public float[] camera_position = [];
    public float sing_duration;
    public float scale;

    /// <summary>Of all poses.</summary>
    public float speed = 1;
    public int danceEveryNumBeats = 2;

    public Vector2 FootPosition =>
        footPosition is [var across, var up] ? new Vector2(across, up) : default;

    /// <summary>Of its face; without one, of how it waits.</summary>
    internal string FaceAddress =>
        health_icon_url.Length > 0 ? health_icon_url : Find(Poses.Idle)?.url ?? "";

    /// <summary>Without any, nobody would be seen.</summary>
    internal bool HasPictures => Array.Exists(animations, pose => pose.url.Length > 0);

    /// <summary>Who cannot sing can only stand beside the singers.</summary>
    public bool isGFOnly => !Has("Sing0");

    /// <exception cref="System.Text.Json.JsonException">The text is no proper JSON.</exception>
    public static CharacterGifData FromJson(string text) =>
        JsonRecords.Read<CharacterGifData>(text) ?? new CharacterGifData();

    /// <summary>The ids of whom the player built or took in here, the newest first.</summary>
    internal const string BuiltKey = "GifBoyfriends";

    /// <summary>None when there is no record with this id, or none that can be read.</summary>
    public static CharacterGifData? LoadFromDisk(string id)
    {
        var path = PathOf(id);
        if (File.Exists(path))
            return Read(path);
        DebugLog.LogWarning("CharacterGifData not found at " + id);
        return null;
    }

    /// <summary>All whom the player built or took in here. One whose record is lost has his name all the same.</summary>
    public static IEnumerable<CharacterGifData> LoadBuilt() =>
        World
            .Current.Preferences.GetText(BuiltKey)
            .Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(id => LoadFromDisk(id) ?? new CharacterGifData { id = id });

    /// <summary>Held notes without a picture of their own take that of the sung ones.</summary>
    internal IEnumerable<GifAnimation> PosesWithHolds =>
        animations.Concat(
            Enumerable.Range(0, LanesWithHolds).Select(HeldAsSung).OfType<GifAnimation>()
        );

    public bool Has(string pose) => PosesWithHolds.Any(one => one.name == pose);

    /// <summary>The pictures in memory are let go.</summary>
    public string ToJson()
    {
        foreach (var one in animations)
            one.bytes = [];
        return JsonRecords.Write(this);
    }

    /// <returns>False when the disk refuses, or the id can name no file.</returns>
    public bool SaveToDisk() =>
        PathOf(id) is { Length: > 0 } path
        && LocalStoreHub.Instance.GetFileStorage().WriteText(path, ToJson()).Length > 0;

    private GifAnimation? HeldAsSung(int lane) =>
        Find(Poses.SingLongStartOn(lane)) == null
            ? Find(Poses.SingOn(lane))?.Named(Poses.SingLongStartOn(lane))
            : null;

    private GifAnimation? Find(string pose) => Array.Find(animations, one => one.name == pose);

    private static CharacterGifData? Read(string path)
    {
        try
        {
            return FromJson(LocalStoreHub.Instance.GetFileStorage().ReadText(path));
        }
        catch (Exception damage)
            when (damage
                    is IOException
                        or UnauthorizedAccessException
                        or System.Text.Json.JsonException
            )
        {
            DebugLog.LogWarning($"{path} cannot be read: {damage.Message}");
            return null;
        }
    }

    /// <summary>Empty for an id that can name no file.</summary>
    private static string PathOf(string id) =>
        PathGuard.IsPlainName(id) ? DataPaths.OfId("characters/gif", id + ".json") : "";
}

/// <summary>The pictures on the device.</summary>
public sealed partial class CharacterGifData
{
    /// <summary>Whether they are all here and still good.</summary>
    public bool AreGifsCached() =>
        animations.Where(one => one.url.Length > 0).All(one => BuiltPictures.IsHere(one.url));

    /// <summary>Of its poses and faces.</summary>
    private IEnumerable<string> Addresses =>
        animations.Select(one => one.url).Concat([health_icon_url, health_icon_die_url]);

    /// <summary>The files of all its pictures that are here.</summary>
    internal IEnumerable<string> FindPictures() =>
        Addresses.Select(DataPaths.OfPicture).Where(File.Exists).Distinct();

    public void DeleteCachedGifs()
    {
        foreach (var one in animations)
            BuiltPictures.Forget(one.url);
    }
}
