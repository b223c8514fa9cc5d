namespace Tavrik.Game.PieceActions;

// Attacks of buffs and pieces aren't implemented yet: these only take their time. Each becomes an action that waits for the delay, then
// flies (0.6 s) from the buff, the cast card (SkillFocus) or the piece to what it strikes or heals, and ends when the last flight has
// landed. It needs targets on both sides: buffs, shields, steps and the board's cells.
partial class PopperExtension
{
    const float StrikeTime = 0.6f;

    public static PieceAction CreateBuffAttack(this QuorlBoard board, QuorlBuff buff, float delay) =>
        board.CreatePopperTimer(OriginPositionTypes.SkillFocus, PlayerSides.MySide, delay + StrikeTime, null);

    public static PieceAction CreateBuffAttack(this QuorlBoard board, PlayerSides side,
        PlayerPetItem petItem, int damage, bool groupAttack, float delay) =>
        board.CreatePopperTimer(OriginPositionTypes.SkillFocus, side, delay + StrikeTime, null);

    public static PieceAction CreatePieceAttack(this QuorlBoard board, QuorlPiece piece, PlayerSides side, float delay) =>
        board.CreatePopperTimer(OriginPositionTypes.None, side, delay + StrikeTime, null);

    public static PieceAction CreateBuffHeal(this QuorlBoard board, PlayerSides side, int count,
        int power, bool maxLimit, bool holyShield, float delay) =>
        board.CreatePopperTimer(OriginPositionTypes.SkillFocus, side, delay + StrikeTime, null);
}
