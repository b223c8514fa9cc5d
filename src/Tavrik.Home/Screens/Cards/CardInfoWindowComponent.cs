namespace Tavrik;

/// <summary>
/// Shows everything about a pet: its traits, the gains from its next level, and buttons to level it up, strengthen it
/// or put it into the deck.
/// </summary>
public sealed partial class CardInfoWindowComponent() : PopUpWindow<CardInfoVo>(WindowLayers.Normal)
{
    // The player's own pet is looked up by this key each time, because a login can replace its record.
    string _key = "";
    PlayerPetItem _shown = new();
    CardUseState _state;
    PlayerSides _side;

    public int EquipIndex { get; set; }

    /// <summary>The key of the pet that the window shows, or null if the window is closed.</summary>
    public string? ShownPet => IsPoppedUp() ? _key : null;

    PlayerPetItem Pet => CardHelper.IsMyCard(_state) && DataCache.GetPetItem(_key) is { } own ? own : _shown;

    protected override void Open(CardInfoVo vo)
    {
        ArgumentNullException.ThrowIfNull(vo.Pet);
        PopUp(forceClearOthers: true);
        EquipIndex = vo.EquipIndex;
        (_key, _shown, _state, _side) = (vo.Pet.Pet, vo.Pet, vo.State, vo.Side);
        Refresh();
    }

    protected override void Refresh()
    {
        if (Pet.GetPetObject() is not { } info) return;
        var isMine = CardHelper.IsMyCard(_state);
        var canGrow = isMine && Pet.CanLevelup() && Pet.Level < info.GetLevelMax();
        ShowHead(info);
        ShowFigures(canGrow);
        ShowTraits(new PetTraits(Pet, info, canGrow, _state == CardUseState.Game ? _side : null).All);
        ShowNotice(info);
        ShowPrice(canGrow ? Pet.GetNextLevel() : null);
        _strengthen.Active = isMine && DataCache.Data!.OpenedGameSystem.Contains(GameSystemEnum.PetStrengthen);
        _equip.Active = isMine;
        ShowShareButton();
        _equipText.UpdateClientTextInfo(_state == CardUseState.Equip ? ClientText.GetButtonText_Arrange : ClientText.GetButtonText_Equip);
    }

    /// <summary>Explains how to get the pet, why it can't be put into the deck yet, or what is special about its food.</summary>
    void ShowNotice(PetInfo info)
    {
        var text = _state switch
        {
            CardUseState.Unopen => info.UnlockMode switch
            {
                CardUnlockMode.UnlockInCommonChest or CardUnlockMode.UnlockInSpecificChest => ClientText.UnlockInfo_UnlockInChest,
                CardUnlockMode.UnlockInQuest => ClientText.UnlockInfo_UnlockInQuest,
                _ => "",
            },
            CardUseState.Equip or CardUseState.UnEquip when DataCache.Data!.CharacterLevel < info.UnlockCharacterLevel =>
                ClientText.GetWarning_NotEnoughCharacterLevel.GetTextFormat(info.UnlockCharacterLevel),
            CardUseState.Equip or CardUseState.UnEquip => info.FavorateFood switch
            {
                PetFoodType.Any => ClientText.EnergyInfo_AnyFavorateFoodMode,
                PetFoodType.EnergyBall => ClientText.EnergyInfo_EnergyBallOnly,
                _ => "",
            },
            _ => "",
        };
        _notice.Active = text != "";
        _notice.Text = text;
    }

    void LevelUp()
    {
        if (Pet.GetNextLevel() is not { } price) return;
        if (price.Ring > 0) Pay.GoldAndRings(price.Gold, price.Ring, LevelUp);
        else Pay.Gold(price.Gold, LevelUp);
    }

    void LevelUp(bool useDiamond)
    {
        var level = Pet.Level;
        Sender.SendPetLevelUp(new() { Key = _key, ConsumeDiamond = useDiamond })
            .OnResult(result =>
            {
                if (Object.IsDestroyed) return;
                HoldUpperEdge();
                Refresh();
                Handle(new PetLevelUpVo
                {
                    Pet = result.Key, Level = level + 1,
                    CallBack = () => Get<CurrencyFlyEffectComponent>()?.StartExperienceFly(result.ExperienceAdd, _levelUp, 0),
                });
                Rexes.AddStat.Invoke("PetLevelUp", new() { ["PetKet"] = result.Key });
                Rexes.OnCardUpgraded.Invoke(Pet);
            })
            .OnError(Handle);
    }

    void Equip()
    {
        if (_state == CardUseState.UnEquip && !DataCache.CanEquipPet(_key))
        {
            Handle(new OkDialogVo { Message = ClientText.Warning_CanNotEquipThisCard });
            return;
        }
        Close();
        if (_state == CardUseState.Equip) Rexes.GuiSwapPet.Invoke(EquipIndex, _key);
        else Rexes.GuiEquipPet.Invoke(_key);
    }

    void Leave()
    {
        Rexes.DoControllerEvent.Invoke(GuiTypes.CloseCardInfo);
        Close();
    }
}
