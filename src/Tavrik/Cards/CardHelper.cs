namespace Tavrik.Helpers;

/// <summary>The texts on cards: names, descriptions and previews of the next level.</summary>
public static partial class CardHelper
{
    public static bool IsMyCard(CardUseState state) => state is CardUseState.Equip or CardUseState.UnEquip;

    public static string GetCardKey(Card? card) => card switch
    {
        CardStick stick => stick.Stick,
        CardPet pet => pet.Pet,
        CardMagicItem item => item.MagicItemType.ToString(),
        CardLevel level => level.Level,
        _ => "",
    } ?? "";

    public static string GetPetName(PlayerPetItem? pet) => pet == null ? "" : TextHelper.GetPetName(pet.Pet);

    public static string GetSkillName(PlayerSides side, PlayerPetItem? pet)
    {
        if (pet?.GetPetObject() is not { } info) return "";
        return side == PlayerSides.MySide ? info.AttackSkill switch
        {
            AttackSkillTypes.None => "",
            AttackSkillTypes.CreateBuff => info.AttackBuff == AttackAbilities.None ? "" : info.AttackBuff.GetText(),
            AttackSkillTypes.CreateWeapon => TextHelper.GetStickName(info.PetAsStick),
            var skill => skill.GetTextFormat(pet.GetSkillValue(side, 0), pet.GetSkillPower(side, 0)),
        } : info.DefendSkill switch
        {
            DefendSkillTypes.None => "",
            DefendSkillTypes.CreateBuff => info.DefendBuff == DefendAbilities.None ? "" : info.DefendBuff.GetText(),
            DefendSkillTypes.CreateWeapon => TextHelper.GetStickName(info.PetAsStick),
            var skill => skill.GetTextFormat(pet.GetSkillValue(side, 0), pet.GetSkillPower(side, 0)),
        };
    }

    public static string GetAbilityName(AttackAbilities ability, float value) => ability.GetTextFormat(value);
    public static string GetAbilityName(DefendAbilities ability, float value) => ability.GetTextFormat(Shown(ability, value));

    /// <summary>Returns the key of a level's picture: "0" for main levels, or the icon of the series for side levels.</summary>
    public static string GetLevelResousrceKey(string? level) => DataStorage.GetObject<LevelBasicInfo>(level) switch
    {
        { LevelType: LevelTypes.Main } => "0",
        { LevelType: LevelTypes.Side } side => side.GetSeriesObject()?.Icon ?? "0",
        _ => "",
    };

    /// <summary>Returns the key of a hotpot's picture, or of the picture for a missing hotpot.</summary>
    public static string GetHotpotRes(bool has, string? key) => (has ? "Hotpot.Hotpot_" : "Hotpot.Empty_") + key;

    public static string GetHotpotTypeName(HotpotTypes type) => type switch
    {
        HotpotTypes.Card => ClientText.Type_Card,
        HotpotTypes.Gold => ClientText.Type_Gold,
        HotpotTypes.Experience => ClientText.GetType_Exp.GetTextFormat(""),
        HotpotTypes.Diamond => ClientText.Type_Diamond,
        HotpotTypes.Ring => ClientText.Type_Ring,
        HotpotTypes.Strengthen => ClientText.Strengthen,
        HotpotTypes.Vitality => ClientText.Type_Vitality,
        _ => "",
    };

    // The share of protected gold is stored as a fraction and shown in percent.
    static float Shown(DefendAbilities ability, float value) => ability == DefendAbilities.ProtectGold ? value * 100 : value;
}
