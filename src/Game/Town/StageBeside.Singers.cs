/*
 * Puts the singers on a stage and sets what they do there. InvitesOthers tells Follow when the
 * stage must be made anew for another choice. Change then runs Invite on the hidden copy, where
 * Receive replaces the stage's own singers one role at a time. Begin makes each dance, cheer or
 * stay out; Change calls it for all when the stage is shown, Receive for those who come later.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Town;

/// <summary>Who stands there, and what they do.</summary>
internal sealed partial class StageBeside
{
    /// <summary>Those whom the player has chosen to sing.</summary>
    private (string, string, string) guests;

    /// <summary>How often anything that is kept had changed when they were read.</summary>
    private int changesRead = -1;

    /// <summary>Whether the player has chosen somebody else since the last call.</summary>
    private bool InvitesOthers()
    {
        // Follow may ask in every frame, so the choices are read again only after something kept
        // has changed.
        if (changesRead == World.Preferences.Changes)
            return false;
        changesRead = World.Preferences.Changes;
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var before = guests;
        guests = (
            choices.GetInUseBoyfriend(),
            choices.GetInUseGirlfriend(),
            choices.GetInUseOpponent()
        );
        // Tuples compare by value: a change to some other preference leaves the three names equal
        // and gives false.
        return guests != before;
    }

    /// <summary>A routine that brings those whom the player has chosen, as a song does, or who have just sung.</summary>
    private IEnumerator Invite(MapData stage, Outcome? end)
    {
        // After a song its own guests come back, whatever the stage allows or the player has
        // chosen since.
        if (end != null)
        {
            foreach (var (role, guest) in DataTransaction.Instance.guests)
                yield return Receive(stage, role, guest, end);
            yield break;
        }
        if (!stage.isAllowChangeCharacter)
            yield break;
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var (chosen, loaded) = (
            SelectedCharacterResource.Instance,
            CustomObjectCacheManager.Instance
        );
        if (choices.HasCustomBoyfriend())
            yield return Invite(stage, CharacterType.Boyfriend, chosen.Boyfriend, loaded.boyfriend);
        if (choices.HasCustomGirlfriend())
            yield return Invite(
                stage,
                CharacterType.Girlfriend,
                chosen.Girlfriend,
                loaded.girlfriend
            );
        if (choices.HasCustomOpponent())
            yield return Invite(stage, CharacterType.Opponent, chosen.Opponent, loaded.opponent);
    }

    /// <param name="template">None while he was not loaded yet.</param>
    private IEnumerator Invite(
        MapData stage,
        CharacterType role,
        SelectedResourceLoader chosen,
        GameObject? template
    )
    {
        // Passes on each step to be waited for, but keeps the one that holds the character. If
        // none comes, the stage's own singer stays.
        if (template == null)
            foreach (var step in chosen.Load(this).Steps())
                if (step is LoadedObjectResult { Object: Character found })
                    template = found.GameObject;
                else
                    yield return step;
        if (template != null)
            yield return Receive(stage, role, template, end: null);
    }

    private IEnumerator Receive(
        MapData stage,
        CharacterType role,
        GameObject template,
        Outcome? end
    )
    {
        // A stage without a singer in this role has no place to give to a guest.
        if (stage.InPlace(role).OrNone() is not { } present)
            yield break;
        var guest = template.Copy(stage.GameObject).Get<Character>()!;
        // Hidden until his resources are loaded.
        guest.GameObject.SetActive(false);
        yield return guest.LoadCharacterResource();
        // Without pictures he goes before the exchange, so the present singer keeps the place.
        if (guest is CharacterGif { HasPictures: false })
        {
            guest.GameObject.Destroy();
            yield break;
        }
        guest.GameObject.SetActive(true);
        var changed = stage.ChangeCharacterInfo(present, guest, role);
        // Change waits only for LongestWait. Whoever comes after that has missed its round of
        // Begin and needs his own.
        if (stage.GameObject.IsActive)
            Begin(changed, stage, end);
    }

    /// <summary>Whoever has lost has gone out, and all others cheer. Before any end, they dance.</summary>
    private void Begin(Character singer, MapData stage, Outcome? end)
    {
        bool isFoe = singer == stage.opPlayer || stage.opPlayers.Contains(singer);
        // On a win the foes stay out, on a loss all but the foes. A draw matches neither, so
        // nobody does.
        if (end != null && end == (isFoe ? Outcome.Win : Outcome.Loss))
            singer.StayOut();
        else if (end != null && singer.Get<Animator>() is { } animator)
            singer.GameObject.Add(new Cheering { singer = animator });
        else
            beat.Add(singer.GameObject);
    }

    /// <summary>
    /// One singer may stand both in a field and in a list; Distinct keeps Begin from running twice
    /// for him.
    /// </summary>
    private static IEnumerable<Character> SingersOf(MapData stage) =>
        new[] { stage.myPlayer, stage.girlFriendPlayer, stage.opPlayer }
            .Concat(stage.myPlayers)
            .Concat(stage.girlFriendPlayers)
            .Concat(stage.opPlayers)
            .Where(singer => singer.Exists())
            .Distinct()!;
}
