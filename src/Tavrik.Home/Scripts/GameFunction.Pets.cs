namespace TavrikScripts.Functions;

// The pets of both sides in the current game. Up to three are on the board, the others are waiting. "MySide" is the player's side.
partial class GameFunction
{
    static QuorlPetList? Pets(PlayerSides side) => Board?.GetPetList(side);

    /// <summary>Adds a pet, unless the side has it already.</summary>
    public static void AddGamePet(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet, int level, bool tween) =>
        Pets(side)?.AddGamePet(new() { Pet = pet!, Level = level, CardNum = 1, Version = 1 }, tween);

    public static void RemoveGamePet(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.RemoveGamePet(pet, true);

    public static void RemoveAllGamePets(FunctionContext? ctx, PlayerSides side, bool tween) => Pets(side)?.DeleteAllGamePets(tween);

    /// <summary>Brings a waiting pet to the board.</summary>
    public static void BringGamePetToBoard(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.BringPetToBoard(pet);

    /// <summary>Replaces the pets that have cast their skills.</summary>
    public static void FillPetCards(FunctionContext? ctx, PlayerSides side) => Pets(side)?.FillPets();

    /// <summary>Whether a pet has left a buff beside the board.</summary>
    public static bool HasGameBuff(FunctionContext? ctx, PlayerSides side) => Board?.GetBuffList(side).BuffCount > 0;

    /// <summary>Removes the buffs that pets have left beside the board.</summary>
    public static void RemoveAllGameBuffs(FunctionContext? ctx, PlayerSides side) => Board?.GetBuffList(side).Clear();
}
