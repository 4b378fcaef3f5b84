/*
 * Keeps a short list of chat lines and builds a box for each under one column object, which the
 * other half of the class places on the stage. A call to ShowChat adds a line, pushes out the
 * oldest above the limit and restarts one shared countdown. When that runs out, or when the chat
 * is cleared, the lines leave the list at once and fade on their own until their objects are
 * destroyed. Waking comes first, since it creates the stage and the column that the rest relies
 * on.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Lines of chat over the stage, the newest at the bottom. They fade together, some time after the last one. Times are in
/// seconds, lengths in pixels of an upright screen 1080 wide.
/// </summary>
public sealed partial class ChatOverlay : Component
{
    private const float TimeToMakeRoom = 0.2f;
    private const float TimeToClear = 0.5f;
    /// <summary>
    /// Divides the canvas width in Scale, so that sizes given for this width fit the canvas.
    /// </summary>
    private const float PixelsWide = 1080;

    /// <summary>Over the stage, but not over a pause.</summary>
    private const int UnderSigns = -1;
    private static ChatOverlay? instance;

    public string defaultCharacter = "YourDefaultCharacter";
    public string defaultText = "YourDefaultText";
    public float messageDisplayTime = 2;
    public float fadeOutTime = 1.5f;
    public int maxVisibleMessages = 5;
    public int textSize = 28;

    /// <summary>How much of the game a line hides.</summary>
    public float boxAlpha = 0.8f;

    /// <summary>
    /// Oldest first, and without the lines that are fading: those are still children of the column.
    /// </summary>
    private readonly List<AlphaGroup> messages = [];
    private bool isWide;
    private GameObject stage = null!;
    private GameObject lines = null!;
    private int messageCounter = 1;
    /// <summary>
    /// The countdown to the shared fade, not the fade itself. Killing it leaves lines that already
    /// fade alone.
    /// </summary>
    private Tween fading;

    static ChatOverlay() => ProcessState.OnReset(() => instance = null);

    public static ChatOverlay? Instance => instance.OrNone();

    private static float Scale => (Space.Width + 2 * Space.Edge) / PixelsWide;

    public void ShowChat(string sender, string text)
    {
        // Only an empty string is replaced by the default.
        sender = sender == "" ? defaultCharacter : sender;
        text = text == "" ? defaultText : text;
        messages.Add(Write($"<{sender}> {text}"));
        MakeRoom();
        UpdateMessagesPosition();
        fading.Kill();
        fading = World.Tweens.Call(messageDisplayTime, () => FadeOutAll(fadeOutTime));
    }

    public void ClearChat()
    {
        fading.Kill();
        FadeOutAll(TimeToClear);
    }

    public void ClearChatImmediately()
    {
        fading.Kill();
        messages.Clear();
        foreach (var line in lines.Children)
            line.Destroy();
    }

    protected override void OnWake()
    {
        // The first overlay stays; a later one destroys its object before it has built anything.
        if (Instance != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        var screen = Screens.AddCanvas("chat", UnderSigns, GameObject).SafeArea();
        var game = GameStatic.Game;
        isWide = game is { IsWide: true };
        stage = isWide
            ? screen.AddOverStage()
            : PlayingHud.AddStagePart(screen, isBelow: game is { isNoteDownToUp: true });
        lines = new GameObject("lines", stage);
        lines.Transform.LocalScale = new(Scale);
        lines.Add(new Rectangle { FitWidth = true, FitHeight = true });
        lines.Add<Column>();
        // Needs the stage and the column made above, as it reads the size of one and places the
        // other.
        InitializeDefaultDisplayArea();
    }

    private AlphaGroup Write(string text)
    {
        // Counted up before use, so the first line is ChatMessage_2, and its label has the same
        // number.
        var line = new GameObject("ChatMessage_" + ++messageCounter, lines);
        line.Add(
            new Painting
            {
                Artwork = new Sheet(Skin.Night, Radius: 18, Lift: 4),
                color = new(1, 1, 1, boxAlpha),
            }
        );
        var padding = new Margins(18, 8, 18, 8);
        var label = new GameObject("TextMain_" + messageCounter, line).Add(
            new Label
            {
                IsPlain = true,
                FontSize = textSize,
                Text = text,
                Align = new(0, 0.5f),
            }
        );
        float widest = WidestLine - padding.Size.X;
        label.Rectangle.SizeOffset = new(MathF.Min(label.PreferredWidth, widest), 0);
        label.Rectangle.FitHeight = true;
        // Height still lacking up to boxHeight, shared between top and bottom. With a boxHeight of
        // 60, a padding of 16 and a label 30 high, 14 are missing and each side gets 7 more. The
        // usual boxHeight of 0 adds nothing.
        float missing = boxHeight - padding.Size.Y - label.PreferredHeight(label.Rectangle.Width);
        if (missing > 0)
            padding = new(
                padding.Left,
                padding.Top + missing / 2,
                padding.Right,
                padding.Bottom + missing / 2
            );
        line.Add(new Column { Padding = padding });
        line.Get<Rectangle>()!.FitWidth = line.Get<Rectangle>()!.FitHeight = true;
        return line.Add(new AlphaGroup { holdsPresses = false });
    }

    private void MakeRoom()
    {
        // Ends because FadeOut takes the line off the list at once. With a limit of 5, a sixth
        // line sends off the first. The limit must not be negative, or the empty list would be
        // read.
        while (messages.Count > maxVisibleMessages)
            FadeOut(messages[0], TimeToMakeRoom);
    }

    private void FadeOutAll(float seconds)
    {
        while (messages.Count > 0)
            FadeOut(messages[0], seconds);
    }

    private void FadeOut(AlphaGroup message, float seconds)
    {
        messages.Remove(message);
        message.FadeTo(0, seconds).OnComplete(message.GameObject.Destroy);
    }
}
