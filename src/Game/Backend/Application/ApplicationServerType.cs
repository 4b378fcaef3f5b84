namespace Lanternfall.Game.Backend.Application;

public enum ApplicationServerType
{
    GameSpark = 0,
    Firebase = 1,
}
