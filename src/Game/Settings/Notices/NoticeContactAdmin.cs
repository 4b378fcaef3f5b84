using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Asks players from some countries to write to the makers of the game.</summary>
public sealed class NoticeContactAdmin : Component
{
    public required GameObject bg;

    protected override void OnFirstFrame() => StartRoutine(GeoCountry.GetCurrentGeoCountry(Check));

    private void Check(bool isKnown, string code)
    {
        if (
            isKnown
            && code != ""
            && GameConfig.DISCORD_URL != ""
            && GameConfig.COUNTRY_NEED_CONTACT_ADMIN.Split(',').Contains(code)
        )
            bg.SetActive(true);
    }
}
