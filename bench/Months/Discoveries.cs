using Tavrik;
using Tavrik.Data;

namespace Bench.Months;

/// <summary>Everything that the player has met so far, by its name in the game.</summary>
sealed class Discoveries
{
    const int FirstPetPlaces = 3;

    readonly HashSet<string> _met = [];

    /// <summary>Returns what the player has met since the last call.</summary>
    public List<string> TakeNew() => [.. GetKnown().Where(_met.Add)];

    // Orders aren't included, because they are always the same ones.
    static IEnumerable<string> GetKnown()
    {
        var (player, data) = (SimulatedPlayer.Cache, SimulatedPlayer.Data);
        return
        [
            .. player.GetMainLevelItems().Where(static item => SimulatedPlayer.IsConditionMet(item.Level))
                .Select(static item => TextHelper.GetText(item.GetLevelObject()!.Series)),
            .. data.Sites.Select(static site => TextHelper.GetText(site.Site)),
            .. data.OpenedGameSystem.Select(static system => system.GetText()),
            .. data.Quests.Where(static quest => !quest.GetQuestObject()!.IsTimeLimited && SimulatedPlayer.CanBegin(quest))
                .Select(static quest => $"\"{TextHelper.GetText(quest.GetQuestObject()!.Text)}\""),
            .. data.Pets.Select(static pet => TextHelper.GetPetName(pet.Pet)),
            .. data.CharacterAbility.Professions.Select(static profession => profession.GetText()),
            .. Count("pet place", data.EquipPetAttackSlots).Skip(FirstPetPlaces),
            .. Count("stove", data.CookingSlots.Count).Skip(1),
            .. Count("deck", player.GetCharacterLevelConfig()!.CardDeckCount).Skip(1),
            .. player.Guild == null ? [] : new[] { "Guild" },
            // The kitchens in which the player's battles take place.
            player.GetRankConfig()!.Chapter.Replace("Chapter_", "kitchens: "),
        ];
    }

    static IEnumerable<string> Count(string name, int count) => Enumerable.Range(1, count).Select(number => $"{name} {number}");
}
