namespace Tavrik.Game;

/// <summary>The player's stick with the pieces on it. Index 0 is the top.</summary>
public sealed partial class QuorlStick
{
    StickInfo? _defaultStick;

    public QuorlStick(StickComponent stickView)
    {
        ArgumentNullException.ThrowIfNull(stickView);
        StickView = stickView;
        Automation = new(this);
    }

    public StickComponent StickView { get; }
    public BoardComponent Board => StickView.Board;
    public StickAutomation Automation { get; }

    public bool StickEnabled { get; private set; }
    public StickInfo? StickInfo { get; private set; }

    /// <summary>The card whose stick is equipped, or null for the usual stick.</summary>
    public PlayerPetItem? PetItem { get; private set; }
    public int StickSize { get; private set; }
    public int StickAttackPower { get; private set; }

    /// <summary>Whether matches pop as soon as they are complete.</summary>
    public bool AutoMatchPop { get; set; } = true;

    /// <summary>Whether the step ends when the player pops the matches on the stick.</summary>
    public bool AutoFinishStep { get; set; }

    public bool HasStick => StickInfo != null;
    public bool IsStartupStick => StickInfo is null or { IsStartupStick: true };
    public bool CanAttackLayerDown => StickInfo?.HasAttackAbility(AttackAbilities.StickCanAttackLayerDown) == true;
    public bool CanOverflowLostStick => !IsStartupStick && Rules.StickOverflowLost;

    QuorlBoard BoardMain => Board.BoardMain;
    IndicatorComponent Indicator => Board.Indicator;
    static GameConfigInfo Rules => GameConfigInfo.Default;
    static GamePlayAbility Ability => GamePlays.Ability;

    /// <summary>Chooses the stick for the start of the game.</summary>
    public void Initialize()
    {
        _defaultStick = GamePlays.Setup.GetDefaultStick() ?? throw new InvalidOperationException("Default stick not found.");
        StickEnabled = true;
    }

    /// <summary>Equips a stick. Without one, the player gets back the stick from the start of the game.</summary>
    public void SetupStick(PlayerPetItem? petItem, StickInfo? info, bool animate, Action? onComplete = null)
    {
        var stick = info ?? _defaultStick ?? throw new InvalidOperationException("Default stick not found.");
        if (stick == StickInfo)
        {
            if (stick != _defaultStick) ClearStick();
            onComplete?.Invoke();
            return;
        }
        StickView.SetupStick(stick, animate, () => ApplyStick(petItem, stick), () =>
        {
            StickEnabled = true;
            onComplete?.Invoke();
        });
    }

    void ApplyStick(PlayerPetItem? petItem, StickInfo stick)
    {
        ResetClear();
        (StickInfo, PetItem) = (stick, petItem);
        StickEnabled = true;
        SetStickLength(petItem?.GetStickLength(0) ?? stick.StickLength);
        StickAttackPower = Math.Max(1, petItem?.GetAttack(0) ?? GamePlays.Setup.GetAttackAbilityValue(CharacterAbilities.StickTouch));
        (AutoMatchPop, AutoFinishStep) = stick.MatchPopMode switch
        {
            StickMatchPopMode.Normal => (true, false),
            StickMatchPopMode.ManualPop => (false, false),
            StickMatchPopMode.ManualOnePop => (false, true),
            _ => (AutoMatchPop, AutoFinishStep),
        };
        BoardMain.UpdateBasicUI(false);
    }

    public void DisableStick(bool animate, Action? onComplete = null)
    {
        StickEnabled = false;
        (StickInfo, PetItem, StickSize, StickAttackPower) = (null, null, 0, 0);
        StickView.DisableStick(animate, () =>
        {
            ResetClear();
            BoardMain.UpdateBasicUI(false);
            onComplete?.Invoke();
        });
    }

    public void SetStickLength(int length)
    {
        StickSize = length;
        if (StickSize > 0 && IsFull) HandleStickOverflow();
    }

    /// <summary>Resets everything that remains from the last game.</summary>
    internal void Reset()
    {
        Automation.Stop();
        TutorialStickPopCountMin = 0;
        // The next game equips its own stick.
        (StickInfo, PetItem) = (null, null);
        _stepPieces.Clear();
        ResetClear();
    }

    /// <summary>Removes all pieces without any effect.</summary>
    public void ResetClear()
    {
        _actions.Clear();
        foreach (var piece in _pieces) piece.Piece.PieceView.Object.Destroy();
        _pieces.Clear();
    }
}
