using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Stage;

/// <summary>Throws out the particles of its object and makes a sound, whenever it is switched on.</summary>
public sealed class PlayOnEnable : Component
{
    public string soundFx = "";

    protected override void OnEnabled()
    {
        Get<ParticleEmitter>()?.Play();
        if (soundFx != "")
            AudioManager2.Instance.PlaySFX(soundFx);
    }
}
