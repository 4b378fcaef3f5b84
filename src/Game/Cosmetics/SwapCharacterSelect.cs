using System.Collections.Immutable;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets the player choose whose part to sing. The opponent's has to be opened once a song.</summary>
public sealed class SwapCharacterSelect : Component
{
    /// <summary>The songs that can be sung as the opponent from the start.</summary>
    [Promised]
    public static ImmutableArray<string> defaultUnlockSongIds => Song.OpenToOpponents;

    public Image? char1Image;
    public Image? char2Image;

    /// <summary>Seen while the first or the second one is chosen.</summary>
    public GameObject? gSelect1;

    /// <inheritdoc cref="gSelect1"/>
    public GameObject? gSelect2;
    public GameObject? gLockChar2;

    private Song? song;

    public bool isSwapCharacter { get; private set; }

    /// <summary>An entry that shows its song anew keeps the choice.</summary>
    public void Init(Song shown)
    {
        bool isOther = song != shown;
        song = shown;
        Show(char1Image, shown.myCharacterIcon);
        Show(char2Image, shown.opCharacterIcon);
        if (isOther)
            SelectChar1();
        ShowLock();
    }

    public void SelectChar1() => Choose(false);

    /// <summary>Asks for the advert that opens it, if it is still locked.</summary>
    public void SelectChar2()
    {
        if (song?.IsSwapCharacterUnlocked() == true)
            Choose(true);
        else
            RewardedAd.Ask(Unlock);
    }

    public void SwapCharacter()
    {
        if (isSwapCharacter)
            SelectChar1();
        else
            SelectChar2();
    }

    private void Unlock()
    {
        song!.SetSwapCharacterUnlocked();
        ShowLock();
        SelectChar2();
        AnalyticsService.Instance.SendDesignEvent("SwapCharacter:Unlock:" + song.id);
    }

    private void Choose(bool isSwapped)
    {
        isSwapCharacter = isSwapped;
        gSelect1?.SetActive(!isSwapped);
        gSelect2?.SetActive(isSwapped);
    }

    private void ShowLock() => gLockChar2?.SetActive(song?.IsSwapCharacterUnlocked() == false);

    private static void Show(Image? image, Sprite? icon)
    {
        if (image != null)
            image.Sprite = icon ?? image.Sprite;
    }
}
