/*
 * Turns a cell, a kind of origin or a side with an index into coordinates for effects, numbers and
 * pieces. Cells take their place from a layer and pass through ToSpace, while fixed places are
 * scene objects read by Place. The global flag chooses between world space and the space of the
 * board's object, where Y falls as the rows go down. Origins, skills and buffs without a place of
 * their own fall back to another object.
 */
namespace Tavrik.Game;

// Returns positions: the cell below the pointer, the centre of a cell, and the places where effects start and end.
partial class BoardComponent
{
    public required SceneObject TowerPosition { get; init; }
    public required SceneObject StepPosition { get; init; }
    public required SceneObject ScoreReducePosition { get; init; }
    public required SceneObject MyEnergyBallPosition { get; init; }
    public required SceneObject DefenderEnergyBallPosition { get; init; }
    public required SceneObject BoardCenterPosition { get; init; }
    public required SceneObject MySkillCastPosition { get; init; }
    public required SceneObject DefenderSkillCastPosition { get; init; }
    public IReadOnlyList<SceneObject> MySkillPositions { get; init; } = [];
    public IReadOnlyList<SceneObject> DefenderSkillPositions { get; init; } = [];

    public Vector3 GetMousePosition() => new(Object.ToLocal(Theatre.Pointer.World), 0);

    /// <summary>Returns the cell below the pointer, which can be outside the board.</summary>
    public Int2 GetMouseUVPosition() => GetUV(GetMousePosition());

    /// <summary>
    /// Checks no range, so a caller that needs a cell on the board tests the place first, as
    /// DefenseSetupComponent does with IsInBoardXY.
    /// </summary>
    internal Int2 GetUV(Vector3 place) => new(BoardMain.LayerMain.GetU(place.X), BoardMain.LayerMain.GetV(place.Y));

    public Vector3 GetPiecePosition(int u, int v, bool global) => ToSpace(BoardMain.LayerUp.GetPiecePosition(u, v), global);

    /// <summary>Returns the centre of a cell, in front of its pieces.</summary>
    public Vector3 GetPiecePositionCenter(int u, int v, bool global) =>
        ToSpace(BoardMain.LayerUp.GetPiecePosition(u, v) + new Vector3(CellWidth / 2, -CellHeight / 2, 0), global);

    public Vector3 GetOriginPosition(OriginPositionTypes type, PlayerSides side, bool global)
    {
        var isMine = side == PlayerSides.MySide;
        // Buffs and skills leave before the switch, because subtracting the first value of their
        // range gives an index from 0: Buff1 and Skill1 both become 0.
        if (type is >= OriginPositionTypes.Buff1 and <= OriginPositionTypes.Buff12)
            return GetBuffPosition(side, type - OriginPositionTypes.Buff1, global);
        if (type is >= OriginPositionTypes.Skill1 and <= OriginPositionTypes.Skill3)
            return GetSkillIndicatorPosition(side, type - OriginPositionTypes.Skill1, global);
        // The side matters here only for Base, EnergyBall and SkillFocus. Kinds that aren't listed
        // end at the stick.
        return Place(type switch
        {
            OriginPositionTypes.BoardCenter => BoardCenterPosition,
            OriginPositionTypes.Tower => TowerPosition,
            OriginPositionTypes.Step => StepPosition,
            OriginPositionTypes.Base => isMine ? StepPosition : TowerPosition,
            OriginPositionTypes.ScoreReduce => ScoreReducePosition,
            OriginPositionTypes.EnergyBall => isMine ? MyEnergyBallPosition : DefenderEnergyBallPosition,
            OriginPositionTypes.SkillFocus => isMine ? MySkillCastPosition : DefenderSkillCastPosition,
            _ => Stick.Object,
        }, global);
    }

    public Vector3 GetSkillIndicatorPosition(PlayerSides side, int index, bool global)
    {
        var places = side == PlayerSides.MySide ? MySkillPositions : DefenderSkillPositions;
        // An index outside the list, which is any index while the list is empty, gives the stick's
        // place instead of throwing.
        return Place(index >= 0 && index < places.Count ? places[index] : Stick.Object, global);
    }

    public Vector3 GetBuffPosition(PlayerSides side, int index, bool global)
    {
        if ((side == PlayerSides.MySide ? MyBuffList : DefenderBuffList).GetBuffGlobalPosition(index) is not { } place)
            return Place(side == PlayerSides.MySide ? StepPosition : TowerPosition, global);
        // The list answers in world space, so the local result reverses ToSpace: with the board at
        // depth 10, a world depth of 4 becomes -6.
        return global ? place : new(Object.ToLocal(new(place.X, place.Y)), place.Z - Object.WorldZ);
    }

    /// <summary>Creates a piece with its view. This is the only place where pieces are created.</summary>
    public QuorlPiece CreatePiece() => new(EffectTypes.PieceObjectType().Get<PieceComponent>()!);

    /// <summary>Moves the view of a piece that isn't in any cell.</summary>
    public void SetPiecePosition(QuorlPiece piece, Vector3 position, bool global)
    {
        // The parent is set first, so that a local position counts from the board and not from the
        // previous parent.
        piece.PieceView.Object.Parent = Object;
        piece.PieceView.SetPosition(position, global);
    }

    /// <summary>
    /// The local case returns the anchor's own Position unconverted, so it matches the board's
    /// space only for anchors placed directly under the board's object.
    /// </summary>
    static Vector3 Place(SceneObject anchor, bool global) => global ? anchor.WorldPosition : anchor.Position;

    Vector3 ToSpace(Vector3 place, bool global) => global ? new(Object.ToWorld(new(place.X, place.Y)), Object.WorldZ + place.Z) : place;
}
