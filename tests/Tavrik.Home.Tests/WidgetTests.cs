/*
 * Tests a row of pages that is dragged sideways and a camera that adapts to the shape of the
 * window, both against positions worked out by hand.
 */
using System.Numerics;
using Stage;
using Stage.Hosting;
using static Stage.Widgets;

namespace Tavrik.Tests;

public class WidgetTests : StageTest
{
    /// <param name="drags">The drags as x and y, and the number of the page that is then shown.</param>
    [Theory]
    [InlineData("-4,0:0 4,0:0")]
    [InlineData("-6,0:1 -4,0:1 4,0:1 6,0:0 6,0:0")]
    [InlineData("-6,2:1 -9,0:2 -6,0:2 9,0:1")]
    [InlineData("-3,7:0 -0.1,0:0")]
    public void PagesFollowSidewaysDragsAndSnapIntoPlace(string drags)
    {
        var row = Fill(Color.White, 60, 5).Set(static image => image.CatchesPointer = true).Object;
        // Three pages of width 10 lie side by side, so page 2 is shown when the row is at -20.
        List<UIDragTargetComponent> pages = [.. Enumerable.Range(0, 3)
            .Select(page => new SceneObject("Page").Add(new UIDragTargetComponent { TargetX = -10 * page, TargetWidth = 10 }))];
        Box(60, 5, row).Add(new UIDragComponent { MainObject = row, LeftRightObject = pages, BeginTarget = pages[0], PosOffSet = 0.5f });
        Theatre.Step();
        foreach (var drag in drags.Split(' '))
        {
            var parts = drag.Split(',', ':').Select(float.Parse).ToArray();
            var (way, start) = (new Vector2(parts[0], parts[1]), row.X);
            Theatre.PressAt(default);
            Theatre.MoveTo(way);
            Theatre.Step(30);
            // While held, the row follows only if the sideways part is larger than both 0.5 and
            // the vertical part. So -6,2 moves it by -6, but -3,7 and -0.1,0 leave it in place.
            Assert.Equal(start + (Math.Abs(way.X) > Math.Max(0.5f, Math.Abs(way.Y)) ? way.X : 0), row.X, 0.01f);
            Theatre.ReleaseAt(way);
            Theatre.Step(60);
            // After the release the nearest page wins: -6 is closer to -10 than to 0, -4 is not.
            // Beyond the last page the row returns to it.
            Assert.Equal(-10 * parts[2], row.X, 0.01f);
        }
    }

    /// <summary>
    /// In the tall window the view takes 0.692 of the height with 0.154 above and below.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, true, 1.05f, 0, 1)]
    [InlineData(1080, 2340, true, 1.05f, 0.154f, 0.692f)]
    [InlineData(1080, 2340, false, 1, 0, 1)]
    public void TheCameraFitsTheWindow(int width, int height, bool landscape, float zoom, float top, float share)
    {
        Theatre.Camera.Resize(width, height);
        var scale = Theatre.Camera.Scale;
        var fit = new SceneObject("Fit").Add(new AspectFitComponent { LandscapeModeOnly = landscape });
        Assert.Equal((zoom, top, share),
            (Theatre.Camera.Zoom, MathF.Round(Theatre.Camera.Viewport.Y, 3), MathF.Round(Theatre.Camera.Viewport.Height, 3)));
        // A point must survive the way to the screen and back, also with a reduced viewport.
        Assert.Equal(0, Vector2.Distance(new(3, -2), Theatre.Camera.ToWorld(Theatre.Camera.ToScreen(new(3, -2)))), 0.001f);

        // The next scene has the usual view.
        fit.Object.Destroy();
        Assert.Equal(scale, Theatre.Camera.Scale);
    }
}
