/*
 * Lists the reasons for which the game refuses or fails a request. TavrikException turns a code
 * into its name and hands that to ExecuteException as text, so IsInCD travels as the word "IsInCD"
 * and not as a number. Renaming a member therefore changes both the error's text and the key of
 * the explanation for players.
 */
namespace Tavrik.Model;

/// <summary>The errors of the game server. Their names are the keys of the texts that explain them to players.</summary>
[Record("cb39105b-744a-42e2-b036-24954acf43c4")]
public enum TavrikStatusCode
{
    /// <summary>
    /// No member stands for success, and None is merely the unset value. The numbers follow the
    /// order of the names, so a new name in the middle renumbers those after it. The spelling is
    /// part of the key, also in names such as Equiped or ProtctionFailed.
    /// </summary>
    None, Unknown, InternalError, RequestIsInvalid, ServerClosed, ServerShutDown, ServerStopping,
    ClientVersionMismatch, NotAllowed, OutOfTime, SystemNotOpen, TimeIsNotUp, TimesLimitExceeded, IsInCD,
    GameServerNotFound, DataNotFound, LevelNotFound, LevelNotOpened, LevelNotStarted, NotEnoughVitality,
    NotEnoughStar, NotEnoughRing, NotEnoughGold, NotEnoughDiamond, NotEnoughCard, NotEnoughTime, NotEnoughMagicItem,
    NotEnoughCharacterLevel, NotEnoughBankingCurrency, NotEnoughRank, StickNotFound, PetNotFound, PetPositionInvalid,
    FullLevel, VitatlityRecoverFault, NotHasUser, LoginOverTime, LoginMD5NotMatch, OverChargeCount, Equiped,
    CardNumberZero, ChallengingByAnotherPlayer, SlotIsNotOpened, SlotIsNotEmpty, SlotIsNotLost, SlotIsEmpty,
    SlotIsFull, BattleMatchNoResult, ChapterMismatch, PlayerIsOnline, PlayerIsInProtection, BattleTimeOut,
    ProtectionCatIsInCD, ProtctionFailed, GoldIsFull, RevengeTimeUp, MaxTimesReached, BattlePhaseInvalid,
    BattlePhaseTimeOut, ScoreInvalid, OpenEquipPetSlotCountError, ShopCardStrengthenInCD, MaxPetStrengthen,
    HotpotRewardIsEmpty, PlayerNameHadBeenUsed, PlayerNameLengthInvalid, ConditionInvalid, RewardNotFound,
    RewardAlreadyClaimed, MailNotFound, GameServerNotMatch, RequestNewResVersion, ProfessionNotUnLocked,
    PetEquipProfessionLock, PetEquipHeroLock, ResourceIslandNotExists, ResourceIslandTimeUp, ResourceIslandDefending,
    RequireAds, AdsTimeIsNotUp, AdsCoolingDown, MaxAdsViewTimesReach, LegendCardLimit, CardIsSocialShared,
    GuildNameLengthInvalid, GuildDescLengthInvalid, GuildNoticeLengthInvalid, GuildExist, GuildNotFound, GuildIsFull,
    GuildTitleExceeded, GuildMemberInAction, NotInGuild, InsufficientGuildTitle, InvitationCodeUsed,
    InvitationNotExist, AlreadyObtained,
}
