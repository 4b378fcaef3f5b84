/*
 * Makes the stage follow the beat: PulseOnBeat starts the background zoom, and AddTick and
 * RemoveTick enter and remove the stage's objects at the music controller. Both take their objects
 * from Dancers, so whatever is added there is also removed.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Gameplay;

/// <summary>The stage moves with the music.</summary>
public partial class GameController
{
    private StagePulse Pulse => field ??= new(this);

    /// <inheritdoc cref="StagePulse.Run"/>
    public virtual IEnumerator StartBackgroundZoom() => Pulse.Run();

    /// <summary>Lets everybody on the stage hear the beats.</summary>
    public virtual void AddTick(MapData stage) => musicController?.AddRange(Dancers(stage));

    public void RemoveTick(MapData stage)
    {
        foreach (var dancer in Dancers(stage))
            musicController?.Remove(dancer);
    }

    private void PulseOnBeat()
    {
        // Starts a routine only when the pulse allows it, and through the virtual method, so that
        // overrides count.
        if (Pulse.CanBegin)
            StartRoutine(StartBackgroundZoom());
    }

    /// <summary>
    /// Entries may be null where a stage lacks a player, so receivers must accept that.
    /// </summary>
    private static IEnumerable<GameObject?> Dancers(MapData stage)
    {
        yield return stage.myPlayer?.GameObject;
        yield return stage.opPlayer?.GameObject;
        foreach (var one in Others(stage.myPlayers, stage.myPlayer))
            yield return one;
        foreach (var one in Others(stage.opPlayers, stage.opPlayer))
            yield return one;
        yield return stage.GameObject;
        foreach (var one in stage.listTick)
            yield return one;
        foreach (var light in stage.GameObject.AllInChildren<TownLight>())
            yield return light.GameObject;
        // When she sings as the opponent, her object has already been listed above.
        if (stage.girlFriendPlayer?.GameObject != stage.opPlayer?.GameObject)
            yield return stage.girlFriendPlayer?.GameObject;
        foreach (var one in Others(stage.girlFriendPlayers, stage.girlFriendPlayer))
            yield return one;
    }

    /// <summary>
    /// Leaves out missing characters and the main one, which Dancers lists by itself.
    /// </summary>
    private static IEnumerable<GameObject> Others(List<Character> side, Character? main) =>
        side.Where(one => one.Exists() && one != main).Select(one => one.GameObject);
}
