/*
 * Builds the row of one song in the list of a points event and starts its play. Add makes the
 * entry and Fill lays out the row, binding the row and its button to the same Play. Play asks in
 * turn for a player name, for enough of the required item and for the song's assets. Payment waits
 * for OnSongAssetsReady, the last step before the song starts.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A song of an event for points. Its button tells what a play costs.</summary>
internal sealed class PointEventSongUI : SongUI
{
    private const int Price = 1;
    private const float Height = 104;

    /// <summary>None for songs that cost nothing.</summary>
    private ItemMaster? requiredItem;

    private PlayerNamePopup naming = null!;

    /// <param name="naming">Asks for the player's name.</param>
    public static void Add(GameObject list, Song song, ItemMaster? item, PlayerNamePopup naming)
    {
        // The item has to be set before Fill runs, since Fill reads it to choose between a plain
        // play button and one with a price.
        var entry = new PointEventSongUI
        {
            requiredItem = item,
            naming = naming,
            gameMode = GameMode.EventMode,
        };
        // The row of the song that is set at present gets the cursor, so the list opens where the
        // player left off.
        var row = GameObject.Build("song", list, place => entry.Fill(place, song));
        if (song == PresentPlay.ins!.Song)
            list.World.Presses.Cursor.LeadTo(row.InChildren<Button>()!);
    }

    public override void Play()
    {
        // Nobody pays for a song that can bring him nothing.
        if (!LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName())
        {
            // The press ends here: the popup only asks for the name, and this call starts no song.
            naming.GameObject.SetActive(true);
            return;
        }
        // Checked before the assets are fetched, so that a player who is short of the item doesn't
        // wait for a song he can't start.
        if (!PlayerInfoController.GetEventPlayStatus(requiredItem, Price).canPlay)
        {
            Refuse();
            return;
        }
        StartRoutine(EnsureSongAssetsThen(OnSongAssetsReady));
    }

    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent(
            $"Event:Farming:{PresentPlay.ins!.EventId}:play_song_{songID}"
        );

    /// <summary>A song that could not be had has cost nothing.</summary>
    private void OnSongAssetsReady()
    {
        // Fetching takes time, so the balance can differ from what Play saw, and the payment may
        // still be refused. Then the loading screen must be ended first, or it would cover the
        // refusal. When payment succeeds, PlayIfSongSet runs as its callback.
        if (requiredItem == null)
            PlayIfSongSet();
        else if (!Balance.PayEnergy(requiredItem, Price, PlayIfSongSet))
        {
            SceneLoading.Instance.EndLoading();
            Refuse();
        }
    }

    private void Refuse()
    {
        // Needs a required item, because its name goes into the message. The sentence is
        // translated before the name is put in, as translations are looked up with {0} still in
        // place.
        var refusal = "You don't have enough item {0}".Translated();
        ToastManager.Instance.Refuse(string.Format(refusal, requiredItem!.itemName.Translated()));
    }

    /// <summary>Whom one sings against, the week, and how hard it is.</summary>
    private void Fill(GameObject place, Song shown)
    {
        place.Add<Rectangle>().SizeOffset = new(Space.Width, Height);
        var row = place.AddListRow(new(Space.Width, Height), Height - 2);
        row.Row.Rectangle.Fill();
        row.Picture.Sprite = shown.opCharacterIcon;
        row.Remark.GameObject.SetActive(false);
        songNameTxt = row.Name;
        var facts = new GameObject("facts", row.Words);
        facts.Add(new Row { Spacing = new(12, 0) });
        facts.Transform.Rectangle!.SizeOffset = new(0, 24);
        var violet = TextStyle.Remark with { Color = Palette.Violet };
        facts.AddLabel("", violet).Say(() => WeekInfo.Tell(shown.week));
        difficultyText = facts.AddFact(Icon.Flame, "", Palette.Ember).InChildren<Label>(true);
        var play =
            requiredItem == null ? row.End.AddIconButton(Icon.Play, Skin.Amber) : AddPrice(row.End);
        // The labels for name and difficulty are assigned above, before the entry joins its object
        // and SetInfo is called with the song.
        place.Add(this);
        play.Clicked.Bind(Play);
        row.Row.Clicked.Bind(Play);
        SetInfo("", shown, remaining: 0, isFavourite: false, isOpen: true, total: 0);
    }

    private static Button AddPrice(GameObject place)
    {
        var size = new Vector2(126, Space.Button);
        var ink = Skin.Amber.Ink;
        var button = place.AddPressable("play", size, Skin.Amber);
        var content = button.AddContent(size);
        content.AddIcon(Icon.Play, 29, ink).MovesWithButton();
        content.AddEnergySign(31).MovesWithButton(fades: true);
        content.AddLabel(Price.ToString(), new(25, ink)).MovesWithButton();
        return button;
    }
}
