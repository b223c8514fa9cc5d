namespace Tavrik.Game;

public partial class QuorlBoard
{
    public bool CreateAttackArea(int u, int v, SkillOpenAreaMode mode, bool mustNoDefendArea, bool forceCreate) => throw new NotImplementedException();
    public bool CreateAttackArea(int u, int v, bool mustNoDefendArea, bool forceCreate) => throw new NotImplementedException();
    public bool RemoveAttackArea(int u, int v, SkillOpenAreaMode mode) => throw new NotImplementedException();
    public bool RemoveAttackArea(int u, int v) => throw new NotImplementedException();
    /// <summary>One step of a drag from cell to cell; whether a piece moved.</summary>
    public bool DoPieceMove(int fromU, int fromV, int toU, int toV) => throw new NotImplementedException();
    public void FinishPieceMove() => throw new NotImplementedException();
}
