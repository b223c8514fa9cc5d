/*
 * Holds texts that are built into the code, so reading them needs no lookup in the loaded data, as
 * ClientText does. Each one passes its simplified Chinese, traditional Chinese and English
 * versions to In, which picks one by the current language. GetClosedReason first chooses by status
 * code, and a code other than the three it names gets a general refusal. The methods about saved
 * games also take a folder and show it on a line of its own.
 */
namespace Tavrik.Helpers;

// Texts on the screens before the login.
partial class InternalLocalization
{
    public static string ButtonText_Close => In("关闭", "關閉", "Close");
    /// <summary>
    /// ClientText has a property with the same name that reads the loaded data. This one also works
    /// while that data is absent.
    /// </summary>
    public static string ButtonText_Cancel => In("取消", "取消", "Cancel");
    public static string Login_Welcome => In("欢迎！", "歡迎！", "Welcome!");
    public static string Login_LogIn => In("登录", "登入", "Log in");
    public static string Login_Register => In("注册", "註冊", "Register");
    public static string Login_Name => In("名字", "名字", "Name");
    public static string Login_Password => In("密码", "密碼", "Password");
    public static string Login_LoggingIn => In("登录请求中请稍后", "登入請求中請稍後", "Logging in, please wait");
    public static string Login_Registering => In("注册请求中请稍后", "註冊請求中請稍後", "Registering, please wait");
    public static string Login_Guest => In("游客登录", "訪客登入", "As a guest");
    public static string Login_Social => In("社交账号", "社交帳號", "Social account");
    public static string Login_UnderAttack => In("正在被攻击", "正在被攻擊", "Under attack");
    public static string Login_NameMissing => In("名字不能为空！", "名字不能空白！", "A name needs at least one letter.");
    public static string Loading => In("玩命加载中", "玩命載入中", "Loading at full steam");
    public static string Signal_Weak => In("信号弱", "訊號弱", "Weak signal");
    public static string Signal_Lost => In("与服务器的连接已断开。", "與伺服器的連線已中斷。", "The connection to the server is lost.");
    public static string Signal_LogInAgain => In("重新登录", "重新登入", "Log in again");

    /// <summary>Returns the reason why the servers accept no logins. At this point, the game's other texts may not be loaded yet.</summary>
    public static string GetClosedReason(AccountStatusCode code) => code switch
    {
        AccountStatusCode.Maintenance => In("夜市正在打扫，请稍后再来。", "夜市正在打掃，請稍後再來。", "The market is being swept. Please come back soon."),
        AccountStatusCode.ServerClosed => In("夜市收摊了，请稍后再来。", "夜市收攤了，請稍後再來。", "The market is closed. Please come back later."),
        AccountStatusCode.PublicTestEnded => In("公开测试已结束，感谢参与！", "公開測試已結束，感謝參與！", "The test has ended. Thank you for playing!"),
        _ => In("这里不能登录。", "這裡不能登入。", "You can't log in from here."),
    };

    public static string Save_BeginAnew => In("重新开始", "重新開始", "Begin anew");
    public static string Save_InUse => In("游戏已经打开了。", "遊戲已經開啟了。", "The game is running already.");

    /// <summary>
    /// The folder is put into all three versions before In chooses one, so it appears whichever of
    /// them is shown.
    /// </summary>
    public static string GetNewerSave(string folder) => In(
        $"存档来自更新版本的游戏，请打开新版本：\n{folder}", $"存檔來自更新版本的遊戲，請開啟新版本：\n{folder}",
        $"A newer version of the game has saved here. Please start that one:\n{folder}");

    /// <summary>
    /// The text promises that the old files stay in the folder, so code that begins anew after this
    /// message must not delete or overwrite them.
    /// </summary>
    public static string GetLostSave(string folder) => In(
        $"没有你能打开的存档。\n可以重新开始，旧文件会留在这里：\n{folder}", $"沒有你能開啟的存檔。\n可以重新開始，舊檔案會留在這裡：\n{folder}",
        $"There is no saved game that you can open.\nYou can begin anew, and the old files stay here:\n{folder}");

    /// <summary>
    /// The text names both disk space and permission, so a caller can use it for either cause
    /// without finding out which one it was.
    /// </summary>
    public static string GetNotWritable(string folder) => In(
        $"存不了档，请检查磁盘空间和文件权限：\n{folder}", $"存不了檔，請檢查磁碟空間和檔案權限：\n{folder}",
        $"Nothing can be saved until there is space and permission to write here:\n{folder}");
}
