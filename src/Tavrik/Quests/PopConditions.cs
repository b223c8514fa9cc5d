/*
 * Quest conditions that count popped or hit pieces. They share one scheme: GetPopEventKeys turns
 * the intent into events, and Counts filters the piece that the event carries, so each matching
 * event adds 1. Attack, MatchInStick and Replace have no events, so a condition with one of these
 * intents counts nothing.
 */
namespace Tavrik.Model;

[Record("05e2cc6f-c473-4f46-b41f-24416fb38445", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_PopAnyPiece : PieceCondition
{
    /// <summary>
    /// Any intent without its own case in GetPopEventKeys, such as Normal, covers all seven pop
    /// events and not only the normal one.
    /// </summary>
    public PopIntent Intent;

    public override IEnumerable<string> EventKeys => GetPopEventKeys(Intent);
    /// <summary>
    /// The base class has already checked that the event carries a piece.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) => true;
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(ClientText.Piece)];
}

[Record("8168d71b-6f48-4ba3-9238-6a231fdb1f7f", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_PopFood : PieceCondition
{
    public PetFoodType Food;
    public PopIntent Intent;

    public override IEnumerable<string> EventKeys => GetPopEventKeys(Intent);
    /// <summary>
    /// PetFoodType.Any accepts all pieces with a food index of at least 1; otherwise the index must
    /// equal the food's number.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) => IsFood(piece, Food);
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(QuorlHelper.GetFoodName(Food))];
}

[Record("ce971ab5-72a1-4f0c-b3de-49e38cee468d", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_PopTower : PieceCondition
{
    public PopIntent Intent;

    public override IEnumerable<string> EventKeys => GetPopEventKeys(Intent);
    protected override bool Counts(QuorlPiece piece) => piece.Info.IsBattleTower;
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(ClientText.Tower)];
}

/// <summary>Counts hits on bosses and obstacles of any kind.</summary>
[Record("a7f767da-7c42-49ce-876f-1f8af5aefd40", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_PopObstacle : PieceCondition
{
    public PopIntent Intent;

    public override IEnumerable<string> EventKeys => GetPopEventKeys(Intent);
    /// <summary>
    /// Depends on the wrap as well as the kind, so food in a wrap that counts as an obstacle counts
    /// here. Garbage and landscape count too.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) => piece.IsBossOrAnyObstacle;
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(ClientText.Obstacle)];
}

[Record("c1045aaf-b6b4-43cf-9c59-6a6f5b71c16d", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_PopBoss : PieceCondition
{
    public PopIntent Intent;

    public override IEnumerable<string> EventKeys => GetPopEventKeys(Intent);
    /// <summary>
    /// Looks only at the kind. A boss also counts for ClientCondition_PopObstacle, so one hit can
    /// advance both.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) => piece.IsBoss;
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(ClientText.Boss)];
}
