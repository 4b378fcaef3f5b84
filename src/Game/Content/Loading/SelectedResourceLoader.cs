using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>The character that the player has chosen for a role.</summary>
/// <param name="defaultId">Stands for nobody chosen in this role.</param>
public sealed partial class SelectedResourceLoader(CharacterResource resource, string defaultId)
{
    public CharacterResource Resource => resource;
    public string DefaultId => defaultId;
    public bool IsVoiceEnabled => resource.IsVoiceEnabled;
    public IEnumerable<BaseSkill> Skills => resource.Skills;

    /// <summary>How many times the coins of a song the player gets with this character.</summary>
    public int CoinMultiplier => Skills.OfType<IncreaseCoinSkill>().FirstOrDefault()?.xTimes ?? 1;

    public static SelectedResourceLoader ForBoyfriend(CharacterResource resource) =>
        new(resource, PlayerDataStorage.DefaultBoyfriendId);

    public static SelectedResourceLoader ForGirlfriend(CharacterResource resource) =>
        new(resource, PlayerDataStorage.DefaultGirlfriendId);

    public static SelectedResourceLoader ForOpponent(CharacterResource resource) =>
        new(resource, PlayerDataStorage.DefaultOpponentId);

    public void DownloadCloudAsset(Action? onSuccess, Action? onFailed) =>
        resource.DownloadCloudAsset(onSuccess, onFailed);

    /// <summary>As <see cref="CharacterResource.Load"/>. When it fails it ends early.</summary>
    public IEnumerator Load(Component host) =>
        resource.Load(host).Steps().TakeWhile(step => step is not LoadFailedResult).GetEnumerator();
}
