using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Writes what an animation shows into numbered pictures, to make a sheet of frames from it. The C key switches it on and off.
/// </summary>
public sealed class AnimationCapture : Component
{
    /// <summary>Whose picture is written; none for all that the screen shows.</summary>
    public Camera? captureCamera;
    public GameObject? targetObject;

    /// <summary>In the player's folder.</summary>
    public string folderName = "AnimationFrames";

    /// <summary>The state that is played.</summary>
    public string animationName = "spritemap1";

    /// <summary>Pictures a second.</summary>
    public int frameRate = 10;
    public bool autoCaptureWhenStart = true;
    public bool autoStopCaptureWhenEnd = true;

    private Animator? animator;
    private string outputFolder = "";
    private float captureTimer;

    public bool isCapturing { get; private set; }

    /// <summary>How many pictures were written.</summary>
    public int frameCount { get; private set; }

    protected override void OnFirstFrame()
    {
        captureTimer = 1f / frameRate;
        outputFolder = Path.Combine(World.Data.Path, folderName);
        Directory.CreateDirectory(outputFolder);
        animator = targetObject?.Get<Animator>();
        isCapturing = autoCaptureWhenStart;
        animator?.Play(animationName);
    }

    protected override void OnFrame()
    {
        if (!World.Input.Keys.WasPressed(Key.C))
            return;
        isCapturing = !isCapturing;
        Log.Info(isCapturing ? "Start capture" : "Stop capture");
    }

    protected override void OnLateFrame()
    {
        if (!isCapturing)
            return;
        captureTimer += Clock.FrameTime;
        if (captureTimer > 1f / frameRate)
        {
            captureTimer = 0;
            Capture();
        }
        if (!autoStopCaptureWhenEnd || animator is not { Progress: >= 1 })
            return;
        Log.Info("Animation capture complete.");
        isCapturing = false;
    }

    private void Capture()
    {
        var name = string.Create(CultureInfo.InvariantCulture, $"frame_{frameCount:D4}.png");
        var picture = World.Renderer.Capture(captureCamera);
        File.WriteAllBytes(Path.Combine(outputFolder, name), picture.ToPng());
        picture.Clear();
        frameCount++;
        Log.Info($"Capture frame {frameCount} at time {Clock.RealTime}");
    }
}
