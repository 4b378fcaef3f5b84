namespace Lanternfall.Game.Chart;

/// <summary>For players of some experience: how many seconds lie between two changes of the lane, by the number of lanes.</summary>
public sealed class DNBChangeLaneConfig
{
    public int exp_from;

    /// <summary>Not included.</summary>
    public int exp_to;
    public float time_change_4_lane;
    public float time_change_3_lane;
    public float time_change_2_lane;
    public float time_change_1_lane;
}
