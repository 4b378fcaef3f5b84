using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Notes;

/// <summary>How much of the lane a note covers. The line of a long note becomes shorter while it is held.</summary>
public partial class BoxBase
{
    /// <summary>In units. Where line and end only touched, a row of the lane behind them would show between two pixels.</summary>
    private const float EndOverlap = 0.03f;

    /// <summary>How much of the lane it covers, in units.</summary>
    internal float sizeY;

    /// <summary>Seconds after which the next long note of the lane begins, when that is before its own end.</summary>
    internal float? cutLength;

    /// <summary>Makes it so long, in units. A single note always has the same size on the screen.</summary>
    public virtual void setScaleBox(float size)
    {
        if (IsLongNote())
            SetScaleBoxForLongNote(size);
        else
        {
            sizeY = size;
            Transform.LocalScale = new(GameConfig.DEFAULT_BOX_SIZE * GameConfig.NOTE_SCALE_RATIO);
        }
        if (isBattleBox)
            CountCombinedNotes();
    }

    public void SetScaleBoxForLongNote(float size)
    {
        sizeY = size;
        Transform.LocalScale = new(GameConfig.NOTE_SCALE_RATIO);
        if (lineObj == null)
            return;
        if (line != null)
            line.flipY = isNoteDownToUp;
        lineObj.Transform.LocalPosition = default;
        StretchLine(size);
        lineObj.SetActive(!isTouchEnded);
    }

    /// <summary>Gives a long note the length that a new speed asks for. What was held of it stays the same part of it.</summary>
    internal void Resize(float size)
    {
        float share = size / sizeY;
        if (share == 1)
            return;
        heldDistance *= share;
        lastRepeatDistance *= share;
        startTouchPositionY = PerfectLine + (startTouchPositionY - PerfectLine) * share;
        SetScaleBoxForLongNote(size);
    }

    /// <summary>The next long note of the lane begins before this one ends.</summary>
    internal void CutAfter(float seconds, float speed)
    {
        cutLength = seconds;
        SetScaleBoxForLongNote(seconds * speed * GameConfig.NOTE_SCALE_RATIO);
    }

    /// <summary>The opponent's stay behind the notes that the player still has to meet.</summary>
    private void RaiseLine()
    {
        if (!isOpponent)
        {
            line?.sortingOrder = linePressSortingOrder;
            lineEnd?.sortingOrder = lineEndPressSortingOrder;
        }
        lineObj?.SetActive(isShowNote);
    }

    /// <summary>Lets the line begin at the hit line, and leaves so much of it.</summary>
    private void ShortenLine(float rest)
    {
        if (lineObj == null)
            return;
        var place = lineObj.Transform;
        place.Position = place.Position with { Y = PerfectLine };
        StretchLine(MathF.Max(rest, 0));
    }

    /// <summary>The end keeps its shape, whatever becomes of the line.</summary>
    private void StretchLine(float length)
    {
        var place = lineObj!.Transform;
        place.LocalScale = place.LocalScale with { Y = length };
        if (length == 0 || lineEnd == null)
            return;
        float way = isNoteDownToUp ? -1 : 1;
        var end = lineEnd.Transform;
        end.LocalScale = end.LocalScale with { Y = -way / length };
        end.LocalPosition = new(0, way * (1 - MathF.Min(EndOverlap / length, 1)));
    }

    private protected void CountCombinedNotes() =>
        combinedNotes = sizeY > 0 ? (int)MathF.Ceiling(sizeY / GameConfig.DEFAULT_BOX_SIZE) : 1;
}
