using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

/// <summary>What the player feels in the hand: game pads rumble, unless the player wants none of it.</summary>
public static class Haptics
{
    public static void Light() => Play(0.25f, 0.03f);

    public static void Medium() => Play(0.5f, 0.04f);

    /// <summary>Something went wrong.</summary>
    public static void Failure() => Play(0.8f, 0.2f);

    private static void Play(float strength, float seconds)
    {
        if (SettingController.isVibration)
            World.Current.Input.Pads.Rumble(strength, seconds);
    }
}
