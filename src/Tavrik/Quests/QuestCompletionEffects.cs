namespace Tavrik;

/// <summary>Shows the player what a quest has unlocked. The server has already unlocked it.</summary>
public static class QuestCompletionEffects
{
    const float Spacing = 0.5f;

    /// <param name="index">
    /// The position among the quest's completions, from 0. Each one is shown a little later than the one before.
    /// </param>
    public static void DoCompletion(this QuestCompletion completion, int index)
    {
        var delay = index * Spacing + Spacing;
        switch (completion)
        {
            case QuestCompletion_CharacterAbility { Ability: var ability }:
                VuzMapper.Global.Handle(new CharacterAbilityDialogVo());
                Rexes.CharacterAbilityUnlockEffect.Invoke(ability, delay);
                break;
            case QuestCompletion_UnlockProfession { Profession: var profession }:
                VuzMapper.Global.Handle(new CharacterAbilityDialogVo());
                Rexes.ProfessionUnlockEffect.Invoke(profession, delay);
                break;
            case QuestCompletion_UnlockQuestByTypes { QuestType: var type }:
                Rexes.AniUnlockQuests.Invoke(type);
                break;
        }
    }
}
