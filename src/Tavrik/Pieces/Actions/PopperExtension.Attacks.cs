/*
 * Builds the actions for attacks by buffs, cards and pieces, and for healing. Each public method
 * gets its request from CreateStrikeRequest, gives it to an attacker or healer, and passes that to
 * Start, which queues it on the board and returns it.
 */
namespace Tavrik.Game.PieceActions;

// Attacks and healing.
partial class PopperExtension
{
    const float StrikeTime = 0.6f;

    public static PieceAction CreateBuffAttack(this QuorlBoard board, QuorlBuff buff, float delay) =>
        Start(new BuffAttacker(board, CreateStrikeRequest(buff.PositionType, buff.Side, delay), buff));

    /// <summary>Lets a card attack while its skill is being cast.</summary>
    public static PieceAction CreateBuffAttack(this QuorlBoard board, PlayerSides side,
        PlayerPetItem petItem, int damage, int groupAttack, float delay) =>
        Start(new BuffAttacker(board, CreateStrikeRequest(OriginPositionTypes.SkillFocus, side, delay), petItem, damage, groupAttack));

    /// <summary>
    /// The origin position is None here; the attacker is given the piece itself.
    /// </summary>
    public static PieceAction CreatePieceAttack(this QuorlBoard board, QuorlPiece piece, PlayerSides side, float delay) =>
        Start(new PieceAttacker(board, CreateStrikeRequest(OriginPositionTypes.None, side, delay), piece));

    public static PieceAction CreateBuffHeal(this QuorlBoard board, PlayerSides side, int count,
        int power, bool maxLimit, bool holyShield, float delay)
    {
        // Count and power are set here because CreateStrikeRequest fills in just the origin, side,
        // delay and duration.
        var request = CreateStrikeRequest(OriginPositionTypes.SkillFocus, side, delay);
        (request.Count, request.Power) = (count, power);
        return Start(new BuffHealer(board, request, maxLimit, holyShield));
    }

    static PieceActionRequest CreateStrikeRequest(OriginPositionTypes posType, PlayerSides side, float delay) => new()
    {
        OriginPosition = posType,
        Side = side,
        Delay = delay,
        Duration = StrikeTime,
    };
}
