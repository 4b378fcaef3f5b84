using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is said at the end of a song, beside what its stage shows: to who has just learned to play, or hears late.</summary>
internal sealed class LastWords(GameController game)
{
    /// <summary>After the very first game the player comes to the first screen.</summary>
    public bool LeadHome { get; private set; }

    /// <summary>The tutorial says goodbye; others may learn once how to tune late speakers.</summary>
    public void AddToWin()
    {
        if (game.mapData is not { } stage)
            return;
        if (LocalProgressStore.isTutorialGame)
            EndTutorial("maps/TutorialWinDialogCanvas", stage.listEndAnimation);
        else if (NeedsLatencyAdvice())
        {
            Add("maps/TutorialAdjustLatencyAudioCanvas", stage.listEndAnimation);
            LocalProgressStore.SetShowDialogAdjustLatencyAudio(1);
        }
    }

    public void AddToLoss()
    {
        if (LocalProgressStore.isTutorialGame && game.mapData is { } stage)
            EndTutorial("maps/TutorialLoseDialogCanvas", stage.listLoseAnimation);
    }

    private bool NeedsLatencyAdvice() =>
        GameConfig.ADJUST_LATENCY_ENABLE > 0
        && !LocalProgressStore.IsShowDialogAdjustLatencyAudio()
        && BluetoothAudioDetector.IsBluetoothOutputConnected()
        && game.songID != Song.TutorialId
        && PresentPlay.ins?.CanAskAboutLatency == true;

    private void EndTutorial(string goodbye, List<GameObject> animations)
    {
        Add(goodbye, animations);
        LocalProgressStore.isTutorialGame = false;
        LeadHome = true;
    }

    private void Add(string path, List<GameObject> animations)
    {
        if (Templates.Make(path, game.mapData!.GameObject) is { } dialog)
            animations.Add(dialog);
    }
}
