namespace Tavrik;

/// <summary>The button that starts a game. It shows how much vitality the game costs.</summary>
public sealed class StartButton : Component
{
    SceneObject _cost = null!;
    Label _vitality = null!;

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
        _cost.Active = vitality > 0;
        _vitality.Text = $"{vitality}";
        Button.ShowPayable(!(DataCache.Data?.Vitality < vitality), _vitality);
        if (!isOpen) Button.Grey = true;
    }

    protected override void Build()
    {
        Button = Button("").Fill();
        _cost = Row(6, Image("Icons/Vitality", 42, 42), _vitality = Label("", 36, Palette.Paper).Outlined(4));
        Button.Content.With(Row(14, Label(ClientText.ButtonText_Start, 36, Palette.Paper).Outlined(4), _cost).Center());
        Frame(250, 78, null, Button);
    }
}
