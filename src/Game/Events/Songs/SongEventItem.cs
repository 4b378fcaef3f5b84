/*
 * Draws one song as a row and reports when it is chosen. Show builds the row from the song's state
 * at that moment, and both the sheet and its button lead to OnPlayButtonClicked. The row does not
 * refresh itself: ModeEventSceneController throws the rows away and builds new ones whenever it is
 * shown.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>A song of an event, on the string of lamps that leads from one to the next.</summary>
internal sealed class SongEventItem : Component
{
    private const float Height = 134;
    private const float PrizeAcross = 54;

    private SongEvent songEvent = null!;
    private bool canPlay;

    /// <summary>Tells the song, and whether it still pays.</summary>
    public event Action<string, bool>? OnPlaySongEvent;

    /// <param name="canPlay">The songs before it are won.</param>
    public void Show(SongEvent shown, bool canPlay)
    {
        (songEvent, this.canPlay) = (shown, canPlay);
        // Three looks follow from this and canPlay: a won song has a check and a replay button,
        // the next one a lit lamp and an amber play button, a later one an unlit lamp and a lock.
        bool isFinished = shown.Finished;
        GameObject.AddCord(Height);
        if (isFinished)
            GameObject.AddCheck();
        else
            GameObject.AddLamp(isLit: canPlay);
        var sheet = GameObject.AddPressable("sheet", default, Skin.Paper, 40);
        sheet.Rectangle.Fill(new(LampString.Room, 7, 0, 7));
        sheet.IsSelected = canPlay && !isFinished;
        sheet.IsUsable = canPlay;
        sheet.Clicked.Bind(OnPlayButtonClicked);
        var card = sheet.GameObject;
        var name = card.AddLabel(shown.songName, TextStyle.Name with { Size = 27 }, 280);
        name.At(Anchor.TopLeft, 22, 12);
        AddRewards(card);
        if (!canPlay)
            card.AddIcon(Icon.Lock, 34, Palette.Quiet).At(Anchor.Right, 34);
        else
            card.AddIconButton(
                    isFinished ? Icon.Replay : Icon.Play,
                    isFinished ? Skin.Paper : Skin.Amber,
                    66
                )
                .At(Anchor.Right, 18)
                .Clicked.Bind(OnPlayButtonClicked);
    }

    /// <summary>
    /// A song with neither coins nor a singer leaves this row empty.
    /// </summary>
    private void AddRewards(GameObject card)
    {
        var row = new GameObject("rewards", card);
        row.Add(new Row { Spacing = new(8, 0) });
        row.Transform.Rectangle!.SizeOffset = new(280, PrizeAcross);
        row.At(Anchor.BottomLeft, 22, 14);
        foreach (var reward in songEvent.Rewards)
            row.AddReward(reward, PrizeAcross);
    }

    public void OnPlayButtonClicked()
    {
        // Whether it can be played was settled in Show, but Finished is read at the press, so a
        // song won since then is offered without its reward.
        if (canPlay)
            OnPlaySongEvent?.Invoke(songEvent.identifier, !songEvent.Finished);
    }
}
