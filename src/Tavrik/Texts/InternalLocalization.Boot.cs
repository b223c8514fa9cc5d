namespace Tavrik.Helpers;

// Texts on the screens before the login.
public static partial class InternalLocalization
{
    public static string ButtonText_Cancel => In("取消", "取消", "Cancel");
    public static string Login_Welcome => In("欢迎！", "歡迎！", "Welcome!");
    public static string Login_LogIn => In("登录", "登入", "Log in");
    public static string Login_Register => In("注册", "註冊", "Register");
    public static string Login_Name => In("名字", "名字", "Name");
    public static string Login_Password => In("密码", "密碼", "Password");
    public static string Login_Guest => In("游客登录", "遊客登入", "As a guest");
    public static string Login_Social => In("社交账号", "社交帳號", "Social account");
    public static string Login_UnderAttack => In("正在被攻击", "正在被攻擊", "Under attack");
    public static string Login_NameMissing => In("名字不能为空！", "名字不能空白！", "A name needs at least one letter.");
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

    /// <param name="file">The file to which the damaged data was moved.</param>
    public static string GetDataSetAside(string file) => In($"存档坏了，只好重新开始。旧存档放在：{file}", $"存檔壞了，只好重新開始。舊存檔放在：{file}",
        $"The saved game was damaged, so a new one begins. The old one is kept in {file}");
}
