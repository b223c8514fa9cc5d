namespace Tavrik;

/// <summary>The red badge with the number of things that the player can do on some pages. It is hidden if there are none.</summary>
public sealed class NumTipsComponent : VuzBehaviour
{
    readonly List<VuzProperty<int>> _counts = [];
    Label _number = null!;

    /// <summary>Creates a badge with the sum of these numbers, such as <c>Rexes.MainPageTodoCount</c>.</summary>
    public static NumTipsComponent Create(params ReadOnlySpan<VuzProperty<int>> counts)
    {
        var badge = Make<NumTipsComponent>();
        foreach (var count in counts)
        {
            badge._counts.Add(count);
            badge.Listeners += count.AsVuzListener().Subscribe(_ => badge.UpdateNumber());
        }
        badge.UpdateNumber();
        return badge;
    }

    public void UpdateNumber()
    {
        var sum = _counts.Sum(static count => count.Value);
        Active = sum > 0;
        _number.Text = $"{sum}";
    }

    protected override void Build() =>
        Frame(38, 38, null, Image("Ui/Badge").Fill(), _number = Label("", 22, Palette.Paper, width: 30, height: 30).Center(down: -1));

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.GameLoggedIn.AddActionListener(UpdateNumber);
    }
}
