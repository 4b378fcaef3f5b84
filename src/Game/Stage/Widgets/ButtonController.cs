using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Gives the button or the sprite on the same object a sound, a pulse in the hand, a blink before it acts, and a page of the
/// web to open.
/// </summary>
public sealed class ButtonController : Component
{
    public string url = "";

    /// <summary>A field of <see cref="GameConfig"/> that has the address.</summary>
    public string gameConfigNameUrl = "";

    /// <summary>A remote value that has it. Where there is none, the others count.</summary>
    public string remoteConfigNameUrl = "";
    public bool isBlinking;

    /// <summary>Of one step, in seconds.</summary>
    public float timeBlink = 0.1f;
    public float totalTimeBlink = 0.5f;

    /// <summary>From the last step to what the button does.</summary>
    public float delayTimeBlink = 0.25f;

    /// <summary>Its children blink; without it, those of the button.</summary>
    public Transform? blinkTransform;
    public bool isVibrate;
    public string soundName = "clickText";

    /// <summary>Counts for more than the name.</summary>
    public AudioClip? sound;

    [Setting]
    public Signal onClickEvent { get; private set; } = new();

    protected override void OnFirstFrame()
    {
        Get<Button>()?.Clicked.Add(Click);
        Get<OnTapSprite>()?.onTap.Add(Click);
    }

    private void Click()
    {
        if (sound != null)
            AudioManager2.Instance.PlaySFX(sound);
        else if (soundName != "")
            AudioManager2.Instance.PlaySFX(soundName);
        FindAddress();
        if (isVibrate)
            Haptics.Light();
        if (!isBlinking)
            Act();
        else if (!GameStatic.IsButtonBlinking)
        {
            GameStatic.IsButtonBlinking = true;
            // Goes on when the scene changes meanwhile.
            CoroutineFunction.Instance.StartRoutine(Blink());
        }
    }

    private void FindAddress()
    {
        if (typeof(GameConfig).GetField(gameConfigNameUrl) is { IsStatic: true } field)
            url = field.GetValue(null) as string ?? "";
        if (remoteConfigNameUrl != "")
            url = RemoteConfig.GetRemoteString(remoteConfigNameUrl, url);
    }

    private IEnumerator Blink()
    {
        var parts = (blinkTransform ?? Transform).GameObject.Children.Where(one => one.IsActive);
        var blinking = parts.ToList();
        bool isSeen = false;
        for (float elapsed = 0; elapsed < totalTimeBlink; isSeen = !isSeen)
        {
            elapsed += timeBlink;
            Show(isSeen);
            yield return Wait.RealSeconds(timeBlink);
        }
        yield return Wait.RealSeconds(delayTimeBlink);
        Show(true);
        GameStatic.IsButtonBlinking = false;
        Act();

        void Show(bool isOn) => blinking.ForEach(one => one.OrNone()?.SetActive(isOn));
    }

    private void Act()
    {
        onClickEvent.Raise();
        if (url != "")
            World.Device.OpenLink(url);
    }
}
