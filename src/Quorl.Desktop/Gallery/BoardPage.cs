/*
 * Builds a page that looks like a running game but has no rules behind it. Show lays out the
 * decorations, then the cells, then one image for each letter of the rows, and keeps these images
 * in an array. A repeated call of PopRun picks three of them at random, shrinks them and reuses
 * the same images for new food. Drop brings in both the first pieces and the replacements.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>
/// A mock-up of a game in progress: pieces drop in, runs of three pop and are replaced, pets wait for their turn.
/// </summary>
static class BoardPage
{
    const int Cells = 8;
    const float CellSize = 50;

    // Each letter is a piece (see NameOf). Stoves and locks are listed below.
    static readonly string[] _rows =
    [
        "TSCPMTFC",
        "FPMSTCPS",
        "CTRFPMST",
        "PMSTCFDP",
        "SFTMPSCF",
        "MCOOFTMS",
        "TPSCMPGC",
        "FCPFSTPM",
    ];

    /// <summary>
    /// Columns and rows count from 0 at the first letter of the first row.
    /// </summary>
    static readonly (int Column, int Row)[] _stoves = [(3, 4), (4, 4), (3, 7), (4, 7)];
    static readonly (int Column, int Row)[] _locks = [(1, 3), (5, 3)];
    /// <summary>
    /// NameOf finds a food by its first letter, so the initials must differ from each other and
    /// from R, D, O and G.
    /// </summary>
    static readonly string[] _foods = ["Tomato", "Shrimp", "Corn", "Pepper", "Mushroom", "Fish"];

    static readonly ParticleStyle _crumbs = new("Effects/Spark", "Effects/Star")
    {
        Life = (0.3f, 0.6f), Speed = (1.5f, 4), Drag = 0.05f, Size = (0.12f, 0.35f), Growth = 0.1f, Spin = (-200, 200),
        EndColor = Color.Transparent,
    };

    public static void Show()
    {
        SamplePage.Night();
        var page = Page("PageBoard", 1,
            Image("Effects/Glow", 240, 220).At(310, -40),
            IconButton("Ui/ButtonPause", () => Theatre.Current.Scenes.Load(SampleScenes.Entrance)).At(15, 15),
            Goals().At(78, 12),
            Steps().At(372, -4),
            Image("Board/Frame").At(30, 144),
            Pet("Cat", 1).At(14, 592), Pet("Panda", 0.45f).At(14, 744), Pet("Frog", 0.7f).At(386, 592), Pet("Rabbit", 0.25f).At(386, 744),
            Stick().At(155, 560),
            Combo().At(241, 611),
            IconButton("Ui/ButtonUndo").At(281, 778).Sized(70, 70));

        var board = Box(Cells * CellSize, Cells * CellSize).At(50, 164);
        page.With(board);
        var pieces = new Image[Cells, Cells];
        // All cells and stoves are added in a pass of their own before the first piece, so that no
        // later cell comes between pieces that cross their neighbours' places while dropping.
        for (var row = 0; row < Cells; row++)
            for (var column = 0; column < Cells; column++)
            {
                board.With(Image("Board/Cell").At(column * CellSize, row * CellSize));
                if (_stoves.Contains((column, row))) board.With(Image("Pieces/Stove").At(column * CellSize, row * CellSize));
            }
        for (var row = 0; row < Cells; row++)
            for (var column = 0; column < Cells; column++)
            {
                // The array is indexed by column first, the text rows by row first.
                var piece = pieces[column, row] = Image("Pieces/" + NameOf(_rows[row][column])).At(column * CellSize, row * CellSize);
                board.With(piece);
                // Lower rows start earlier and from less high, and each row fills from left to
                // right. The first piece of row 7 moves 72 units after 0.02 s, the last one of row
                // 0 moves 156 units after 0.37 s.
                Drop(piece, 60 + (Cells - row) * 12, (Cells - row) * 0.02f + column * 0.03f);
                if (_locks.Contains((column, row))) piece.Object.With(Image("Pieces/Lock").Fill());
            }
        // The interval must be longer than one round, or a piece could be picked again while it
        // still moves. The third piece starts after 0.16 s, shrinks until 0.36 s and has landed at
        // 0.76 s.
        page.Every(1.6f, () => PopRun(pieces));
    }

    /// <summary>
    /// Letters without a case of their own stand for foods, such as P for Pepper. A letter that
    /// fits no food throws an exception.
    /// </summary>
    static string NameOf(char letter) => letter switch
    {
        'R' => "Rainbow",
        'D' => "DishLine",
        'O' => "Stone",
        'G' => "Garbage",
        _ => _foods.First(f => f[0] == letter),
    };

    /// <summary>Lets three neighbouring pieces burst and new food fall into their places.</summary>
    static void PopRun(Image[,] pieces)
    {
        var random = pieces[0, 0].Object.Theatre.Random;
        // Only rows 0 to 2 are used, which have no stoves, locks or stones. The first column is at
        // most 5, so that the third piece is still in column 7.
        var (row, first) = (random.Next(3), random.Next(Cells - 2));
        for (var i = 0; i < 3; i++)
        {
            var piece = pieces[first + i, row];
            piece.After(i * 0.08f, () =>
            {
                piece.Object.Theatre.Sounds.Play("Game_Pop1");
                // The crumbs are an object of their own rather than a child of the piece, so they
                // don't shrink with it.
                new SceneObject("Crumbs") { Position = piece.Object.WorldPosition }
                    .Add(new Emitter(_crumbs) { IsDestroyedWhenDone = true, Order = 2 }).Burst(12);
                piece.ScaleTo(1.35f, 0.08f).Then(() => piece.ScaleTo(0, 0.12f, Ease.InQuad).Then(() =>
                {
                    // The picture changes while the scale is 0, so the swap can't be seen.
                    piece.Key = "Pieces/" + _foods[random.Next(_foods.Length)];
                    Drop(piece, 70, 0.1f);
                }));
            });
        }
    }

    static void Drop(Image piece, float height, float delay)
    {
        // A replaced piece arrives here with scale 0. It stays transparent until the delay is
        // over.
        piece.Object.Scale = Vector2.One;
        piece.Object.Alpha = 0;
        piece.FadeTo(1, 0.1f).Delay(delay);
        // The offset is added at once and taken back by the animation, so the piece ends exactly
        // where it was placed.
        piece.Object.Y += height;
        piece.MoveBy(0, -height, 0.3f, Ease.OutBack).Delay(delay);
    }

    static SceneObject Goals() => Panel(280, 118, new Skin("Ui/GoalPanel"),
        Goal("Tomato", 12).At(12, 12), Goal("Shrimp", 8).At(100, 12), Goal("Stone", 2).At(188, 12));

    static SceneObject Goal(string piece, int count)
    {
        var number = Label("0", 27).Bottom(-33);
        // Counts up from 0; the format rounds the values in between to whole numbers.
        number.Animate(0, count, 0.7f, v => number.Text = $"{v:0}");
        return Box(80, 62, Image("Ui/GoalSlot").Fill(), Image("Pieces/" + piece, 58, 58).Center(), number);
    }

    static SceneObject Steps()
    {
        var lantern = Box(115, 144, Image("Home/Lantern").Fill(), Label("24", 46).Outlined().Center(down: -13),
            Label("Steps", 22).Outlined().Center(down: 21));
        lantern.Pivot = new(0.5f, 1);
        // Turning by 5 from here ends at 2.5, so the lantern swings equally far to both sides.
        lantern.Rotation = -2.5f;
        lantern.RotateBy(5, 1.8f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return lantern;
    }

    static SceneObject Pet(string name, float energy)
    {
        // Of the four pets on the page, only the cat reaches 1 and gets the glow and the pulsing
        // card.
        var isReady = energy >= 1;
        var bar = Image(isReady ? "Ui/EnergyFillFull" : "Ui/EnergyFill").At(11, 108);
        bar.Animate(0, energy, 0.8f, v => bar.Amount = v).Delay(0.3f);
        var card = Box(100, 130, Image("Ui/Card"), bar, Image("Pets/" + name));
        if (!isReady) return card;

        var glow = Image("Effects/Glow", 180, 192).Center(down: 7);
        // As large as the plain card, so callers can place both kinds in the same way.
        var place = Box(100, 130, glow, Image("Ui/CardReady").At(-6, 10), card);
        glow.AlphaTo(0.5f, 0.7f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        place.ScaleTo(1.04f, 0.7f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return place;
    }

    static SceneObject Stick() => Box(140, 330,
        Image("Effects/Glow", 140, 260).At(0, 0), Image("Board/Stick").At(50, 30),
        Image("Pieces/Shrimp").At(45, 64), Image("Pieces/Shrimp").At(45, 110), Image("Pieces/Corn").At(45, 156));

    static SceneObject Combo()
    {
        var times = Label("x4", 50).Outlined();
        times.Color = Color.Rgb(0xFFE45A);
        var combo = Box(146, 126, Image("Effects/ComboBurst"), times.Center(down: -8), Label("Combo", 24).Outlined().Center(down: 26));
        combo.Scale = default;
        combo.Rotation = 8;
        // The pulse starts only after the burst has grown, because both animations change the
        // scale.
        combo.ScaleTo(0.94f, 0.35f, Ease.OutBack).Delay(0.5f).Then(() => combo.Pulse(0.06f, 1.2f).Loop());
        return combo;
    }
}
