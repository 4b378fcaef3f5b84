using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// The tab of the player's characters. Those that the server keeps for him join its list. Of whom he won while it was away, or
/// with another device, it is told again.
/// </summary>
public sealed class CharacterTabHeader()
    : ServerTabHeader(
        CharacterSelect.CHARACTER_SELECT_ID_BF,
        () => new CharacterGameResourceRequest(),
        () => new CharacterGameResourceDetailRequest()
    )
{
    public CharacterResourceCollectionController? characterSelect;

    protected override void OnResourcesLoaded()
    {
        var kept = Item.Resources.Where(one => one.isCloud).Select(one => one.id).ToHashSet();
        var won = SelectedCharacterResource.Instance.WonRecords;
        foreach (var one in won)
            if (!kept.Contains(one.Id) && ApplicationMonoServer.Instance?.Server is { } server)
                SelectedCharacterResource.GiveToServer(server, one.Id, one.name, null, null);
        LoadCloudCharacters([.. kept.Union(won.Select(one => one.Id))]);
        LoadDetails();
    }

    /// <summary>One that fails leaves the list as it is.</summary>
    private void LoadCloudCharacters(List<string> ids)
    {
        if (Item.CloudLoaded && ids.Count == 0)
            characterSelect?.ShowCloudCharacters(Item.CloudResources);
        else
            Server?.GetCloudCharacterById(
                new IdListRequest<SongCharacter>(ids),
                OnCloudCharactersLoaded,
                () => circleLoading?.SetActive(false)
            );
    }

    private void OnCloudCharactersLoaded(GetCloudCharacterResourceResponse answer)
    {
        DebugLog.Log("LOADED CLOUD RESOURCE: " + answer.characters.Length);
        Item.CloudResources.AddRange(answer.characters);
        Item.CloudLoaded = true;
        characterSelect?.ShowCloudCharacters(answer.characters);
    }
}
