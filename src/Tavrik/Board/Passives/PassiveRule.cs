namespace Tavrik.Game;

/// <summary>An automatic action of pets, buffs or the player's profession, which happens in each step.</summary>
/// <param name="GetValue">Returns the strength of the action in this game. Nothing happens if it is 0.</param>
sealed record PassiveRule(Func<GamePlayAbility, int> GetValue, Action<QuorlBoard, int> Act)
{
    /// <summary>Runs all rules in their order. The order is part of the replay format, because most rules draw random numbers.</summary>
    public static void RunAll(QuorlBoard board, PassiveRule[] rules)
    {
        foreach (var rule in rules)
            if (rule.GetValue(GamePlays.Ability) is > 0 and var value) rule.Act(board, value);
    }

    /// <summary>Creates a rule whose effect starts at the pet or buff that has the ability.</summary>
    public static PassiveRule From(AttackAbilities ability, Func<GamePlayAbility, int> getValue,
        Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(getValue, (board, value) => act(board, board.FindOriginPosition(ability, true), value));

    public static PassiveRule From(DefendAbilities ability, Func<GamePlayAbility, int> getValue,
        Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(getValue, (board, value) => act(board, board.FindOriginPosition(ability, true), value));

    /// <summary>Creates a rule for an ability of the player's profession.</summary>
    public static PassiveRule From(CharacterAbilities ability, Action<QuorlBoard, OriginPositionTypes, int> act) =>
        new(_ => GamePlays.Setup.GetAttackAbilityValue(ability), (board, value) => act(board, OriginPositionTypes.Step, value));
}
