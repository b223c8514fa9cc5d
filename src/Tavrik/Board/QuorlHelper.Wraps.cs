namespace Tavrik.Game;

// What a wrap does to the piece inside it.
partial class QuorlHelper
{
    /// <summary>The wrap is removed instead of the piece.</summary>
    public static bool PopInstead(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool StickTouchPop(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool ShouldRemoveAtBottom(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool IsObstacle(PieceWrapType wrap) => wrap is PieceWrapType.Ice or PieceWrapType.Jam;
    public static bool CanPopByNeignbor(PieceWrapType wrap) => wrap is PieceWrapType.Ice or PieceWrapType.Jam;
    public static bool CanPutInStick(PieceWrapType wrap) => wrap is PieceWrapType.None or PieceWrapType.Light;
    public static bool CanAttack(PieceWrapType wrap) => wrap is PieceWrapType.None or PieceWrapType.Dark;
    public static bool GetIsInvincible(PieceWrapType wrap) => wrap == PieceWrapType.Dark;

    /// <summary>The stick passes by.</summary>
    public static bool IgnoreStick(PieceWrapType wrap) => wrap is PieceWrapType.SleepOneStep or PieceWrapType.Dark;
    public static bool IsAttackable(PieceWrapType wrap) => !IgnoreStick(wrap);
    public static string? GetPopSound(PieceWrapType wrap) => wrap == PieceWrapType.Ice ? "Game_IcePop" : null;
}
