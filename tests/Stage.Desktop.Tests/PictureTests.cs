/*
 * Tests rendering at three levels: a whole scene that the program saves as a photo, the reading of
 * single SVG files, and the memory behind a Bitmap. The scene test runs the program on the shared
 * virtual screen and compares pixels through ShouldBe, while the other two call the classes
 * directly.
 */
using SkiaSharp;

namespace Stage.Desktop.Tests;

/// <summary>Tests the picture in the window by the colours of a few pixels, and the reading of drawings.</summary>
public class PictureTests(VirtualScreen screen) : IClassFixture<VirtualScreen>
{
    [Fact]
    public async Task APageFillsTheMiddleAndItsBackgroundFadesBesideIt()
    {
        var file = Path.GetTempFileName();
        using var program = new RunningProgram(screen, "--scene", "main", "--size", "2400x1780", "--photo", file);
        // The photo is read only after the program has ended, so the file is complete.
        Assert.Equal(0, await program.Ends());

        using var picture = SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((2400, 1780), (picture.Width, picture.Height));
        // At a height of 1780, a page of 540 x 960 is about 1001 wide and begins near x = 700. The
        // points at 600 and 100 therefore lie beside it.
        ShouldBe(0xF04A30, picture.GetPixel(700 + 860, 290));
        ShouldBe(0xFFF3DC, picture.GetPixel(700 + 60, 1120));
        ShouldBe(0x472649, picture.GetPixel(600, 1250));
        ShouldBe(0x2A1B3D, picture.GetPixel(100, 1777));
    }

    [Theory]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="5" height="5"/></svg>""", true)]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="5" """, false)]
    [InlineData("nothing like it", false)]
    [InlineData("", false)]
    public void WhatIsNoDrawingIsNoneAndBreaksNothing(string text, bool isDrawing)
    {
        var folder = Directory.CreateTempSubdirectory("drawings").FullName;
        File.WriteAllText(Path.Combine(folder, "a.svg"), text);
        // The scan lists the file whatever it contains; only Read finds out that it is no drawing
        // and returns null.
        Assert.Single(PictureIndex.Scan(folder).All);
        Assert.Equal(isDrawing, Drawing.Read(Path.Combine(folder, "a.svg")) != null);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Bitmaps use the memory of earlier ones, which still contains their pixels.</summary>
    [Fact]
    public void ABitmapShowsNothingOfTheOneBefore()
    {
        // The same size as the next one, so that its memory, full of red, can be used again.
        using (new Bitmap(9, 9, static canvas => canvas.Clear(SKColors.Red))) { }
        using var empty = new Bitmap(9, 9, static _ => { });
        // Only the first ByteCount values belong to this bitmap.
        Assert.All(empty.Pixels.Take(empty.ByteCount), static value => Assert.Equal(0, value));
    }

    static void ShouldBe(uint rgb, SKColor color)
    {
        // Adds full opacity. The differences of the three colours are summed, so 5 + 4 + 2 passes
        // and 4 + 4 + 4 fails.
        var expected = new SKColor(rgb | 0xFF000000);
        Assert.True(Math.Abs(expected.Red - color.Red) + Math.Abs(expected.Green - color.Green) + Math.Abs(expected.Blue - color.Blue) < 12,
            $"Expected {expected}, found {color}");
    }
}
