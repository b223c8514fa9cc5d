/*
 * Checks how client texts are formatted and what is used instead when a text, address or language
 * doesn't fit. Bad content gives the raw pattern, the key, the member's name, null or the default
 * platform rather than an exception. Texts that are looked up or reported by key go through Load
 * first; the other objects are used directly.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Config;

public class TextTests : ModelTest
{
    [Fact]
    public void BadTextShowsAsItIsAndIsReportedOnce()
    {
        var text = new ClientTextInfo { Text = "{0} of {1}" };
        // The key given here stands in for the missing brief text, and both warnings name it.
        Load(("greeting", text));

        Assert.Equal("3 of 5", text.GetTextFormat(3, 5));
        Assert.Equal("{0} of {1}", text.GetTextFormat(3));
        Assert.Equal("greeting", text.GetBriefFormat());
        // These two calls repeat failures from above, yet the log holds one warning for each.
        text.GetTextFormat(3);
        text.GetBriefFormat();
        Assert.Equal(["Placeholders don't fit: greeting \"{0} of {1}\"", "Missing text: greeting"],
            Device.Entries.Where(entry => entry.Type == LogMessageType.Warning).Select(entry => entry.Message));
    }

    /// <summary>
    /// The word before the bar is for exactly 1, also as 1f or inside color tags; 0, 1.5 and null
    /// take the one after it.
    /// </summary>
    [Theory]
    [InlineData(1, "1 dish")]
    [InlineData(0, "0 dishes")]
    [InlineData(1200, "1,200 dishes")]
    [InlineData(1f, "1 dish")]
    [InlineData(1.5f, "1.5 dishes")]
    [InlineData("<color=#FFA100FF>1</color>", "<color=#FFA100FF>1</color> dish")]
    [InlineData(null, " dishes")]
    public void TextsChooseTheirWordsByANumber(object? count, string text) =>
        Assert.Equal(text, new ClientTextInfo { Text = "{0} {0:dish|dishes}" }.GetTextFormat(count));

    [Fact]
    public void MembersOfEnumerationsHaveTextsOrTheirNames()
    {
        // The key is the full name of the enumeration, a dot and the member.
        Load(("Tavrik.Model.RareValue.Legend", new ClientTextInfo { Text = "legendary" }));

        Assert.Equal("legendary", ClientTextInfo.GetTextByEnumValue(RareValue.Legend));
        Assert.Equal("Epic", ClientTextInfo.GetTextByEnumValue(RareValue.Epic));
    }

    /// <summary>
    /// Only {0} has an argument, so {1} can't be filled and gives null, as the unclosed brace does.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/{0}.png", "https://example.org/cat.png")]
    [InlineData("https://example.org/{1}.png", null)]
    [InlineData("https://example.org/{", null)]
    [InlineData("", null)]
    public void MalformedAddressIsNone(string pattern, string? address) =>
        Assert.Equal(address, new SocialConfig { SocialShareNewCardUrlPatterns = [pattern] }.GetSocialShareNewCardUrl("cat", new Draws(0)));

    /// <summary>
    /// A code matches by its number or by its name in exact case, so "1" finds zh_tw but "ZH_TW"
    /// falls back to the general platform.
    /// </summary>
    [Theory]
    [InlineData("zh_tw", AdsPlatforms.IronSource)]
    [InlineData("1", AdsPlatforms.IronSource)]
    [InlineData("ZH_TW", AdsPlatforms.Custom)]
    [InlineData("", AdsPlatforms.Custom)]
    [InlineData("en_us", AdsPlatforms.None)]
    public void LanguageDecidesWhoBringsAdvertisements(string language, AdsPlatforms platform)
    {
        // The entry for en_us names no platform but still wins over Custom, so the result is None.
        var config = new SocialConfig
        {
            Platform = AdsPlatforms.Custom,
            LanguageAds = [new() { LanguageCode = LanguageCodes.zh_tw, Platform = AdsPlatforms.IronSource },
                new() { LanguageCode = LanguageCodes.en_us }],
        };
        Assert.Equal(platform, config.GetAdsPlatform(language));
    }
}
