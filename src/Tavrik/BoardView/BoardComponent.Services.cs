/*
 * Declares operations of the board's view: positions, creating and moving pieces, score numbers,
 * the combo sound, borders, the final shows and effects at a cell. Each body is a single throw, so
 * a call ends in NotImplementedException before it reads an argument or touches the board. These
 * bodies share no state and need no order of calls.
 */
namespace Tavrik.Game;

public partial class BoardComponent
{
    /// <summary>
    /// Throws instead of returning a cell, so there is no result to test for lying outside the
    /// board.
    /// </summary>
    public Int2 GetMouseUVPosition() => throw new NotImplementedException();
    public Vector3 GetPiecePosition(int u, int v, bool global) => throw new NotImplementedException();
    public Vector3 GetPiecePositionCenter(int u, int v, bool global) => throw new NotImplementedException();
    /// <summary>
    /// Neither the type nor the side is examined, so each combination ends in the same exception.
    /// </summary>
    public Vector3 GetOriginPosition(OriginPositionTypes type, PlayerSides side, bool global) => throw new NotImplementedException();
    public Vector3 GetBuffPosition(PlayerSides side, int index, bool global) => throw new NotImplementedException();
    public QuorlPiece CreatePiece() => throw new NotImplementedException();
    /// <summary>
    /// The exception comes before the piece is touched, so its parent and position stay as they
    /// were.
    /// </summary>
    public void SetPiecePosition(QuorlPiece piece, Vector3 position, bool global) => throw new NotImplementedException();
    public void CreatePopScore(int u, int v, int value) => throw new NotImplementedException();
    public void CreateAdditionalPopScore(int u, int v, int value) => throw new NotImplementedException();
    public void CreateTargetPopScore(int u, int v, int value) => throw new NotImplementedException();
    public void CreateReduceHpPop(int u, int v, int value) => throw new NotImplementedException();
    /// <summary>
    /// The overloads for a position and for a cell each throw by themselves; in these bodies
    /// neither forwards to the other.
    /// </summary>
    public void CreatePopScore(Vector3 position, int value) => throw new NotImplementedException();
    public void CreateAdditionalPopScore(Vector3 position, int value) => throw new NotImplementedException();
    public void CreateTargetPopScore(Vector3 position, int value) => throw new NotImplementedException();
    public void CreateReduceHpPop(Vector3 position, int value) => throw new NotImplementedException();
    /// <summary>
    /// A value of 0 throws as well, because nothing returns early.
    /// </summary>
    public void CreateReduceStepPop(int value) => throw new NotImplementedException();
    public void PlaySound_Compo() => throw new NotImplementedException();
    public void UpdateMyBorder() => throw new NotImplementedException();
    public void ClearMyBorderDisplay() => throw new NotImplementedException();
    public void CreateRowLogicEffects() => throw new NotImplementedException();
    public void DestroyRowLogicEffects() => throw new NotImplementedException();
    public void HandleWinFinal() => throw new NotImplementedException();
    public void HandleLoseFinal() => throw new NotImplementedException();
    public void SetMyBorderFlashing(bool flashing) => throw new NotImplementedException();
    public void CreateAttackAreaEffect(int u, int v) => throw new NotImplementedException();
    public void CreateDefendAreaEffect(int u, int v) => throw new NotImplementedException();
    public void ShowStickSiblingPopEffect(int u, int v) => throw new NotImplementedException();
    /// <summary>
    /// The action isn't invoked and no delay starts, as the throw comes first.
    /// </summary>
    public void CreateCloseAreaIndicate(int u, int v, float delay, Action<Int2> action) => throw new NotImplementedException();
    public void MakeBlastingBG(int u, int v, int bgIndex, bool shake) => throw new NotImplementedException();
    public void StartEffectActorUV(int u, int v, string name) => throw new NotImplementedException();
    public void MakeHitEffectUV(int u, int v, int amount) => throw new NotImplementedException();
    public void MakeDishPopEffectUV(int u, int v, int amount) => throw new NotImplementedException();
}
