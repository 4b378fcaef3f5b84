using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.WordGame;

/// <summary>
/// A puzzle in the middle of a song: its letters are there, and have to be tapped in the order of the word before the time
/// is over. A wrong one ends it. What that brings or costs is up to the stage, which hears of everything.
/// </summary>
public sealed class TextGameController : Component
{
    private const int UsualSeconds = 12;
    private const string UsualWord = "HAHA";

    private static TextGameController? running;

    public List<TextGameTextList> dataConfig = [];
    public TimeCountDown timeCountDown = null!;

    /// <summary>The health that the stage gives for a word; 0 where it gives something else.</summary>
    public int reward;

    /// <summary>Their names begin with their letter. That of the question mark begins with "1QUESTION".</summary>
    public List<Sprite> missingAlphaBet = [];

    /// <summary>The letters of the word, each under its first child.</summary>
    public ImageAnimate[] missingTextList = [];

    /// <summary>The letters to be tapped: each is on an <see cref="OnTapSprite"/>, or is one.</summary>
    public Label[] textList = [];

    public Signal onCompleteText = new();
    public Signal onOutOfTime = new();
    public Signal onWrongText = new();
    public Signal onTrueText = new();
    public Signal onClose = new();

    static TextGameController() => ProcessState.OnReset(() => running = null);

    /// <summary>The one of the running stage.</summary>
    public static TextGameController? ins => running.OrNone();

    public string currentWord { get; private set; } = "TEST";

    /// <summary>
    /// The word in the player's language, where that is written with other letters: then he sees the English one, and only has
    /// to put it in order.
    /// </summary>
    public string? Meaning { get; private set; }

    /// <summary>The place in the word of the letter that has to be tapped.</summary>
    public int nextLetterIndex { get; private set; }
    public int countdownSeconds { get; private set; }
    public bool IsOpen => Panel.IsActive;

    private GameObject Panel => GameObject.Children[0];

    /// <summary>Starts over with another word.</summary>
    /// <param name="maxTime">Seconds that there are for it.</param>
    public void Play(float maxTime)
    {
        RandomText(maxTime);
        Translate();
        nextLetterIndex = 0;
        Panel.SetActive(true);
        Count(countdownSeconds);
        currentWord = currentWord.Replace(" ", "");
        if (currentWord.Length > missingTextList.Length)
            currentWord = currentWord[..missingTextList.Length];
        foreach (var (place, slot) in missingTextList.Index())
            Hide(slot, place < currentWord.Length ? currentWord[place] : null);
        var shuffled = currentWord.ToCharArray();
        ListShuffleUtils.Shuffle(shuffled, World.Random);
        foreach (var (place, text) in textList.Index())
            Offer(text, place < shuffled.Length ? shuffled[place] : null);
    }

    /// <summary>Chooses the word and its time.</summary>
    public void RandomText(float maxTime)
    {
        var lists = dataConfig.FindAll(list => list.time <= maxTime && list.listText.Length > 0);
        float chance = World.Random.NextSingle() * lists.Sum(list => list.percent);
        foreach (var list in lists)
        {
            if (chance < list.percent)
            {
                countdownSeconds = (int)list.time;
                currentWord = list.listText[World.Random.Next(list.listText.Length)];
                return;
            }
            chance -= list.percent;
        }
        (countdownSeconds, currentWord) = (UsualSeconds, UsualWord);
    }

    private void Translate()
    {
        var own = TextTranslator.Instance.GetText(currentWord, Language.Code);
        bool isForeign = !own.All(char.IsAsciiLetterUpper);
        Meaning = isForeign ? own : null;
        if (!isForeign && own.Length > 0)
            currentWord = own;
    }

    public void Close()
    {
        Panel.SetActive(false);
        onClose.Raise();
    }

    /// <summary>Taps the tile of a letter, if there is one left.</summary>
    public void TapLetter(char letter)
    {
        foreach (var text in textList)
            if (
                text.Text == letter.ToString()
                && TileOf(text) is { GameObject.IsActive: true } tile
            )
            {
                OnTapSpriteDown(tile);
                return;
            }
    }

    /// <summary>The tile that a letter stands on.</summary>
    public static OnTapSprite TileOf(Label text) =>
        text.GameObject.InParents<OnTapSprite>(includeInactive: true)!;

    protected override void OnWake() => running = this;

    /// <summary>It lies over the lanes, wherever the stage has it.</summary>
    protected override void OnFirstFrame()
    {
        int seen = Layers.Named("Default");
        foreach (var part in GameObject.Tree())
            part.Layer = seen;
        GameObject.SetParent(GameStatic.Game?.GameObject.Parent);
        Transform.LocalScale = Vector2.One;
        // From here on it is as large as what this camera sees.
        Get<Canvas>()?.Camera = Camera.Main;
    }

    /// <summary>The countdown runs in real time, but nobody should lose because he has paused the song.</summary>
    protected override void OnFrame()
    {
        if (!IsOpen || GameStatic.Game?.isPlaying() != false)
            return;
        float left = timeCountDown.time;
        Count((int)MathF.Ceiling(left));
        timeCountDown.time = left;
    }

    protected override void OnMessage(string name, object? argument)
    {
        if (name == nameof(OnTapSpriteDown) && argument is OnTapSprite tile)
            OnTapSpriteDown(tile);
    }

    private void OnTapSpriteDown(OnTapSprite tile)
    {
        // Another finger may have ended it in this frame.
        if (!IsOpen)
            return;
        var expected = currentWord[nextLetterIndex].ToString();
        var tapped = tile.GameObject.InChildren<Label>()!.Text;
        DebugLog.Log($" {expected} == {tapped}");
        if (tapped != expected)
        {
            onWrongText.Raise();
            Close();
            return;
        }
        Cover(missingTextList[nextLetterIndex++]).SetActive(false);
        AudioManager2.Instance.PlaySFX("clickText");
        tile.GameObject.SetActive(false);
        onTrueText.Raise();
        if (nextLetterIndex < currentWord.Length)
            return;
        Close();
        onCompleteText.Raise();
    }

    private void Count(int seconds) =>
        timeCountDown.StartRun(
            seconds,
            _ =>
            {
                onOutOfTime.Raise();
                Close();
            }
        );

    /// <param name="letter">None for a slot that the word does not need.</param>
    private void Hide(ImageAnimate slot, char? letter)
    {
        slot.GameObject.SetActive(letter != null);
        Cover(slot).SetActive(true);
        if (letter == null)
            return;
        var name = letter == '?' ? "1QUESTION" : letter.ToString()!;
        Sprite[] pictures =
        [
            .. missingAlphaBet.Where(picture =>
                picture.Name.StartsWith(name, StringComparison.Ordinal)
            ),
        ];
        slot.UpdateSpriteList(pictures);
        if (pictures is not [var first, ..])
            return;
        var size = first.Area.Size - first.Outset.Size;
        var place = slot.Transform.Rectangle!;
        place.Width = size.X * place.Height / size.Y;
    }

    private void Offer(Label text, char? letter)
    {
        var tile = TileOf(text);
        tile.GameObject.SetActive(letter != null);
        text.Text = letter.ToString()!;
        tile.messageObject = GameObject;
    }

    private static GameObject Cover(ImageAnimate slot) => slot.GameObject.Children[0];
}

/// <summary>Words that take about as long to find.</summary>
public sealed class TextGameTextList
{
    /// <summary>Seconds for each of them. Where there is less time, none of them comes.</summary>
    public float time;

    /// <summary>How often they are chosen, compared with the other lists.</summary>
    public float percent;
    public string[] listText = [];
}
