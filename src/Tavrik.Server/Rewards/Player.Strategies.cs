/*
 * Turns a reward strategy into cards, choosing pets by what the player owns and what the reward
 * already contains. Draw picks the strategy's branch, and PickPet chooses a pet for each entry.
 * The branch for black iron also uses up armour while drawing, so it must only run when the reward
 * is really given.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

// Rewards that depend on the player's pets and items.
partial class Player
{
    /// <summary>
    /// Null or a strategy of another type gives an empty reward.
    /// </summary>
    public RewardInfo Draw(RewardStrategyInfo? info)
    {
        var reward = new RewardInfo();
        switch (info?.Strategy)
        {
            case RewardStrategy_AvgCardLib strategy:
                var level = Data.CharacterLevel + strategy.CharLevelOffset;
                // PickPet skips pets that are already in the reward, so each round looks for a
                // different one.
                for (var i = 0; i < strategy.TypeCount; i++)
                    reward.AddCard(PickPet(strategy.Libs, level, reward, strategy.GetNewCardConfigObject()?.Rate), strategy.CardCount);
                break;
            case RewardStrategy_BlackIronSiteChest strategy:
                // The highest possible level lifts the level limit for pets that the player
                // doesn't own.
                var pet = PickPet(strategy.BlackIronCards, int.MaxValue, reward, strategy.GetNewCardConfigObject()?.Rate);
                reward.AddCard(pet, CountBlackIronCards(strategy.GetCardCountUsingArmorElementObject()));
                break;
        }
        return reward;
    }

    // The player gets more cards for each piece of armour that they have collected. The armour is used up.
    int CountBlackIronCards(ValueLevelUpInfo? counts)
    {
        if (counts == null) return 1;
        var armour = BlackIronConfig.Default?.ArmorElement;
        // The last index caps the use: with 4 values and 10 pieces, 3 are used and the value at
        // index 3 counts. The other 7 stay.
        var used = Math.Clamp(GetInventoryItemCount(armour), 0, counts.GetValueCount() - 1);
        RemoveInventoryItem(armour, used);
        return (int)counts.GetValue(used);
    }

    string? PickPet(List<string> library, int level, RewardInfo reward, float? newCardRate)
    {
        var left = library.Where(pet => PetInfo.GetPetKeyIsEnabled(pet) && !reward.Cards.Exists(card => card.PetCard == pet)).ToList();
        var owned = left.Where(pet => GetPetItem(pet) != null).ToList();
        var unknown = left.Except(owned).Where(pet => DataStorage.GetObject<PetInfo>(pet)!.UnlockCharacterLevel <= level).ToList();
        // If neither group yields a pet, the first one left is taken even if its level is too
        // high, and then the library's first, even if it is already in the reward.
        return PickPet(owned, unknown, newCardRate) ?? left.FirstOrDefault() ?? library.FirstOrDefault();
    }
}
