/*
 * Runs a skill button through three states: ready, at work and filling up. Show binds the skill
 * first; a click then activates it through Trigger, and OnFrame adds frame time to a single clock,
 * elapsed, that spans both the effect and the refill. When the refill is over, Refill clears the
 * clock and the button is ready again. GoOn copies this state from an earlier button and needs
 * Show to have run before it.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Stage;

/// <summary>A skill's button. After the skill has worked, it takes a while to fill up again.</summary>
public sealed class SkillItemController : Component
{
    public Image icon = null!;

    /// <summary>Covers the button as far as it still has to fill up.</summary>
    public Image imgRefill = null!;
    public Label countDown = null!;
    public Label extraInfo = null!;

    /// <summary>What the button says of its key, and only in a song.</summary>
    public GameObject keyCap = null!;

    private ISkill? skill;
    private Action<ISkill>? onSkillClicked;
    private bool canTrigger;
    private float elapsed;

    /// <summary>The skill is at work or fills up.</summary>
    private bool isRunning;

    public void Show(ISkill skill, bool canTrigger, Action<ISkill>? onClick)
    {
        (this.skill, this.canTrigger, onSkillClicked) = (skill, canTrigger, onClick);
        icon.Sprite = skill.Icon;
        extraInfo.Text = (skill as ISkillExtraInfo)?.ExtraInfo ?? "";
        if (canTrigger)
            BeReadyInSong(keyCap.Parent!);
    }

    public void OnClick()
    {
        if (canTrigger && !isRunning && skill is IActiveSkill active)
            Trigger(active);
        // Reported even when the skill is passive, still filling up or may not be triggered here.
        if (skill != null)
            onSkillClicked?.Invoke(skill);
    }

    /// <inheritdoc cref="SkillContainerController.GoOn"/>
    public void GoOn(SkillItemController before)
    {
        (isRunning, elapsed) = (before.isRunning, before.elapsed);
        // Only an effect still under way is activated again, for instance at 2 of 5 seconds. A
        // duration of -1 never passes this test, so healing isn't repeated.
        if (isRunning && skill is IActiveSkill active && elapsed < active.EffectionDuration)
            active.Activate();
    }

    /// <summary>Arrows sing there, so they can't lead to it.</summary>
    private void BeReadyInSong(GameObject button)
    {
        button.Get<Button>()!.IsForFingers = true;
        if (GameInputManager.Instance.Plays(SkillButtons.SkillKey))
            return;
        button.Add(new ButtonKey { key = SkillButtons.SkillKey });
        keyCap.SetActive(true);
    }

    protected override void OnFirstFrame()
    {
        countDown.GameObject.SetActive(isRunning);
        imgRefill.fillAmount = 0;
    }

    protected override void OnFrame()
    {
        if (!isRunning || skill is not IActiveSkill active)
            return;
        elapsed += Clock.FrameTime;
        // Negative while the skill works, positive while it refills. With 5 and 30 seconds, 3.2
        // elapsed gives -1.8 and shows "1"; 20 gives 15 and a half-covered button.
        float over = elapsed - active.EffectionDuration;
        if (over > 0)
            Refill(active, over);
        else
            countDown.Text = Whole(-over);
    }

    private static string Whole(float seconds) =>
        ((int)seconds).ToString(CultureInfo.InvariantCulture);

    private void Trigger(IActiveSkill active)
    {
        DebugLog.Log($"Trigger {active.GetType().Name} skill");
        active.Activate();
        imgRefill.fillAmount = 0;
        countDown.GameObject.SetActive(active.EffectionDuration > 0);
        countDown.Text = Whole(active.EffectionDuration);
        isRunning = true;
    }

    private void Refill(IActiveSkill active, float time)
    {
        active.Deactivate();
        countDown.GameObject.SetActive(false);
        imgRefill.fillAmount = 1 - MathF.Min(1, time / active.RefillTimeInSeconds);
        if (time <= active.RefillTimeInSeconds)
            return;
        // Trigger doesn't reset the clock, so it must be back at 0 here before the next click.
        elapsed = 0;
        isRunning = false;
    }
}
