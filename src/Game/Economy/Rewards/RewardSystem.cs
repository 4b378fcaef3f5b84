using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>
/// The one place where a reward becomes the player's. He has it, saved in one piece, before the call returns; then he is
/// told, one thing at a time.
/// </summary>
public sealed partial class RewardSystem : Component
{
    public const string Path = "Prefabs/RewardSystem";
    private static RewardSystem? instance;

    /// <summary>What he is yet to be told of, the next first.</summary>
    private readonly Queue<RewardPopupEntry> pendingPopups = new();
    private RewardReceivedPopup? rewardReceivedPopup;
    private RewardReceivedPopup? rewardReceivedLandscapePopup;

    static RewardSystem() => ProcessState.OnReset(() => instance = null);

    public static RewardSystem ins =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<RewardSystem>(Path));

    /// <summary>Something is yet to be told, besides what is on the screen.</summary>
    public bool HasRewardReceived => pendingPopups.Count > 0;

    public static void Define(World world) =>
        Templates.Define(world, Path, root => root.Add<RewardSystem>());

    /// <summary>Older news that still waits is dropped.</summary>
    /// <param name="showPopup">If not, the caller tells the player.</param>
    public void HandleReceivedReward(IRewardInfo reward, bool showPopup) =>
        HandleReceivedRewards([reward], showPopup);

    /// <inheritdoc cref="HandleReceivedReward"/>
    public void HandleReceivedRewards(IReadOnlyList<IRewardInfo> rewards, bool showPopup)
    {
        pendingPopups.Clear();
        World.Preferences.SaveTogether(() =>
        {
            foreach (var reward in rewards)
                Give(reward);
        });
        if (showPopup)
            ShowRewardReceivedPopup();
        else
            pendingPopups.Clear();
    }

    /// <summary>For who tells the player himself. Other news still waits.</summary>
    /// <returns>What there is to tell.</returns>
    public IReadOnlyList<RewardPopupEntry> GrantQuietly(IRewardInfo reward)
    {
        int waiting = pendingPopups.Count;
        Give(reward);
        RewardPopupEntry[] all = [.. pendingPopups];
        pendingPopups.Clear();
        foreach (var older in all[..waiting])
            pendingPopups.Enqueue(older);
        return all[waiting..];
    }

    /// <summary>Of what <see cref="GrantQuietly"/> gave before, one after the other.</summary>
    public void Tell(IEnumerable<RewardPopupEntry> news)
    {
        foreach (var one in news)
            pendingPopups.Enqueue(one);
        // What is on the screen stays there until the player puts it away.
        if (GetRewardReceivedPopup().content is not { IsActive: true })
            ShowRewardReceivedPopup();
    }

    public void ClaimReward(RewardData reward) => HandleReceivedReward(reward, showPopup: true);

    /// <summary>The next one, if any.</summary>
    public void ShowRewardReceivedPopup()
    {
        if (pendingPopups.TryDequeue(out var next))
            GetRewardReceivedPopup().Show(next, pendingPopups);
    }

    /// <summary>For the way the screen is held now.</summary>
    public RewardReceivedPopup GetRewardReceivedPopup() =>
        World.Screen.Orientation == ScreenOrientation.Landscape
            ? rewardReceivedLandscapePopup ??= MakePopup(RewardReceivedPopup.LandscapePath)
            : rewardReceivedPopup ??= MakePopup(RewardReceivedPopup.Path);

    private RewardReceivedPopup MakePopup(string path)
    {
        var popup = Templates.Make(path, GameObject)!.Get<RewardReceivedPopup>()!;
        popup.onHidden.Add(ShowRewardReceivedPopup);
        return popup;
    }
}
