using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>On the entry of a song: whether its notes fall or rise. Rising ones are opened once, by an advert.</summary>
public sealed class SelectGameNoteDirection : Component
{
    /// <summary>The arrow that is seen while notes rise.</summary>
    public GameObject tabNoteUp = null!;

    /// <summary>The same while they fall.</summary>
    public GameObject tabNoteDown = null!;
    public GameObject iconNoteUpLock = null!;
    private Song? song;
    private GameMode mode;

    /// <summary>None until the player has chosen here: then it is that of the settings.</summary>
    private NoteDirection? chosen;

    public NoteDirection noteDirection { get; private set; }

    /// <summary>A button that turns the notes round.</summary>
    internal static SelectGameNoteDirection Add(GameObject parent, float across)
    {
        var button = parent.AddPressable("direction", new(across), Skin.Paper);
        var made = new SelectGameNoteDirection
        {
            tabNoteDown = AddArrow(Icon.Down),
            tabNoteUp = AddArrow(Icon.Up),
            iconNoteUpLock = button.GameObject.AddCornerSign(Icon.Ad, Skin.Night, 24).GameObject,
        };
        button.Clicked.Bind(made.SwapGameNote);
        return button.GameObject.Add(made);

        GameObject AddArrow(Icon icon) =>
            button
                .GameObject.AddIcon(icon, across * 0.62f, Skin.Paper.Ink)
                .MovesWithButton()
                .GameObject;
    }

    public void Init(Song shown, SongUI entry)
    {
        (song, mode) = (shown, entry.gameMode);
        GameObject.SetActive(shown.hasNoteUpMode);
        iconNoteUpLock.SetActive(!CanRise);
        // The entry may have shown another song before.
        var wish = chosen ?? (NoteDirection)SettingController.CurrentNoteDirection;
        Show(CanRise && shown.hasNoteUpMode ? wish : NoteDirection.UP_TO_DOWN);
    }

    public void SelectGameNoteDown() => Choose(NoteDirection.UP_TO_DOWN);

    public void SelectGameNoteUp()
    {
        if (CanRise)
            Choose(NoteDirection.DOWN_TO_UP);
        else
            RewardedAd.Ask(() => Unlock(song!, mode));
    }

    public void SwapGameNote()
    {
        if (noteDirection == NoteDirection.UP_TO_DOWN)
            SelectGameNoteUp();
        else
            SelectGameNoteDown();
    }

    /// <summary>Rising notes are among the song's options too: where those are open, nothing is paid here.</summary>
    private bool CanRise =>
        song == null
        || song.IsNoteUpUnlocked(mode)
        || LocalProgressStore.IsSongOptionUnlocked(mode, song.id);

    /// <summary>The entry may show another song by the time that the advert ends.</summary>
    private void Unlock(Song paid, GameMode paidMode)
    {
        paid.SetNoteUpUnlocked(paidMode);
        AnalyticsService.Instance.SendDesignEvent("SelectGameNoteDirection:Unlock:" + paid.id);
        if (paid != song)
            return;
        iconNoteUpLock.SetActive(false);
        Choose(NoteDirection.DOWN_TO_UP);
    }

    private void Choose(NoteDirection direction)
    {
        chosen = direction;
        Show(direction);
    }

    private void Show(NoteDirection direction)
    {
        noteDirection = direction;
        tabNoteUp.SetActive(direction == NoteDirection.DOWN_TO_UP);
        tabNoteDown.SetActive(direction == NoteDirection.UP_TO_DOWN);
    }
}
