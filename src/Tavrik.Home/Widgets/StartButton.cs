namespace Tavrik;

/// <summary>The button that starts a game. It shows how much vitality the game costs.</summary>
public sealed class StartButton() : VuzBehaviour(provideMe: false)
{
    SceneObject _cost = null!;
    Label _vitality = null!;
    int _price;
    bool _isOpen = true;

    public Button Button { get; private set; } = null!;

    public static StartButton Create(string id, Action onClick)
    {
        var start = Make<StartButton>();
        start.Button.Id(id, "NormalButton");
        start.Button.Clicked += onClick;
        return start;
    }

    /// <summary>Shows whether the player can pay the price. The price is hidden if the game is free.</summary>
    /// <param name="isOpen">Whether the player can play this game at all.</param>
    public void Show(int vitality, bool isOpen = true)
    {
        (_price, _isOpen) = (vitality, isOpen);
        _cost.Active = vitality > 0;
        _vitality.Text = $"{vitality}";
        ShowPayable();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The player may be waiting for enough vitality.
        Listeners += DataCache.CurrencyUpdated.AsVuzListener().Subscribe(_ => ShowPayable());
    }

    protected override void Build()
    {
        Button = Button("").Fill();
        _cost = Row(6, Image("Icons/Vitality", 42, 42), _vitality = Label("", 36, Palette.Paper).Outlined(4));
        Button.Content.With(Row(14, Label(ClientText.ButtonText_Start, 36, Palette.Paper).Outlined(4), _cost).Center());
        Frame(250, 78, null, Button);
    }

    void ShowPayable()
    {
        Button.ShowPayable(!(DataCache.Data?.Vitality < _price), _vitality);
        if (!_isOpen) Button.Grey = true;
    }
}
