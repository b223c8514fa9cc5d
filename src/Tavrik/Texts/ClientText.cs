namespace Tavrik.Data;

/// <summary>The game's own texts in the player's language; a missing one is empty.</summary>
public static partial class ClientText
{
    public static string Dish => throw new NotImplementedException();
    public static string LineDish => throw new NotImplementedException();
    public static string CrossDish => throw new NotImplementedException();
    public static string ReplayEnded => throw new NotImplementedException();
    public static string Game_Notice_Halted => throw new NotImplementedException();
    public static string Game_Notice_StickAttackTwice => throw new NotImplementedException();
    public static string Game_Notice_MyBuffAttack => throw new NotImplementedException();
    public static string Game_Notice_DefenderBuffAttack => throw new NotImplementedException();
    public static string Game_Notice_FastEnergyMode => throw new NotImplementedException();
    public static string Game_Notice_PieceSleepOneStep => throw new NotImplementedException();
    public static string Game_Notice_PieceWrapped => throw new NotImplementedException();
    public static string Game_Notice_BlastDishLater => throw new NotImplementedException();
    public static string Game_Notice_CreateShield => throw new NotImplementedException();
    public static ClientTextInfo? GetPhrase_CompondDish => throw new NotImplementedException();
    public static ClientTextInfo? GetPlayerTitle => throw new NotImplementedException();
    public static ClientTextInfo? GetGame_Notice_StepRestWarning => throw new NotImplementedException();
}
