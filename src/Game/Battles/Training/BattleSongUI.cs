/*
 * Starts a battle against a trainer from a row of the song list: the foe and the settings are
 * stored in the shared BattleGameConfiguration, the music stops, and the battle scene is loaded a
 * second later.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The entry of a song to be sung against the computer.</summary>
public sealed class BattleSongUI : SongUI
{
    public override void StartSong()
    {
        GameEntrance.Enter(this, PlaySong);
        ReportStart();
    }

    /// <summary>
    /// Does not set the foe; PlaySong does that before it calls this.
    /// </summary>
    public void StartBattle(string songId, bool isSwapCharacter, GameDifficulty difficulty)
    {
        BattleGameConfiguration.Instance.Begin(songId, isSwapCharacter, difficulty);
        AudioManager2.Instance.StopBGM();
        StartRoutine(EnterBattle());
    }

    private void PlaySong()
    {
        // The row's own difficulty goes first; without a selectMode the one of the present play
        // counts. A missing swapCharacterSelect means that the sides are not swapped.
        var difficulty = selectMode?.currentDifficultMode ?? PresentPlay.ins!.Difficulty;
        bool isSwapCharacter = swapCharacterSelect?.isSwapCharacter == true;
        BattleGameConfiguration.Instance.Foe = TrainerFoe.Create(
            song!,
            difficulty,
            isSwapCharacter
        );
        StartBattle(songID, isSwapCharacter, difficulty);
    }

    private static IEnumerator EnterBattle()
    {
        yield return Wait.Seconds(1);
        World.Current.Scenes.LoadInBackground(
            GameConfig.Online.USE_ORIGINAL_GAME_PLAY == 1
                ? SceneController.SCENE_GAME
                : SceneController.SCENE_GAME_BATTLE
        );
    }
}
