namespace Tavrik.Server;

// Experience is counted from the start of the current level, so each level-up subtracts what it required.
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
