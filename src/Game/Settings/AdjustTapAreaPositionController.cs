using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Lets the player pull the hit line to where his thumbs rest. It follows a finger anywhere between two edges, or the arrow
/// keys, and stays where it was left, unless he changes his mind.
/// </summary>
public sealed class AdjustTapAreaPositionController : Component
{
    private const float LeastAboveBanner = 125;
    private const float LeastBelowMiddle = 150;
    private const float Usual = 300;

    /// <summary>A second, while an arrow is held.</summary>
    private const float KeySpeed = 200;

    /// <summary>On lower screens, the lengths above shrink with them.</summary>
    private const float UsualScreenHeight = 1280;

    /// <summary>Of the presets, on the small song: low, medium and high.</summary>
    private static readonly float[] HeightsInPicture = [119, 279, 369];

    internal SettingController settingController = null!;
    internal PlayingPicture tapArea = null!;

    private float y;

    /// <summary>Whoever only looks at the line keeps the one that he has.</summary>
    private bool isWanted;

    /// <summary>In pixels, as everything here.</summary>
    internal float Lowest => BannerHeight + LeastAboveBanner * Scale;
    internal float Highest => ScreenHeight * 0.5f - LeastBelowMiddle * Scale;

    private float ScreenHeight => World.Screen.Size.Y;
    private float Scale => Math.Min(1, ScreenHeight / UsualScreenHeight);

    private static float BannerHeight =>
        BannerArea.heightDevideWidth > 0 ? BannerArea.heightInPixels : 0;

    /// <summary>Where the small song of the settings has its hit line.</summary>
    public static float HeightInPicture(int preset) =>
        preset < HeightsInPicture.Length
            ? HeightsInPicture[preset]
            : SettingController.CustomTapAreaPosition
                / World.Current.Screen.Size.Y
                * PlayingPicture.Height;

    public void Show() => GameObject.SetActive(true);

    public void OnClickApply() => Close(isWanted: true);

    public void Cancel() => Close(isWanted: false);

    protected override void OnEnabled()
    {
        isWanted = false;
        Put(
            SettingController.HasCustomTapAreaPosition
                ? SettingController.CustomTapAreaPosition
                : Usual * Scale
        );
    }

    protected override void OnFrame()
    {
        var keys = World.Input.Keys;
        int way = (keys.IsHeld(Key.UpArrow) ? 1 : 0) - (keys.IsHeld(Key.DownArrow) ? 1 : 0);
        if (way != 0)
            Pull(Math.Clamp(y + way * KeySpeed * Scale * Clock.FrameTime, Lowest, Highest));
        if (World.Input.Touches is not [{ IsDown: true } finger, ..])
            return;
        if (finger.Position.Y >= Lowest && finger.Position.Y <= Highest)
            Pull(finger.Position.Y);
    }

    protected override void OnDisabled()
    {
        if (isWanted)
            settingController.OnUpdateCustomTapAreaPosition(MathF.Truncate(y));
    }

    private void Close(bool isWanted)
    {
        this.isWanted = isWanted;
        GameObject.SetActive(false);
    }

    private void Pull(float height)
    {
        isWanted = true;
        Put(height);
    }

    private void Put(float height)
    {
        y = height;
        tapArea.LineHeight = height / Canvas.Of(GameObject).ScaleFactor;
    }
}
