using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Singers whom events gave to the player. The game may not know them, so who they are stays on the device and moves with the
/// player: they also sing without a server.
/// </summary>
public sealed partial class SelectedCharacterResource
{
    private const string WonKey = "WonSingers";

    private (string Text, SongCharacter[] Records, List<CharacterResource> Singers) won = (
        "",
        [],
        []
    );

    /// <summary>As events promised them.</summary>
    public IReadOnlyList<SongCharacter> WonRecords => Won.Records;

    /// <summary>Those of them that no list of the game has, the latest first.</summary>
    public IEnumerable<CharacterResource> WonSingers =>
        Won.Singers.Where(one => !IsListed(boyfriends, one.Id));

    private (string Text, SongCharacter[] Records, List<CharacterResource> Singers) Won
    {
        get
        {
            var text = World.Preferences.GetText(WonKey);
            if (won.Text == text)
                return won;
            SongCharacter[] records =
            [
                .. (
                    JsonRecords.ReadOrNull<WonCast>(text)?.characters ?? []
                ).OfType<SongCharacter>(),
            ];
            return won = (text, records, [.. records.Select(MakeSinger)]);
        }
    }

    /// <summary>From now on he is the player's.</summary>
    public void KeepWon(SongCharacter singer) =>
        World.Preferences.SaveTogether(() =>
        {
            if (Remember(singer))
                LocalProgressStore.SetCharacterUnlock("", singer.Id, 1);
        });

    /// <summary>Whoever gives him to the player does so in the same save.</summary>
    /// <returns>False for who cannot be anybody.</returns>
    public bool Remember(SongCharacter singer)
    {
        if (!PathGuard.IsPlainName(singer.Id))
            return false;
        SongCharacter[] known = [.. WonRecords.Select(one => one.Id == singer.Id ? singer : one)];
        var cast = new WonCast { characters = known.Contains(singer) ? known : [singer, .. known] };
        World.Preferences.SetText(WonKey, JsonRecords.Write(cast, indented: false));
        return true;
    }

    /// <summary>The server keeps him for the player too.</summary>
    internal static void GiveToServer(
        IApplicationServer server,
        string id,
        string name,
        Action? onSuccess,
        Action? onFailed
    ) =>
        server.AddGameResource(
            new AddCharacterResourceRequest
            {
                playerId = BattleGameConfiguration.Instance.Player.playerId,
                character = GameResources.Character(id, name, isCloud: true),
            },
            _ =>
            {
                TabHeaderItemList.Instance.ClearResourcesLoaded(
                    CharacterSelect.CHARACTER_SELECT_ID_BF
                );
                onSuccess?.Invoke();
            },
            onFailed
        );

    private CharacterResource MakeSinger(SongCharacter record) =>
        new()
        {
            id = record.Id,
            Name = record.name,
            iconSprite = World.Resources.Load<Sprite>("characters/icons#" + record.Id),
            cloudAssetUrl = record.assetBundleUrl,
            canUnlockByAds = false,
            unlockType = ResourceUnlockType.BY_EVENT,
        };

    private sealed class WonCast
    {
        public SongCharacter?[] characters = [];
    }
}
