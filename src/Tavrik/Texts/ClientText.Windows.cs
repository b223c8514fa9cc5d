/*
 * Looks up texts by literal keys at each read. A key is "ClientText." plus the property's name, so
 * a typing error in one still compiles and only shows as an empty string.
 */
namespace Tavrik.Data;

partial class ClientText
{
    public static string ButtonText_Cancel => Text("ClientText.ButtonText_Cancel");
    public static string Label_Setting => Text("ClientText.Label_Setting");
    public static string Option_Sound => Text("ClientText.Option_Sound");
    public static string Option_BGM => Text("ClientText.Option_BGM");
    public static string Option_ManualSkill => Text("ClientText.Option_ManualSkill");
    public static string ButtonText_QuitGame => Text("ClientText.ButtonText_QuitGame");
    public static string Game_Notice_MyTurn => Text("ClientText.Game_Notice_MyTurn");
    public static string Game_Notice_DefenderTurn => Text("ClientText.Game_Notice_DefenderTurn");
}
