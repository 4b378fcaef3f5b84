using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Content;

/// <summary>The last cell of a list that goes on.</summary>
public sealed class LoadMoreSong : Component
{
    public event Action? LoadMoreSongEvent;

    public void LoadMoreSongCallback() => LoadMoreSongEvent?.Invoke();
}
