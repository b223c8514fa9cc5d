using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Evaluates quest conditions that depend on the player's data, such as the number of pets.</summary>
static class DataConditions
{
    /// <summary>Returns the progress towards <paramref name="valueMax"/>. It is 0 for conditions that count events.</summary>
    public static int GetProgress(ServerQuestCondition condition, Player player, int valueMax)
    {
        var data = player.Data;
        return condition switch
        {
            ServerCondition_Level asked => Met(player.HasCleared(asked.Level)),
            ServerCondition_QuestClaimed asked => Met(player.HasClaimedQuest(asked.Quest)),
            ServerCondition_CharacterLevel asked => Met(data.CharacterLevel >= asked.CharacterLevel),
            ServerCondition_RankLevel asked => Met(player.GetRankLevel() >= asked.RankLevel),
            ServerCondition_RankValue => data.BattleRank,
            ServerCondition_Currency asked => player.GetCurrency(asked.CurrencyType),
            ServerCondition_NumCardCollected => data.Pets.Count,
            ServerCondition_NumFoodCardCollected asked => data.Pets.Count(pet => pet.GetFavFood() == asked.Food),
            ServerCondition_NumRareCardCollected asked => data.Pets.Count(pet => pet.GetRare() == asked.Rare),
            ServerCondition_NumRareCardReachLevel asked =>
                data.Pets.Count(pet => pet.GetRare() == asked.Rare && pet.Level >= asked.CardLevel),
            _ => 0,
        };

        int Met(bool isMet) => isMet ? valueMax : 0;
    }
}
