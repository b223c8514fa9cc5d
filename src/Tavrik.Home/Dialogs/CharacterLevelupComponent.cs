/*
 * Ask fills the window from the cached player data and then opens it. SetupWindow compares the
 * configuration of the level with that of the level before and adds a row for each value. A timer
 * unlocks the button after the last row, and the answer runs the Finish that CardLevelupComponent
 * shares.
 */
namespace Tavrik;

/// <summary>Celebrates the player's new level. Shows the new stall and everything that has grown with the level.</summary>
public sealed partial class CharacterLevelupComponent() : AnswerWindow<CharacterLevelUpVo>(WindowLayers.Dialog)
{
    const float RowDelay = 0.1f, RowTime = 0.2f;

    // The player can't close the window before all rows are visible.
    bool _canClose;

    protected override float Dimming => 0.84f;

    protected override void Ask(CharacterLevelUpVo vo)
    {
        Rexes.PlaySound.Invoke(Sounds.UI_CharacterLevelUp);
        // Other windows read this flag when they finish. It is cleared here so that they don't ask
        // for the same celebration again.
        Rexes.RequireCharacterLevelUpPop.Value = false;
        SetupWindow(DataCache.Data?.CharacterLevel ?? 1);
        PopUp(forceClearOthers: true);
        Rexes.DoControllerEvent.Invoke(GuiTypes.CharacterLevelUp);
    }

    protected override Action GetUnanswered(CharacterLevelUpVo vo) => () => CardLevelupComponent.Finish(vo.CallBack);

    void SetupWindow(int level)
    {
        _canClose = false;
        _castle.SetupWindows(level);
        _content.Text = ClientText.GetCurrentCharacterLevel.GetTextFormat(level);
        // AddRow counts the children, so rows of an earlier level would push the new ones down and
        // delay them.
        _group.DestroyChildren();
        if (PlayerConfig.Default is not { } config || config.GetCharLevelConfigMinMax(level) is not { } now) return;
        var before = config.GetCharLevelConfigMinMax(level - 1)!;
        var petHealth = now.ExDefendPetHp - before.ExDefendPetHp;
        // The row for the pets' health appears only if it has grown. Six rows are 282 / 6 = 47
        // high, five are 56.4.
        _rowHeight = RowsHeight / (petHealth > 0 ? 6 : 5);
        AddRow("Icons/Vitality", ClientText.CharPropLabel_Vitality, DataCache.GetMaxVitality(), now.VitalityMax - before.VitalityMax,
            ClientText.Tips_Vitality_Detail);
        AddRow("Icons/Gold", ClientText.CharPropLabel_MaxGold, DataCache.GetMaxGold(), now.GoldStorageMax - before.GoldStorageMax,
            ClientText.Tips_Gold_Detail);
        AddRow("Icons/Shield", ClientText.CharPropLabel_StepShield,
            DataCache.GetPlayerGameStepShield(), now.StepShield - before.StepShield, ClientText.Tips_StepShield);
        if (petHealth > 0) AddRow("Icons/Heart", ClientText.PetBaseHP, now.ExDefendPetHp, petHealth, tip: null);
        // The growth is converted from an hourly rate to a stored amount: 10 more per hour with a
        // factor of 8 shows +80.
        AddRow("Cats/GoldCat", GameSystemEnum.GoldCat.GetText(), DataCache.GetMaxGoldCat(),
            (now.GoldCatPerHour - before.GoldCatPerHour) * config.GoldCatStorageMaxTimes, ClientText.Tips_CatHolds);
        AddRow("Cats/ProtectCat", GameSystemEnum.ProtectCat.GetText(), now.ProtectionCatHours,
            now.ProtectionCatHours - before.ProtectionCatHours, ClientText.ProtectCatNotice, ClientText.Hour);
        // The last row starts after all the delays before it and then needs its own time: 0.1 * 4
        // + 0.2 = 0.6 seconds for five rows.
        this.After(RowDelay * (_group.Children.Count - 1) + RowTime, () => _canClose = true);
    }

    void OnPressed()
    {
        if (_canClose) Answer(GetUnanswered);
    }
}
