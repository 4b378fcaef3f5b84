/*
 * Checks how values from a remote file retune the game. Send writes the file into the player's
 * data folder, and RemoteConfig either loads it into the fields of GameConfig or looks up a single
 * key. Other tests compare the keys declared on those fields with each other and with the values
 * shipped in the game's resources. Values that cannot be read must leave the default in force.
 */
using System.Reflection;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Settings;

public sealed class RemoteConfigTests : GameTest
{
    [Fact]
    public void RetunesTheGame()
    {
        // Remembered because NaN and Infinity, sent for these two below, must not replace them.
        var (line, size) = (GameConfig.LINE_POS_Y, GameConfig.DEFAULT_BOX_SIZE);
        Send(
            """
            {
              "NATUSONG": 2, "DBSPEED": 7.5, "TUTOSID": "s1", "maColor": "#ff0000", "NWEEKCWSFU": -2,
              "NCOINBESTHE": 9, "CADSB": 12, "MAXHEL": "many", "LINEPOSY": "NaN", "DBSIZE": "Infinity",
              "LCOINBRBA": "2,x,NaN,3.5",
              "ADJLATIMED": "{ \"MODEL\": 42 }"
            }
            """.Replace("MODEL", ApplicationInfo.DeviceModel)
        );
        // Nothing reaches the fields before this call.
        RemoteConfig.LoadNewConfig();
        Assert.Equal(2, GameConfig.NUMBER_ADS_TO_UNLOCK_SONG);
        Assert.Equal(7.5f, GameConfig.DEFAULT_BOX_SPEED);
        Assert.Equal("s1", GameConfig.TUTORIAL_SONG_ID);
        Assert.Equal(new SKColorF(1, 0, 0), GameConfig.mainColor);
        Assert.Equal(-2, GameConfig.NUM_WEEK_CLEARED_WILL_SHOW_FORCE_UPDATE);
        // One key serves both fields, so the single 9 arrives twice.
        Assert.Equal(9, GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_EASY);
        Assert.Equal(9, GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HELL);
        Assert.Equal(12, GameConfig.Online.COIN_ADS_BONUS);
        // "many" is no number, so the default of 30 stays.
        Assert.Equal(30, GameConfig.MAX_HEALTH);
        Assert.Equal((line, size), (GameConfig.LINE_POS_Y, GameConfig.DEFAULT_BOX_SIZE));
        // A list loses just its unreadable entries: x and NaN go, 2 and 3.5 stay.
        Assert.Equal([2, 3.5f], GameConfig.LIST_COIN_BOOST_RATE_BY_ADS);
        // The value is itself JSON in a string, from device model to latency; the entry for the
        // model running the test counts.
        Assert.Equal(42, GameConfig.DEFAULT_LATENCY_TIME);
    }

    [Fact]
    public void NoValueMakesASongUnplayable()
    {
        // These are proper numbers, unlike NaN, but a speed of 0 or a line at 1e9 would leave
        // nothing to play.
        Send("""{"DBSPEED": 0, "LINEPOSY": 1e9, "ANIMTIME": 1e9, "MAXHLNC": 0}""");
        RemoteConfig.LoadNewConfig();
        Assert.InRange(GameConfig.DEFAULT_BOX_SPEED, 0.5f, 100);
        Assert.InRange(GameConfig.LINE_POS_Y, -10, 10);
        Assert.InRange(GameConfig.ANIM_TIME, 0, 10);
        Assert.InRange(GameConfig.MAX_HEALTH_LONG_NOTE_CHANGE, 1, 1000);
    }

    [Theory]
    [InlineData("#0f08", 0, 1, 0, 0x88)]
    [InlineData("#00ff0088", 0, 1, 0, 0x88)]
    [InlineData("Blue", 0, 0, 1, 0xff)]
    [InlineData("bluish", 1, 1, 1, 0xff)]
    [InlineData("", 1, 1, 1, 0xff)]
    public void ReadsColoursAsWebPagesWriteThem(string text, int r, int g, int b, int alpha)
    {
        // With two dollar signs only double braces insert a value, so the single ones stay part of
        // the JSON.
        Send($$"""{"buColor": "{{text}}"}""");
        var color = RemoteConfig.GetRemoteColor("buColor", new SKColorF(1, 1, 1));
        // Short forms double each digit, so #0f08 has an alpha of 0x88, or 136 of 255. Unknown
        // names and empty text give the white passed in as fallback.
        Assert.Equal(new SKColorF(r, g, b, alpha / 255f), color);
    }

    [Theory]
    [InlineData("""{"NATUSONG": 5}""", 5)]
    [InlineData("""{"NATUSONG": 5, "MULTI_CONFIG": "{ \"NATUSONG\": 2 }"}""", 2)]
    [InlineData("""{"NATUSONG": 5, "MULTI_CONFIG": "{ broken"}""", 5)]
    [InlineData("""{"MULTI_CONFIG": "{ \"OTHER\": 2 }"}""", 1)]
    public void LetsOneBundleOverrideSingleValues(string values, int expected)
    {
        // The bundle is JSON inside a string and wins where it has the key. If it is broken, the
        // single value 5 holds; if it lacks the key and there is no single value, the fallback 1
        // does.
        Send(values);
        Assert.Equal(expected, RemoteConfig.GetRemoteInt("NATUSONG", 1));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 4)]
    public void KeepsAValueThatIsGoneOnlyWhenToldTo(int keep, int expected)
    {
        // Stands for a value kept from an earlier load; no file is sent, so the switch alone
        // decides between 4 and the fallback.
        World.Preferences.SetText("NATUSONG", "4");
        GameConfig.LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY = keep;
        Assert.Equal(expected, RemoteConfig.GetRemoteInt("NATUSONG", 1));
    }

    [Fact]
    public void TellsOfEveryLoadAndStaysAlone()
    {
        int loads = 0;
        var config = new GameObject("config").Add<RemoteConfig>();
        // Listens before the first frame, or the load could be missed.
        config.onRemoteConfigLoad += () => loads++;
        new GameObject("second").Add<RemoteConfig>();
        Play(3);
        Assert.Equal((1, config), (loads, RemoteConfig.ins));
        // The second object removes itself and leaves the first as the instance.
        Assert.Null(World.Find("second"));
    }

    /// <summary>Also what nothing has asked for yet: a field, a switch, the bundle.</summary>
    [Theory]
    [InlineData("RINVT")]
    [InlineData("CPAUSEE")]
    [InlineData("MULTI_CONFIG")]
    public void LastValuesStayOnTheDevice(string key) => Assert.False(BackupPreferences.Moves(key));

    [Fact]
    public void EachFieldHasAKeyOfItsOwn()
    {
        // Fields without the attribute yield null, which OfType drops.
        var keys = typeof(GameConfig)
            .GetFields()
            .Concat(typeof(GameConfig.Online).GetFields())
            .Select(field => field.GetCustomAttribute<RemoteAttribute>()?.Key)
            .OfType<string>();
        // Whoever retunes the coins of the hop runner means easy and hell at once.
        Assert.Equal(
            ["NCOINBESTHE"],
            keys.CountBy(key => key).Where(one => one.Value > 1).Select(one => one.Key)
        );
    }

    [Theory]
    [InlineData("remote-values")]
    [InlineData("remote-values-online")]
    public void NoShippedValueIsLost(string file)
    {
        var values = World.Resources.Load<TextAsset>(file)!.Text;
        var keys = JsonTree.Parse(values).Members.Select(value => value.Name);
        // A shipped value under a key that nobody reads would have no effect, so a misspelt one
        // shows up here.
        Assert.DoesNotContain(keys, key => !RemoteConfig.IsKey(key));
    }

    private void Send(string values) =>
        File.WriteAllText(Path.Combine(World.Data.Path, "remote-values.json"), values);
}
