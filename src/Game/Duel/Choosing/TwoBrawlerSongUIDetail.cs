using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Duel;

/// <summary>
/// Who sings for whom in a duel. The chosen one is the lower player's. Where the screen lies between the two, the other one
/// faces the player opposite; at a keyboard each is told his keys. In a wide window each stands on his player's side.
/// </summary>
public sealed class TwoBrawlerSongUIDetail : Component
{
    private const int FewestTurns = 15;
    private const int MostTurns = 30;

    private static TwoBrawlerSongUIDetail? instance;

    public GameObject container = null!;

    /// <summary>The face of the player's singer.</summary>
    public Image character1 = null!;

    /// <summary>That of the opponent.</summary>
    public Image character2 = null!;

    /// <summary>A sign on the one who is chosen.</summary>
    public GameObject selectCharacter1 = null!;

    /// <inheritdoc cref="selectCharacter1"/>
    public GameObject selectCharacter2 = null!;

    /// <summary>Where the player of the first or the second one is, and his keys.</summary>
    public Label place1 = null!;

    /// <inheritdoc cref="place1"/>
    public Label place2 = null!;

    /// <summary>Who sings for the player at the lower edge. It stays for the next duel.</summary>
    public static bool IsFirstChosen { get; private set; } = true;

    /// <summary>There, the lanes of both are side by side.</summary>
    private bool IsWide => World.Screen.WindowOrientation == ScreenOrientation.Landscape;

    private SongUI? currentSongUI;

    /// <summary>The dice roll: nothing can be pressed.</summary>
    private bool isRandomPicking;

    static TwoBrawlerSongUIDetail() =>
        ProcessState.OnReset(() =>
        {
            instance = null;
            IsFirstChosen = true;
        });

    /// <summary>None where no song is for two.</summary>
    public static TwoBrawlerSongUIDetail? ins => instance.OrNone();

    /// <summary>With the last choice.</summary>
    public void Show(SongUI songUI)
    {
        currentSongUI = songUI;
        // The dice may still roll for the last one.
        StopRoutines();
        isRandomPicking = false;
        if (songUI.song is { } song)
        {
            SelectedCharacterResource.Instance.ShowFace(character1, song);
            character2.Sprite = song.opCharacterIcon;
        }
        Pick(IsFirstChosen);
        container.SetActive(true);
    }

    public void Hide() => container.SetActive(false);

    public void SelectCharacter1()
    {
        if (!isRandomPicking)
            Pick(isFirst: true);
    }

    public void SelectCharacter2()
    {
        if (!isRandomPicking)
            Pick(isFirst: false);
    }

    public void SelectRandomCharacter()
    {
        if (isRandomPicking)
            return;
        isRandomPicking = true;
        StartRoutine(Roll(World.Random.Next(FewestTurns, MostTurns + 1)));
    }

    public void PlaySong()
    {
        if (!isRandomPicking)
            (currentSongUI as TwoBrawlerSongUI)?.StartPlaySong();
    }

    protected override void OnWake() => instance = this;

    /// <summary>From one to the other and back, so many times.</summary>
    private IEnumerator Roll(int turns)
    {
        for (int i = 0; i < turns; i++)
        {
            Pick(isFirst: i % 2 == 0);
            yield return Wait.Seconds(GameConfig.ANIM_TIME);
        }
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        isRandomPicking = false;
    }

    private void Pick(bool isFirst)
    {
        IsFirstChosen = isFirst;
        Turn(character1, selectCharacter1, place1, isFirst);
        Turn(character2, selectCharacter2, place2, !isFirst);
        bool isFirstRight = IsWide && isFirst;
        Stand(character1, isFirstRight);
        Stand(character2, !isFirstRight);
    }

    private static void Stand(Image face, bool isRight)
    {
        var card = face.GameObject.Parent!.Transform.Rectangle!;
        float x = isRight ? DuelPickLook.Distance : -DuelPickLook.Distance;
        card.MoveTo(card.AnchoredPosition with { X = x }, 0.15f);
    }

    private string PlaceOf(bool isChosen) =>
        (IsWide, isChosen) switch
        {
            (true, true) => "Right: arrow keys",
            (true, false) => "Left: A S D F",
            (_, true) => "Below: arrow keys",
            _ => "Above: A S D F",
        };

    private void Turn(Image face, GameObject sign, Label place, bool isChosen)
    {
        bool isFaceToFace = World.Input.Touches.AreFingers;
        sign.SetActive(isChosen);
        place.GameObject.Parent!.SetActive(!isFaceToFace);
        place.Say(() => PlaceOf(isChosen).Translated());
        face.Transform.LocalRotation = isChosen || !isFaceToFace ? 0 : 180;
        face.Transform.LocalScale = Vector2.One;
        face.GameObject.Get<Swaying>()?.IsEnabled = isChosen;
        face.GameObject.Parent!.Get<Button>()?.IsSelected = isChosen;
    }
}
