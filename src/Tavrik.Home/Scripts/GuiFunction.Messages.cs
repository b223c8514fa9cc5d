using Tavrik;

namespace TavrikScripts.Functions;

// Messages and talks. Most of them raise GuiTypes.TutorialOK when the player has read them.
partial class GuiFunction
{
    public static void ShowTutorialMessage(FunctionContext? ctx, string message, Valigns valign, TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new TutorialMessageVo { Message = message, Align = valign, Mode = mode, CallBack = RaiseTutorialOK });

    public static void ShowCharacterMessage(FunctionContext? ctx, TutorialCharacterTypes character, string message, Valigns valign,
        TutorialDialogModes mode, bool rightSideMode) =>
        VuzMapper.Global.Handle(new TutorialMessageVo
        {
            Character = character, Message = message, Align = valign, Mode = mode, RightSideMode = rightSideMode,
            CallBack = RaiseTutorialOK,
        });

    /// <summary>Shows a picture in place of the speaker.</summary>
    public static void ShowImgTutorialMessage(FunctionContext? ctx, string message, TutorialImgId imgId, Valigns valign,
        TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new TutorialMessageVo
        {
            Message = message, ImgId = imgId, Align = valign, Mode = mode, CallBack = RaiseTutorialOK,
        });

    /// <summary>Shows a piece of the board beside the message.</summary>
    public static void ShowPieceTutorialMessage(FunctionContext? ctx, string message, Valigns valign, string pieceKey,
        TutorialDialogModes mode) =>
        VuzMapper.Global.Handle(new PieceMessageVo
        {
            Message = message, PieceKey = pieceKey, Align = valign, Mode = mode, CallBack = RaiseTutorialOK,
        });

    /// <summary>Plays a talk from the game's texts. At its end, <see cref="GuiTypes.DialogSequenceOK"/> is raised, too.</summary>
    public static void ShowDialogSequence(FunctionContext? ctx, [Key<DialogHolderInfo>] string dialog)
    {
        if (DataStorage.GetObject<DialogSequenceInfo>(dialog) is { } talk)
            VuzMapper.Global.Handle(new DialogSequenceVo { Dialog = talk, CallBack = RaiseTutorialOK });
    }

    /// <summary>Whether the current event is the end of this talk.</summary>
    public static bool GetIsTriggeringDialogSequance(FunctionContext? ctx, [Key<DialogHolderInfo>] string dialog) =>
        DataStorage.GetObject<DialogSequenceInfo>(dialog) is { } talk && talk == ctx?.Value;

    /// <summary>Shows a message beside a pet's card in a game.</summary>
    public static void ShowPetCardTips(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string pet, string message) =>
        View<QuorlBoard>()?.GetPetList(side).GetQuorlPet(pet)?.PetView.ShowTips(message, 3);

    public static void ShowChallengeInvite(FunctionContext? ctx) => VuzMapper.Global.Handle(ChallengeTipsVo.Empty);

    /// <summary>
    /// Returns whether the player has a name. If not, asks for one. <see cref="GuiTypes.SetUsername"/> is raised afterwards.
    /// </summary>
    public static bool CheckSetUsername(FunctionContext? ctx)
    {
        if (DataCache.PlayerName != "") return true;
        VuzMapper.Global.Handle(UserNameInputVo.Empty);
        return false;
    }

    /// <summary>Whether a character is speaking at the moment.</summary>
    public static bool IsSpeaking(FunctionContext? ctx) => GuideDialog.IsSpeaking;

    /// <summary>Whether the player sees a window or a message. What a character says doesn't count.</summary>
    public static bool IsWindowOpen(FunctionContext? ctx) => View<WindowManagerComponent>() is { } windows
        && (windows.IsWindowPopped(WindowLayers.Normal) || windows.IsWindowPopped(WindowLayers.TopDialog));

    static void RaiseTutorialOK() => Rexes.DoControllerEvent.Invoke(GuiTypes.TutorialOK);
}
