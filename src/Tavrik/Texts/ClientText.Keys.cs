namespace Tavrik.Data;

// Notices, errors and questions
[TextKeys("""
    System_ResourceUpdated System_ServerStopping BuyByDiamond(1) DefendSuccess(1) DefendFail(1) ChallengeSuccess(1) ChallengeFail(1)
    ReplayNotExist LevelNotRecorded LevelNotWatchable LevelNotExist KitchenClosed
    CannotUse CanOpen ChannelNotIdle ClientError ConnectionClosed CookFinish DefendScoreDown GoldFullError
    GrabbedHotpotNotice HotpotLost InvalidCast IsTutorial LvOpen(1) RankOpen(1) LvUpSuccess LevelUpByDiamond(1) NotEnoughDiamond
    NotEnoughGold NotEnoughRing NotEnoughGoldRing NotEnoughVitality NoEquipSlot ChooseEquipSlot(1) NoOpenShop NoPermission
    OpenChallengeChestError
    OpenChallengeChestLimit OpenChestByGold(1) OpenCookingError OpenGoldChestError OpenHotpoSlotByDiamond(1) OpenRingChestError
    OpenTimeChestError ProtectCatNotice ProtectEndTime(1) RingStrengthen(1) ServerInternalError ServerNoResponse ServerNotImplemented
    StartBattleNoHotpot StartBattleFreeStove StartBattleHotpotDone StartBattleNoProtect StartLevel StrengthenCDTime(1) StrengthenSuccess
    StrengthenOwned(1) UnCollect StrengthenTimes(1) UnknownRequest UnLogin AvailableStrengthenTimes(1) AvailableBuyTimes(1)
    StrengthenLonger MaxStrengthen HighestLevel
    """)]
// Numbers in a profile
[TextKeys("""
    Profile WinTimes ThreeStarTimes DefendTimes(1) DefendLosses(1) DefendDiamonds GoldCatHourMax ProtectCarMaxProtectHour PetBaseHP
    """)]
// Chests, stalls and stolen hotpots
[TextKeys("""
    ChallengePetChest TutorialLevel BattleListEmpty TVListEmpty MailListEmpty CastleNameWithLv(1) AskForResending
    AskOpenSiteChest(3) Message_HotpotLost Tips_BattleNews
    """)]
// Units and short words
[TextKeys("""
    Type_Gold Type_Diamond Type_Ring Type_Vitality Type_Exp(1) Type_Level(1) Type_Hotpot Type_Chest Type_Hour(1) Type_Star Type_Point
    Type_Card Type_CardCount(1) Strengthen Lv(1) Castle Open New Energy BattleConsumeVitality Dish LineDish CrossDish StickLength
    DishLength Step Rainbow Tower Score Obstacle Boss Piece Hour CurrentCharacterLevel(1)
    """)]
// Parts of goals
[TextKeys("""
    Phrase_CompondDish(2) Phrase_NumPiece(2) Phrase_NumRainbow(1)
    """)]
// The start
[TextKeys("""
    Boot_Connect_Failed Boot_CheckVersion_Start Boot_CheckVersion_Error Boot_CheckVersion_NewAppVersion Boot_CheckVersion_NewUrlVersion
    Boot_CheckVersion_Finished Boot_DownloadApp_Start Boot_DownloadVersionInfo_Start Boot_DownloadVersionInfo_Error
    Boot_DownloadVersionInfo_Finished Boot_DownLoadFile_Start Boot_DownloadFile_Finished Boot_LoginAccount_Start Boot_LoginAccount_Error
    Boot_LoginAccount_ConfigError Boot_LoginAccount_MD5Incorrect Boot_LoginAccount_PasswordIncorrect Boot_LoginAccount_Finished
    Boot_LoginGame_Start Boot_LoginGame_Error Boot_LoginGame_Finished Boot_LoginGame_InChallenge
    """)]
// Buttons and titles
[TextKeys("""
    ButtonText_Enter ButtonText_Start ButtonText_Goto ButtonText_Claim ButtonText_Claimed ButtonText_Buy ButtonText_Back
    ButtonText_Equip ButtonText_OK ButtonText_Cancel ButtonText_ISee ButtonText_Upgrade ButtonText_Retry ButtonText_Finish
    ButtonText_Next ButtonText_Previous ButtonText_Reboot ButtonText_Replay ButtonText_CounterAttack ButtonText_Cook ButtonText_Protect
    ButtonText_Open ButtonText_FinishNow(1) ButtonText_SpeedUp ButtonText_BuyAll ButtonText_BuyOne ButtonText_On
    ButtonText_Off ButtonText_Share
    ButtonText_Create ButtonText_Edit ButtonText_Invite ButtonText_Easy ButtonText_Normal ButtonText_Hard ButtonText_Rank
    ButtonText_AdditionalReward(1) Status_TimeRest(1) Title_Price Title_Reward Title_DefendInfo RewardTitle_LevelClear
    RewardTitle_Challenge RewardTitle_Star3 RewardTitle_Chest RewardTitle_Hotpot RewardTitle_LevelUp BattleButtonText_Next
    BattleButtonText_Challenge SkillButtonText_Use SkillButtonText_UseAnyway Notice_TextCopied ButtonText_EnterIsland
    ButtonText_EnterChallenge ButtonText_SetDefend
    """)]
// Properties of the player
[TextKeys("""
    CharPropLabel_Level CharPropLabel_Vitality CharPropLabel_Step CharPropLabel_StepShield CharPropLabel_GoldPerHour
    CharPropLabel_MaxGold CharPropLabel_ProtectedTime CharPropLabel_WinTimes CharPropLabel_WinTimes3Star CharPropLabel_ProtectedTimes
    """)]
// Labels of the home pages
[TextKeys("""
    ButtonText_Quest ButtonText_Offer ButtonText_Scout Lebel_ChestPreview Lebel_ChestCardPreview Label_Shop_Card Label_Shop_Chest
    Label_Shop_Discount Lebel_ShopChestPreview Desc_Shop_DiamondClaim Label_Setting Option_BGM Option_Sound Option_Language
    AskReboot ButtonText_QuitGame Label_DailyTask Label_Tasks Label_Hotpots Label_TimerChest Label_DefendInfo Label_TowerCount
    Label_TowersPerBoard Label_AverageTowers Label_BattleScore(2)
    Label_OwnTowers Tips_OwnTowers Label_ScoreForThreeStars(1) Label_DailyStarCollect Label_DailyStarCollectTask(1) Label_UpgradeGetExp
    """)]
// Cards and players
[TextKeys("""
    ButtonText_Arrange Label_PlayerInfo Label_PlayerInfo_Basic Label_PlayerInfo_Battle Title_InputPlayerName Title_HintPlayerName
    Label_Reward
    """)]
// Treasure islands and the shop
[TextKeys("""
    ResIslandText_Protecting ResIslandText_Lost Title_ResIsland MistShopItem ShopChestDailyLimit(1) ShopChestDailyLimitReach
    Shop_CardPriceRises Shop_AdPromotion ShopChestIsInCD Button_Buy Button_ViewAd Msg_NotEnoughCurrencyToBuyShopChest(3)
    Notify_ShopNotOpened
    """)]
// Sites, adventures and the black-iron kitchen
[TextKeys("""
    SiteChestName_BlackIron Label_ChallengeWelcome Text_ChallengeWelcome Level_CollectTarget HomelandHotpotLegend HomelandHotpotEpic
    BlackIronArmorElementShopItem BlackIronLegendCardShopItem BlackIronActivity SoloAdventure Title_Adventure RankLevel(1)
    """)]
// Attacks while the player is away
[TextKeys("""
    Label_Challenger Label_ChallengeStage Label_Score Label_StepRest Label_TargetRest Label_IsLevelCleared Label_LevelCleared
    Label_LevelInProgress
    """)]
// Guilds
[TextKeys("""
    Title_CreateGuild Title_EditGuild Title_InputGuildName Title_InputGuildDesc Title_InputMinRank Title_InputGuildFlag Title_GuildLevel
    Title_GuildWeeklyContribution Title_GuildRecommendation Title_ChangeGuildMemberTitle ButtonText_CreateGuild ButtonText_JoinGuild
    ButtonText_ExitGuild ButtonText_ChangeGuildTitle ButtonText_KickGuildMember AskExitGuild AskKickGuildMember(1)
    AskChangeGuildMemberTitle(2) AskTransferGuildCaptainTitle(1) Notice_ClaimAfterWeelyTime Tips_GuildWeeklyContribution Tips_GuildLevel
    Tips_GuildTowers Tips_MinRank Message_GuildInvitationSuccessful Title_GuildAdventure
    """)]
// Guild adventures
[TextKeys("""
    Title_WaitGuildAdvStartUntil(1) Title_WaitGuildAdvStart Title_GuildAdvSelect Notice_MemberIsInAction(1) Notice_YouAreInAction
    """)]
// Invitations
[TextKeys("""
    InviteMessage_Guild(4) InviteMessage_Card(4) ShareMessage_NewLegendCard(1) ShareMessage_NewEpicCard(1)
    Message_InviteToGetAdditionalCard(1) Message_ShareToGetAdditionalCard(1) Message_InvitaionActiveTakeEffectNotice
    AskUseInvitationCode
    """)]
// Texts on cards
[TextKeys("""
    AdditionBox_LevelUpPreview ProtectCatTime ProtectCatCD EnergyInfo_ProfessionMismatch EnergyInfo_EnergyBallOnly
    EnergyInfo_AnyFavorateFoodMode UnlockInfo_UnlockInChest UnlockInfo_UnlockInQuest Warning_NotEnoughCharacterLevel(1)
    Warning_CanNotEquipThisCard
    """)]
// The stick
[TextKeys("""
    StickInfo_StickLength(1) StickInfo_StickNumFood(1) StickInfo_StickTouchPower(1) StickInfo_DishLength(1) ReplayEnded
    """)]
// Prices
[TextKeys("""
    AskUseGold(1) AskUseRing(1) AskUseGoldRing(2) AskOpenCookingSlot(1) AskOpenHotpotSlot(1) AskOpenPetSlot(1)
    AskDiamondReplaceGold(2) AskDiamondReplaceRing(2) AskDiamondReplaceGoldRing(3)
    AskDiamondReplaceVitalityChallenge(2) AskDiamondClearStrengthenCD(1) AskDiamondUseMaigc(1) MagicAddStep
    AskOpenChestByDiamond(1) AskOpenCookingByDiamond(1) AskOpenCookingSlotByDiamond(1) NoDiamondReplaceGold(2)
    NoDiamondReplaceVitality(2) NoDiamondReplaceRing(2) NoDiamondReplaceGoldRing(3) GoldDefendRate ScoreDefendRate
    """)]
// Tips
[TextKeys("""
    ScoreAttackRate HasCardLevelup CastleLevelup(1) RankLevelNotEnougthToSHowCardInfo TipsCurrentRankLevel(1) Tips_PetTotalAttack
    Tips_PetTotalDefend Tips_PetAttack Tips_PetStay Tips_AbilityEmpty Tips_Season Tips_SeasonOrder Tips_GuildWon Tips_DeckDefends
    Tips_EnergyCost Tips_EnergyBall Tips_StepShield Tips_NextPet Tips_ScoreRate Tips_InProtectionTime
    Tips_Gold Tips_Gold_Detail Tips_Diamond Tips_Diamond_Detail Tips_CharacterLevel Tips_Rank Rank_Hotpots Tips_Vitality
    Tips_Vitality_Detail VitalityWaits
    Tips_AverageTowerCount Tips_Score Tips_Tower Abilities_Hint Abilities_New(1) Title_NewAbility
    Abilities_NewProfession Abilities_Changed(1) Title_NewProfession TextIsFull GoldCat_Empty CatShelf_Reserved Tips_Banking Tips_CatHolds
    Map_NextInFog Map_Cleared Map_SiteInFog(1) Map_SiteAway Stove_NoHotpot Hotpot_Small(1)
    """)]
// The board
[TextKeys("""
    PlayerTitle(2) StickOp_ClickPop StickOp_ClickFinishStep StickOp_StickFull Game_Notice_LevelGoal_PopBoss Game_Notice_DefendEditStart
    Game_Notice_StepRestWarning(1) Game_Notice_FastEnergyMode Game_Notice_PieceSleepOneStep Game_Notice_PieceWrapped Game_Notice_MyTurn
    Game_Notice_MyBuffAttack Game_Notice_DefenderTurn Game_Notice_DefenderBuffAttack Game_Notice_AssaultAttack Game_Notice_CreateShield
    Game_Notice_FillCard1 Game_Notice_FillCardAll Game_Notice_FillCardFailed Game_Notice_CreateMultipleBuff
    Game_Notice_NotEnoughSpaceForMultiple Game_Notice_BlastDishLater Game_Notice_StickAttackTwice Game_Notice_StickCanAttack
    Game_Notice_SkewerFirst Game_Notice_StickFull Game_Notice_FloorStart(1) Game_Notice_FloorEnd(1)
    Game_Notice_TurnOf(1)
    """)]
// The defence
[TextKeys("""
    DefenseSetup_Btn_Landing DefenseSetup_Btn_Edit DefenseSetup_Hint DefenseSetup_Diag_ApplyEdit DefenseSetup_Diag_CancelEdit
    DefenseSetup_Saved
    """)]
// Results
[TextKeys("""
    LevelClearedTitle(1) ChallengeWinTitle(1) LevelFailedReason_Target LevelFailedReason_Tower LevelFailedReason_Guild(1)
    LevelFailedReason_Score
    """)]
// Cards and skills
[TextKeys("""
    StickLimitEnergyOne AttackRate Attack Life ScoreRate AbilityPrefix PassiveAbilitySuffix UseLastSkill(1)
    Pet_AbilityDesc_GroupAttack(1) Pet_AbilityDesc_Multiple(1) AttackDescriptionPrefix DefendDescriptionPrefix
    """)]
// Levels, sites and quests
[TextKeys("""
    LevelCondition LevelConditionOK BankingChestTitle(1) QuestAdded QuestCompleted QuestProgress KeyEvent_SystemOpened(1)
    KeyEvent_ProfessionUnlocked(1) Ask_BuyTimeLimitedQuest Ask_BuySiteShopItem Msg_NotEnoughCurrencyToBuyTimeLimitedQuest(3)
    Msg_SiteOutOfTime Site_NothingToDo Site_NoOrders Title_Levels Levels_All Levels_Uncleared Levels_Not3Star
    """)]
// Status codes of the connection
[TextKeys("""
    StatusCodes_None StatusCodes_ServerInternalError StatusCodes_ServerNoResponse StatusCodes_ServerNotImplemented
    StatusCodes_UnknownRequest StatusCodes_ConnectionClosed StatusCodes_ClientError StatusCodes_ChannelNotIdle StatusCodes_UnLogin
    StatusCodes_NoPermission StatusCodes_InvalidCast StatusCodes_BadRequest StatusCodes_ServiceUnavailable
    StatusCodes_InvalidUserNameOrPassword StatusCodes_NetworkGroupUserOnly StatusCodes_InvalidSignature StatusCodes_Full
    StatusCodes_TimeOut StatusCodes_ResourceNotFound StatusCodes_DataNotFound StatusCodes_DataExists StatusCodes_DataOperationFailed
    """)]
// Advertisements
[TextKeys("""
    AskAdCookingSpeedUp(2) Dialog_AdCookingSpeedUpOk(1) AskAdVitalityRecover(2) Dialog_AdVitalityRecover(1) AskAdSiteChestAddition(2)
    Dialog_AdSiteChestAddition AskAdStarChestAddition Dialog_AdStarChestAddition AskAdRespawn AskAdClaimLevelRewardEx
    """)]
// The season, and an option
[TextKeys("""
    AskOpenForestElfChest(2) ForestElfSeasonSlogan Option_ManualSkill Option_LanguageInGame
    """)]
// Banners and panels of the board
[TextKeys("""
    Game_Notice_Halted Game_LevelGoal Game_TearDown Game_LevelClear Game_ReduceOneStep Game_Combo Game_FirstPop Game_Rank1 Game_Rank2
    Game_Rank3 Game_Lost Game_LostEarly Game_Missing Game_Score Game_Paused Game_TimeRunsOn Game_Continue Game_Faster Game_Again Game_Leave
    Game_GiveUp AskGiveUp AskGiveUp_Free AskGiveUp_Turn Game_MoreSteps Game_AskAgain Game_LastStep Game_Collected(1)
    Game_MyDefenseScore Game_MyBestScore Game_Overtime Game_AutoplayStuck
    Game_TestEnded
    """)]
// Why a replay broke
[TextKeys("""
    ReplayBroken(3) ReplayBroken_Click ReplayBroken_Drag ReplayBroken_StickSkill ReplayBroken_PetSkill(1) ReplayBroken_Undo
    ReplayBroken_SkillState ReplayBroken_Cell ReplayBroken_Extra(2) ReplayBroken_NoSeed ReplayBroken_Seed ReplayBroken_NoDetail(1)
    ReplayBroken_Name(3) ReplayBroken_Place(5) ReplayBroken_Value(3) ReplayBroken_Text(3)
    """)]
partial class ClientText;
