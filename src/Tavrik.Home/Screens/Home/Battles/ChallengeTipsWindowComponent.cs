/*
 * Shows a welcome picture and text with two ways out. The quiet button only closes the window and
 * also serves as its `EscapeButton`, while the other one goes through `HandleGo` to point out the
 * challenge mode.
 */
namespace Tavrik;

/// <summary>Invites the player to their first cook-off.</summary>
public sealed class ChallengeTipsWindowComponent() : PopUpWindow<ChallengeTipsVo>(WindowLayers.Normal)
{
    protected override void Open(ChallengeTipsVo vo) => PopUp(forceClearOthers: true);

    protected override SceneObject BuildWindow()
    {
        var later = Button(ClientText.ButtonText_ISee, Close, Skin.Quiet, 170, 66).Id("ChallengeTips_Ok", "NormalButton");
        EscapeButton = later;
        return Window(new() { Title = ClientText.ButtonText_EnterChallenge },
            Image("Tutorial/ChallengeMode", 300, 200), Label(ClientText.Label_ChallengeWelcome, 28, Palette.Ink, 400),
            Label(ClientText.Text_ChallengeWelcome, 24, Palette.Ink, 390),
            Row(14, later, Button(ClientText.ButtonText_Goto, HandleGo, width: 210, height: 76).Id("ChallengeTips_Go", "NormalButton")));
    }

    void HandleGo()
    {
        // Closing comes first, so that the highlight is requested when this window has already
        // been told to leave.
        Close();
        Rexes.GuiHighlightGameSystem.Invoke(GameSystemEnum.ChallengeMode);
    }
}
