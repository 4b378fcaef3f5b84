using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Simulator;

/// <summary>Nobody can lose, so there is no health to be seen.</summary>
public sealed class CharacterTestHealthBar : HealthBar
{
    public override void UpdateBar(bool flag = false) { }

    protected override void OnFirstFrame() { }
}
