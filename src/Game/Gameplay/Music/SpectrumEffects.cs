using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Bars that dance to the music, one for each band of its sound.</summary>
public sealed class SpectrumEffects : Component
{
    /// <summary>As many as <see cref="AudioProcessor.Bands"/>, from low to high notes.</summary>
    public List<GameObject> cubeList = [];

    /// <summary>How tall a full tone is.</summary>
    public float height;
    public float width;

    protected override void OnFirstFrame()
    {
        if (World.FindFirst<AudioProcessor>() is not { } analyser)
            return;
        analyser.onBeat.Add(() => Log.Info("Beat!!!"));
        analyser.onSpectrum.Add(Show);
    }

    private void Show(float[] levels)
    {
        for (int i = 0; i < levels.Length && i < cubeList.Count; i++)
        {
            float now = cubeList[i].Transform.LocalScale.Y;
            float next = now + (levels[i] * height - now) * 0.2f;
            cubeList[i].Transform.LocalScale = new(width, next);
        }
    }
}
