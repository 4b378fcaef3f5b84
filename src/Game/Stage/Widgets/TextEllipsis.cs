using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Lets the text of its object end in "…" where there is no more room.</summary>
public sealed class TextEllipsis : Component
{
    protected override void OnWake()
    {
        if (Get<Label>() is { } label)
            (label.Wraps, label.Overflow) = (false, TextOverflow.Cut);
    }
}
