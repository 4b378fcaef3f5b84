namespace Lanternfall.Game.Gameplay;

/// <summary>Notes become faster or slower little by little.</summary>
/// <param name="speedChangeStartTime">In game time, as are the times that are asked for.</param>
internal sealed record SpeedChange(
    float speedChangeFromSpeed,
    float targetBoxSpeed,
    double speedChangeStartTime,
    float speedChangeDuration
)
{
    public bool IsOver(double time) => time - speedChangeStartTime >= speedChangeDuration;

    public float SpeedAt(double time)
    {
        if (IsOver(time))
            return targetBoxSpeed;
        float share = (float)(time - speedChangeStartTime) / speedChangeDuration;
        return float.Lerp(speedChangeFromSpeed, targetBoxSpeed, share);
    }
}
