using Lanternfall.Game.Profile.Stores;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What tells one kind of skins from the others.</summary>
/// <param name="Name">For the log.</param>
/// <param name="CollectionPath">Of what is built in.</param>
/// <param name="ItemFolder">Has single skins that no collection lists.</param>
/// <param name="DefaultId">What everybody has.</param>
public sealed record SkinKind(
    string Name,
    string CollectionPath,
    string ItemFolder,
    string DefaultId,
    Func<IPlayerDataStorage, string> GetInUse
);
