namespace Tavrik.Server;

// Experience counts within a level: reaching the next one takes off what that needs.
partial class Player
{
    void GiveExperience(int amount)
    {
        if (amount <= 0) return;
        Stats.ExperienceIncrement += amount;
        var experience = (long)Data.Experience + amount;
        RecoverVitality();
        while (GetNextLevelExperience() is > 0 and var needed && experience >= needed)
        {
            experience -= needed;
            UpdateCharacterLevel(Data.CharacterLevel + 1);
        }
        UpdateCurrency(CurrencyTypes.Experience, int.CreateSaturating(experience));
        GiveSeasonExperience(amount);
    }
}
