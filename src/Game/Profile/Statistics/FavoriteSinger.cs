/*
 * Shows one favourite singer, either as a still picture or as a dancing character. ShowDefault and
 * Invite both go through Clear, which stops what is running and takes the earlier dancer away, so
 * a new guest starts from the picture. Invite then runs Come, which loads the character step by
 * step and passes it to Show, and Show swaps the picture for the dancer.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Profile;

/// <summary>A place on the small stage. A picture stands there until somebody comes and dances.</summary>
public sealed class FavoriteSinger : Component
{
    private const int Poses = 5;
    private const float Size = 1.43f;

    public required Image image;

    /// <summary>Stands there for players without a favourite.</summary>
    public Sprite? usual;
    public required BPMTick beat;

    private GameObject? holder;

    public void ShowDefault()
    {
        Clear();
        image.Sprite = usual;
    }

    /// <summary>Somebody who is not known here does not come.</summary>
    public void Invite(CharacterResource singer)
    {
        // Returns before Clear, so whatever stands there stays.
        if (singer is EmptyCharacterResource)
            return;
        Clear();
        StartRoutine(Come(singer));
    }

    private void Clear()
    {
        // Stopped before the dancer goes: a load still under way could otherwise bring in its
        // singer after the place was cleared.
        StopRoutines();
        holder?.Destroy();
        holder = null;
        image.GameObject.SetActive(true);
    }

    private IEnumerator Come(CharacterResource singer)
    {
        // Steps without a result are yielded onward, so the routine waits as the loading asks. A
        // failure puts up the singer's icon and a toast, then ends the routine.
        foreach (var step in singer.Load(this).Steps())
            if (step is LoadedObjectResult { Object: Character found })
            {
                DebugLog.Log("LOAD CHARACTER SUCCESS: " + found.GetType().Name);
                yield return Show(found);
            }
            else if (step is LoadFailedResult)
            {
                DebugLog.Log("LOAD CHARACTER FAILED: " + nameof(LoadFailedResult));
                image.Sprite = singer.Icon;
                ToastManager.Instance.showToast(
                    "Network error, please try again later!".Translated()
                );
                yield break;
            }
            else
                yield return step;
    }

    /// <summary>He shows what he can before he dances.</summary>
    private IEnumerator Show(Character template)
    {
        var dancer = Dancer.Add(GameObject, template, Size, beat);
        // Kept before the wait below, so that Clear can also destroy a dancer who is not complete
        // yet.
        holder = dancer.GameObject;
        yield return dancer.Complete();
        // Only now, so the picture fills the place until the dancer is complete.
        image.GameObject.SetActive(false);
        // Lanes 0 to 4, half a second each: about 2.5 seconds in all.
        for (int lane = 0; lane < Poses; lane++)
        {
            dancer.singer.Sing(lane);
            yield return Wait.Seconds(0.5f);
        }
    }
}
