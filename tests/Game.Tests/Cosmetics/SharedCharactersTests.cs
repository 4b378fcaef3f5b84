/*
 * Checks how characters shared by players are read from JSON, how name and author are kept, and
 * that a shared id cannot take the place of a singer of the game. Read gets a text and returns the
 * usable entries. Keep works on characters that are already saved and listed, and
 * LoadCharacterList shows what was stored.
 */
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Cosmetics;

public sealed class SharedCharactersTests : GameTest
{
    [Fact]
    public void LeavesOutWhatMakesNoSense()
    {
        // Data is JSON written as text inside JSON, hence the escaped quotes. Three of five
        // entries fall out: one with broken Data, one whose ID is a path, and one that is a bare
        // string. The ID outside wins over the "x" inside.
        var list = SharedCharacters.Read(
            """
            { "data": [
              { "ID": "mila", "Data": "{ \"id\": \"x\", \"animations\": [{ \"name\": \"Sing0\" }, { \"name\": \"Idle\" }] }",
                "Name": "Mila", "Creator": "Ada", "GF Only": "1" },
              { "ID": "broken", "Data": "{ \"id\": " },
              { "ID": "../../gamedata", "Data": "{}" },
              "nonsense",
              { "ID": "ben", "Data": "{ \"animations\": [{ \"name\": \"Sing0\" }] }", "Name": "Ben", "Creator": "Bo" }
            ] }
            """
        )!;

        Assert.Equal(["mila", "ben"], list.Select(one => one.Id));
        // Name and creator are joined by a line break and "by"; the next case takes them apart
        // again.
        Assert.Equal("Mila\nby Ada", list[0].Name);
        Assert.True(list[0].gifCharacterData!.isGFOnly);
        // An entry without "GF Only" counts as open to both sides.
        Assert.False(list[1].gifCharacterData!.isGFOnly);
    }

    [Fact]
    public void KeepsNameAndAuthorOfWhoWasWon()
    {
        // The character is saved and listed before Keep, which then adds the name. The text before
        // the line break comes back as Title, the rest as Description.
        new CharacterGifData { id = "mila" }.SaveToDisk();
        CustomCharacterListController.AddNewCharacter("mila");
        SharedCharacters.Keep(new CharacterResource { id = "mila", Name = "Mila\nby Ada" });

        var mila = CustomCharacterListController.LoadCharacterList().Single();

        Assert.Equal(("Mila", "by Ada"), (mila.Title, mila.Description));
    }

    [Fact]
    public void NobodyHidesASingerOfTheGame()
    {
        // A saved character and the stored choice both carry the id of a built-in singer. The
        // built-in one is still taken, and Read drops such an entry.
        new CharacterGifData { id = "wick" }.SaveToDisk();
        World.Preferences.SetText("InUseCharacter", "wick");

        Assert.False(SelectedCharacterResource.Instance.Boyfriend.Resource.IsGifCharacter);
        Assert.Empty(SharedCharacters.Read("""{ "data": [{ "ID": "wick", "Data": "{}" }] }""")!);
    }

    /// <summary>
    /// Empty text, JSON that breaks off and data that is no list give null or an empty list, and
    /// both count as nobody.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[")]
    [InlineData("{ \"data\": 3 }")]
    public void FindsNobodyInAListThatIsNone(string text) =>
        Assert.Empty(SharedCharacters.Read(text) ?? []);
}
