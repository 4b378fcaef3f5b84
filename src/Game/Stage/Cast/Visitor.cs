using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps the place of somebody who comes when he is first to be seen, as soon as he is read. No frame waits for him.</summary>
internal sealed class Visitor : Component
{
    public required string who;
    public required float size;
    public BPMTick? beat;

    /// <summary>Some hang from above: they are lifted until all of them can be seen.</summary>
    public bool isLifted;

    private Dancer? dancer;
    private bool isInPlace;

    /// <summary>A screen that is hidden too early has him when it is seen again.</summary>
    protected override void OnEnabled()
    {
        if (!isInPlace)
            StartRoutine(Come());
    }

    private IEnumerator Come()
    {
        var reading = Dancer.Preload(World, who);
        yield return Wait.Until(() => reading.IsCompleted);
        dancer ??= GameObject.AddDancer(who, size, beat);
        if (isLifted)
        {
            yield return null;
            dancer.At(Anchor.Middle, 0, Math.Max(0, dancer.Below));
        }
        isInPlace = true;
    }
}

internal static class Visitors
{
    /// <summary>The same as a dancer, for those whom few players ever see.</summary>
    /// <inheritdoc cref="Dancers.AddDancer"/>
    public static Rectangle AddVisitor(
        this GameObject parent,
        string who,
        float size,
        BPMTick? beat = null,
        bool isLifted = false
    )
    {
        var place = new GameObject(who, parent);
        place.Add(
            new Visitor
            {
                who = who,
                size = size,
                beat = beat,
                isLifted = isLifted,
            }
        );
        var rectangle = place.Add<Rectangle>();
        rectangle.SizeOffset = default;
        return rectangle;
    }
}
