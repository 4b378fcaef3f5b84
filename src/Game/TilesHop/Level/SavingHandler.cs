using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.TilesHop;

/// <summary>Keeps the best score of the hop game.</summary>
public sealed class SavingHandler : Singleton<SavingHandler>, IClipTarget
{
    private static readonly ClipCalls<SavingHandler> Calls = new ClipCalls<SavingHandler>()
        .On(nameof(LoadData), static one => one.LoadData())
        .On(nameof(SaveData), static one => one.SaveData());

    public int bestScore;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>Replaces the base's: being in a scene does not make it the shared one.</summary>
    protected override void OnWake() => LoadData();

    public void LoadData() => bestScore = World.Preferences.GetInt("bestScore");

    public void SaveData() => World.Preferences.SetInt("bestScore", bestScore);
}
