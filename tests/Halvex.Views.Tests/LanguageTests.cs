/*
 * Checks how the language is chosen and kept, how images and texts follow it, and how scripts
 * reach stage types and objects by name. The first test builds its own theatre, because the
 * language of the system is part of the platform that a theatre is made with. The others use the
 * theatre of the base class.
 */
using Halvex.Extensions.Engine;
using Stage.Hosting;

namespace Halvex.Views.Tests;

public class LanguageTests : ViewTest
{
    /// <summary>
    /// The script of a tag outweighs its region, so "zh-Hans-HK" gives zh_cn. A stored choice beats
    /// the system, but one that names no language is passed over.
    /// </summary>
    [Theory]
    [InlineData("zh", null, "zh_cn")]
    [InlineData("zh-CN", "", "zh_cn")]
    [InlineData("zh-Hans-HK", null, "zh_cn")]
    [InlineData("zh-Hant", null, "zh_tw")]
    [InlineData("zh_TW", null, "zh_tw")]
    [InlineData("fr", null, "en_us")]
    [InlineData("fr", "jp", "jp")]
    [InlineData("zh", "../../secrets", "zh_cn")]
    public void ChoiceCountsThenTheSystem(string system, string? stored, string language)
    {
        var theatre = new Theatre(new() { Platform = new MemoryPlatform { Language = system } });
        // Stored before Language is first read, because that read makes the choice. Afterwards the
        // preferences hold the result, even if nothing was stored.
        if (stored != null) theatre.Preferences.Set("Language", stored);
        Assert.Equal(language, LocalizationManager.Language);
        Assert.Equal(language, theatre.Preferences.GetText("Language"));
    }

    [Fact]
    public void DrawingsFollowTheLanguage()
    {
        LocalizationManager.Language = "zh_tw";
        foreach (var key in new[] { "Chinese", "English", "Latest" }) Theatre.Pictures.Add(new(key, new(10, 10)));
        var image = Image("English");
        // Two entries fit zh_tw, the first through its list of codes with extra spaces. The later
        // one wins.
        image.Object.Add(new LocalizedImage
        {
            Sprites = [new(" zh_cn  zh_tw ", "Chinese"), new("en_us", "English"), new("zh_tw", "Latest")],
        });
        var (logo, text) = (Image("Chinese"), Label("Night market"));
        // The image is only for zh_cn, so under zh_tw the text takes its place.
        new SceneObject().Add(new LocalizedImageTextSwitch { ImageLanguageCodes = "zh_cn", Image = logo, Text = text });
        Theatre.Step();
        Assert.Equal("Latest", image.Key);
        Assert.Equal((false, true), (logo.Active, text.Active));
    }

    [Fact]
    public void ScriptsKnowTheStageByName()
    {
        _ = new EnginePlatformFormatter();
        // A second formatter must not fail on types that the first has already made known.
        _ = new EnginePlatformFormatter();
        Assert.Equal(typeof(Button), ObjectType.GetTypeInfo("Stage.Button")!.Type);
        Assert.Equal(typeof(TooltipTrigger), ObjectType.GetTypeInfo("TooltipTrigger")!.Type);
        var button = Button("Me");
        Assert.Same(button.Object, EnginePlatform.GetMyGameObject(Argument("MyObject", button)));
        var copy = EnginePlatform.Instantiate(null, button.Object);
        // The copy brings the label with its text, but no Button can be got from it.
        Assert.Equal(("Me", null), (copy.FindAll<Label>().Single().Text, copy.Get<Button>()));

        static FunctionContext Argument(string name, object value)
        {
            var context = new FunctionContext();
            context.SetArgument(name, value);
            return context;
        }
    }
}
