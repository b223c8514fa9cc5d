namespace Tavrik;

/// <summary>What the player sees of what a quest has opened. The server has given it already.</summary>
public static class QuestCompletionEffects
{
    const float Spacing = 0.5f;

    /// <param name="index">Its place among those of the quest: each is shown a little later.</param>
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
