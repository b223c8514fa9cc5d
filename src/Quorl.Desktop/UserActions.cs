/*
 * Turns options such as --click X,Y@SECONDS into simulated pointer, key and text input for a
 * screenshot. Plan parses the values at once but only registers callbacks with photo.At, which
 * receive the theatre when they run. Pointer callbacks convert page units with ToScreen at that
 * moment, so they use the camera as it is then.
 */
using Stage;
using Stage.Desktop;

namespace Quorl.Desktop;

/// <summary>User input to simulate before a screenshot.</summary>
static class UserActions
{
    /// <summary>
    /// At 60 steps a second, 30 moves take the half second that the help states.
    /// </summary>
    const int DragSteps = 30;

    /// <summary>Adds the input that an option describes. Returns false if the option is unknown.</summary>
    public static bool Plan(ScreenshotOptions photo, string option, string what, float seconds)
    {
        switch (option)
        {
            case "--click":
                var place = Options.Numbers(what, ',', 2);
                photo.At(seconds, t => Press(t, new(place[0], place[1])));
                photo.At(seconds, t => Release(t, new(place[0], place[1])));
                return true;
            case "--drag":
                var way = Options.Numbers(what, ',', 4);
                var (from, to) = (new Vector2(way[0], way[1]), new Vector2(way[2], way[3]));
                photo.At(seconds, t => Press(t, from));
                for (var i = 1; i <= DragSteps; i++)
                {
                    // Without the cast, integer division would give 0 until the last step. From X
                    // 100 to 400, step 15 gives 250.
                    var passed = Vector2.Lerp(from, to, (float)i / DragSteps);
                    photo.At(seconds + i * Theatre.StepTime, t => Move(t, passed));
                }
                // One step after the last move, which has already reached the end.
                photo.At(seconds + (DragSteps + 1) * Theatre.StepTime, t => Release(t, to));
                return true;
            case "--key":
                // The exception makes Options.Parse return this option's usage line as the
                // complaint.
                if (!Enum.TryParse<Key>(what, ignoreCase: true, out var key)) throw new FormatException();
                photo.At(seconds, t => t.Input.KeyPressed(key));
                photo.At(seconds + Theatre.StepTime, t => t.Input.KeyReleased(key));
                return true;
            case "--type":
                photo.At(seconds, t => t.Input.Typed(what));
                return true;
            default:
                return false;
        }
    }

    static void Press(Theatre theatre, Vector2 page)
    {
        // The pointer has to be at the place before the press arrives there.
        Move(theatre, page);
        var place = ToScreen(theatre, page);
        theatre.Input.PointerPressed(place.X, place.Y);
    }

    static void Release(Theatre theatre, Vector2 page)
    {
        var place = ToScreen(theatre, page);
        theatre.Input.PointerReleased(place.X, place.Y);
    }

    static void Move(Theatre theatre, Vector2 page)
    {
        var place = ToScreen(theatre, page);
        theatre.Input.PointerMoved(place.X, place.Y);
    }

    // A page's origin is its upper left corner, the world's is its middle.
    static Vector2 ToScreen(Theatre theatre, Vector2 page) => theatre.Camera.ToScreen(
        new(Camera.View.Left + page.X / Camera.UnitsPerCell, Camera.View.Top - page.Y / Camera.UnitsPerCell));
}
