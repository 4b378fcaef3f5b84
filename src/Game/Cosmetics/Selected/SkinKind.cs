using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What tells one kind of skins from the others.</summary>
/// <param name="Name">For the log.</param>
/// <param name="CollectionPath">Of what is built in.</param>
/// <param name="ItemFolder">Has single skins that no collection lists.</param>
/// <param name="AssetName">Of the collection in a downloaded bundle.</param>
/// <param name="GetCloudUrl">Where a newer collection lies; empty for the address that the collection itself names.</param>
/// <param name="DefaultId">What everybody has.</param>
public sealed record SkinKind(
    string Name,
    string CollectionPath,
    string ItemFolder,
    string AssetName,
    Func<string> GetCloudUrl,
    string DefaultId,
    Func<IPlayerDataStorage, string> GetInUse
);
