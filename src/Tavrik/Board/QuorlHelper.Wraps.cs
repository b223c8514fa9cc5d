namespace Tavrik.Game;

// The effect of wraps, such as ice, on the piece inside them.
partial class QuorlHelper
{
    /// <summary>Whether a pop removes the wrap instead of the piece.</summary>
    public static bool PopInstead(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool StickTouchPop(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool ShouldRemoveAtBottom(PieceWrapType wrap) => wrap == PieceWrapType.Ice;
    public static bool IsObstacle(PieceWrapType wrap) => wrap is PieceWrapType.Ice or PieceWrapType.Jam;
    public static bool CanPopByNeignbor(PieceWrapType wrap) => wrap is PieceWrapType.Ice or PieceWrapType.Jam;
    public static bool CanPutInStick(PieceWrapType wrap) => wrap is PieceWrapType.None or PieceWrapType.Light;
    public static bool CanAttack(PieceWrapType wrap) => wrap is PieceWrapType.None or PieceWrapType.Dark;
    public static bool GetIsInvincible(PieceWrapType wrap) => wrap == PieceWrapType.Dark;

    /// <summary>Whether the stick passes the piece without taking it.</summary>
    public static bool IgnoreStick(PieceWrapType wrap) => wrap is PieceWrapType.SleepOneStep or PieceWrapType.Dark;
    public static bool IsAttackable(PieceWrapType wrap) => !IgnoreStick(wrap);
    public static string? GetPopSound(PieceWrapType wrap) => wrap == PieceWrapType.Ice ? Sounds.Game_IcePop : null;
}
