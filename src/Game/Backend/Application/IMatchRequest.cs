namespace Lanternfall.Game.Backend;

/// <summary>A search for somebody to play against.</summary>
public interface IMatchRequest : IBackendRecord
{
    /// <summary>The server's list that the search goes into.</summary>
    string Child { get; }

    string UserId { get; }

    int Difficulty { get; }

    int Week { get; }
}
