/*
 * Turns the character icons of the catalogue into rows of avatars and serves them to the scroll
 * list. BuildAvatarRows makes the full list and gives each avatar its way to be won;
 * OnSearchValueChanged later cuts a choice of the same avatars into new rows. The list reads
 * shownRows through the IListSource methods, so a search has to call Reload after it changes them.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The singers of the catalogue in rows. Each row has its own way to be won.</summary>
public sealed partial class SelectPlayerAvatarPopup : IListSource
{
    /// <summary>
    /// Taken by row number modulo 3: rows 0 and 3 go by ads, 1 and 4 by coins, 2 and 5 by gems.
    /// </summary>
    private static readonly ResourceUnlockType[] WaysByRow =
    [
        ResourceUnlockType.BY_ADS,
        ResourceUnlockType.BY_COIN,
        ResourceUnlockType.BY_GEM,
    ];

    public required PlayerAvatarRowItem playerAvatarRowItemTemplate;
    public required ScrollList scroller;
    public required TextField searchInputField;

    private List<PlayerAvatarData> catalogueAvatars = [];
    private PlayerAvatarRowData[] shownRows = [];

    private static IReadOnlyList<CharacterIconData> Icons =>
        LevelController.ins?.Catalogue.Main?.CharacterIconDatas ?? [];

    public int GetNumberOfCells(ScrollList list) => shownRows.Length;

    public float GetCellViewSize(ScrollList list, int row) =>
        playerAvatarRowItemTemplate.Rectangle.SizeOffset.Y;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var view = list.TakeCell(playerAvatarRowItemTemplate);
        view.SetData(shownRows[row]);
        return view;
    }

    /// <summary>By the singer, and by the songs and weeks where he was first heard. Prices stay as they are in the full list.</summary>
    public void OnSearchValueChanged()
    {
        var wanted = searchInputField.Value;
        var names = Icons
            .Where(icon => IsAbout(icon, wanted))
            .Select(icon => icon.iconId)
            .ToHashSet();
        // These are the very objects of the full list, so an avatar keeps the unlock type of its
        // first row even if the search moves it to another.
        shownRows = InRows(catalogueAvatars.Where(avatar => names.Contains(avatar.avatarId)));
        scroller.Reload();
    }

    /// <summary>Of the singer whose face it is.</summary>
    private static string NameOf(PlayerAvatarData avatar) =>
        Icons.FirstOrDefault(icon => icon.iconId == avatar.avatarId)?.singer ?? "";

    /// <summary>
    /// Case doesn't matter, and one matching text is enough. An empty word is found in any text
    /// that isn't null, so clearing the field brings the icons back.
    /// </summary>
    private static bool IsAbout(CharacterIconData icon, string wanted) =>
        new[] { icon.iconId, icon.songId, icon.songName, icon.singer, icon.weekId, icon.modId }.Any(
            text => text?.Contains(wanted, StringComparison.OrdinalIgnoreCase) == true
        );

    /// <summary>Everybody begins with the first singer's face: it is his, whichever he takes later.</summary>
    private static void KeepFirstFace()
    {
        if (Icons is not [{ iconId: var first }, ..])
            return;
        // Unlocked at each build, but worn only while no id is stored, so a later choice stays.
        LocalProgressStore.SetAvatarUnlocked(first, 1);
        if (Storage.GetPlayerAvatarId() == "")
            Storage.SetPlayerAvatarId(first);
    }

    private void BuildAvatarRows()
    {
        // Has to run before the id is read, or a new player's first face wouldn't be marked as
        // selected.
        KeepFirstFace();
        var current = Storage.GetPlayerAvatarId();
        catalogueAvatars =
        [
            .. Icons.Select(icon => new PlayerAvatarData
            {
                avatarId = icon.iconId,
                sprite = icon.icon,
                isSelected = icon.iconId == current,
            }),
        ];
        shownRows = InRows(catalogueAvatars);
        foreach (var (i, row) in shownRows.Index())
            row.items.ForEach(avatar => avatar.SetUnlockType(WaysByRow[i % WaysByRow.Length]));
    }

    /// <summary>
    /// A row is as long as the template has item views: with 4 views, 10 avatars make rows of 4, 4
    /// and 2. Chunk throws on a size of 0, so the template needs at least one view.
    /// </summary>
    private PlayerAvatarRowData[] InRows(IEnumerable<PlayerAvatarData> avatars) =>
        [
            .. avatars
                .Chunk(playerAvatarRowItemTemplate.playerAvatarItems.Count)
                .Select(row => new PlayerAvatarRowData { items = [.. row] }),
        ];
}
