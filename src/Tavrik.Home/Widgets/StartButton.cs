namespace Tavrik;

/// <summary>The button that starts a game. It shows how much vitality the game costs.</summary>
public sealed class StartButton : Component
{
    static readonly Color _missing = Color.Rgb(0xFFB3A0);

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

    /// <summary>Shows the price. It is red if the player doesn't have enough, and hidden if the game is free.</summary>
    public void Show(int vitality)
    {
        _cost.Active = vitality > 0;
        _vitality.Text = $"{vitality}";
        _vitality.Color = DataCache.Data?.Vitality < vitality ? _missing : Palette.Paper;
    }

    protected override void Build()
    {
        Button = Button("").Fill();
        _cost = Row(6, Image("Icons/Vitality", 42, 42), _vitality = Label("", 36, Palette.Paper).Outlined(4));
        Button.Content.With(Row(14, Label(ClientText.ButtonText_Start, 36, Palette.Paper).Outlined(4), _cost).Center());
        Frame(250, 78, null, Button);
    }
}
