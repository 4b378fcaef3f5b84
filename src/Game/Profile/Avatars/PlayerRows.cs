using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

/// <summary>Players in lists: on boards, among friends, in a search.</summary>
internal static class PlayerRows
{
    public const float Height = 88;

    private const float Face = 60;
    private const float Place = 58;
    private const float Edge = 14;

    /// <summary>Of frames, beyond the face.</summary>
    private const float Frame = 12;

    /// <summary>On a board, for one player after the other.</summary>
    public static ListRow AddPlayerRow(
        this GameObject list,
        out PlaceSign place,
        out PlayerFace face
    )
    {
        const float left = Edge + Place + Frame;
        var row = list.AddRow(left);
        var sheet = row.Row.GameObject;
        face = sheet.AddPlayerFace(Face).At(Anchor.Left, left, -4);
        place = sheet.AddPlace(Place).At(Anchor.Left, Edge - 4);
        row.Name.IsPlain = true;
        row.Remark.GameObject.SetActive(false);
        return row;
    }

    /// <summary>The same where nobody is ranked.</summary>
    public static ListRow AddPlayerRow(this GameObject list, out PlayerFace face)
    {
        const float left = Edge + Frame;
        var row = list.AddRow(left);
        face = row.Row.GameObject.AddPlayerFace(Face).At(Anchor.Left, left, -4);
        row.Name.IsPlain = true;
        return row;
    }

    /// <param name="left">Where the face begins.</param>
    private static ListRow AddRow(this GameObject list, float left)
    {
        var row = list.AddListRow(new(Space.Width, Height), left + Face + Frame - Edge);
        row.Picture.GameObject.SetActive(false);
        return row;
    }
}
