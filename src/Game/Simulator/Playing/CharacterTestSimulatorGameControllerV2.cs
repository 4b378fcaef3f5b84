using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// A song without its band, on its own stage. The player sings the rival's part, and it is heard only while he does. Every
/// press is the next note, and the song waits for it.
/// </summary>
public sealed partial class CharacterTestSimulatorGameControllerV2 : GameController
{
    private const int Band = 0;

    /// <summary>Words of judgement hang here, and so does the player when the stage is gone.</summary>
    public GameObject defaultMapObject = null!;

    private bool charactersSwapped;
    private GameState stateBeforePause = GameState.PLAYING;

    public override IEnumerator LoadMapData(Song song)
    {
        yield return base.LoadMapData(song);
        if (!Loading.IsDone)
            yield break;
        // All notes look alike. The looks themselves belong to all who sing here.
        mapData!.noteMappingData = null;
        foreach (var target in World.FindAll<OnTapSprite>())
            target.GameObject.SetActive(false);
        musicController!.musicPlayer!.SetVolume(Voices, 0);
        musicController.musicPlayer.SetVolume(Band, 0);
        mapData.isShowOpNote = false;
    }

    /// <summary>There is no health to be seen, whatever bar the player or the stage brings.</summary>
    public override IEnumerator LoadCustomHealthBar(MapData stage)
    {
        yield break;
    }

    public override void ApplyCharacterSwap(Song song) => SwapOnce();

    /// <summary>The stage tells no story here.</summary>
    public override void PlayStartAnimations()
    {
        ClearStageAnimationLists();
        mapData!.isAllowChangeCharacter = false;
    }

    internal override bool TurnsToSingers => false;

    public override void ChangeTapArea(GameObject template) { }

    /// <summary>The stage moves on.</summary>
    public override void PauseGame()
    {
        var state = gameState;
        if (Flow.PauseWaiting())
            stateBeforePause = state;
        musicController?.PauseMusic();
    }

    /// <summary>A song that was waiting for the player goes on waiting.</summary>
    public override void ResumeGame()
    {
        if (gameState == GameState.PAUSE_TUTORIAL)
            return;
        if (stateBeforePause == GameState.PAUSE_TUTORIAL)
            Flow.WaitOn();
        else
            base.ResumeGame();
    }

    /// <summary>Who jumps through the song finds the player alone, without his stage and what it does.</summary>
    public override void SkipTime(float seconds)
    {
        base.SkipTime(seconds);
        BringPlayerForward();
        DebugLog.Log("Disable EventHandler");
        Notes.DataEventHandler.ins = null;
        Notes.EventHandler.ins = null;
    }

    private protected override SongOutcome MakeOutcome() => new TestOutcome(this);

    private void SwapOnce()
    {
        if (charactersSwapped)
            return;
        PresentPlay.ins!.Swap(true);
        mapData!.SwapCharacter();
        charactersSwapped = true;
    }

    private void BringPlayerForward()
    {
        const int before = 50;
        const float smallest = 0.1f;
        SwapOnce();
        var stage = mapData!;
        foreach (var one in stage.myPlayers.Append(stage.myPlayer!).Distinct())
            if (one.GameObject.IsActive || one == stage.myPlayer)
                one.SetSortingOrder(one.GetSortingOrder() + before);
        var player = stage.myPlayer!;
        player.GameObject.SetActive(true);
        player.GameObject.SetParent(defaultMapObject);
        player.Transform.Position = new(0, -0.5f);
        if (player.Transform.LocalScale.X < smallest)
            player.Transform.LocalScale = new(0.5f * player.characterSelectionScale);
        stage.GameObject.SetActive(false);
        StageFocus.Lock();
    }
}
