namespace Tavrik.Game;

/// <summary>One buff as it is seen. The rules never wait for it.</summary>
public sealed partial class GameBuffComponent : VuzBehaviour
{
    public GameBuffComponent() => BuffMain = new(this);

    public QuorlBuff BuffMain { get; }

    public void UpdateHp(bool shake) { }
    public void ClearSumRecord() { }
    public void ShowBuffDamage(BoardComponent boardView, int damage) { }
    public void ReadyAttackEffect(float scale, float duration) { }
    public void ScaleUpDownEffect(float scale, float duration) => this.ScaleTo(scale, duration).Loop(2, Repeat.BackAndForth);
    public void HighlightEffect(BoardComponent boardView) => ScaleUpDownEffect(1.7f, 0.2f);
    public void SetHolyShield(bool holyShield) { }
    public void SetWrap(PieceWrapType wrap, PieceWrapType last) { }

    /// <summary>The buff has fallen, or its time is over.</summary>
    public void DamageDestroy(QuorlBoard board, float delay) => this.After(delay, Object.Destroy);

    /// <summary>The buff has to make room.</summary>
    public void ScaleZeroDestroy(float delay, float duration) => this.ScaleTo(0, duration, Ease.InQuad).Delay(delay).Then(Object.Destroy);
}
