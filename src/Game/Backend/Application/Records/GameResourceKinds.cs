/*
 * Defines the request records for five kinds of resource: character, girlFriend, opponent, note
 * and stage. For each kind, a pair of queries only supplies a ResourceType string, which the base
 * constructor copies into the resourceType field while the object is being built. The third record
 * has no base class: it carries the resource in a field named after the kind, the player's id, and
 * an Action made of "add" and the kind. Both queries of a pair must spell the kind alike.
 */
namespace Lanternfall.Game.Backend;

/// <summary>
/// The kinds of things that the server keeps, each with three questions: what the player has, what there is at which
/// price, and to give the player one more.
/// </summary>
public sealed class CharacterGameResourceRequest : GetGameResourceRequest
{
    /// <summary>
    /// Must not depend on anything a constructor body of this class sets, because the base
    /// constructor reads it before such a body runs.
    /// </summary>
    public override string ResourceType => "character";
}

public sealed class CharacterGameResourceDetailRequest : GetGameResourceDetailRequest
{
    public override string ResourceType => "character";
}

public sealed class AddCharacterResourceRequest : IAddResourceRequest
{
    /// <summary>
    /// Starts as null, so the caller has to set it; GameResources.Character builds a value whose
    /// type is "character" too.
    /// </summary>
    public GameResources? character;
    public string playerId = "";

    public string Action => "addCharacter";
}

public sealed class GirlFriendGameResourceRequest : GetGameResourceRequest
{
    public override string ResourceType => "girlFriend";
}

public sealed class GirlFriendGameResourceDetailRequest : GetGameResourceDetailRequest
{
    public override string ResourceType => "girlFriend";
}

[Promised]
public sealed class AddaddGirlFriendResourceRequest : IAddResourceRequest
{
    public GameResources? girlFriend;
    public string playerId = "";

    /// <summary>
    /// Written out by hand and not taken from the class name, so renaming the class leaves this
    /// text as it is.
    /// </summary>
    public string Action => "addGirlFriend";
}

public sealed class OpponentGameResourceRequest : GetGameResourceRequest
{
    public override string ResourceType => "opponent";
}

public sealed class OpponentGameResourceDetailRequest : GetGameResourceDetailRequest
{
    public override string ResourceType => "opponent";
}

[Promised]
public sealed class AddOpponentResourceRequest : IAddResourceRequest
{
    public GameResources? opponent;
    public string playerId = "";

    public string Action => "addOpponent";
}

public sealed class NoteGameResourceRequest : GetGameResourceRequest
{
    public override string ResourceType => "note";
}

public sealed class NoteGameResourceDetailRequest : GetGameResourceDetailRequest
{
    public override string ResourceType => "note";
}

[Promised]
public sealed class AddNoteResourceRequest : IAddResourceRequest
{
    public GameResources? note;
    public string playerId = "";

    public string Action => "addNote";
}

public sealed class StageGameResourceRequest : GetGameResourceRequest
{
    public override string ResourceType => "stage";
}

public sealed class StageGameResourceDetailRequest : GetGameResourceDetailRequest
{
    public override string ResourceType => "stage";
}

[Promised]
public sealed class AddStageResourceRequest : IAddResourceRequest
{
    public GameResources? stage;
    public string playerId = "";

    public string Action => "addStage";
}
