using Tavrik;

namespace TavrikScripts.Functions;

// Somebody says something. Each of these tells GuiTypes.TutorialOK when the player has read it.
public static partial class GuiFunction
{
    public static void ShowTutorialMessage(FunctionContext? ctx, string message, Valigns valign, TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new TutorialMessageVo { Message = message, Align = valign, Mode = mode, CallBack = TellRead });

    public static void ShowCharacterMessage(FunctionContext? ctx, TutorialCharacterTypes character, string message, Valigns valign,
        TutorialDialogModes mode, bool rightSideMode) => VuzMapper.Global.Handle(new TutorialMessageVo
    {
        Character = character, Message = message, Align = valign, Mode = mode, RightSideMode = rightSideMode, CallBack = TellRead,
    });

    /// <summary>Shows a picture in place of the speaker.</summary>
    public static void ShowImgTutorialMessage(FunctionContext? ctx, string message, TutorialImgId imgId, Valigns valign,
        TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new TutorialMessageVo { Message = message, ImgId = imgId, Align = valign, Mode = mode,
            CallBack = TellRead });

    /// <summary>Shows a piece of the board beside the message.</summary>
    public static void ShowPieceTutorialMessage(FunctionContext? ctx, string message, Valigns valign, string pieceKey,
        TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new PieceMessageVo { Message = message, PieceKey = pieceKey, Align = valign, Mode = mode,
            CallBack = TellRead });

    /// <summary>Lets a talk of the texts run; at its end the scripts hear <see cref="GuiTypes.DialogSequenceOK"/>, too.</summary>
    public static void ShowDialogSequence(FunctionContext? ctx, [Key<DialogHolderInfo>] string dialog)
    {
        if (DataStorage.GetObject<DialogSequenceInfo>(dialog) is { } talk)
            VuzMapper.Global.Handle(new DialogSequenceVo { Dialog = talk, CallBack = TellRead });
    }

    /// <summary>Whether the event being told is the end of this talk.</summary>
    public static bool GetIsTriggeringDialogSequance(FunctionContext? ctx, [Key<DialogHolderInfo>] string dialog) =>
        DataStorage.GetObject<DialogSequenceInfo>(dialog) is { } talk && talk == ctx?.Value;

    /// <summary>Says something beside a pet's card in a game.</summary>
    public static void ShowPetCardTips(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string pet, string message) =>
        View<QuorlBoard>()?.GetPetList(side).GetQuorlPet(pet)?.PetView.ShowTips(message, 3);

    public static void ShowChallengeInvite(FunctionContext? ctx) => VuzMapper.Global.Handle(ChallengeTipsVo.Empty);

    /// <summary>False for a player without a name, who is asked for one; <see cref="GuiTypes.SetUsername"/> follows.</summary>
    public static bool CheckSetUsername(FunctionContext? ctx)
    {
        if (Cache.PlayerName != "") return true;
        VuzMapper.Global.Handle(UserNameInputVo.Empty);
        return false;
    }

    /// <summary>Whether a message is being said, by whomever.</summary>
    public static bool IsSpeaking(FunctionContext? ctx) =>
        View<WindowManagerComponent>()?.GetWindowComponent<GuideDialog>()?.AwaitsAnswer == true;

    static void TellRead() => Rexes.DoControllerEvent.Invoke(GuiTypes.TutorialOK);
}
