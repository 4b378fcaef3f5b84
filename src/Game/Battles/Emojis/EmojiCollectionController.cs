using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>What one side of a battle calls, and for the player the panel to choose from.</summary>
internal sealed class EmojiCollectionController : Component
{
    /// <summary>Opens the panel too. While the player rests, the arrow keys then choose an emoji instead of singing.</summary>
    public const Key PanelKey = Key.Tab;

    private const double SecondsPerEmoji = 1;

    /// <summary>Before his next note the player has his keys back.</summary>
    private const float SecondsBeforeNote = 0.8f;

    private double nextCall;
    private bool hasKeys;
    private bool isByKey;

    public IReadOnlyList<Emoji> emojiList = Enum.GetValues<Emoji>();

    /// <summary>The panel, with a button for each emoji. The foe has none.</summary>
    public GameObject? emojiCollection;

    /// <summary>Opens the panel and closes it.</summary>
    public Button? emojiButton;

    /// <summary>What its buttons are copied from.</summary>
    public GameObject? emojiPrefab;

    /// <summary>What was called last.</summary>
    public Painting selectedEmoji = null!;
    public Animator selectedEmojiAnimator = null!;

    public bool IsOpen => emojiCollection?.IsActive == true;

    private static GameController? Song => GameStatic.Game;

    /// <summary>Calls it, if there is such an emoji and the last one has had its second. A part of its name is enough.</summary>
    public void ShowEmoji(string name)
    {
        if (Clock.RealTime < nextCall)
            return;
        var known = emojiList.Where(one => NameOf(one).Contains(name, StringComparison.Ordinal));
        if (known.ToList() is not [var emoji, ..])
            return;
        nextCall = Clock.RealTime + SecondsPerEmoji;
        AudioManager2.Instance.PlaySFX("clickText");
        OpenPanel(false);
        selectedEmoji.GameObject.Name = "Called " + emoji;
        selectedEmoji.Artwork = new EmojiLantern(emoji);
        selectedEmoji.GameObject.SetActive(true);
        selectedEmojiAnimator.IsEnabled = true;
        selectedEmojiAnimator.Play("SelectedEmoji");
    }

    public void TogglePanel() => OpenPanel(!IsOpen);

    protected override void OnFirstFrame()
    {
        if (emojiCollection == null || emojiPrefab == null)
            return;
        foreach (var emoji in emojiList)
            emojiPrefab.Copy(emojiCollection).Get<EmojiController>()!.Show(emoji, OnEmojiChosen);
    }

    protected override void OnFrame()
    {
        if (emojiButton == null)
            return;
        if (World.Input.Keys.WasPressed(PanelKey))
        {
            TogglePanel();
            isByKey = emojiButton.IsSelected;
        }
        if (isByKey)
            TakeKeys(Song?.IsResting(SecondsBeforeNote) != false);
    }

    private void OpenPanel(bool isOpen)
    {
        if (emojiButton == null)
            return;
        emojiCollection?.SetActive(isOpen);
        emojiButton.IsSelected = isOpen;
        if (isOpen)
            return;
        isByKey = false;
        TakeKeys(false);
    }

    private void TakeKeys(bool areMine)
    {
        if (hasKeys == areMine)
            return;
        hasKeys = areMine;
        Song?.AreLanesCovered = areMine;
        if (areMine)
            World.Presses.Cursor.Appear();
    }

    private void OnEmojiChosen(Emoji emoji)
    {
        if (Clock.RealTime < nextCall)
            return;
        ShowEmoji(NameOf(emoji));
        var battle = BattleGameConfiguration.Instance;
        if (battle.Foe is FoundMatchInfo)
            ApplicationMonoServer.Instance?.Server?.MatchMaking.SendEmoji(
                NameOf(emoji),
                battle.Room.gameId,
                battle.Player.playerId
            );
    }

    private static string NameOf(Emoji emoji) => emoji.ToString().ToLowerInvariant();
}
