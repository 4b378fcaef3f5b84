namespace Lanternfall.Game.Achievements;

/// <summary>A clip of a stage came to a moment with a name.</summary>
public sealed class ActionEventActivity(ActionEvent action) : ActivityMessage
{
    public ActionEvent Event => action;

    public override IActivityContext CreateContext() => new ActionEventContext(action);
}
