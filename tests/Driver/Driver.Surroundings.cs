using System.Diagnostics;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;
using Lanternfall.Serving;

namespace Lanternfall.Driving;

/// <summary>What happens around the player: a game that plays for him, servers, others, the time that goes by, and luck.</summary>
public sealed partial class Driver
{
    private OnlineSide? online;

    /// <summary>Runs since other games play along, from which time on.</summary>
    private (Stopwatch Watch, double Since)? company;

    /// <summary>Lets the game play its own notes, or the player again.</summary>
    public void Auto(bool isOn) => GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = isOn;

    /// <summary>Gives the game a server to talk to.</summary>
    /// <param name="keeps">What players sent is still there in the next game that has the same folder for its pictures.</param>
    public GameServer GoOnline(bool keeps = false)
    {
        online ??= new OnlineSide(keeps ? Path.Combine(options.Out, "server") : null, time);
        online.Server.Troubles.End();
        return online.Server;
    }

    /// <summary>The server ends and begins anew, at the same address and with what it had stored.</summary>
    internal void RestartServer() => online!.Restart();

    /// <summary>Meets other games on the server that the environment names. From now on, a second lasts a second.</summary>
    public void JoinOthers()
    {
        OnlineSide.Enter();
        company = (Stopwatch.StartNew(), World.Clock.Uptime);
    }

    /// <summary>Nobody who plays along waits for a machine that is too slow: a late frame lasts as long as it took.</summary>
    /// <returns>How long the next frame lasts.</returns>
    private double WaitForOthers()
    {
        var (watch, since) = company!.Value;
        double passed = watch.Elapsed.TotalSeconds - (World.Clock.Uptime - since);
        if (passed >= FrameTime)
            return passed;
        Thread.Sleep(TimeSpan.FromSeconds(FrameTime - passed));
        return FrameTime;
    }

    /// <summary>Minimises the game for a while.</summary>
    public void GoAway(double seconds)
    {
        World.Pause();
        for (double end = World.Clock.Uptime + seconds; World.Clock.Uptime < end; )
            Frame();
        World.Resume();
    }

    /// <summary>Lets days go by at once, on the device and on the server.</summary>
    public void PassDays(double days)
    {
        time.Advance(TimeSpan.FromDays(days));
        GameTimeManager.Instance.Initialize(time.GetUtcNow().UtcDateTime);
    }

    /// <summary>Waits for a day that is yet to come.</summary>
    public void PassUntil(DateTime day) => PassDays((day - time.GetUtcNow().UtcDateTime).TotalDays);

    /// <summary>Decides the next draw from a gacha lantern.</summary>
    /// <param name="place">Among its chances, from 0 to 100.</param>
    public void DecideDraw(double place) => dice.Decide(place / 100);
}
