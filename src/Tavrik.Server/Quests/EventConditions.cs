/*
 * Matches one event against one quest condition. Player.Count asks this for the conditions of each
 * quest item and adds 1 to the item's progress if at least one matches, however many do. Counts
 * chooses by the type of the event; games are then split by mode, with CountsChallenge for
 * challenge battles and CountsWin for games that were won. Nothing is stored here, and a condition
 * type without a case gives false.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Decides which quest conditions count an event.</summary>
static class EventConditions
{
    /// <summary>
    /// For a game, the conditions of its mode are tried first, then CountsWin if it was won,
    /// whatever the mode. Since &amp;&amp; binds tighter than ||, a lost island battle still counts
    /// for ResourceIslandBattle, but not for ResourceIslandBattleWin. Floor and Round are minimums:
    /// a game that reached floor 5 counts for a condition with Floor 3, even if it was lost. A
    /// weekly OfferClaimed matches no case and ends at false.
    /// </summary>
    public static bool Counts(ServerQuestCondition condition, PlayerEvent playerEvent) => playerEvent switch
    {
        GamePlayed game => game.Mode switch
        {
            GameModeEnum.ChallengeBattle => CountsChallenge(condition, game),
            GameModeEnum.ResourceIsland => condition is ServerCondition_ResourceIslandBattle
                || condition is ServerCondition_ResourceIslandBattleWin && game.Info.IsWon,
            GameModeEnum.BlackIronActivity => condition is ServerCondition_BlackIronActivity
                || condition is ServerCondition_BlackIronActivityWithFloor { Floor: var floor } && game.Stats.Floor >= floor,
            _ => false,
        } || game.Info.IsWon && CountsWin(condition, game),
        HotpotCooked hotpot => condition is ServerCondition_CookHotpot
            || condition is ServerCondition_CookRareHotpot { Rare: var rare } && rare == hotpot.Rare,
        PetLevelledUp { Pet: var pet } => condition is ServerCondition_CardLevelUp
            || condition is ServerCondition_FoodCardLevelUp { Food: var food } && food == pet.GetFavFood()
            || condition is ServerCondition_RareCardLevelUp { Rare: var rare } && rare == pet.GetRare(),
        OfferClaimed { IsWeekly: false } offer => condition is ServerCondition_FinishDailyOfferQuest
            || condition is ServerCondition_FinishSiteDailyOfferQuest { Site: var site } && site == offer.Site,
        DefenceHeld => condition is ServerCondition_NumChallengeProtected,
        IslandClaimed island => condition is ServerCondition_ResourceIslandBattleClaim
            || condition is ServerCondition_ResourceIslandBattleClaimRound { Round: var round } && island.Round >= round,
        _ => false,
    };

    /// <summary>
    /// Runs for lost battles too, so the two card conditions also count defeats, while the Win
    /// conditions check IsWon themselves. CardCount is a minimum: three matching pets satisfy a
    /// count of 2.
    /// </summary>
    static bool CountsChallenge(ServerQuestCondition condition, GamePlayed game) => condition switch
    {
        ServerCondition_Challenge => true,
        ServerCondition_ChallengeWithFoodCard asked => game.CountPets(pet => pet.GetFavFood() == asked.Food) >= asked.CardCount,
        ServerCondition_ChallengeWithRareCard asked => game.CountPets(pet => pet.GetRare() == asked.Rare) >= asked.CardCount,
        ServerCondition_WinChallenge => game.Info.IsWon,
        ServerCondition_WinChallenge3Star => game.Info.IsWon && game.Star == 3,
        _ => false,
    };

    /// <summary>
    /// The caller has already checked IsWon, so no case repeats it. With CrossDish set, only
    /// CrossDishMade counts; otherwise LineDishMade is added. For example, 2 cross and 3 line
    /// dishes reach a DishCount of 5 without CrossDish, but only 2 with it. The energy conditions
    /// need every card within the bound, and the mixed one needs a different food on each card, so
    /// a single repeated food fails it.
    /// </summary>
    static bool CountsWin(ServerQuestCondition condition, GamePlayed game) => condition switch
    {
        ServerCondition_WinWithDishMade asked => Is(asked.GameMode, game.Mode)
            && game.Stats.CrossDishMade + (asked.CrossDish ? 0 : game.Stats.LineDishMade) >= asked.DishCount,
        ServerCondition_WinWithRainbowMade asked => Is(asked.GameMode, game.Mode) && game.Stats.RainbowMade >= asked.RainbowCount,
        ServerCondition_WinWithFoodCard asked => Is(asked.GameMode, game.Mode)
            && game.CountPets(pet => pet.GetFavFood() == asked.Food) >= asked.CardCount,
        ServerCondition_WinWithStickCard asked => Is(asked.GameMode, game.Mode)
            && game.CountPets(pet => pet.GetIsStick()) >= asked.CardCount,
        ServerCondition_WinWithRareCard asked => Is(asked.GameMode, game.Mode)
            && game.CountPets(pet => pet.GetRare() == asked.Rare) >= asked.CardCount,
        ServerCondition_WinWithFeaturedCard asked => Is(asked.GameMode, game.Mode)
            && game.CountPets(pet => pet.HasFeature(asked.Feature)) >= asked.Count,
        ServerCondition_WinWithHighEnergyCard asked => Is(asked.GameMode, game.Mode)
            && game.Player.Cards.TrueForAll(pet => EnergyOf(pet) >= asked.Energy),
        ServerCondition_WinWithLowEnergyCard asked => Is(asked.GameMode, game.Mode)
            && game.Player.Cards.TrueForAll(pet => EnergyOf(pet) <= asked.Energy),
        ServerCondition_WinWithMixedCard asked => Is(asked.GameMode, game.Mode)
            && game.Player.Cards.DistinctBy(pet => pet.GetFavFood()).Count() == game.Player.Cards.Count,
        ServerCondition_WinWithProfession asked => Is(asked.GameMode, game.Mode) && game.Player.Profession == asked.Profession,
        ServerCondition_WinWithTowerCount asked => Is(asked.GameMode, game.Mode) && game.Info.TowerCount >= asked.TowerCount,
        ServerCondition_WinWithScore asked => Is(asked.GameMode, game.Mode) && game.Info.Score >= asked.Score,
        ServerCondition_WinWithPetDefeated asked => Is(asked.GameMode, game.Mode) && game.Stats.OpponentPetDefeated >= asked.PetCount,
        _ => false,
    };

    static int EnergyOf(PlayerPetItem pet) => pet.GetSkillEnergy(PlayerSides.MySide, 0);

    /// <summary>
    /// AnyBattle covers only challenge battles and resource islands, whereas Any accepts every
    /// mode. A value without a case matches no mode, so its condition never counts.
    /// </summary>
    static bool Is(GameModeConditions condition, GameModeEnum mode) => condition switch
    {
        GameModeConditions.Any => true,
        GameModeConditions.AnyBattle => mode is GameModeEnum.ChallengeBattle or GameModeEnum.ResourceIsland,
        GameModeConditions.Level => mode == GameModeEnum.Level,
        GameModeConditions.Challenge => mode == GameModeEnum.ChallengeBattle,
        GameModeConditions.ResourceIsland => mode == GameModeEnum.ResourceIsland,
        GameModeConditions.BlackIronActivity => mode == GameModeEnum.BlackIronActivity,
        GameModeConditions.SoloAdventure => mode == GameModeEnum.SoloAdventure,
        GameModeConditions.GuildAdventure => mode == GameModeEnum.GuildAdventure,
        _ => false,
    };
}
