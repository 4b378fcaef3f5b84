using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Says whom a character takes the place of: the singer, the drummer or the rival.</summary>
internal static class RoleButton
{
    private static readonly Icon[] Roles = [Icon.Character, Icon.Drum, Icon.Crown];

    public static Button AddRoleButton(this GameObject parent, float across)
    {
        var button = parent.AddPressable("role", new(across), Skin.Sky);
        foreach (var role in Roles)
            button.GameObject.AddIcon(role, across * 0.62f, Skin.Sky.Ink).MovesWithButton();
        return button;
    }

    /// <summary>One for each role, in their order.</summary>
    public static List<GameObject> SignsOf(Button button) =>
        [.. button.GameObject.Children.Where(part => part.Name == "icon")];
}
