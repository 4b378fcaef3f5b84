using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Profile;

/// <summary>Somebody else plays here from now on.</summary>
internal static class Newcomer
{
    /// <summary>What the game has in mind is of the one before.</summary>
    public static void Meet()
    {
        GamePlayer.CurrentPlayer.LoadLocalIdentity();
        ActiveBoosts.BeginAnew();
        BattleGameConfiguration.Forget();
        ApplicationMonoServer.Instance?.MeetAnew();
    }

    /// <summary>
    /// The player himself, to others: a server that knows him from another device gets to know this one under a new id. His
    /// progress stays his.
    /// </summary>
    public static void Become()
    {
        // Where the disk refuses, he is somebody new until the game ends.
        Guard.Run(() => World.Current.Data.Become(DataFolder.MakeId()));
        Meet();
    }
}
