using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// Lets the player sing with a character's voice, without music. Every press is the next note, wherever the finger is, and the
/// song waits for it. Nobody can lose.
/// </summary>
public sealed partial class CharacterTestSimulatorGameController : GameController
{
    /// <summary>Whom the player tries out.</summary>
    internal CharacterData currentCharacter = new();

    internal override string SongIndexName => "song_index_" + PresentPlay.ins?.Index;

    public override IEnumerator LoadMapData(Song song)
    {
        Loading.Begin();
        var stage = mapData!;
        currentCharacter = LoadCharacterData();
        JudgementTexts.Place(stage);
        Loading.ReadMusic(song);
        PutOnStage(currentCharacter);
        if (stage.myPlayer!.SoundFontClip != null)
            SetupSoundFontCharacter(stage.myPlayer);
        else
            SetupCharacterVoices(song);
        yield return SetupTapAreas();
        yield return Skins.WearTouchEffect();
        AddTick(stage);
        yield return Skins.WearWords(stage);
        Loading.PrepareLanes();
        SongLoading.ShowScene();
        OnStartAnimationFinished();
        LoadDifficultyConfig(PresentPlay.ins!.Difficulty);
        healthBar!.Reset(stage);
        gameUI!.UpdateScoreInfo();
        Loading.Finish();
    }

    public override void AddTick(MapData stage) =>
        musicController!.AddRange([
            stage.myPlayer!.GameObject,
            stage.GameObject,
            .. stage.listTick,
        ]);

    /// <summary>The stage is as large as it is, whatever the player has set for that of this song.</summary>
    public override void SetupMapLayers()
    {
        if (IsWide)
            PutOnMapLayer(mapData!.GameObject);
    }

    /// <summary>The pads lie at the lower edge of the screen.</summary>
    public override float CalculateTapAreaPositionY() => -4.6f;

    public override void SetTapAreaLayer()
    {
        base.SetTapAreaLayer();
        Pads.LayOut(TapAreas.Falling.Row!.GameObject);
    }

    internal override bool TurnsToSingers => false;

    internal override bool HidesNotes => !IsWide;

    /// <summary>The stage moves on.</summary>
    public override void PauseGame()
    {
        Flow.PauseWaiting();
        musicController?.PauseMusic();
        PianoSoundController.Instance.StopSound();
    }

    /// <summary>There is nothing after a song but the next choice.</summary>
    public override Song? GetNextSong() => null;

    private protected override SongOutcome MakeOutcome() => new VoiceTestOutcome(this);

    internal override float SmallestCamera => IsWide ? base.SmallestCamera : WindowFit.NarrowCamera;

    /// <summary>The pads are further down than in other ways to play, and notes must reach them.</summary>
    protected override void ShortenLanes() { }

    private CharacterData LoadCharacterData() =>
        World.Resources.Load<CharacterConfig>("CharacterConfig")!.characterData[
            PresentPlay.ins!.Start.Singer
        ];
}
