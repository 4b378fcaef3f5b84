/*
 * Fills one bill on the board of events and keeps it in step with the clock. Show builds the parts
 * and keeps those that change later; OnFrame then has UpdatePublishCountdown swap the countdown
 * for the state note once the start has come. Show has to run before the first frame, because the
 * frame update reads the event and the labels that it sets. A press only raises an event, and
 * GameEventController opens the screen with the songs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Events;

/// <summary>A bill for an event with shared songs: when it begins, how long it goes on, or that all is sung.</summary>
internal sealed class ModeEventItemController : Component
{
    private static readonly SKColor Dim = Palette.Hex("#8F86B8");

    private Label txtPublishCountdown = null!;

    /// <summary>Once it has begun: until when it goes on, or that all is sung.</summary>
    private Label txtState = null!;
    private GameObject explore = null!;
    private Image picture = null!;
    private ImageLoader background = null!;
    private ModeGameEvent modeGameEvent = null!;

    public event Action<ModeGameEvent>? OnExploreButtonClickedEvent;

    public void Show(ModeGameEvent shown)
    {
        modeGameEvent = shown;
        var poster = EventBill.Fill(GameObject, "", shown.Title, shown.PrimaryContent);
        poster.Clicked.Bind(OnExploreButtonClicked);
        poster.IsForFingers = true;
        var bill = poster.GameObject;
        // Looked up before the host and the button are added, so the search meets only what
        // EventBill.Fill has put there.
        picture = bill.InChildren<Image>(includeInactive: true)!;
        background = picture.AddLoader();
        background.LoadFromUrl(shown.BackgroundUrl, shown.LocalBackgroundUrl, cacheHours: 1);
        EventHost.Add(bill, shown.Host, 1.05f).At(Anchor.BottomRight, 130, 34);
        bill.AddLabel(shown.SecondaryContent, TextStyle.OnGlow, 290).At(Anchor.TopLeft, 35, 156);
        txtPublishCountdown = AddNote(bill, Skin.Night, Icon.Clock);
        // Skin and icon are picked once, here, while DescribeState reads Finished anew whenever it
        // is called.
        txtState = shown.Finished
            ? AddNote(bill, Skin.Leaf, Icon.Check)
            : AddNote(bill, Skin.Night, Icon.Clock);
        txtState.Say(DescribeState);
        var button = bill.AddExplore();
        button.Clicked.Bind(OnExploreButtonClicked);
        explore = button.GameObject;
        UpdatePublishCountdown();
    }

    public void OnExploreButtonClicked()
    {
        // The poster stays pressable before the start, when only the button is hidden, so the
        // check has to be here.
        if (modeGameEvent.Published)
            OnExploreButtonClickedEvent?.Invoke(modeGameEvent);
    }

    protected override void OnFrame() => UpdatePublishCountdown();

    private void UpdatePublishCountdown()
    {
        // With 90 seconds to go, the countdown shows; at exactly zero it gives way to the state.
        // Button and tint follow Published instead.
        var left = modeGameEvent.LocalPublishedDate - World.Device.Now;
        bool isYetToCome = left > TimeSpan.Zero;
        txtPublishCountdown.GameObject.Parent!.SetActive(isYetToCome);
        txtState.GameObject.Parent!.SetActive(!isYetToCome);
        explore.SetActive(modeGameEvent.Published);
        picture.color = modeGameEvent.Published ? SKColors.White : Dim;
        background.SetBackgroundColor(picture.color);
        if (isYetToCome)
            txtPublishCountdown.Text = "Start In: ".Translated() + GameUtils.FormatTimeSpan(left);
    }

    private string DescribeState() =>
        modeGameEvent.Finished
            ? "Sung to the end".Translated()
            : "Expire at: ".Translated() + GameUtils.FormatDate(modeGameEvent.LocalExpiredDate);

    private static Label AddNote(GameObject bill, Skin skin, Icon icon)
    {
        var note = bill.AddBadge("", skin, icon);
        // Both notes share this spot, which works because UpdatePublishCountdown shows one and
        // hides the other.
        note.GameObject.Parent!.At(Anchor.TopLeft, 32, 118);
        return note;
    }
}
