using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Content;

/// <summary>A song that a player put into the cloud.</summary>
public class CloudSong
{
    /// <summary>Names the folder of the song's files on the device.</summary>
    public string identifier = "";
    public string songName = "";
    public string audioUrl = "";

    /// <summary>Empty when the song has no voices.</summary>
    public string voiceUrl = "";

    /// <summary>Empty for an identifier that would lead out of the folder of all songs.</summary>
    public static string GetFolderPath(string identifier) =>
        PathGuard.Resolve(World.Current.Data.Path + "/cache/MusicData", identifier) ?? "";

    /// <summary>Empty where the song can have no files.</summary>
    public string GetInstrumentalFilePath() => PathOf("Inst.", audioUrl);

    /// <summary>Empty where the song has no voices.</summary>
    public string GetVoicesFilePath() => voiceUrl.Length > 0 ? PathOf("Voices.", voiceUrl) : "";

    private string PathOf(string name, string url)
    {
        var folder = GetFolderPath(identifier);
        var ending = url.Contains("mp3", StringComparison.Ordinal) ? "mp3" : "ogg";
        return folder.Length > 0 ? $"{folder}/{name}{ending}" : "";
    }
}
