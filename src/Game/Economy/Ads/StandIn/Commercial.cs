using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>Somebody from the town who dances in the light for a while, and what the neighbours say about him.</summary>
internal sealed class Commercial : Component
{
    private static readonly (string Who, string Says)[] All =
    [
        ("tallow", "Sister Tallow melts at slow songs."),
        ("bellows", "Old Bellows needs a breath before the chorus."),
        ("twins", "The Tin Twins agree on nothing. Not even this."),
        ("jack", "Mossy Jack bends for everybody. It's his neck."),
        ("lustre", "Madame Lustre isn't proud. She just hangs high."),
        ("nell", "Nell never misses a beat, nor a doorbell."),
        ("posy", "Posy folds up when somebody sings flat."),
        ("bobbin", "Bobbin has wheels and still comes late."),
        ("wick", "Please don't pat Wick's hair. It is fire."),
        ("umber", "Doctor Umber is very scary. He says so himself."),
        ("gale", "Gale went up. Nobody has mentioned down."),
    ];

    public Label? text;

    protected override void OnFirstFrame()
    {
        var (who, says) = All[World.Random.Next(All.Length)];
        GameObject.AddVisitor(who, 1.5f);
        text?.Say(() => says.Translated());
    }
}
