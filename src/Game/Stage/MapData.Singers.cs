using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Others of the stage take over while the song runs.</summary>
public partial class MapData
{
    /// <summary>Another character of the stage sings for the player from now on.</summary>
    public void ChangeMyPlayerInMap(GameObject? character) =>
        ChangeSinger(character, nameof(ChangeMyPlayerInMap), !IsSwapped);

    /// <summary>Another character of the stage sings for the opponent from now on.</summary>
    public void ChangeOpPlayerInMap(GameObject? character) =>
        ChangeSinger(character, nameof(ChangeOpPlayerInMap), IsSwapped);

    /// <inheritdoc cref="ChangeMyPlayerInMap"/>
    public void ChangeGirlfriendInMap(GameObject? character)
    {
        if (FindCharacter(character, nameof(ChangeGirlfriendInMap)) is not { } next)
            return;
        girlFriendPlayer?.ResetSpritePosition();
        girlFriendPlayer = currentGirlFriendPlayer = next;
    }

    /// <summary>The player sings the opponent's part.</summary>
    internal static bool IsSwapped => PresentPlay.ins?.IsSwapped == true;

    private void ChangeSinger(GameObject? character, string request, bool isPlayer)
    {
        if (FindCharacter(character, request) is not { } next)
            return;
        (isPlayer ? myPlayer : opPlayer)?.ResetSpritePosition();
        if (isPlayer)
            myPlayer = currentMyPlayer = next;
        else
            opPlayer = currentOpPlayer = next;
        var game = GameStatic.Game;
        game?.musicController?.Add(next.GameObject);
        game?.healthBar.OrNone()?.UpdateBar(true);
    }

    private static Character? FindCharacter(GameObject? character, string request)
    {
        if (!character.Exists() || GameStatic.Game == null)
            return null;
        DebugLog.Log($"{request} {character.Name}");
        if (character.Get<Character>() is { } found)
            return found;
        Log.Warning("Doi nhan vat khong thanh cong - kiem tra lai - null");
        return null;
    }
}
