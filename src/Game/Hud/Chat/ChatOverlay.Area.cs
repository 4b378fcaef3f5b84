using Lanternfall.Engine.Interface;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Hud;

public enum ChatHorizontalAlignment
{
    Left = 0,
    Center = 1,
    Right = 2,
}

/// <summary>Where the lines stand on the stage, and how much of it they may take. Heights count from its foot.</summary>
public sealed partial class ChatOverlay
{
    /// <summary>Of the stage's width, where nothing else is said.</summary>
    private const float UsualShare = 0.7f;

    private float textCoordY;
    private float minY;
    private float maxY;
    private float maxMessageWidth;
    private float boxHeight;
    private float boxSpacing;
    private float marginHorizontal;
    private ChatHorizontalAlignment horizontalAlignment;

    private float StageWidth => stage.Transform.Rectangle!.Width / Scale;

    private float WidestLine => MathF.Min(maxMessageWidth, StageWidth - 2 * marginHorizontal);

    public void InitializeDefaultDisplayArea()
    {
        textCoordY = isWide ? WideWindow.StageFoot / Scale : 15;
        (minY, maxY) = (0, stage.Transform.Rectangle!.Height / Scale);
        maxMessageWidth = UsualShare * StageWidth;
        (boxHeight, boxSpacing, marginHorizontal) = (0, 15, 20);
        horizontalAlignment = ChatHorizontalAlignment.Left;
        UpdateMessagesPosition();
    }

    public void SetChatDisplayArea(float bottom, float top, int mostLines)
    {
        (minY, maxY, maxVisibleMessages) = (bottom, top, mostLines);
        MakeRoom();
        UpdateMessagesPosition();
    }

    /// <param name="bottom">In pixels of the screen, as is the top.</param>
    [Promised]
    public void SetChatDisplayAreaByScreenPosition(float bottom, float top, int mostLines)
    {
        var canvas = Canvas.Of(stage);
        float foot = canvas.WorldToScreen(stage.Transform.Rectangle!.WorldBounds).Min.Y;
        float unit = canvas.ScaleFactor * Scale;
        SetChatDisplayArea((bottom - foot) / unit, (top - foot) / unit, mostLines);
    }

    /// <param name="x">Has no meaning: the lines keep to a side or to the middle.</param>
    /// <param name="y">Of the newest line, if there is room for the others above it.</param>
    [Promised]
    public void SetChatPosition(float x, float y)
    {
        textCoordY = y;
        UpdateMessagesPosition();
    }

    /// <summary>For the lines to come.</summary>
    /// <param name="width">0 or less for as much as there is.</param>
    [Promised]
    public void SetMaxMessageWidth(float width) =>
        maxMessageWidth = width > 0 ? width : float.PositiveInfinity;

    /// <param name="height">The least that a line to come has.</param>
    [Promised]
    public void SetBoxSizeAndSpacing(float height, float spacing)
    {
        (boxHeight, boxSpacing) = (height, spacing);
        UpdateMessagesPosition();
    }

    public void SetHorizontalAlignment(ChatHorizontalAlignment alignment, float margin)
    {
        (horizontalAlignment, marginHorizontal) = (alignment, margin);
        UpdateMessagesPosition();
    }

    private void UpdateMessagesPosition()
    {
        float side = (int)horizontalAlignment / 2f;
        var column = lines.Get<Column>()!;
        (column.Spacing, column.Align) = (new(boxSpacing), new(side, 0));
        var place = lines.Transform.Rectangle!;
        place.AnchorMin = place.AnchorMax = place.Pivot = new(side, 0);
        float foot = MathF.Max(minY, MathF.Min(textCoordY, maxY - place.Height));
        place.AnchoredPosition = new Vector2((1 - 2 * side) * marginHorizontal, foot) * Scale;
    }
}
