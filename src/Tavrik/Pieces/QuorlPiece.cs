namespace Tavrik.Game;

/// <summary>
/// A piece of the game, on the board or off it. Its kind defines its properties, and the fields here can change during a game.
/// </summary>
public sealed partial class QuorlPiece
{
    bool _initialized;

    public QuorlPiece(PieceComponent pieceView)
    {
        ArgumentNullException.ThrowIfNull(pieceView);
        PieceView = pieceView;
    }

    public PieceComponent PieceView { get; set; }
    public PieceInfo Info { get; private set; } = PieceInfo.Empty;

    public LayerId Layer { get; private set; }
    public int U { get; private set; } = -1;
    public int V { get; private set; } = -1;
    public bool IsInBoard => Layer != LayerId.None && U >= 0 && V >= 0;

    /// <summary>Whether the piece has left the game.</summary>
    public bool Popped { get; set; }

    /// <summary>Whether the level's goal has taken the piece.</summary>
    public bool Collected { get; set; }

    /// <summary>Whether an action is changing the piece; no other action may choose it then.</summary>
    public bool IsOperating { get; set; }
    public bool IsSwapping { get; set; }
    public bool IsSkillAimed { get; set; }
    public bool IsJumping { get; private set; }

    public PieceSides PieceSide { get; set; }
    public int Attack { get; set; }
    public bool AttackedThisTurn { get; set; }
    public int ExtraScore { get; set; }

    /// <summary>The runs in the piece's row and column that it belongs to, from the last search for matches.</summary>
    public PieceMatch? UMatch { get; set; }
    public PieceMatch? VMatch { get; set; }

    /// <summary>The previous cell of the direction chain, from which pieces come to this one.</summary>
    public Int2? SourceDirection { get; set; }

    /// <summary>The kind of food or obstacle from which a blasting dish was made.</summary>
    public string? PickedDishContentId { get; set; }

    /// <summary>Sets the kind of the piece. Call it only once.</summary>
    public void InitializePieceInfo(PieceInfo info)
    {
        ArgumentNullException.ThrowIfNull(info);
        if (_initialized) throw new InvalidOperationException($"{this} already has its kind.");
        _initialized = true;
        Info = info;
        PieceView.InitializePiece(this);
        PieceSide = info.DefaultSide;
        AddLogics();
        SetInitialHp();
        Attack = info.Attack;
        ExtraScore = info.ExtraBaseScore;
        Send_OnPieceInfo();
    }

    /// <summary>Only layers call this, so that a piece always knows its cell.</summary>
    public void UpdatePosition(QuorlBoard board, LayerId layer, int u, int v)
    {
        (Layer, U, V) = (layer, u, v);
        IsJumping = false;
        PieceView.PlaceHpDigi();
        Send_OnPositionUpdated(board);
    }

    /// <summary>Takes the piece off the board without destroying it.</summary>
    public void Pickup(QuorlBoard board) => board.GetLayer(Layer)?.PickPiece(U, V);

    /// <summary>Lets the piece fall off the board. Pending matches and blasts no longer pop it.</summary>
    public void FallOff(QuorlBoard board)
    {
        Pickup(board);
        Popped = true;
        PieceView.GravityPop(board, true);
    }

    public void Destroy(QuorlBoard board)
    {
        Pickup(board);
        Popped = true;
        (Layer, U, V) = (LayerId.None, -1, -1);
        Destroy();
    }

    public void Destroy()
    {
        Send_OnDestroy();
        PieceView.Destroy();
    }

    public override string ToString() => $"Piece[{U},{V}][{TypeId}]";
}
