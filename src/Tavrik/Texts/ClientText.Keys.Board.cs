/*
 * Gives each message three members that share one key: a constant with the key, a property with
 * the bare text, and a property starting with Get for the whole record. Both properties run a
 * lookup in the main part of the class at each read. They differ when the key has no record: the
 * first gives an empty string, the second a new record whose text is the key itself.
 */
namespace Tavrik.Data;

// Messages of the board and of replays.
partial class ClientText
{
    /// <summary>
    /// The value is the class name, a dot and the member's name. The data is searched by this
    /// string, so a rename here needs the same rename there.
    /// </summary>
    public const string Key_ReplayBroken = "ClientText.ReplayBroken";
    public static string ReplayBroken => Text(Key_ReplayBroken);
    public static ClientTextInfo GetReplayBroken => Info(Key_ReplayBroken);
    public const string Key_Game_MyDefenseScore = "ClientText.Game_MyDefenseScore";
    public static string Game_MyDefenseScore => Text(Key_Game_MyDefenseScore);
    public static ClientTextInfo GetGame_MyDefenseScore => Info(Key_Game_MyDefenseScore);
    public const string Key_Game_MyBestScore = "ClientText.Game_MyBestScore";
    public static string Game_MyBestScore => Text(Key_Game_MyBestScore);
    public static ClientTextInfo GetGame_MyBestScore => Info(Key_Game_MyBestScore);
    public const string Key_Game_Overtime = "ClientText.Game_Overtime";
    public static string Game_Overtime => Text(Key_Game_Overtime);
    public static ClientTextInfo GetGame_Overtime => Info(Key_Game_Overtime);
    public const string Key_Game_AutoplayStuck = "ClientText.Game_AutoplayStuck";
    public static string Game_AutoplayStuck => Text(Key_Game_AutoplayStuck);
    public static ClientTextInfo GetGame_AutoplayStuck => Info(Key_Game_AutoplayStuck);
    public const string Key_Game_TestEnded = "ClientText.Game_TestEnded";
    public static string Game_TestEnded => Text(Key_Game_TestEnded);
    public static ClientTextInfo GetGame_TestEnded => Info(Key_Game_TestEnded);
}
