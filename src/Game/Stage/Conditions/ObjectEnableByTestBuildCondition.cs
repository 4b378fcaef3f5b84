namespace Lanternfall.Game.Stage;

/// <summary>Holds in what developers build for themselves, never in a game that players get.</summary>
public sealed class ObjectEnableByTestBuildCondition : BaseObjectEnableCondition
{
    public override bool Holds() =>
#if DEBUG
        true;
#else
        false;
#endif
}
