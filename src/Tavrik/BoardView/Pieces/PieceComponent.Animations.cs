/*
 * Gives pieces a set of animation calls for popping, moving, scaling, shaking and focus, each of
 * which throws NotImplementedException as soon as it is called. No argument is read, no callback
 * is invoked and no state of the piece changes before the exception reaches the caller. The calls
 * don't depend on each other, so their order makes no difference.
 */
namespace Tavrik.Game;

public partial class PieceComponent
{
    public void DoPop(QuorlBoard board, bool doDestroy) => throw new NotImplementedException();
    public void GravityPop(QuorlBoard board, bool doDestroy) => throw new NotImplementedException();
    public void ScaleInPop(QuorlBoard board, bool doDestroy, float delay) => throw new NotImplementedException();
    public void GarbageEffect(QuorlBoard board) => throw new NotImplementedException();
    public void ScaleBeforeCollect(Action callBack) => throw new NotImplementedException();
    public void FakeMove(float x, float y, float duration, Ease ease) => throw new NotImplementedException();
    public void FakeMove(QuorlBoard board, int uFrom, int vFrom, float duration, Ease ease) => throw new NotImplementedException();
    public void FakePushForce(float offsetX, float offsetY, float duration) => throw new NotImplementedException();
    public void DirectionMove(QuorlBoard board, Int2 target, float rotation, float size) => throw new NotImplementedException();
    public void ScaleSqueeze() => throw new NotImplementedException();
    public void StopShakeEffect() => throw new NotImplementedException();
    public void HitEffect() => throw new NotImplementedException();
    public void BossTianGouSkill() => throw new NotImplementedException();
    public void StopFloatingEffect() => throw new NotImplementedException();
    public void ShowFocus() => throw new NotImplementedException();
    public void ShowMoveFocus() => throw new NotImplementedException();
    public void HideFocus() => throw new NotImplementedException();
    public void ShowSideBlockingNotice() => throw new NotImplementedException();
    public void DishTipsBitMove() => throw new NotImplementedException();
    public void RainbowHaloEffect() => throw new NotImplementedException();
    public void ChangeToGarbageEffect() => throw new NotImplementedException();
    public void ScaleUpDownEffect(float scale, float duration, int times, float delay) => throw new NotImplementedException();
    public void ScaleUpDownRepeatedly(float scale, float duration, float delay) => throw new NotImplementedException();
    public void ScaleEnterEffect(float duration, float delay) => throw new NotImplementedException();
    public void ScaleToZero(float duration) => throw new NotImplementedException();
    public void ScaleToOrigin(float duration) => throw new NotImplementedException();
    public void ScaleTo(float scale) => throw new NotImplementedException();
    public void SetSmall(bool small) => throw new NotImplementedException();
    public void StopShapeEffect(bool resetScale) => throw new NotImplementedException();
    public void WrongEffect(float strength, float duration) => throw new NotImplementedException();
    public void SmallShake(float strength) => throw new NotImplementedException();
    public void StartShakeEffect(float strength, float rotation, float vibration) => throw new NotImplementedException();
    public void SetFloating(float offset, float duration) => throw new NotImplementedException();
    public void HintEffect(DirectionType direction, bool focus) => throw new NotImplementedException();
    public void ShowFocusShort(float delay) => throw new NotImplementedException();
    public void StartEffectActor(string name) => throw new NotImplementedException();
    public void DoRandomFan(Action? callBack) => throw new NotImplementedException();
}
