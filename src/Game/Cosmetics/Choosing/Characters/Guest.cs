/*
 * Loads the singer in use when this object is enabled, unless he stands here already, and hands a
 * copy of him to the Rehearsal on the same object.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The player's own singer, who dances while other things are looked at.</summary>
internal sealed class Guest : Component
{
    private string shownId = "";

    protected override void OnEnabled() => StartRoutine(Come());

    private IEnumerator Come()
    {
        var chosen = SelectedCharacterResource.Instance.Boyfriend;
        if (chosen.Resource.Id == shownId)
            yield break;
        foreach (var step in chosen.Load(this).Steps())
            if (step is LoadedObjectResult { Object: Character found })
                Receive(found, chosen.Resource.Id);
            else
                yield return step;
    }

    private void Receive(Character template, string id)
    {
        // Noted only on arrival, so a load that was cut short is tried again at the next enabling.
        shownId = id;
        // Comes before the copy, which would otherwise be destroyed as a child too.
        foreach (var before in GameObject.Children)
            before.Destroy();
        var singer = template.GameObject.Copy(GameObject).Get<Character>()!;
        Get<Rehearsal>()!.Welcome(singer, one => !one.isBoyfriendTemplate);
    }
}
