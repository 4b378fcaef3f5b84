/*
 * Puts one line of a dialogue on the screen: portrait, typed text, repeating voice, box and
 * expression. ShowNextLine first calls ShowBefore, which still sees the old line, and then Show,
 * which replaces it. While the text is typed, Talk and Speak call each other in turn; EndTyping
 * breaks that loop and freezes the portrait. The tweens typing and voice are shared with
 * ShowNextLine and Finish, which kill them when the player taps on or the box goes away.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>Who talks, how he looks and sounds, and the box.</summary>
public partial class Dialog
{
    private const string Player = "bf";
    private const float SecondsALetter = 0.05f;
    private const float SecondsBetweenLines = 1;
    /// <summary>
    /// Distance from x = 0, exclusive: a speaker at 1.9 counts as in the middle, one at -2 stands
    /// at the side.
    /// </summary>
    private const float NearMiddle = 2;

    public Label? dialogText;

    /// <summary>Keeps the line before.</summary>
    public Label? dialogTextBefore;

    /// <summary>One of the two is seen.</summary>
    public GameObject? opPlayer;

    /// <inheritdoc cref="opPlayer"/>
    public GameObject? myPlayer;

    /// <summary>Many may talk: the one whose name the line gives is seen.</summary>
    public bool isUseCustomCharacter;
    public GameObject[] listCustomPlayer = [];

    /// <summary>The same beside the line before.</summary>
    public List<GameObject> listCustomPlayerBefore = [];

    public AudioClip? opPlayerSound;
    public AudioClip? myPlayerSound;
    public AudioClip? defaultPlayerSound;

    /// <summary>Voices that lines may name. One with the name of the speaker is his.</summary>
    public List<AudioClip> listCustomSound = [];

    /// <summary>The box opens for somebody else.</summary>
    public AudioClip? dialogCloseSound;

    /// <summary>Go on without a tap.</summary>
    public bool autoRun;
    public Animator? animBoxState;

    private Tween typing;
    /// <summary>
    /// The call that waits to speak next. Each repeat stores a new one here, so killing it ends the
    /// whole loop.
    /// </summary>
    private Tween voice;

    /// <summary>None before the first one.</summary>
    public DialogLine? Line { get; private set; }

    public bool IsTyping => !typing.IsDone;

    /// <summary>
    /// False before the first line. The case of the letters counts here, unlike in IsNamed.
    /// </summary>
    public bool IsPlayerSpeaking => Line?.Portrait == Player;

    /// <summary>
    /// Compares without the folder and without regard to case, so "witch" finds "voices/Witch". The
    /// first match wins; null if there is none.
    /// </summary>
    public AudioClip? GetSound(string name) =>
        listCustomSound.Find(clip => IsNamed(Path.GetFileName(clip.Name), name));

    public void AddSound(AudioClip clip)
    {
        if (!listCustomSound.Contains(clip))
            listCustomSound.Add(clip);
    }

    /// <summary>
    /// With custom characters the speaker is whoever ShowPortrait left in myPlayer. If no name has
    /// matched yet, it is the first of the list, or null if that is empty.
    /// </summary>
    public GameObject? GetCurrentPlayer()
    {
        myPlayer ??= listCustomPlayer.FirstOrDefault();
        opPlayer ??= listCustomPlayer.FirstOrDefault();
        return isUseCustomCharacter || IsPlayerSpeaking ? myPlayer : opPlayer;
    }

    private void ShowBefore()
    {
        if (Line is not { } before)
            return;
        foreach (var one in listCustomPlayerBefore)
            one.SetActive(IsNamed(one.Name, before.Portrait));
        dialogTextBefore?.Text = before.Text;
    }

    private void Show(DialogLine line)
    {
        // The old line is kept for ShowBox, which compares the two. Line must change before
        // ShowPortrait, because IsPlayerSpeaking reads it, and the portrait before
        // GetCurrentPlayer, which returns what was chosen there.
        var before = Line;
        Line = line;
        DebugLog.Log(
            $"char name {line.Portrait} text : {line.Text} :: expression = {line.Expression}"
        );
        ShowPortrait(line);
        var speaker = GetCurrentPlayer();
        Type(line, speaker);
        ShowBox(line, before, speaker);
        Express(speaker, line.Expression);
    }

    private void ShowPortrait(DialogLine line)
    {
        if (!isUseCustomCharacter)
        {
            opPlayer?.SetActive(!IsPlayerSpeaking);
            myPlayer?.SetActive(IsPlayerSpeaking);
            return;
        }
        foreach (var one in listCustomPlayer)
        {
            bool isSpeaker = IsNamed(one.Name, line.Portrait);
            one.SetActive(isSpeaker);
            if (isSpeaker)
                myPlayer = one;
        }
    }

    private void Type(DialogLine line, GameObject? speaker)
    {
        // Without a label nothing is typed, so there is no voice either and autoRun does not lead
        // on.
        if (dialogText == null)
            return;
        if (Language.Code != "en")
            dialogText.Font = TextTranslator.Instance.DefaultFont;
        Talk(line);
        typing = dialogText
            .TypeOut(line.Text, line.Text.Length * SecondsALetter)
            .OnComplete(() => EndTyping(speaker, line));
    }

    private void EndTyping(GameObject? speaker, DialogLine line)
    {
        voice.Kill();
        Freeze(speaker, line.Expression);
        // After the last line the same call closes the box, because ShowNextLine then goes to End.
        if (autoRun)
            World.Tweens.Call(SecondsBetweenLines, ShowNextLine).Tagged(GameObject);
    }

    /// <summary>The voice repeats for as long as the line is written.</summary>
    private void Talk(DialogLine line)
    {
        var own = IsPlayerSpeaking ? myPlayerSound : opPlayerSound;
        // From the most particular to the most general: the voice the line names, one named like
        // the speaker, that of his side, the common one.
        var clip = GetSound(line.Sound) ?? GetSound(line.Portrait) ?? own ?? defaultPlayerSound;
        if (clip == null)
            return;
        // Waits one clip length before speaking, so repeats do not overlap and the first sound
        // comes that long after the line begins.
        voice = World.Tweens.Call((float)clip.Length, () => Speak(clip, line));
    }

    private void Speak(AudioClip clip, DialogLine line)
    {
        // Asked at each repeat, so hasSound can be turned off in the middle of a line; the loop
        // goes on silently.
        if (hasSound)
            AudioManager2.Instance.PlaySFX(clip);
        Talk(line);
    }

    private void ShowBox(DialogLine line, DialogLine? before, GameObject? speaker)
    {
        if (animBoxState == null)
            return;
        float x = speaker?.Transform.Position.X ?? 0;
        bool isNearMiddle = speaker != null && MathF.Abs(x) < NearMiddle;
        // The triggers of the animator must bear these names: box state "angry" with a speaker at
        // x = 1 gives "center-angry", and "center-angry-open" when the speaker is new.
        var state = (isNearMiddle ? "center-" : "") + line.BoxState;
        if (line.Portrait != before?.Portrait)
        {
            // Mirrors the box for a speaker on the left. Near the middle, or without a speaker, it
            // stays turned as it was.
            if (speaker != null && !isNearMiddle)
                animBoxState.Transform.LocalScale = new(x < 0 ? -1 : 1, 1);
            animBoxState.SetTrigger(state + "-open");
            if (hasSound && dialogCloseSound != null)
                AudioManager2.Instance.PlaySFX(dialogCloseSound);
        }
        else if (line.BoxState != before.BoxState)
            animBoxState.SetTrigger(state);
    }

    private static void Express(GameObject? speaker, string expression)
    {
        speaker?.Get<ImageAnimate>()?.Play();
        if (speaker?.Get<Animator>() is not { } animator)
            return;
        // Freeze turned it off after the line before.
        animator.IsEnabled = true;
        PlayClip(animator, expression);
    }

    /// <summary>The portrait keeps the first picture of what it did.</summary>
    private static void Freeze(GameObject? speaker, string expression)
    {
        speaker?.Get<ImageAnimate>()?.Stop();
        if (speaker?.Get<Animator>() is not { IsEnabled: true } animator)
            return;
        PlayClip(animator, expression);
        animator.IsEnabled = false;
    }

    private static void PlayClip(Animator animator, string expression)
    {
        // Trimmed only to compare; Play gets the name as the clip has it. An unknown expression
        // starts nothing.
        foreach (var clip in animator.Animation?.Clips ?? [])
            if (IsNamed(clip.Name.Trim(), expression))
                animator.Play(clip.Name);
    }

    private static bool IsNamed(string name, string other) =>
        name.Equals(other, StringComparison.OrdinalIgnoreCase);
}
