using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Content;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What can be chosen, in rows that can be searched.</summary>
public abstract partial class CharacterSelect : IListSource
{
    public ScrollList? scroller;

    /// <summary>Follows a list that is pulled sideways, and leads it.</summary>
    public Slider? sliderBar;

    /// <summary>The template of a row.</summary>
    public CharacterSelectCellMulti? cellView;
    public TextField? searchInputField;
    public Toggle? unlockCheckBox;
    public Toggle? lockByAdsCheckBox;
    public Toggle? lockByCoinCheckBox;
    public Toggle? lockByGemCheckBox;
    public Toggle? lockByEventCheckBox;

    protected List<CharacterResource> allResources = [];
    protected List<CharacterResource> shownResources = [];

    private int InRow => cellView?.cells.Count ?? 1;

    public int GetNumberOfCells(ScrollList list) => (shownResources.Count + InRow - 1) / InRow;

    public float GetCellViewSize(ScrollList list, int row)
    {
        var size = cellView!.Rectangle.SizeOffset;
        return list.isHorizontal ? size.X : size.Y;
    }

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var view = list.TakeCell(cellView!);
        view.Show(shownResources.Skip(row * InRow).Take(InRow), this);
        return view;
    }

    /// <summary>Lets the cells say again what is locked, shown and in use.</summary>
    public virtual void UpdateState() => scroller?.RefreshVisible();

    public virtual void UpdateStateCell(CharacterSelectCell cell) =>
        cell.UpdateStatus(
            isLocked: !IsUnlocked(cell.CharacterResource),
            selectedId,
            isInUse: InUseId == cell.characterModel
        );

    public void OnSearchValueChanged() => ShowMatching();

    public void OnFilterValueChanged() => ShowMatching();

    /// <summary>What stands for it in the list.</summary>
    public virtual Sprite? PictureOf(CharacterResource one) => one.Icon;

    /// <summary>Everything of this kind, with the ways to win it. Fills <see cref="listSpriteDefault"/> too.</summary>
    protected abstract List<CharacterResource> LoadCollection();

    protected virtual bool Matches(CharacterResource one, string text) =>
        one.GetDisplayName().Contains(text, StringComparison.CurrentCultureIgnoreCase);

    /// <summary>Fills the list again, from its beginning.</summary>
    protected void ShowMatching()
    {
        var text = searchInputField?.Value ?? "";
        shownResources = allResources.FindAll(one => IsWanted(one) && Matches(one, text));
        scroller?.Reload();
    }

    /// <summary>Brings the row of a thing into the view.</summary>
    protected void JumpTo(string id)
    {
        int place = shownResources.FindIndex(one => one.Id == id);
        if (place >= 0)
            scroller?.JumpTo(place / InRow);
    }

    /// <summary>Whether a box is on that lets it be seen. Lists without boxes show everything.</summary>
    private bool IsWanted(CharacterResource one) =>
        IsUnlocked(one)
            ? IsOn(unlockCheckBox)
            : UnlockRules.IsOffered(one)
                && one.UnlockTypeRuntime switch
                {
                    ResourceUnlockType.BY_ADS => IsOn(lockByAdsCheckBox),
                    ResourceUnlockType.BY_COIN => IsOn(lockByCoinCheckBox),
                    ResourceUnlockType.BY_GEM => IsOn(lockByGemCheckBox),
                    ResourceUnlockType.BY_EVENT => IsOn(lockByEventCheckBox),
                    _ => unlockCheckBox == null,
                };

    private static bool IsOn(Toggle? box) => box?.Value != false;

    private void ConnectList()
    {
        if (scroller is not { } list)
            return;
        list.Source = this;
        if (sliderBar is not { } slider)
            return;
        list.Scrolled.Add(place => slider.Value = place.X);
        slider.Changed.Add(place =>
        {
            // Otherwise it would stop a list that was flung.
            if (slider.IsPressed)
                list.NormalizedPosition = new(place, 0);
        });
    }
}
