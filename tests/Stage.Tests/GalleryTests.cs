/*
 * Loads each sample scene by name, clicks on its controls and checks the resulting picture. The
 * scenes run with the real picture index, found by walking up from the test's output folder, and a
 * picture that is asked for but absent fails the test.
 */
using Quorl.Gallery;
using Stage.Hosting;

namespace Stage.Tests;

/// <summary>Tests the gallery's scenes without a window.</summary>
public class GalleryTests
{
    public static TheoryData<string> Scenes => [.. SampleScenes.Names];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void ASceneRunsAndCanBePressedEverywhere(string name)
    {
        var missing = new List<string>();
        var theatre = TestTheatre.Start(new() { Pictures = PictureIndex.Scan(FindContent("art")) });
        theatre.Pictures.OnMissing = missing.Add;
        SampleScenes.AddTo(theatre);
        theatre.Scenes.Load(name);
        theatre.Run(1);
        foreach (var control in theatre.FindAll<Control>().Take(40))
            if (control.Exists()) theatre.ClickOn(control);
        theatre.Run(2);
        var quads = new QuadList();
        theatre.Draw(quads);
        Assert.True(quads.Count > 20);
        // One check covers eight corners, because a NaN or an infinity in any of them leaves the
        // sum not finite.
        foreach (var quad in quads.Quads)
            Assert.True(float.IsFinite((quad.A + quad.B + quad.C + quad.D + quad.TextureA + quad.TextureB + quad.TextureC + quad.TextureD)
                .Length()), $"{quad.Picture}");
        Assert.Empty(missing);
    }

    static string FindContent(string name)
    {
        // Goes from the output folder towards the root until a folder has the wanted one under
        // "content". Parent is null at the root, which ends the search.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", name)))
                return Path.Combine(folder.FullName, "content", name);
        throw new DirectoryNotFoundException(name);
    }
}
