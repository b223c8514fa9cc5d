/*
 * Reacts to Rexes.ShowTurnDialog by choosing ribbon and text for the side, then swelling, waiting
 * and shrinking until it deactivates itself. It starts inactive and is reused for later turns.
 */
namespace Tavrik;

/// <summary>Announces in a battle whose turn it is.</summary>
public sealed class TurnDialogComponent : VuzBehaviour
{
    const float Swelling = 0.5f, Reading = 0.7f, Leaving = 0.3f;

    IndexedImage _turnImage = null!;
    Label _message = null!;

    protected override void Build()
    {
        var ribbon = Image("Effects/RibbonWin");
        // The order matters: Show picks index 0 for the player's own side and 1 for the other.
        _turnImage = ribbon.Object.Add(new IndexedImage { Sprites = ["Effects/RibbonWin", "Effects/RibbonLose"] });
        Frame(460, 146, null, ribbon.Fill(), _message = Label("", 40, Palette.Paper, 330, 56).Outlined(5).Center());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Active = false;
        Listeners += Rexes.ShowTurnDialog.AddActionListener(Show);
    }

    void Show(PlayerSides side)
    {
        // Also leaves when there is no board or no level goal.
        if (Get<QuorlBoard>()?.LevelGoal is not { BattleMode: true }) return;
        _turnImage.UpdateIndex(side == PlayerSides.MySide ? 0 : 1);
        // In a replay, the player only watches, even if one side is their own.
        _message.Text = GamePlays.IsReplaying ? ClientText.GetGame_Notice_TurnOf.GetTextFormat(TextMarks.Plain(GamePlays.Setup.GetDisplayName(side)))
            : side == PlayerSides.MySide ? ClientText.Game_Notice_MyTurn : ClientText.Game_Notice_DefenderTurn;
        Rexes.PlaySound.Invoke(Sounds.Game_Turn);
        Active = true;
        // A turn may be announced while the last one is still moving; its pending end would
        // otherwise hide the new one.
        this.StopMotions(MotionKinds.All);
        Object.Scale = new(0.5f);
        // Visible for 0.5 + 0.7 + 0.3 = 1.5 seconds.
        this.ScaleTo(1, Swelling, Ease.OutBack)
            .Then(() => this.ScaleTo(0, Leaving, Ease.InQuad).Delay(Reading).Then(() => Active = false));
    }
}
