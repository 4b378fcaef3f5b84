using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A song of which only the stage or only the music is taken.</summary>
public sealed class SongResource : CharacterResource
{
    public required Song song;

    /// <summary>The first entry: every song keeps its own.</summary>
    public bool isDefault;

    public override string Id => id;

    /// <summary>Songs bring what they need when they begin.</summary>
    public override bool IsCached() => true;
}
