using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>Somebody from the town who dances in the light for a while, and what the neighbours say about him.</summary>
internal sealed class Commercial : Component
{
    public Label? text;

    /// <summary>None for anybody.</summary>
    public (string Who, string Says)? chosen;

    protected override void OnFirstFrame()
    {
        var (who, says) = chosen ?? Gossip.Hear(World.Random.Next(1000));
        GameObject.AddVisitor(who, 1.5f);
        text?.Say(() => says.Translated());
    }
}
