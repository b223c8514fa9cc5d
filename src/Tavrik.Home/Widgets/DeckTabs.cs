namespace Tavrik;

/// <summary>The tabs with which the player chooses a deck.</summary>
public sealed class DeckTabs : Component
{
    static readonly Skin _here = new("Ui/TabOn") { Text = new(26, Palette.Ink), Sound = "UI_Toggle" };
    static readonly Skin _other = new("Ui/TabOff") { Text = new(26, Palette.Paper), Sound = "UI_Toggle" };

    public event Action<CardDeckTypes>? Chosen;

    /// <summary>A tab for each deck, including those that aren't unlocked.</summary>
    public IReadOnlyList<Button> Tabs { get; private set; } = [];

    /// <param name="screen">The beginning of the tabs' ids, by which lessons find them, such as "CardPage" for "CardPage_DeckB".</param>
    public static DeckTabs Create(string screen)
    {
        var tabs = Make<DeckTabs>();
        foreach (var (deck, tab) in tabs.Tabs.Index()) tab.Id($"{screen}_Deck{(CardDeckTypes)deck}", "NormalButton");
        return tabs;
    }

    public void Show(CardDeckTypes chosen)
    {
        var level = DataCache.Data?.CharacterLevel ?? 1;
        var count = PlayerConfig.Default?.GetCharLevelConfigMinMax(level)?.CardDeckCount ?? 1;
        foreach (var (deck, tab) in Tabs.Index())
        {
            tab.Active = deck < count;
            tab.Skin = deck == (int)chosen ? _here : _other;
        }
    }

    protected override void Build()
    {
        Tabs = [.. Enum.GetValues<CardDeckTypes>().Select(deck => Button($"{deck}", () => Chosen?.Invoke(deck), _other, 70, 44))];
        var row = Row(10);
        foreach (var tab in Tabs) row.With(tab);
        Frame(390, 44, null, row.Left());
    }
}
