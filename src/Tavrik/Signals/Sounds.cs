/*
 * Gives callers compile-time strings for sounds, so a mistyped name fails to compile instead of
 * being sent as an unknown string. A constant's value is either its own name, through nameof, or a
 * literal. Most of the literals repeat the value of another constant here, so that two events
 * share one sound while the caller still names the event. Listeners receive only the value and
 * can't tell such a pair apart.
 */
namespace Tavrik;

/// <summary>The names of sounds for <see cref="Rexes.PlaySound"/>. Some of them play the same sound.</summary>
public static class Sounds
{
    /// <summary>
    /// With nameof the value follows the identifier: renaming the constant also changes the string
    /// that is sent, and a sound stored under the old name is no longer matched. Other assemblies
    /// copy the value of a const when they are compiled, so they have to be rebuilt after a change.
    /// </summary>
    public const string CurrencyFlyStart = nameof(CurrencyFlyStart);
    public const string Currency_Gold = nameof(Currency_Gold);
    public const string Currency_Diamond = nameof(Currency_Diamond);
    public const string Currency_Experience = nameof(Currency_Experience);
    public const string Currency_Vitality = nameof(Currency_Vitality);
    public const string Currency_Rank = nameof(Currency_Rank);
    public const string Currency_Star = nameof(Currency_Star);
    public const string Currency_Ring = nameof(Currency_Ring);

    // Pages and windows
    public const string UI_Click = nameof(UI_Click);
    public const string UI_PanelOpen = nameof(UI_PanelOpen);
    /// <summary>
    /// Shares the string of UI_CloseBox. Because it is a literal, it doesn't follow when
    /// UI_CloseBox is renamed, so both have to be changed together. The same holds for the other
    /// shared strings below.
    /// </summary>
    public const string UI_PanelClose = "UI_CloseBox";
    public const string UI_CloseBox = nameof(UI_CloseBox);
    public const string UI_PopUp = nameof(UI_PopUp);
    public const string UI_Button1 = nameof(UI_Button1);
    public const string UI_Button2 = nameof(UI_Button2);
    public const string UI_OpenDoor = nameof(UI_OpenDoor);
    public const string UI_CloseDoor = nameof(UI_CloseDoor);
    public const string UI_ItemRewardSmall = nameof(UI_ItemRewardSmall);
    public const string UI_ItemRewardMid = nameof(UI_ItemRewardMid);
    public const string UI_ItemRewardBig = nameof(UI_ItemRewardBig);
    /// <summary>
    /// The value has no underscore at the end, so nameof would give a different string here.
    /// </summary>
    public const string UI_Star_ = "UI_Star";
    public const string UI_ScoreCountingFinish = nameof(UI_ScoreCountingFinish);
    /// <summary>
    /// Has the same value as UI_OpenChestBig, UI_PetLevelUp and UI_CharacterLevelUp. Two of these
    /// four can't be case labels of one switch, because the compiler rejects duplicate constants.
    /// To give one event its own sound, change only its literal.
    /// </summary>
    public const string UI_OpenChestSmall = "UI_OpenChestBig";
    public const string UI_OpenChestBig = nameof(UI_OpenChestBig);
    public const string UI_PetLevelUp = "UI_OpenChestBig";
    public const string UI_CharacterLevelUp = "UI_OpenChestBig";
    /// <summary>
    /// A swap sounds like UI_Button1, so replacing that sound changes both.
    /// </summary>
    public const string UI_Swap = "UI_Button1";
    public const string UI_ScoreCounting = nameof(UI_ScoreCounting);
    public const string UI_SiteUnlock = nameof(UI_SiteUnlock);
    public const string UI_LevelUnlock = nameof(UI_LevelUnlock);
    public const string UI_QuestComplete = nameof(UI_QuestComplete);
    /// <summary>
    /// A new quest and a completed one send the same string.
    /// </summary>
    public const string UI_QuestNew = "UI_QuestComplete";
    public const string UI_Upgrade = nameof(UI_Upgrade);
    public const string UI_KeyEvent = nameof(UI_KeyEvent);

    // On the board
    public const string Game_Start = nameof(Game_Start);
    public const string Game_Win_Level = nameof(Game_Win_Level);
    public const string Game_Win_Challenge = nameof(Game_Win_Challenge);
    public const string Game_EnergyBall = nameof(Game_EnergyBall);
    public const string Game_Turn = nameof(Game_Turn);
    public const string Game_StickRise = nameof(Game_StickRise);
    public const string Game_Pierce = nameof(Game_Pierce);
    public const string Game_PieceReplace = nameof(Game_PieceReplace);
    public const string Game_PieceFly = nameof(Game_PieceFly);
    public const string Game_PieceInitialize = nameof(Game_PieceInitialize);
    public const string Game_PieceScoring = nameof(Game_PieceScoring);
    public const string Game_GoalDone = nameof(Game_GoalDone);
    public const string Game_DishIndicate = nameof(Game_DishIndicate);
    public const string Game_DishPop = nameof(Game_DishPop);
    public const string Game_RainbowIndicate = nameof(Game_RainbowIndicate);
    public const string Game_RainbowBlast = nameof(Game_RainbowBlast);
    /// <summary>
    /// As with UI_Star_, only the identifier ends with an underscore. The string that is sent is
    /// Game_Pop.
    /// </summary>
    public const string Game_Pop_ = "Game_Pop";
    public const string Game_IcePop = nameof(Game_IcePop);
    public const string Game_Garbage = nameof(Game_Garbage);
    public const string Game_GarbageTouch = nameof(Game_GarbageTouch);
    public const string Game_Bomb = nameof(Game_Bomb);
    public const string Game_LightSource = nameof(Game_LightSource);
    public const string Game_BuffCreate = nameof(Game_BuffCreate);
    public const string Game_BuffPlace = nameof(Game_BuffPlace);
    public const string Game_BuffDestroy = nameof(Game_BuffDestroy);
    public const string Game_BuffEffect = nameof(Game_BuffEffect);
    public const string Game_Attack_Light = nameof(Game_Attack_Light);
    public const string Game_Attack_Mid = nameof(Game_Attack_Mid);
    /// <summary>
    /// Light and middle attacks have strings of their own, but the heavy one shares that of
    /// Game_GarbageTouch. A new sound for touched garbage is therefore also heard on heavy attacks.
    /// </summary>
    public const string Game_Attack_Heavy = "Game_GarbageTouch";
    public const string Game_DishMake2 = nameof(Game_DishMake2);
    public const string Game_SkillReady_Me = nameof(Game_SkillReady_Me);
    public const string Game_SkillReady_Oppo = nameof(Game_SkillReady_Oppo);
    public const string Game_SkillEnergy = nameof(Game_SkillEnergy);
    public const string Game_SkillCast_Me = nameof(Game_SkillCast_Me);
    /// <summary>
    /// Both sides share one string for the cast, while the two Game_SkillReady constants differ. A
    /// listener can't tell from the value who has cast the skill.
    /// </summary>
    public const string Game_SkillCast_Oppo = "Game_SkillCast_Me";
    public const string Game_Card = nameof(Game_Card);
    public const string Game_HurryUp = nameof(Game_HurryUp);
    public const string Game_Act_Lose = nameof(Game_Act_Lose);
    public const string Game_Act_Bonus = nameof(Game_Act_Bonus);
    /// <summary>
    /// This value is neither the constant's own name nor the value of another constant here. Search
    /// for the string as well as the identifier when you look for its uses.
    /// </summary>
    public const string Game_Clean = "Sound_Seedling";
    public const string Game_FlyBy = nameof(Game_FlyBy);
    public const string Game_ClearDark = nameof(Game_ClearDark);

    // Cheers
    public const string Voice_GameStart = nameof(Voice_GameStart);
    public const string Voice_BonusTime = nameof(Voice_BonusTime);
    public const string Voice_GameWin = nameof(Voice_GameWin);
    public const string Voice_Rank1 = nameof(Voice_Rank1);
    public const string Voice_Rank2 = nameof(Voice_Rank2);
    public const string Voice_Rank3 = nameof(Voice_Rank3);
}
