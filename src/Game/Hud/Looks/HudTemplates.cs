using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud;

/// <summary>What the HUD and the stages find by its path.</summary>
public static class HudTemplates
{
    public static void Define(World world)
    {
        PauseLook.DefineSkins(world);
        TalkTemplates.Define(world);
        TutorialSigns.Define(world);
    }
}
