using System.Globalization;
using Lanternfall.Driving;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Microsoft.Extensions.Time.Testing;

namespace Lanternfall.Game.Tests;

/// <summary>A game of its own for each test: nothing of it is left when the test ends.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest()
        : this(new WorldOptions { Seed = 1 }) { }

    protected GameTest(WorldOptions options)
    {
        ProcessState.Reset();
        World = new World(options);
        World.Device.Time = Time;
        KeptFiles.Use(World);
        GameStart.Prepare(World);
        Log.Written += Note;
    }

    protected World World { get; }

    /// <summary>The clock of the device. It stands still until the test moves it.</summary>
    protected FakeTimeProvider Time { get; } = new(new(2027, 1, 4, 12, 0, 0, TimeSpan.Zero));

    /// <summary>What was logged since the test began, a line each.</summary>
    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        Log.Written -= Note;
        World.Close();
        ProcessState.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>Plays frames of 20 ms.</summary>
    protected void Play(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            World.RunFrame(0.02);
    }

    /// <summary>As on a device that is so many hours ahead of UTC.</summary>
    protected void TravelTo(double hours) =>
        Time.SetLocalTimeZone(
            TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(hours), null, null)
        );

    /// <summary>As on a device that is set to this language and region.</summary>
    internal static void InCulture(string name, Action act)
    {
        var (before, languageBefore) = (CultureInfo.CurrentCulture, CultureInfo.CurrentUICulture);
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(
            name
        );
        try
        {
            act();
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
            CultureInfo.CurrentUICulture = languageBefore;
        }
    }

    private void Note(LogLevel level, string line) => Logged.Add($"{level}: {line}");
}
