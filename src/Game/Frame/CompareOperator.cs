namespace Lanternfall.Game.Frame;

public enum CompareOperator
{
    EQUALS = 0,
    LESS_THAN = 1,
    MORE_THAN = 2,
}
