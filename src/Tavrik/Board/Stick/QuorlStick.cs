namespace Tavrik.Game;

public enum ActionState
{
    None, Pierce, TouchFinishStep, TouchOnly,
}

/// <summary>The player's stick with what is skewered on it; index 0 is the top.</summary>
public sealed partial class QuorlStick
{
    public QuorlStick(StickComponent stickView) => throw new NotImplementedException();
    public StickComponent StickView => throw new NotImplementedException();
    public BoardComponent Board => throw new NotImplementedException();
    public bool StickEnabled => throw new NotImplementedException();
    public bool IsFull => throw new NotImplementedException();
    public bool HasStick => throw new NotImplementedException();
    public bool IsStartupStick => throw new NotImplementedException();
    public bool CanAttackLayerDown => throw new NotImplementedException();
    public bool CanOverflowLostStick => throw new NotImplementedException();
    public bool IsAutomationWorking => throw new NotImplementedException();
    public int PieceCount => throw new NotImplementedException();
    public int PieceCountStep => throw new NotImplementedException();
    public int StickSize => throw new NotImplementedException();
    public int RestSpace => throw new NotImplementedException();
    public int StickAttackPower => throw new NotImplementedException();
    public int TutorialStickPopCountMin { get; set; }
    public PlayerPetItem? PetItem => throw new NotImplementedException();
    public StickInfo? StickInfo => throw new NotImplementedException();
    public bool AutoMatchPop { get; set; } = true;
    public bool AutoFinishStep { get; set; }
    public IEnumerable<QuorlPiece> Pieces => throw new NotImplementedException();
    public IEnumerable<QuorlPiece> StepPieces => throw new NotImplementedException();
    public StickAutomation Automation => throw new NotImplementedException();
    public void Initialize() => throw new NotImplementedException();
    public void SetupStick(PlayerPetItem? petItem, StickInfo? info, bool animate, Action? onComplete = null) => throw new NotImplementedException();
    public void DisableStick(bool animate, Action? onComplete = null) => throw new NotImplementedException();
    public void SetStickLength(int length) => throw new NotImplementedException();
    public void ResetClear() => throw new NotImplementedException();
}
