/*
 * Shows four figures about the player's stick in a small tooltip. OnCreate hides it and registers
 * it as the handler of StickInfoTipsVo; each such message then fills the label, activates the tip
 * and lets it grow, until OnUpdate finds the pointer held and hides it again.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>A tip about the player's stick, which disappears at the next press.</summary>
public sealed class StickInfoTips : VuzBehaviour, IVuzHandler<StickInfoTipsVo>
{
    Label _infoText = null!;

    void IVuzHandler<StickInfoTipsVo>.Handle(StickInfoTipsVo value)
    {
        // Without a board or a stick the message is dropped, and the tip keeps its state and text.
        if (Get<QuorlBoard>()?.StickMain is not { } stick) return;
        _infoText.Text = string.Join("\n",
            ClientText.GetStickInfo_StickLength.GetTextFormat(stick.StickSize),
            ClientText.GetStickInfo_StickNumFood.GetTextFormat(stick.PieceCount),
            ClientText.GetStickInfo_StickTouchPower.GetTextFormat(stick.StickAttackPower),
            ClientText.GetStickInfo_DishLength.GetTextFormat(GamePlays.Ability.Attack_DishLength));
        Active = true;
        // A message can arrive during an earlier growth, so that motion ends before the scale
        // restarts at 0.8.
        this.StopMotions();
        Object.Scale = new(0.8f);
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    protected override void Build() => Frame(250, 140, new("Ui/Tooltip"), _infoText = Label("", 22, Palette.Ink, 222, 116).Center());

    protected override void OnCreate()
    {
        base.OnCreate();
        Active = false;
        ProvideHandler(this);
    }

    protected override void OnUpdate()
    {
        if (Theatre.Pointer.IsHeld) Active = false;
    }
}
