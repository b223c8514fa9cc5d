/*
 * Checks that each tutorial character has a picture name of its own, that an SVG file exists for
 * it, and that the file name leads back to the same character.
 */
using Tavrik.Functions;

namespace Tavrik.Tests.Config;

public class SpeakerTests
{
    [Fact]
    public void EverySpeakerHasADrawingOfTheirOwn()
    {
        var speakers = Enum.GetValues<TutorialCharacterTypes>();

        var pictures = speakers.Select(Speakers.GetPicture).ToList();

        Assert.Distinct(pictures);
        Assert.All(pictures, static picture => Assert.True(File.Exists(Content.Folder("content/art") + $"/{picture}.svg"), picture));
        Assert.Equal(speakers, pictures.Select(static picture => Speakers.Find(Path.GetFileName(picture))!.Value));
    }
}
