/*
 * Fills the window from the request, then lets the card grow and burst into stars. The button
 * answers with the action from GetUnanswered, which runs Finish and then checks whether the
 * player's own level has to be celebrated. CharacterLevelupComponent ends with the same Finish.
 */
namespace Tavrik;

/// <summary>Celebrates a pet's new level. If this has also raised the player's level, that is celebrated next.</summary>
public sealed class CardLevelupComponent() : AnswerWindow<PetLevelUpVo>(WindowLayers.Dialog)
{
    const float CardSize = 2.2f;

    Label _cardName = null!;
    ProgressBarComponent _consumeBar = null!;
    Gui_CardItemBehavior _card = null!;
    HaloEffect _light = null!;

    protected override float Dimming => 0.84f;

    protected override void Ask(PetLevelUpVo vo)
    {
        Rexes.PlaySound.Invoke(Sounds.UI_PetLevelUp);
        var rare = DataStorage.GetObject<PetInfo>(vo.Pet)?.Rare ?? RareValue.Normal;
        _cardName.Text = $"{CardHelper.GetRareLightString(rare, TextHelper.GetPetName(vo.Pet))} {ClientText.GetLv.GetTextFormat(vo.Level)}";
        // If the cached data doesn't contain the pet, a card with just the pet and its new level
        // is shown.
        _card.PerformDisplay(DataCache.GetPetItem(vo.Pet) ?? new() { Pet = vo.Pet!, Level = vo.Level });
        PopUp(forceClearOthers: true);
        _light.Shine();
        _consumeBar.SetText(ClientText.LvUpSuccess);
        // The bar runs from empty to full, whatever the number of cards the player really holds.
        _consumeBar.UpdateProgress(0, 1);
        // The card is reused, so motions of an earlier celebration must end before the size is
        // set. It then grows from 2.2 * 0.6 = 1.32 to 2.2.
        _card.StopMotions();
        _card.Object.Scale = new(CardSize * 0.6f);
        _card.ScaleTo(CardSize, 0.35f, Ease.OutBack).Then(() => _card.Burst(EffectStyles.Stars, 30, 2));
    }

    protected override Action GetUnanswered(PetLevelUpVo vo) => () =>
    {
        Finish(vo.CallBack);
        // Read after Finish, so a flag that the callback has set still counts. The new request
        // carries no callback, because Finish has already run it.
        if (Rexes.RequireCharacterLevelUpPop.Value) Handle(new CharacterLevelUpVo());
    };

    /// <summary>Notifies the scripts and calls back, after either of the two celebrations.</summary>
    internal static void Finish(Action? callback)
    {
        Guard.Run(static () => Rexes.DoControllerEvent.Invoke(GuiTypes.CloseLevelup));
        Guard.Run(static () => Rexes.DoControllerEvent.Invoke(GuiTypes.OnLevelUpWindowClose));
        if (callback != null) Guard.Run(callback);
    }

    protected override SceneObject BuildWindow()
    {
        _card = Make<Gui_CardItemBehavior>();
        _card.UseState = CardUseState.Show;
        _light = Celebration.Rays(out var rays);
        _consumeBar = ProgressBarComponent.Build(260);
        var next = Button(ClientText.ButtonText_OK, () => Answer(GetUnanswered), width: 240, height: 74).Id("Levelup_Next", "NormalButton");
        EscapeButton = next;
        return Box(PageWidth, PageHeight,
            rays.Center(down: -140), _card.Center(down: -140),
            Celebration.Ribbon(Label(ClientText.RewardTitle_LevelUp, 36)).Top(470),
            _cardName = Label("", 34, width: 440, height: 44).Outlined(5).Top(604), _consumeBar.Top(660), next.Bottom(60));
    }
}
