using Tavrik.Samples;

namespace Tavrik;

sealed class CardPageSample : MainSample
{
    public override string Name => "cards";
    protected override PageId Page => PageId.Card;
}

/// <summary>The window about a pet that can level up. If the player has none, it shows a pet that they don't have yet.</summary>
sealed class CardInfoSample : ScreenSample
{
    public override string Name => "window-card-info";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Pets"));
        SceneWindows.Make();
        var pet = DataCache.Data?.Pets.Find(static pet => pet.CanLevelup())
            ?? new PlayerPetItem { Pet = "Pet_Panda", Level = 1 };
        VuzMapper.Global.Handle(new CardInfoVo { Pet = pet, State = pet.CardNum > 0 ? CardUseState.Equip : CardUseState.Unopen });
    }
}

/// <summary>The window about a pet with all buttons, including the one that shows it to friends.</summary>
sealed class SharedPetSample : ScreenSample
{
    public override string Name => "window-card-share";

    public override void Show()
    {
        SocialConfig.Default!.SocialShareEnabled = true;
        Page("Background", -1, Image("Backgrounds/Pets"));
        SceneWindows.Make();
        if (DataCache.EnsurePetItem("Pet_Owl") is not { } pet) return;
        (pet.Level, pet.CardNum) = (1, 12);
        VuzMapper.Global.Handle(new CardInfoVo { Pet = pet, State = CardUseState.UnEquip });
    }
}

sealed class StrengthenSample : ScreenSample
{
    public override string Name => "window-strengthen";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Pets"));
        SceneWindows.Make();
        VuzMapper.Global.Handle(new StrengthenVo
        {
            PlayerPet = DataCache.Data?.Pets.FirstOrDefault() ?? new() { Pet = "Pet_Rabbit" },
        });
    }
}

sealed class AbilitySample : DialogSample
{
    public override string Name => "window-abilities";
    protected override void Open() => Open(new CharacterAbilityDialogVo());
}

/// <summary>The window with the abilities, after a quest has unlocked a profession.</summary>
sealed class NewProfessionSample : DialogSample
{
    public override string Name => "window-new-profession";
    protected override void Open() => new QuestCompletion_UnlockProfession { Profession = CardProfession.Warrior }.DoCompletion(0);
}

/// <summary>The window with the abilities, after a quest has unlocked one.</summary>
sealed class NewAbilitySample : DialogSample
{
    public override string Name => "window-new-ability";
    protected override void Open() => new QuestCompletion_CharacterAbility { Ability = CharacterAbilities.DishFloating }.DoCompletion(0);
}
