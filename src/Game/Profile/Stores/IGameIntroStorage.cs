namespace Lanternfall.Game.Profile;

/// <summary>Which intro films were shown.</summary>
public interface IGameIntroStorage : IApplicationStorage
{
    bool IsGameIntroShown(GameIntroData intro);
    void SetGameIntroShown(GameIntroData intro);
}
