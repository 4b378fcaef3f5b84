namespace Lanternfall.Game.Backend;

/// <summary>Base of what cloud functions answer.</summary>
public class GeneralResponse : IBackendRecord
{
    public bool success;
}
