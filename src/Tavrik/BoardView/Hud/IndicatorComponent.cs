namespace Tavrik.Game;

/// <summary>Steps, stick, notices: what is written around the board.</summary>
public sealed partial class IndicatorComponent : VuzBehaviour
{
    public void UpdateBackground(int index, SceneColorMode colorMode) => throw new NotImplementedException();
    public void UpdateProfession(PlayerSides side, CardProfession profession) => throw new NotImplementedException();
    public void SetAutoFillClosed(bool value) => throw new NotImplementedException();
    public void SetSettingButtonVisible(bool value) => throw new NotImplementedException();
    public void SetStepIndicatorVisible(bool value) => throw new NotImplementedException();
    public void SetReplaySpeedButtonEnabled(bool value) => throw new NotImplementedException();
    public void UpdateStickNumVisible(bool value) => throw new NotImplementedException();
    public void UpdateStepText(int step, bool red) => throw new NotImplementedException();
    public void UpdateStepShieldText(int shield, bool ani) => throw new NotImplementedException();
    public void UpdateStickNumText(int current, int max) => throw new NotImplementedException();
    public void UpdateDishLenText(int dishLen) => throw new NotImplementedException();
    public void UpdateScoreRate(float scoreRate) => throw new NotImplementedException();
    public void UpdateRestTime(TimeSpan span, bool exTime) => throw new NotImplementedException();
    public void UpdateStepTime(int seconds) => throw new NotImplementedException();
    public void HideStickNumText() => throw new NotImplementedException();
    public void HideRestTime() => throw new NotImplementedException();
    public void HideStepTime() => throw new NotImplementedException();
    public void HideStickIndicators() => throw new NotImplementedException();
    public void ShowStickHintIndicator() => throw new NotImplementedException();
    public void HideStickHintIndicators() => throw new NotImplementedException();
    public void ShowBuffAttack() => throw new NotImplementedException();
    public void ShowClickToMoveDown() => throw new NotImplementedException();
    public void HideMatchCount() => throw new NotImplementedException();
    public void HideCombo() => throw new NotImplementedException();
    public void ShowOneStepCombo() => throw new NotImplementedException();
    public void ShowPopping() => throw new NotImplementedException();
    public void ShowUndo() => throw new NotImplementedException();
    public void HideUndo() => throw new NotImplementedException();
    public void ShowLevelClear() => throw new NotImplementedException();
    public void ShowReduceOneStep() => throw new NotImplementedException();
    public void ShowDefendEditStart() => throw new NotImplementedException();
    public void HideSkillText() => throw new NotImplementedException();
    public void ShowStickReadyToPop(int count) => throw new NotImplementedException();
    public void ShowStickFull(bool matched, bool showText) => throw new NotImplementedException();
    public void ShowStickDownRing(float duration) => throw new NotImplementedException();
    public void ShowCombo(int combo) => throw new NotImplementedException();
    public void ShowBlackScreen(float alpha, float duration) => throw new NotImplementedException();
    public void HideBlackScreen(float duration) => throw new NotImplementedException();
    public void ShowRank(int nowRank) => throw new NotImplementedException();
    public void ShowBigNotifyText(string text) => throw new NotImplementedException();
    public void ShowSmallNotifyText(string text) => throw new NotImplementedException();
    public void ShowBigNotifyText(string text, Color color, Action? onComplete) => throw new NotImplementedException();
    public void ShowNotifyText(string text, bool big) => throw new NotImplementedException();
    public void ShakeMainBody(float strength) => throw new NotImplementedException();
    public void ShakeStep(float strength) => throw new NotImplementedException();
    public void ShowSkillText(PlayerSides side, string text) => throw new NotImplementedException();
}
