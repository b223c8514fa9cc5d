namespace TavrikScripts.Functions;

// Energy fills the pets' skills; then they can be cast. The pets on the board have the indexes 0 to 2.
public static partial class GameFunction
{
    /// <summary>Lets energy fly to every pet on the board.</summary>
    public static void AddEnergy(FunctionContext? ctx, PlayerSides side, int count)
    {
        if (Board is { } board)
            board.GetPetList(side).AniFillEnergyAll(board.BoardView.GetOriginPosition(OriginPositionTypes.Base, side, true), count, 0.6f);
    }

    /// <summary>Whether a side gains energy by playing.</summary>
    public static void SetEnergyEnabled(FunctionContext? ctx, PlayerSides side, bool enabled) => Pets(side)?.EnergyDisabled = !enabled;

    /// <summary>Whether steps bring energy balls.</summary>
    public static void SetCanFillEnergyBall(FunctionContext? ctx, bool canFill) => Config?.DisableEnergyBall = !canFill;

    public static void FillGamePetEnergyToMax(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.FillEnergyMaxForPet(pet);

    public static void FillAllPetEnergyToMax(FunctionContext? ctx, PlayerSides side) => Pets(side)?.FillEnergyMaxForAll();
    public static void SetSkillEnergy(FunctionContext? ctx, PlayerSides side, int index, int energy) =>
        Pets(side)?.GetQuorlPet(index)?.SetEnergy(energy);

    /// <summary>The first pet on the board whose energy is full.</summary>
    public static string? GetFirstEnergyFullPet(FunctionContext? ctx, PlayerSides side) => Pets(side)?.GetFirstReadySkill()?.PetKey;

    /// <summary>Its index, or -1.</summary>
    public static int GetFirstSkillReadyIndex(FunctionContext? ctx, PlayerSides side) => Pets(side)?.GetFirstReadySkill()?.Index ?? -1;
    public static int GetLastUsedSkillIndex(FunctionContext? ctx, PlayerSides side) => Pets(side)?.LastUsedSkillIndex ?? -1;

    /// <summary>Casts a skill of the player's, even while the board is busy.</summary>
    public static void UseMyGamePet(FunctionContext? ctx, [Key<PetInfo>] string? pet)
    {
        if (Pets(PlayerSides.MySide) is not { } pets || pets.IndexOfInBoardPet(pet) is not (>= 0 and var index)) return;
        pets.Board.CastMyPetSkill(index, true);
        pets.UnsetGamePetPressing();
    }

    /// <param name="force">Even while the board is busy.</param>
    public static void CastMySkill(FunctionContext? ctx, int index, bool force) => Board?.CastMyPetSkill(index, force);

    /// <summary>Whether the player can cast skills.</summary>
    public static void SetCanUseSkill(FunctionContext? ctx, bool enable) => Config?.SkillDisabled = !enable;

    /// <summary>Whether the player's pets cast their skills by themselves, whatever his settings say.</summary>
    public static void SetAutoCastMySkill(FunctionContext? ctx, bool enable) => Config?.AutoCastMySkill = enable;

    /// <summary>Leaves that to his settings again.</summary>
    public static void UnsetAutoCastMySkill(FunctionContext? ctx) => Config?.AutoCastMySkill = null;

    /// <summary>Lets a finger point at a pet on the board, or at none any more.</summary>
    public static void HighlightSkill(FunctionContext? ctx, PlayerSides side, int index, bool highlight)
    {
        if (highlight) Pets(side)?.ShowFingerTips(index);
        else Pets(side)?.CloseFingerTips();
    }

    public static void HighlightPet(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet, bool highlight)
    {
        if (highlight) Pets(side)?.ShowFingerTips(pet);
        else Pets(side)?.CloseFingerTips();
    }
}
