using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Audio;

/// <summary>Switches the music of the menus as a whole, and has a small sound of its own for clicks in a row.</summary>
public sealed class SoundManager : SingletonComponent<SoundManager>
{
    private const int ClicksInARow = 4;

    private AudioSource SFX = null!;
    private int bitSoundIndex;

    public void Sounds(bool on) => World.Sound.Music.Level = on ? AudioManager2.MenuMusicGain : 0;

    /// <summary>One blip, then three blops.</summary>
    public void BitSound()
    {
        var name = bitSoundIndex == 0 ? "blip" : "blop";
        SFX.PlayOneShot(World.Resources.Load<AudioClip>(AudioSettingKeys.SFX_FOLDER + name));
        bitSoundIndex = (bitSoundIndex + 1) % ClicksInARow;
    }

    protected override void OnWake()
    {
        if (CheckInstance())
            SFX = GameObject.Add<AudioSource>();
    }

    protected override void OnFirstFrame() => Sounds(World.Preferences.GetInt("Sound", 1) == 1);
}
