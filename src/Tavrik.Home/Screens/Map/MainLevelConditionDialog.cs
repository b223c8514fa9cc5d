/*
 * Pops up a window that compares the player's progress with the condition of a level. Open finds
 * the level by the data id of the condition's entry, reads the numbers from DataCache and fills
 * the parts that BuildWindow has created. It keeps the request in _value, from which Refresh
 * repeats the whole display and Start takes the callback. The start button can only be used once
 * the condition is met, and the goto button serves some unmet ones.
 */
namespace Tavrik;

/// <summary>
/// Shows the condition that the player has to meet before they can play a level, their progress, and the reward for the first win.
/// </summary>
public sealed class MainLevelConditionDialog() : PopUpWindow<MainLevelConditionDialogVo>(WindowLayers.Normal)
{
    Image _island = null!, _lockIcon = null!, _okIcon = null!, _currencyIcon = null!;
    Label _conditionText = null!, _currencyNumber = null!;
    ProgressBarComponent _progress = null!;
    SceneObject _reward = null!;
    StartButton _startButton = null!;
    Button _gotoButton = null!;
    MainLevelConditionDialogVo? _value;

    protected override void Open(MainLevelConditionDialogVo vo)
    {
        // Without a condition the window neither changes nor pops up, and _value keeps the earlier
        // request.
        if (vo.Condition is not { Condition: { } condition } info) return;
        _value = vo;
        var isMet = condition.TestCondition(DataCache);
        // At least 1, so that the division below is never by zero. Progress is cut to the goal: 12
        // of 10 shows as 10/10 with a full bar. Whether the condition is met comes from
        // TestCondition, not from these numbers.
        var required = Math.Max(1, condition.GetNumRequired(DataCache));
        var current = Math.Clamp(condition.GetNumCurrent(DataCache), 0, required);

        var level = DataStorage.GetDataId(info)!;
        _island.Key = CardPictures.OfLevel(level);
        TitleText.Text = isMet ? ClientText.LevelConditionOK : ClientText.LevelCondition;
        _conditionText.Text = condition.GetTextDescription($"{required:#,0}");
        _progress.SetText($"{current:#,0}/{required:#,0}");
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
        _progress.UpdateProgress((float)current / required);
        (_okIcon.Active, _lockIcon.Active) = (isMet, !isMet);
        _reward.Active = info.RewardType != CurrencyTypes.None;
        if (_reward.Active) _currencyIcon.Key = CardPictures.OfCurrency(info.RewardType.ToString());
        _currencyIcon.Object.Alpha = vo.IsClaimed ? 0.5f : 1;
        _currencyNumber.Text = $"{info.RewardValue:#,0}";
        _startButton.Show(DataCache.GetLevelVitality(level), isMet);
        _startButton.Button.Interactable = isMet;
        // The types joined by "or" form a single pattern, so !isMet applies to all three.
        _gotoButton.Active = !isMet
            && condition is LvCondition_TimesBattle or LvCondition_TimesBattleWin or LvCondition_TimesBattleWinStar3;
        PopUp(forceClearOthers: true);
    }

    protected override void Refresh() => Open(_value!);

    protected override SceneObject BuildWindow()
    {
        var about = Box(220, 176, Image("Effects/Light", 330, 330).Center(), _island = Image("Islands/Quest", 220, 183).Top(),
            _lockIcon = Image("Icons/Lock", 60, 60).At(166, 92));
        _progress = ProgressBarComponent.Build(300);
        _progress.DisableLightOnFull = true;
        _reward = Row(16, Label(ClientText.Title_Reward, 24), Box(110, 60, Image("Ui/GoalSlot").Fill(),
            _currencyIcon = Image("Icons/Diamond", 38, 38).Left(12), _currencyNumber = Label("", 28).Center(right: 24)));
        _startButton = StartButton.Create("LevelCondition_Start", Start);
        _gotoButton = Button(ClientText.ButtonText_Goto, GoThere, width: 190, height: 70).Id("LevelCondition_Goto", "NormalButton");
        return Window(new() { Title = ClientText.LevelCondition, Closes = true, TopObject = about, Width = 420 },
            _conditionText = Label("", 28, width: 360),
            Box(316, 36, _progress.Center(), _okIcon = Image("Ui/CheckBoxOn", 36, 36).Right(-30)), _reward,
            Column(10, _startButton, _gotoButton));
    }

    /// <summary>
    /// What follows is up to the OnOk callback of the request; without one, the button only closes
    /// the window.
    /// </summary>
    void Start()
    {
        Close();
        _value?.OnOk?.Invoke();
    }

    void GoThere()
    {
        Close();
        Rexes.GuiHighlightGameSystem.Invoke(GameSystemEnum.ChallengeMode);
    }
}
