using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Chart;

/// <summary>Where the stage of a song is downloaded from for one difficulty.</summary>
public sealed class SongUrl
{
    public GameDifficulty difficultMode;
    public string assetUrl = "";
    public string backupAssetUrl = "";

    public bool IsValid => assetUrl.Length > 0 || HasBackupUrl;
    public bool HasBackupUrl => backupAssetUrl.Length > 0;
}
