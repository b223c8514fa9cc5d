namespace Tavrik.Data;

/// <summary>How many values the game passes to a text.</summary>
static class TextArguments
{
    static readonly Dictionary<string, int> _clientTexts = new string[]
    {
        """
        BuyByDiamond RankOpen LevelUpByDiamond OpenChestByGold OpenHotpoSlotByDiamond ProtectEndTime RingStrengthen StrengthenCDTime StrengthenTimes Type_Level Type_CardCount
        DefendSuccess DefendFail ChallengeSuccess ChallengeFail LvOpen AvailableStrengthenTimes AvailableBuyTimes CastleNameWithLv Lv Type_Exp Type_Hour Phrase_NumRainbow
        ButtonText_AdditionalReward Status_TimeRest Label_DailyStarCollectTask AskUseGold AskUseRing AskDiamondClearStrengthenCD AskDiamondUseMaigc AskOpenChestByDiamond
        AskOpenCookingByDiamond AskOpenCookingSlotByDiamond Warning_NotEnoughCharacterLevel Message_ShareToGetAdditionalCard Message_InviteToGetAdditionalCard
        ShareMessage_NewLegendCard ShareMessage_NewEpicCard AskKickGuildMember AskTransferGuildCaptainTitle Title_WaitGuildAdvStartUntil Notice_MemberIsInAction
        ShopChestDailyLimit RankLevel StickInfo_StickLength StickInfo_StickNumFood StickInfo_StickTouchPower StickInfo_DishLength CastleLevelup TipsCurrentRankLevel
        Game_Notice_StepRestWarning Game_Notice_FloorStart Game_Notice_FloorEnd LevelClearedTitle ChallengeWinTitle UseLastSkill Pet_AbilityDesc_GroupAttack Pet_AbilityDesc_Multiple
        BankingChestTitle KeyEvent_SystemOpened KeyEvent_ProfessionUnlocked Dialog_AdCookingSpeedUpOk Dialog_AdVitalityRecover
        """,
        """
        Phrase_CompondDish Phrase_NumPiece AskUseGoldRing AskDiamondReplaceGold AskDiamondReplaceRing AskDiamondReplaceVitalityChallenge NoDiamondReplaceGold NoDiamondReplaceRing
        NoDiamondReplaceVitality AskChangeGuildMemberTitle PlayerTitle AskAdCookingSpeedUp AskAdVitalityRecover AskAdSiteChestAddition AskOpenForestElfChest
        """,
        """
        AskOpenSiteChest AskDiamondReplaceGoldRing NoDiamondReplaceGoldRing Msg_NotEnoughCurrencyToBuyShopChest Msg_NotEnoughCurrencyToBuyTimeLimitedQuest
        """,
        "InviteMessage_Guild InviteMessage_Card",
    }.Index().SelectMany(names =>
        names.Item.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries), (names, name) => (name, names.Index + 1)).ToDictionary();

    static readonly Dictionary<Type, int> _enumerations = new()
    {
        [typeof(AttackSkillTypes)] = 2,
        [typeof(DefendSkillTypes)] = 2,
        [typeof(AttackAbilities)] = 1,
        [typeof(DefendAbilities)] = 1,
        [typeof(CharacterAbilities)] = 3,
        [typeof(PopIntent)] = 1,
        [typeof(MakeIntent)] = 1,
    };

    public static int CountOf(string key, string field)
    {
        if (key.StartsWith("ClientText.")) return _clientTexts.GetValueOrDefault(key["ClientText.".Length..]);
        if (key.LastIndexOf('.') is > 0 and var dot && ObjectType.GetEnumTypeInfo(key[..dot]) is { } enumeration)
            return _enumerations.GetValueOrDefault(enumeration.Type);
        // Conditions define their own values; a stick shows its length.
        return ObjectType.GetClassTypeInfo(key) != null
            ? int.MaxValue : key.StartsWith("Stick_") && field != nameof(ClientTextInfo.Text) ? 1 : 0;
    }
}
