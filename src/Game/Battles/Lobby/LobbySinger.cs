/*
 * Keeps one place on the lobby's stage occupied. Add puts the usual dancer there at once, and
 * Invite starts a routine that fetches the chosen character, prepares it out of sight and only
 * then swaps the two. If nothing usable comes, the routine ends early and the usual dancer simply
 * stays.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>A place on the lobby's stage. Somebody usual dances there until the one whom the player has chosen has come.</summary>
internal sealed class LobbySinger : Component
{
    private const float JumpHeight = 60;
    private const float JumpSeconds = 0.5f;

    public required float size;
    public required BPMTick beat;
    public required Dancer usual;

    public static LobbySinger Add(GameObject parent, string usual, float size, BPMTick beat)
    {
        var place = new GameObject("singer", parent);
        place.Add<Engine.Interface.Rectangle>().SizeOffset = default;
        var dancer = place.AddDancerOnStage(usual, size);
        dancer.DanceTo(beat);
        return place.Add(
            new LobbySinger
            {
                size = size,
                beat = beat,
                usual = dancer,
            }
        );
    }

    /// <param name="loaded">Its template, if it was loaded before.</param>
    public void Invite(SelectedResourceLoader chosen, GameObject? loaded) =>
        StartRoutine(Come(chosen, loaded?.Get<Character>()));

    private IEnumerator Come(SelectedResourceLoader chosen, Character? template)
    {
        // A template at hand spares the loading. Otherwise the loader's steps are passed on to the
        // routine one by one, except the result that carries the character, which is kept.
        if (template == null)
            foreach (var step in chosen.Load(this).Steps())
                if (step is LoadedObjectResult { Object: Character found })
                    template = found;
                else
                    yield return step;
        if (template == null)
            yield break;
        var dancer = GameObject.AddDancerOnStage(template, size);
        dancer.DanceTo(beat);
        // Hidden until it is complete, so that two dancers never share the place and no
        // half-loaded one is seen.
        dancer.GameObject.SetActive(false);
        yield return dancer.Complete();
        // An animated character that ended up without pictures would leave the place empty, so it
        // is removed before the usual dancer is touched.
        if (dancer.singer is CharacterGif { HasPictures: false })
        {
            dancer.GameObject.Destroy();
            yield break;
        }
        dancer.singer.characterResource = chosen;
        usual.GameObject.SetActive(false);
        dancer.GameObject.SetActive(true);
        // The jump ends at the place's own origin.
        dancer.Transform.LocalJumpTo(default, JumpHeight, JumpSeconds);
    }
}
