/*
 * Checks when the forecast of an automatic player includes a tap on a bomb, by planning up to
 * three taps on a board drawn as text.
 */
using Tavrik.Game;
using Tavrik.Simulation;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Play;

/// <summary>Automatic players plan taps on bombs.</summary>
public class BombTapTests
{
    /// <summary>
    /// Column 3 and row 1, both counted from zero, which is where B stands in both pictures.
    /// </summary>
    static readonly Int2 _bomb = new(3, 1);

    [Fact]
    public void ABombBesideTargetsIsTheLastTap()
    {
        var taps = Plan("""
            T . W W W
            T . W B W
            T . W W W
            """);
        // The plan ends with the bomb although a third tap would be allowed.
        Assert.Equal([new(0, 0), _bomb], taps);
    }

    [Fact]
    public void ABombBesideFoodWaitsForTargets() => Assert.DoesNotContain(_bomb, Plan("""
        T . C P S
        T . P B C
        T . S C P
        """));

    static Int2[] Plan(string picture)
    {
        _ = new TextBoard(picture);
        return new MoveForecast(TextBoard.Model).Think(taps: 3, sequences: 16, static () => false)!.Taps;
    }
}
