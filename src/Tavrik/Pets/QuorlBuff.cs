namespace Tavrik.Game;

/// <summary>A pet, weapon or shield that stays beside the board for a while.</summary>
public sealed partial class QuorlBuff
{
    public QuorlBuff(GameBuffComponent buffView)
    {
        ArgumentNullException.ThrowIfNull(buffView);
        BuffView = buffView;
    }

    public GameBuffComponent BuffView { get; }
    public int Index { get; private set; }
    public PlayerSides Side { get; private set; }
    public OriginPositionTypes PositionType { get; private set; } = OriginPositionTypes.Buff1;

    /// <summary>The card; a shield has none.</summary>
    public PlayerPetItem? PetItem { get; private set; }
    public PetInfo? Info => PetItem?.GetPetObject();
    public int Hp { get; private set; }
    public int Attack { get; private set; }
    public bool IsWeapon { get; private set; }
    public bool IsShield { get; private set; }
    public bool AttackedThisTurn { get; set; }
}
