namespace Tavrik.Game;

/// <summary>Something that pets, buffs or characters do by themselves in each step.</summary>
/// <param name="GetValue">How strong it is in this game; it acts only above 0.</param>
sealed record PassiveRule(Func<GamePlayAbility, int> GetValue, Action<QuorlBoard, int> Act)
{
    /// <summary>Runs rules in their order, which is part of the replay format: most of them draw random numbers.</summary>
    public static void RunAll(QuorlBoard board, PassiveRule[] rules)
    {
        foreach (var rule in rules)
            if (rule.GetValue(GamePlays.Ability) is > 0 and var value) rule.Act(board, value);
    }

    /// <summary>A rule that acts from where its ability is.</summary>
    public static PassiveRule From(AttackAbilities ability, Func<GamePlayAbility, int> getValue,
        Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(getValue, (board, value) => act(board, board.FindOriginPosition(ability, true), value));

    public static PassiveRule From(DefendAbilities ability, Func<GamePlayAbility, int> getValue,
        Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(getValue, (board, value) => act(board, board.FindOriginPosition(ability, true), value));

    /// <summary>A rule of the player's character.</summary>
    public static PassiveRule From(CharacterAbilities ability, Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(_ => GamePlays.Setup.GetAttackAbilityValue(ability), (board, value) => act(board, OriginPositionTypes.Step, value));
}
