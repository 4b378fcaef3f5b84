using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Asks whole numbers of <see cref="GameConfig"/>. Names that it does not have are passed over.</summary>
public sealed class ObjectEnableByMultiGameConfig : BaseObjectEnableCondition
{
    public List<string> gameConfigVariableName = [];

    /// <summary>0 wants all of them above 0, 1 at least one; any other mode always holds.</summary>
    public int conditionMode;

    public override bool Holds()
    {
        var values = gameConfigVariableName.Select(GameConfig.FindNumber).OfType<int>();
        return conditionMode switch
        {
            0 => values.All(value => value > 0),
            1 => values.Any(value => value > 0),
            _ => true,
        };
    }
}
