/*
 * Builds the page that offers two ways into the character builder: a picture of the player's own,
 * or a copy of the looks of a singer he already has. Add lays out the cards and binds their
 * buttons to the builder, and AddSingers fills the second card from FindOwned. Nothing is
 * remembered here; every press goes straight to the builder or to the given action.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The first question about a new singer: out of what he is made.</summary>
internal static class BuilderBeginning
{
    private const float Face = 78;
    private const int InRow = 6;

    /// <summary>
    /// Returns the parent of the scrolling column, not the column that the cards hang in, so a
    /// caller who hides or removes the result takes the whole page along.
    /// </summary>
    public static GameObject Add(
        GameObject screen,
        CharacterBuilderView builder,
        float top,
        Action openMore
    )
    {
        var page = screen.AddScrollingColumn(top);
        var card = page.AddBuilderCard();
        card.AddButton("Choose a picture", new(0, 74), Skin.Amber, Icon.Picture)
            .Clicked.Bind(builder.ChoosePicture);
        card.AddLine(TextStyle.Remark, "A photograph, a drawing or a moving picture");
        var singers = page.AddBuilderCard();
        singers.AddLine(TextStyle.Name, "Or begin with one of your singers");
        AddSingers(singers, builder);
        page.AddButton("More", new(0, Space.Button), Skin.Paper).Clicked.Bind(openMore);
        return page.Parent!;
    }

    private static void AddSingers(GameObject card, CharacterBuilderView builder)
    {
        const float room = Space.Width - 2 * Space.Inset;
        // Six faces of 78 take 468, and what is left of the card's inner width is shared by the
        // five gaps, so a full row reaches both edges.
        const float gap = (room - InRow * Face) / (InRow - 1);
        var grid = new GameObject("singers", card);
        grid.Add(
            new Grid
            {
                CellSize = new(Face, Face + 14),
                Columns = InRow,
                Spacing = new(gap, 6),
            }
        );
        // The number of singers differs from player to player, so the height has to follow the
        // rows.
        grid.Transform.Rectangle!.FitHeight = true;
        // Built once: a singer unlocked later appears only when the page is made again.
        foreach (var who in FindOwned())
        {
            var button = new GameObject(who, grid).Add<Button>().Sounding();
            button.GameObject.AddFace(Face, who).At(Anchor.Bottom);
            button.Clicked.Bind(() => builder.BeginWith(who));
        }
    }

    /// <summary>Of the game's own singers.</summary>
    private static IEnumerable<string> FindOwned() =>
        (SelectedCharacterResource.Instance.boyfriends?.characterResources ?? [])
            .Where(one =>
                UnlockRules.IsFree(one) || LocalProgressStore.IsCharacterUnlocked("", one.Id)
            )
            .Select(one => one.Id)
            .Where(who => World.Current.Resources.Exists<Template>(Dancer.PathOf(who)));
}
