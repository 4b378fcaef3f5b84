using System.Text.RegularExpressions;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Settings;

/// <summary>Which key plays which lane. A press on a lane waits for another key.</summary>
public sealed partial class ControllerKeyMappingUI : Component
{
    private const int None = -1;

    internal Label statusText = null!;
    internal Label[] laneButtonLabels = [];
    internal Button[] remapButtons = [];

    /// <summary>Lets the chosen keys play. Whoever chooses one wants that.</summary>
    internal Toggle playSwitch = null!;

    private int remappingLane = None;

    /// <summary>When the lane was chosen, perhaps by a key.</summary>
    private double chosenAt;

    private static GameInputManager Manager => GameInputManager.Instance;

    public void ShowKeyMappingPanel() => GameObject.SetActive(true);

    public void HideKeyMappingPanel() => GameObject.SetActive(false);

    public void StartRemappingKey(int lane)
    {
        if (lane is < 0 or >= GameInputManager.Lanes)
            return;
        (remappingLane, chosenAt) = (lane, World.Clock.RealTime);
        World.Presses.IsKeyAwaited = true;
        Say(() => LaneNames.NameIn("Press a key for {0}", lane));
        UpdateKeyLabels();
    }

    public void ResetToDefaults()
    {
        foreach (var (lane, key) in GameInputManager.UsualLetters.Index())
            Manager.SetEditorControllerMapping(lane, key);
        End(() => "Reset to default keys".Translated());
    }

    protected override void OnEnabled() => End(() => "Press a button to remap".Translated());

    protected override void OnDisabled() => Stop();

    protected override void OnFrame()
    {
        if (remappingLane == None)
            return;
        var keys = World.Input.Keys;
        if (keys.WasPressed(Key.Escape))
            End(() => "Remapping cancelled".Translated());
        else if (keys.Pressed.Where(IsMeant).Order().ToArray() is [var key, ..])
            Take(key);
    }

    /// <summary>Neither the press that has chosen the lane nor the second one of a double press is for it.</summary>
    private bool IsMeant(Key key) =>
        key is not (Key.Return or Key.Space)
        || World.Clock.RealTime - chosenAt > Presses.DoubleClick;

    private void Take(Key key)
    {
        if (GameInputManager.CanMap(key))
            AssignKeyToLane(key, remappingLane);
        else
            Say(() =>
                string.Format("{0} has another job. Press a different key!".Translated(), key)
            );
    }

    /// <summary>A key plays one lane only: the lane that had it gets the other one's.</summary>
    private void AssignKeyToLane(Key key, int lane)
    {
        var before = Manager.EditorControllerMappings[lane];
        int other = Manager.EditorControllerMappings.ToList().IndexOf(key);
        playSwitch.Value = true;
        Manager.SetEditorControllerMapping(lane, key);
        bool isExchange = other != None && other != lane;
        if (isExchange)
            Manager.SetEditorControllerMapping(other, before);
        End(() =>
            string.Format("Mapped {0} to {1}".Translated(), key, LaneNames.Of(lane))
            + (isExchange ? LaneNames.Exchange(other, before.ToString()) : "")
        );
    }

    private void Stop()
    {
        remappingLane = None;
        World.Presses.IsKeyAwaited = false;
    }

    private void End(Func<string> status)
    {
        Stop();
        Say(status);
        UpdateKeyLabels();
    }

    private void Say(Func<string> status) => statusText.Say(status);

    /// <summary>Such as "Right Arrow", which has room on a key in two lines.</summary>
    internal static string InWords(Key key) => WordBegins().Replace(key.ToString(), " ");

    [GeneratedRegex("(?<=[a-z])(?=[A-Z0-9])")]
    private static partial Regex WordBegins();

    private void UpdateKeyLabels()
    {
        foreach (var (lane, label) in laneButtonLabels.Index())
        {
            label.Text = InWords(Manager.EditorControllerMappings[lane]);
            remapButtons[lane].IsSelected = lane == remappingLane;
        }
    }
}
