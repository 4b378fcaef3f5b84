using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>Brings the character on the stage, and gives the notes its voice.</summary>
public sealed partial class CharacterTestSimulatorGameController
{
    private const string Characters = "chars_test_sim/";

    /// <summary>The player's own, for one that is missing.</summary>
    private const string DefaultCharacter = "chars/default-bf";

    /// <summary>Sings from samples, if it can.</summary>
    private Character? character;

    /// <summary>None while the game presses by itself.</summary>
    private int? pressedPad;

    /// <summary>Sings for this scene alone: the next one finds its usual instruments.</summary>
    private PianoSoundController? voices;

    public override void OnTouchedBox(BoxBase? box)
    {
        base.OnTouchedBox(box);
        if (box is { isOpponent: false })
            voices?.PlaySound(AsPressed(box), character, box.lane);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        voices.OrNone()?.GameObject.Destroy();
    }

    /// <summary>The pad of the note's own lane sings it as it is; each further one is higher or lower.</summary>
    private BoxBaseData AsPressed(BoxBase box)
    {
        int away = (pressedPad ?? box.lane) - box.lane;
        var note = new BoxBaseData(box.boxBaseData);
        note.midi += away * GameConfig.OFFSET_MIDI_NOTE_ID_WRONG;
        return note;
    }

    private void PutOnStage(CharacterData data)
    {
        var path = Characters + data.characterID;
        var template = World.Resources.Load<Template>(path);
        if (template == null)
            DebugLog.LogError(
                $"Khong ton tai character :: {data.characterID} trong folder Resources/{Characters}"
            );
        template ??= World.Resources.Load<Template>(DefaultCharacter)!;
        // The result shows him too, and nobody from the song before.
        DataTransaction.Instance.guests = new() { [CharacterType.Boyfriend] = template.Object };
        var stage = mapData!;
        stage.ChangeCharacterInfo(
            stage.myPlayer!,
            template.Copy().Get<Character>()!,
            CharacterType.Boyfriend
        );
        stage.myPlayer!.SetSortingOrder(SimulatorStage.OrderIn(this));
        stage.myPlayer.GameObject.SetActive(true);
    }

    private void SetupSoundFontCharacter(Character singer)
    {
        character = singer;
        var chart = musicController!.levelData!;
        chart.CaculateMidi();
        singer.InitSoundFont(chart, forceVoice: true);
        TakeVoices();
    }

    private void SetupCharacterVoices(Song song)
    {
        var own = TakeVoices();
        own.customInstruments =
        [
            .. currentCharacter.voices.Select(voice => voice ?? own.Instrument1),
        ];
        own.SetInstOffsets(currentCharacter.GetInstOffsets(song.id));
    }

    /// <summary>A note that is only tapped rings for a beat.</summary>
    private PianoSoundController TakeVoices()
    {
        voices = PianoSoundController.Instance;
        voices.minLength = musicController!.levelData!.TimePerBeat;
        return voices;
    }
}
