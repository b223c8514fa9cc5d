/*
 * Builds a page with two scrolling lists: a horizontal row of twelve cards and a column of 200
 * guests. All rows are created up front, and the OffscreenCuller on the column deals with those
 * out of view. Each row is a Guest component that builds its own parts and handles its own button.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows a horizontal list, and a long one in which only the visible rows are active.</summary>
static class Lists
{
    static readonly string[] _pets = ["Cat", "Frog", "Panda", "Rabbit"];

    public static void Show()
    {
        var guests = Column(8);
        // Counting from 1 makes the first row "Frog 1"; the remainder wraps, so "Cat 4" follows
        // "Rabbit 3".
        for (var i = 1; i <= 200; i++)
            guests.With(Guest.Build(i, _pets[i % _pets.Length]));
        guests.Add<OffscreenCuller>();

        var cards = Row(10,
            [.. Enumerable.Range(0, 12).Select(i => Panel(100, 130, new("Ui/Card"), Image($"Pets/{_pets[i % 4]}", 84, 84).Center()))]);
        SamplePage.Show("Lists",
            Scroll(470, 130, cards, horizontal: true).Top(96),
            Scroll(440, 590, guests).Top(244));
    }

    /// <summary>A row of the long list.</summary>
    sealed class Guest : Component
    {
        Button _greet = null!;
        Image _head = null!;
        Label _name = null!;

        public static Guest Build(int number, string pet)
        {
            // Make has to come first: the fields are null until the other Build, without
            // parameters, has assigned them.
            var guest = Make<Guest>();
            guest._head.Key = $"Pets/{pet}";
            guest._name.Text = $"{pet} {number}";
            return guest;
        }

        protected override void Build() => Frame(430, 84, Skin.Row,
            _head = Image("Pets/Cat", 64, 64).Left(16),
            _name = Label(size: 24).Left(94),
            _greet = Button("Greet", Greet, Skin.Confirm, width: 110, height: 56).Right(14));

        void Greet()
        {
            _greet.Text = "Hello!";
            _head.Shake(5, 0.4f, vibrato: 15);
        }
    }
}
