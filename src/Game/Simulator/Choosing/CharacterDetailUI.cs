/*
 * Keeps a popup with the songs of one character. CharacterItemUI reaches it through ins and calls
 * Show, which fills the list when the index differs from the last one and then turns the container
 * on. Hide turns only the container off, so the entries stay for the next Show.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>The songs of somebody who is tried out.</summary>
public sealed class CharacterDetailUI : Component
{
    private static CharacterDetailUI? instance;

    public Image icon = null!;
    public GameObject container = null!;
    public GameObject listSongContainer = null!;
    public GameObject songUIPrefab = null!;

    /// <summary>Who is shown; -1 for nobody yet.</summary>
    private int charId = -1;

    static CharacterDetailUI() => ProcessState.OnReset(() => instance = null);

    /// <summary>None outside its scene.</summary>
    public static CharacterDetailUI? ins => instance.OrNone();

    public void Show(int index, CharacterData data)
    {
        // Entries are kept when the same index comes again; other data under that index would not
        // be read.
        if (index != charId)
            Fill(index, data);
        charId = index;
        container.SetActive(true);
    }

    public void Hide() => container.SetActive(false);

    protected override void OnWake() => instance = this;

    private void Fill(int index, CharacterData data)
    {
        icon.Sprite = data.characterIcon;
        listSongContainer.DestroyChildren();
        foreach (var (place, id) in data.songIds.Index())
        {
            // An id without a song is skipped but uses up its number: if the second of three is
            // unknown, the entries read 1 and 3.
            if (LevelController.ins!.Songs.Find(id) is not { } song)
                continue;
            var entry = songUIPrefab.Copy(listSongContainer).Get<CharacterTestSongUI>()!;
            // Must come before SetInfo, which looks up adverts, lock and high score by this
            // character's id.
            entry.SetCurrentCharacter(index, data);
            var number = (place + 1).ToString(CultureInfo.InvariantCulture);
            entry.SetInfo(number, song, 0, isFavourite: false, isOpen: true, 0);
        }
    }
}
