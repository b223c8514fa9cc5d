namespace Tavrik;

/// <summary>The portrait of a person on the map. Marks show whether there are quests or rewards.</summary>
public sealed class Gui_NpcIconBehavior() : ViewBehaviour(provideMe: false)
{
    public const float Width = 80, Height = 88;

    // The distance of the marks from the centre.
    const float MarkX = 28, MarkY = -24;

    Button _portrait = null!;
    Image _light = null!, _numTipsBack = null!, _questIcon = null!;
    Label _numTipsText = null!;
    SceneObject _numTips = null!, _newIcon = null!;
    QuestLightEffect _questLight = null!;

    public event Action? NpcButtonClicked;

    public string? NpcId { get; private set; }

    /// <param name="bind">Whether the portrait gets the id with which lessons point at it.</param>
    public void UpdateNpcIcon(string? name, bool bind)
    {
        NpcId = name;
        _portrait.Skin = new("Npcs/" + name) { Sound = Skin.Button.Sound };
        if (bind && name != null) _portrait.Id(name.Replace('.', '_'), "NormalButton");
    }

    public void SetNewIconVisible(bool visible) => _newIcon.Active = visible;

    public void HideMarks()
    {
        _numTips.Active = _questIcon.Active = _newIcon.Active = false;
        _questLight.SetLightEnable(false);
    }

    /// <param name="important">Whether the number is about rewards that the player can claim.</param>
    public void UpdateNumTips(int count, bool important)
    {
        _numTips.Active = true;
        PlaceNumTips();
        _numTipsBack.Key = important ? "Ui/Badge" : "Ui/BadgeQuiet";
        _numTipsText.Text = count.ToString();
    }

    public void ShowMainQuest()
    {
        ShowQuest("Icons/Quest");
        _questLight.SetLightEnable(true);
    }

    public void ShowSideQuest(SiteInfo site)
    {
        ShowQuest(CardPictures.OfFood(site.FavFood));
        _questLight.SetLightEnable(false);
    }

    /// <summary>Lets rings of light spread from the portrait.</summary>
    public void HighlightEffect()
    {
        _light.Active = true;
        EffectHelper.WaveEffect(_light, Object, 3, 5, 1, 0.2f);
        _light.Active = false;
        Rexes.PlaySound.Invoke(Sounds.UI_QuestComplete);
    }

    /// <summary>Shows the same person and marks as another portrait.</summary>
    public void ClonePropertyFrom(Gui_NpcIconBehavior other)
    {
        if (string.IsNullOrEmpty(other.NpcId)) Logs.LogError("NpcId is empty : " + other.Object.Name);
        UpdateNpcIcon(other.NpcId, bind: false);
        (_newIcon.Active, _numTips.Active, _questIcon.Active) = (other._newIcon.Active, other._numTips.Active, other._questIcon.Active);
        (_numTipsBack.Key, _questIcon.Key) = (other._numTipsBack.Key, other._questIcon.Key);
        _numTipsText.Text = other._numTipsText.Text;
        PlaceNumTips();
        if (_questLight.LightEnabled != other._questLight.LightEnabled)
            _questLight.SetLightEnable(other._questLight.LightEnabled);
    }

    // The number leaves its corner to the mark of a quest.
    void PlaceNumTips() => _numTips.Center(_questIcon.Active ? -MarkX : MarkX, MarkY);

    void ShowQuest(string icon)
    {
        _numTips.Active = false;
        _questIcon.Active = true;
        _questIcon.Key = icon;
    }

    protected override void Build()
    {
        var light = Image("Effects/Light", 46, 46).Center(MarkX, MarkY);
        _questLight = light.Object.Add(new QuestLightEffect());
        Frame(Width, Height, null,
            _light = Image("Effects/Ring", 60, 60).Center(down: 6).Hidden(),
            _portrait = IconButton("Npcs/Npc_Mei", () => NpcButtonClicked?.Invoke()).Fill(),
            light, _questIcon = Image("Icons/Quest", 36, 36).Center(MarkX, MarkY),
            _numTips = Box(56, 60, _numTipsBack = Image("Ui/Badge").Fill(),
                _numTipsText = Label("", 34, Palette.Paper, 46, 44).Center(down: -2))
                .Center(MarkX, MarkY),
            _newIcon = Box(56, 32, Image("Ui/BadgeNew").Fill(),
                Label(ClientText.New, 17, width: 48, height: 22).Outlined(2).Center(down: -2))
                .Center(down: 38));
        // The badge is built larger and then scaled down. At the small size, it would lose its round corners.
        _numTips.Scale = new(0.66f);
        HideMarks();
    }
}
