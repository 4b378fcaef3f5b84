using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps the place of somebody who comes when he is first to be seen, as soon as he is read. No frame waits for him.</summary>
internal sealed class Visitor : Component
{
    public required string who;
    public required float size;
    public BPMTick? beat;

    private bool isThere;

    /// <summary>A screen that is hidden too early has him when it is seen again.</summary>
    protected override void OnEnabled()
    {
        if (!isThere)
            StartRoutine(Come());
    }

    private IEnumerator Come()
    {
        var reading = Dancer.Preload(World, who);
        yield return Wait.Until(() => reading.IsCompleted);
        GameObject.AddDancer(who, size, beat);
        isThere = true;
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
        BPMTick? beat = null
    )
    {
        var place = new GameObject(who, parent);
        place.Add(
            new Visitor
            {
                who = who,
                size = size,
                beat = beat,
            }
        );
        var rectangle = place.Add<Rectangle>();
        rectangle.SizeOffset = default;
        return rectangle;
    }
}
