using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>A game with a server of its own.</summary>
public abstract class OnlineTest : GameTest
{
    protected OnlineTest()
        : this(new WorldOptions { Seed = 1 }) { }

    protected OnlineTest(WorldOptions options)
        : base(options)
    {
        Server = GameServer.Start(time: Time).GetAwaiter().GetResult();
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", Server.Address);
        GameConfig.IS_CALL_API_REQUEST = 1;
    }

    protected GameServer Server { get; }

    public override void Dispose()
    {
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", null);
        Server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        base.Dispose();
    }

    /// <summary>Plays on until it is so. The disk gets its time too.</summary>
    protected void PlayUntil(Func<bool> condition)
    {
        for (int i = 0; i < 5000 && !condition(); i++)
        {
            World.Web.Answers.Wait(10);
            World.Resources.Preloading.Wait();
            Thread.Sleep(1);
            Play();
        }
        Assert.True(condition());
    }
}
