namespace TavrikScripts.Functions;

// The pets of both sides in this game: three on the board, the others waiting. "MySide" is the player's.
public static partial class GameFunction
{
    static QuorlPetList? Pets(PlayerSides side) => Board?.GetPetList(side);

    /// <summary>Adds a pet, unless the side has it already.</summary>
    public static void AddGamePet(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet, int level, bool tween) =>
        Pets(side)?.AddGamePet(new() { Pet = pet!, Level = level, CardNum = 1, Version = 1 }, tween);

    public static void RemoveGamePet(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.RemoveGamePet(pet, true);

    public static void RemoveAllGamePets(FunctionContext? ctx, PlayerSides side, bool tween) => Pets(side)?.DeleteAllGamePets(tween);

    /// <summary>Lets a waiting pet come next.</summary>
    public static void BringGamePetToBoard(FunctionContext? ctx, PlayerSides side, [Key<PetInfo>] string? pet) =>
        Pets(side)?.BringPetToBoard(pet);

    /// <summary>Replaces pets that have cast their skill.</summary>
    public static void FillPetCards(FunctionContext? ctx, PlayerSides side) => Pets(side)?.FillPets();

    /// <summary>Sends away what pets have left beside the board.</summary>
    public static void RemoveAllGameBuffs(FunctionContext? ctx, PlayerSides side) => Board?.GetBuffList(side).Clear();
}
