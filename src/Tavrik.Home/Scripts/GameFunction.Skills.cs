namespace TavrikScripts.Functions;

// The energy and the skills of pets. A pet can cast its skill when it has enough energy. The pets on the board have the indexes 0 to 2.
partial class GameFunction
{
    /// <summary>Lets energy fly to all pets on the board that need it.</summary>
    public static void AddEnergy(FunctionContext? ctx, PlayerSides side, int count)
    {
        if (Board is { } board)
            board.GetPetList(side).AniFillEnergyAll(board.BoardView.GetOriginPosition(OriginPositionTypes.Base, side, true), count, 0.6f);
    }

    /// <summary>Whether the pets of a side receive energy. This also applies to <see cref="AddEnergy"/>.</summary>
    public static void SetEnergyEnabled(FunctionContext? ctx, PlayerSides side, bool enabled) => Pets(side)?.EnergyDisabled = !enabled;

    /// <summary>Whether both sides get energy balls, for example at the start of a step.</summary>
    public static void SetCanFillEnergyBall(FunctionContext? ctx, bool canFill) => Config?.DisableEnergyBall = !canFill;

    public static void FillGamePetEnergyToMax(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.FillEnergyMaxForPet(pet);

    public static void FillAllPetEnergyToMax(FunctionContext? ctx, PlayerSides side) => Pets(side)?.FillEnergyMaxForAll();
    public static void SetSkillEnergy(FunctionContext? ctx, PlayerSides side, int index, int energy) =>
        Pets(side)?.GetQuorlPet(index)?.SetEnergy(energy);

    /// <summary>Returns the first pet on the board that has enough energy for its skill, or null.</summary>
    public static string? GetFirstEnergyFullPet(FunctionContext? ctx, PlayerSides side) => Pets(side)?.GetFirstReadySkill()?.PetKey;

    /// <summary>Returns the index of the first pet that has enough energy for its skill, or -1.</summary>
    public static int GetFirstSkillReadyIndex(FunctionContext? ctx, PlayerSides side) => Pets(side)?.GetFirstReadySkill()?.Index ?? -1;
    public static int GetLastUsedSkillIndex(FunctionContext? ctx, PlayerSides side) => Pets(side)?.LastUsedSkillIndex ?? -1;

    /// <summary>Casts the skill of one of the player's pets, even while the board is busy.</summary>
    public static void UseMyGamePet(FunctionContext? ctx, [Key<PetInfo>] string? pet)
    {
        if (Pets(PlayerSides.MySide) is not { } pets || pets.IndexOfInBoardPet(pet) is not (>= 0 and var index)) return;
        pets.Board.CastMyPetSkill(index, true);
        pets.UnsetGamePetPressing();
    }

    /// <param name="force">Whether to cast the skill even while the board is busy.</param>
    public static void CastMySkill(FunctionContext? ctx, int index, bool force) => Board?.CastMyPetSkill(index, force);

    /// <summary>Whether the player can cast skills by hand.</summary>
    public static void SetCanUseSkill(FunctionContext? ctx, bool enable) => Config?.SkillDisabled = !enable;

    /// <summary>Whether the player's skills are cast automatically.</summary>
    public static bool GetAutoCastMySkill(FunctionContext? ctx) => Config?.GetAutoCastMySkill() == true;

    /// <summary>Decides whether the player's skills are cast automatically. This overrides the player's settings.</summary>
    public static void SetAutoCastMySkill(FunctionContext? ctx, bool enable) => Config?.AutoCastMySkill = enable;

    /// <summary>Lets the player's settings decide again whether skills are cast automatically.</summary>
    public static void UnsetAutoCastMySkill(FunctionContext? ctx) => Config?.AutoCastMySkill = null;

    /// <summary>Shows a finger at a pet on the board, or removes it.</summary>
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
