using Lanternfall.Engine;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Short cuts for developers.</summary>
public partial class GameController
{
    /// <summary>Goes on with any song of the current list, or home when there is none.</summary>
    public virtual void DebugNextGame(int songIndex)
    {
        if (!Leave() || LevelController.ins is not { } level)
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        if (level.listSong.ElementAtOrDefault(songIndex) is { } song)
            GoOnWith(song);
        else
            BeginReturn();
    }

    /// <summary>Begins anew with somebody else in every role, and the next time with those of the song.</summary>
    public void DebugChangeCharacter()
    {
        var singers = SelectedCharacterResource.Instance;
        if (Choices.HasCustomBoyfriend())
            Choices.ClearInUseCharacters();
        else
        {
            Log.Info("Random character index " + singers.triedIndex);
            singers.triedIndex++;
            singers.RandomBoyfriendSelect(singers.triedIndex);
            singers.RandomGirlfriendSelect(singers.triedIndex);
            singers.RandomOPSelect(singers.triedIndex);
        }
        singers.ResetSelectedCharacter();
        ReloadScene();
    }

    public virtual void DebugGameOver()
    {
        if (LocalProgressStore.isDebugMode)
            healthBar?.Decrease(999, 0);
    }
}
