/*
 * A window about one island, opened with its data and a callback for claiming. Open and Refresh
 * both end in ShowBattleInfo, which fills in all parts from a single record. When the islands
 * change, Refresh looks up the current record by its id and closes the window if there is none.
 * The rules for claiming and attacking depend on the server time, so they are checked through Can
 * both for display and again when the button is pressed.
 */
namespace Tavrik;

/// <summary>Shows a treasure island with the opponent, the possible reward, and a button to attack or claim it.</summary>
public sealed class ResourceIslandWindowComponent() : PopUpWindow<ResourceIslandVo>(WindowLayers.Normal)
{
    /// <summary>
    /// The order here is the order of the icons in the reward grid. A currency that isn't listed
    /// isn't shown.
    /// </summary>
    static readonly CurrencyTypes[] _currencies =
    [
        CurrencyTypes.Gold, CurrencyTypes.Ring, CurrencyTypes.Experience, CurrencyTypes.Diamond, CurrencyTypes.Wasabi,
        CurrencyTypes.Ketchup,
        CurrencyTypes.Beer, CurrencyTypes.Sala, CurrencyTypes.SoySauce, CurrencyTypes.Jam,
    ];

    ResourceIslandBattleData? _data;
    Action? _claim;
    PlayerPortrait _portrait = null!;
    Label _playerName = null!, _towers = null!, _score = null!, _state = null!;
    SceneObject _opponent = null!, _reward = null!;
    Button _action = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Somebody can take the island while the window is open, and later it disappears.
        Listeners += DataCache.ResourceIslandUpdated.AsVuzListener().Subscribe(_ =>
        {
            // The subscription outlives a closed window, so updates are ignored until it is popped
            // up again.
            if (IsPoppedUp()) Refresh();
        });
    }

    protected override void Open(ResourceIslandVo vo)
    {
        if (vo.Data is not { } island) return;
        (_data, _claim) = (island, vo.ClaimCallBack);
        PopUp(forceClearOthers: true);
        ShowBattleInfo(island);
    }

    protected override SceneObject BuildWindow()
    {
        _portrait = Make<PlayerPortrait>();
        _portrait.Object.Scale = new(0.72f);
        var press = Image("Ui/Row").Fill();
        press.CatchesPointer = true;
        press.Object.Add<Control>().Clicked += ShowOpponent;
        _opponent = Box(400, 94, press, _portrait.At(-2, -20), _playerName = Label("", 28, Palette.Ink, 290, 36, Align.Left).At(92, 8),
            Image("Pieces/Tower", 34, 34).At(90, 50), _towers = Label("", 24, Palette.Ink).At(128, 53),
            Image("Icons/Star", 34, 34).At(186, 50), _score = Label("", 24, Palette.Ink).At(224, 53))
            .Id("ResourceIsland_Opponent", "NormalButton");
        _action = Button("", HandleActionButton, width: 240, height: 76).Id("ResourceIsland_Action", "NormalButton");
        return Window(new() { Picture = "Islands/ResourceIsland", Closes = true, Spacing = 14 },
            _opponent, Label(ClientText.Title_Reward, 26), _reward = Grid(4, 10), _state = Label("", 24, Palette.Ink, 390), _action);
    }

    // Each change of an island creates a new record.
    protected override void Refresh()
    {
        _data = DataCache.GetResourceIsland(_data?.Id ?? "");
        if (_data == null) Close();
        else ShowBattleInfo(_data);
    }

    /// <summary>Shows the state of the island. Without an opponent, there is nothing that the player can do.</summary>
    void ShowBattleInfo(ResourceIslandBattleData island)
    {
        AboutPicture.Key = CardPictures.OfLevel(island.RewardKey);
        var opponent = island.GetPlayerSetup(island.GetOpponentId(DataCache.PlayerId));
        _opponent.Active = opponent != null;
        _portrait.Show(opponent?.PlayerId ?? 0);
        _playerName.Text = TextMarks.Plain(opponent?.GetDisplayName() ?? "");
        _towers.Text = $"{island.TowerCount}";
        _score.Text = $"{island.Score:#,0}";
        var (canClaim, canChallenge) = (Can(island.CanClaim), Can(island.CanChallenge));
        // The button needs an opponent and something to do. If both actions were possible,
        // claiming would win, both in the label and in HandleActionButton.
        _action.Active = opponent != null && (canClaim || canChallenge);
        _action.Text = canClaim ? ClientText.ButtonText_Claim : ClientText.ButtonText_Scout;
        _state.Text = island.GetAttackerId() == DataCache.PlayerId ? ClientText.ResIslandText_Lost : ClientText.ResIslandText_Protecting;
        // The text only appears in place of the button. An attacker who can do nothing sees that
        // the island is lost; a defender sees the protecting text only while the defence lasts.
        _state.Active = opponent != null && !_action.Active && (island.GetAttackerId() == DataCache.PlayerId || Can(island.GetIsDefending));
        ShowReward(island);
    }

    void ShowReward(ResourceIslandBattleData island)
    {
        // ShowBattleInfo can run many times while the window is open, so the old slots go first.
        // An island without a reward object then leaves the grid empty.
        _reward.DestroyChildren();
        if (island.GetRewardKeyObject() is not { } yields) return;
        foreach (var currency in _currencies)
            Add(CardPictures.OfCurrency(currency.ToString()), yields.GetWinCurrency(currency, island.RewardIndex));
        foreach (var rare in Enum.GetValues<RareValue>()) Add($"Icons/Card{rare}", yields.GetWinCard(rare, island.RewardIndex));

        void Add(string icon, int amount)
        {
            // Amounts of zero get no slot, so the grid has no gaps.
            if (amount > 0)
                _reward.With(Box(92, 92, Image("Ui/Slot").Fill(), Image(icon, 48, 48).Top(8),
                    Label($"{amount:#,0}", 24, Palette.Ink).Bottom(6)));
        }
    }

    // The player's time for the attack or the claim may have run out since the window was opened.
    void HandleActionButton()
    {
        // The rules are tested again here. If neither action is possible any more, the display is
        // only brought up to date.
        if (_data is not { } island) return;
        if (Can(island.CanClaim))
        {
            // The callback is taken out of the field before it is called, so one opening of the
            // window can't claim twice.
            var claim = _claim;
            _claim = null;
            Close();
            claim?.Invoke();
        }
        else if (Can(island.CanChallenge)) LevelStarter.OpenAssessment(island);
        else ShowBattleInfo(island);
    }

    void ShowOpponent()
    {
        if (_data != null) Get<IInfoCacheService>()?.ShowPlayerInfo(_data.GetOpponentId(DataCache.PlayerId));
    }

    /// <summary>
    /// Applies a rule to the player and the current server time. While that time is unknown, the
    /// answer is false, so no action is offered.
    /// </summary>
    static bool Can(Func<long, RemoteDateTime, bool> rule) => DataCache.ServerTime is { } clock && rule(DataCache.PlayerId, clock);
}
