namespace Tavrik;

/// <summary>The red badge with the number of things that the player can do on some pages. It is hidden if there are none.</summary>
public sealed class NumTipsComponent : VuzBehaviour
{
    readonly List<VuzProperty<int>> _counts = [];
    Label _number = null!;

    /// <summary>Creates a badge with the sum of these numbers, such as <see cref="Rexes.MainPageTodoCount"/>.</summary>
    public static NumTipsComponent Create(params ReadOnlySpan<VuzProperty<int>> counts)
    {
        var badge = Make<NumTipsComponent>();
        foreach (var count in counts)
        {
            badge._counts.Add(count);
            badge.Listeners += count.AsVuzListener().Subscribe(_ => badge.UpdateNumber());
        }
        badge.Listeners += Rexes.GameLoggedIn.AddActionListener(badge.UpdateNumber);
        badge.UpdateNumber();
        return badge;
    }

    public void UpdateNumber() => Show(_counts.Sum(static count => count.Value));

    /// <summary>Shows a number that has no property.</summary>
    public void Show(int number)
    {
        Active = number > 0;
        _number.Text = $"{number}";
    }

    protected override void Build() =>
        Frame(38, 38, null, Image("Ui/Badge").Fill(), _number = Label("", 22, Palette.Paper, width: 30, height: 30).Center(down: -1));
}
