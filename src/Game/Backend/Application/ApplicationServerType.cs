/*
 * Numbers the kinds of server; ApplicationServerFactory.ServerType gives back Firebase.
 */
namespace Lanternfall.Game.Backend;

public enum ApplicationServerType
{
    GameSpark = 0,
    Firebase = 1,
}
