namespace Tavrik.Game;

/// <summary>One piece as it is seen.</summary>
public sealed partial class PieceComponent : Component
{
    public static readonly Vector3 ShapeOffset = new(0.5f, -0.5f, 0);
    public const int MaxEffectCount = 40, PieceFlyingRenderOrder = 99, PieceHighlightRenderOrder = 3;
    public QuorlPiece PieceMain => throw new NotImplementedException();
    public void InitializePiece(QuorlPiece piece) => throw new NotImplementedException();
    public void Destroy() => throw new NotImplementedException();
    public void SetPosition(Vector3 position, bool global) => throw new NotImplementedException();
    public Vector3 GetPosition(bool global) => throw new NotImplementedException();
    public void ReadyBlastEffect() => throw new NotImplementedException();
    public void StopDynamicEffect() => throw new NotImplementedException();
    public void MakePowerPiece() => throw new NotImplementedException();
    public void MakeCompondDish_Hori() => throw new NotImplementedException();
    public void MakeCompondDish_Vert() => throw new NotImplementedException();
    public void MakeCompondDish_Around() => throw new NotImplementedException();
    public void MakeCompondDish_Cross() => throw new NotImplementedException();
    public void UnmakeCompondDishPiece() => throw new NotImplementedException();
    public void MakeRainbowPiece() => throw new NotImplementedException();
    public void DestroyShape() => throw new NotImplementedException();
    public void HideMatchNotice() => throw new NotImplementedException();
    public void RemoveStoveSmokeParticle() => throw new NotImplementedException();
    public void AddFloatingParticle() => throw new NotImplementedException();
    public void HideDirectionLight() => throw new NotImplementedException();
    public void DirectionIndicate() => throw new NotImplementedException();
    public void DirectionIndicateOff() => throw new NotImplementedException();
    public void HideRandomFan() => throw new NotImplementedException();
    public void SetRenderOrderNormal() => throw new NotImplementedException();
    public void SetRenderOrderHighLight() => throw new NotImplementedException();
    public void SetRenderOrderFlying() => throw new NotImplementedException();
    public void HideHpDigi() => throw new NotImplementedException();
    public void BackLightEffect(int index) => throw new NotImplementedException();
    public void SetImageIndex(int index) => throw new NotImplementedException();
    public void SetRenderOrder(int index) => throw new NotImplementedException();
    public void UpdateWrap(PieceWrapType wrap, PieceWrapType last, bool withEffect) => throw new NotImplementedException();
    public void UpdateHp(int hp, bool showNumber) => throw new NotImplementedException();
    public void ShowMatchNotice(int matchCount) => throw new NotImplementedException();
    public void SetStoveSmokeParticle(int level) => throw new NotImplementedException();
    public void SetImageOpacity(float alpha) => throw new NotImplementedException();
}
