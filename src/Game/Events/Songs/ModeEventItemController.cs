using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content.Pictures;
using Lanternfall.Game.Events.Today;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;
using Lanternfall.Game.Settings;
using SkiaSharp;

namespace Lanternfall.Game.Events.Songs;

/// <summary>A bill for an event with shared songs: when it begins, how long it goes on, or that all is sung.</summary>
internal sealed class ModeEventItemController : Component
{
    private static readonly SKColor Dim = Palette.Hex("#8F86B8");

    private Label txtPublishCountdown = null!;
    private GameObject publishCountdown = null!;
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
        var bill = poster.GameObject;
        picture = bill.InChildren<Image>(includeInactive: true)!;
        background = picture.AddLoader();
        background.LoadFromUrl(shown.BackgroundUrl, shown.LocalBackgroundUrl, cacheHours: 1);
        EventHost.Add(bill, shown.Host, 1.05f).At(Anchor.BottomRight, 130, 34);
        bill.AddLabel(shown.SecondaryContent, TextStyle.OnGlow, 290).At(Anchor.TopLeft, 35, 156);
        txtPublishCountdown = AddNote(bill, Skin.Night, Icon.Clock);
        publishCountdown = txtPublishCountdown.GameObject.Parent!;
        bool isFinished = shown.Finished;
        if (isFinished)
            AddNote(bill, Skin.Leaf, Icon.Check).Say(() => "Sung to the end".Translated());
        else if (!shown.Expired && shown.Published)
            AddNote(bill, Skin.Night, Icon.Clock)
                .Say(() =>
                    "Expire at: ".Translated() + GameUtils.FormatDate(shown.LocalExpiredDate)
                );
        var button = bill.AddExplore();
        button.Clicked.Bind(OnExploreButtonClicked);
        explore = button.GameObject;
        UpdatePublishCountdown(shown.Published);
    }

    public void OnExploreButtonClicked()
    {
        if (modeGameEvent.Published)
            OnExploreButtonClickedEvent?.Invoke(modeGameEvent);
    }

    protected override void OnFrame() => UpdatePublishCountdown(modeGameEvent.Published);

    private void UpdatePublishCountdown(bool isPublished)
    {
        publishCountdown.SetActive(!isPublished);
        explore.SetActive(isPublished);
        picture.color = isPublished ? SKColors.White : Dim;
        background.SetBackgroundColor(picture.color);
        if (isPublished)
            return;
        var left = modeGameEvent.LocalPublishedDate - World.Device.Now;
        txtPublishCountdown.Text = "Start In: ".Translated() + GameUtils.FormatTimeSpan(left);
    }

    private static Label AddNote(GameObject bill, Skin skin, Icon icon)
    {
        var note = bill.AddBadge("", skin, icon);
        note.GameObject.Parent!.At(Anchor.TopLeft, 32, 118);
        return note;
    }
}
