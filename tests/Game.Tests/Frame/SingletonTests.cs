/*
 * Checks how long singletons live: one made on demand outlasts its scene, one placed in a scene
 * goes with it, and a second component is removed. ChangeScene loads a scene built by the test,
 * and Manager counts its calls of Init.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class SingletonTests : GameTest
{
    [Fact]
    public void MakesOneManagerThatOutlivesItsScene()
    {
        var made = Manager.Instance;
        Assert.Equal(1, made.Inits);
        Assert.Equal($"(singleton) {typeof(Manager).FullName}", made.GameObject.Name);
        ChangeScene(_ => { });
        Assert.Same(made, Manager.Instance);
    }

    [Fact]
    public void LetsAManagerGoWithTheSceneThatBroughtIt()
    {
        ChangeScene(_ => new GameObject("holder").Add<Manager>());
        var placed = Manager.Instance;
        // Init runs for a manager that Instance makes, not for one that a scene brought along.
        Assert.Equal(0, placed.Inits);
        ChangeScene(_ => { });
        Assert.NotSame(placed, Manager.Instance);
        Assert.Equal(1, Manager.Instance.Inits);
    }

    [Fact]
    public void RemovesTheSecondComponentButNotItsObject()
    {
        ChangeScene(_ =>
        {
            new GameObject("first").Add<Voice>();
            new GameObject("second").Add<Voice>();
        });
        Assert.Single(World.FindAll<Voice>());
        Assert.NotNull(World.Find("second"));
    }

    private void ChangeScene(Action<Scene> build)
    {
        // The name is defined anew on each call, and the load must use the latest build.
        World.Scenes.Define(new SceneDefinition("next", build));
        World.Scenes.Load("next");
        Play(2);
    }

    private sealed class Manager : Singleton<Manager>
    {
        public int Inits { get; private set; }

        protected override void Init()
        {
            // Instance has to be set before Init runs, so that Init may use code that asks for it.
            Assert.Same(this, Instance);
            Inits++;
        }
    }

    private sealed class Voice : SingletonComponent<Voice>;
}
