/*
 * Saves values to the preferences and loads them again, then replaces the stored text by hand to
 * see what loading makes of it. Both ways use the key SaveData.PrefsKey.
 */
using Stage;
using Tavrik.Protocol;

namespace Tavrik.Tests.Boot;

public class SaveDataTests : StageTest
{
    /// <summary>
    /// The object is dropped, so only what its constructor sets up matters to the tests.
    /// </summary>
    public SaveDataTests() => _ = new ProtocolFormatter();

    [Fact]
    public void ValuesComeBackAsTheyWere()
    {
        // The values are awkward for XML: angle brackets, quotes, an ampersand, and a control
        // character that XML 1.0 can't hold even when escaped. A null comes back as a missing key.
        var saved = new SaveData
        {
            ["level"] = new StartLevel { LevelKey = "<Level_1_01>" }, ["count"] = 3, ["name"] = "小鱼 & \"Mo\"", ["gone"] = null, ["letter"] = '\x1',
        };
        saved.SavePrefs();
        var read = SaveData.LoadPrefs(SaveData.PrefsKey);
        Assert.Equal("<Level_1_01>", read.GetValue<StartLevel>("level").LevelKey);
        Assert.Equal((3, "小鱼 & \"Mo\"", '\x1'), (read["count"], read["name"], read["letter"]));
        Assert.False(read.HasKey("gone"));
    }

    /// <summary>Somebody could edit the stored text. Even then, it must not create any objects except records.</summary>
    [Theory]
    [InlineData("""{"@type":"System.IO.FileInfo","fileName":"/etc/passwd"}""")]
    [InlineData("""{"@type":"Tavrik.DoorComponent"}""")]
    [InlineData("{")]
    public void OnlyRecordsAreRead(string value)
    {
        var text = new System.Xml.Linq.XElement("SaveData", new System.Xml.Linq.XElement("serializedData", new System.Xml.Linq.XElement(
            "DataContainer", new System.Xml.Linq.XElement("key", "level"), new System.Xml.Linq.XElement("value", value))));
        Theatre.Preferences.Set(SaveData.PrefsKey, text.ToString());
        // A refused value reads as null and doesn't make loading fail.
        Assert.Null(SaveData.LoadPrefs(SaveData.PrefsKey)["level"]);
    }
}
