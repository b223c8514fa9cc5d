/*
 * Chooses among texts written directly in the code, so they can be shown while no game data is
 * available. A member passes three versions to In, which asks GetCurrentLanguageCode, which in
 * turn parses the language name held by LocalizationManager. This happens at each read, so a
 * change of language shows at the next read, while a string that a caller has kept stays in the
 * old language. A name that can't be parsed leads to English, but a parsed language other than the
 * three in In gives an empty string.
 */
using Halvex.Extensions.Engine;

namespace Tavrik.Helpers;

/// <summary>The texts that the game needs before its data is loaded, in the current language.</summary>
public static partial class InternalLocalization
{
    /// <summary>Returns the language with this name, or English if there is none.</summary>
    public static LanguageCodes GetLanguageCode(string? language) =>
        Enum.TryParse<LanguageCodes>(language, out var code) ? code : LanguageCodes.en_us;

    /// <summary>
    /// The parsing is case-sensitive and needs the member's exact spelling: "zh_tw" is found, while
    /// "zh_TW", "zh-tw" and null all end as English. Enum.TryParse also accepts a number in text
    /// form, even one without a member, and In then returns an empty string.
    /// </summary>
    public static LanguageCodes GetCurrentLanguageCode() => GetLanguageCode(LocalizationManager.Language);

    // Buttons
    public static string ButtonText_Login => In("登录", "登入", "Sign in");
    /// <summary>
    /// These are properties and not static fields because a field would be filled once and keep the
    /// language of that moment.
    /// </summary>
    public static string ButtonText_OK => In("确定", "确定", "OK");
    public static string ButtonText_Retry => In("重试", "重試", "Retry");
    public static string ButtonText_DownloadNow => In("立即下载", "立即下載", "Download now");
    public static string ButtonText_DownloadAgain => In("重新下载", "重新下載", "Download again");

    // Start-up
    public static string Bootstrap_Initialize => In("正在初始化...", "正在初始化…", "Initializing...");
    public static string Bootstrap_RequireDownloadNewApp => In("需要下载新版本客户端", "需要下載新版本用戶端", "Need to download new version of client");
    public static string Bootstrap_RequireRedownload => In("网络出错，重新下载", "網絡出錯，重新下載", "Network error, download again");
    public static string Bootstrap_DataCorrupted => In("数据描述文件已损坏", "數據描述檔案已損壞", "Data description file is corrupted");
    public static string Bootstrap_TurnOnNetworkConnection => In("请开启网络连接", "請開啟網絡連接", "Please turn on the network connection");
    public static string Data_StartDownloadResource => In("开始下载资源", "開始下載資源", "Start downloading resources");

    // Logins
    public static string Account_CheckVersionInfo => In("检查版本信息...", "檢查版本資訊…", "Checking version info...");
    public static string Account_ConnectAccountServerFailed => In("连接账号服务器失败", "連接帳號服務器失敗", "Failed to connect to account server");
    public static string Account_LoginFailed => In("登录失败", "登入失敗", "Login Failed");
    public static string Account_IosLoginGameCenter => In("登录 Game Center...", "登入Game Center…", "Login Game Center...");
    public static string Account_IosLoginGameCenterFailed => In("Game Center 登录失败", "Game Center登入失敗", "Game Center login Failed");
    public static string Account_IosLoginGameCenterHelp => In("Game Center 登录失败，请在设置-> Game Center 中打开 Game Center 并重试。",
        "Game Center登入失敗，請在設定-> Game Center中打開Game Center並重試。",
        "Game center login failed. Please open game center in settings - > game center and try again.");
    public static string Account_FaceBookLoginFailed => In("FaceBook 登录失败", "FaceBook 登入失敗", "FaceBook login Failed");
    public static string Account_GooglePlayLoginFailed => In("GooglePlay 登录失败", "GooglePlay 登入失敗", "GooglePlay login Failed");
    public static string Account_GameLoginFailed => In("游戏登录失败", "遊戲登入失敗", "Game login failed");
    /// <summary>
    /// The order is simplified Chinese, traditional Chinese, English, here and in the other calls.
    /// All three are plain strings, so the compiler doesn't notice if two are swapped.
    /// </summary>
    public static string Account_GameLoginDataProblem => In("游戏登录成功但数据有问题",
        "遊戲登入成功但數據有問題",
        "The game is successfully logged in, but there is a problem with the data.");
    public static string Account_GameLogin => In("游戏登录", "遊戲登入", "Game login");
    public static string Account_GameLogout => In("游戏登出", "遊戲登出", "Game logout");

    /// <param name="code">Shows the developers where the error happened.</param>
    public static string GetNetworkProblem(string code) =>
        In($"网络连接失败({code})", $"網絡連接失敗({code})", $"Network connection failed({code})");

    /// <param name="size">The size, including its unit.</param>
    public static string Bootstrap_RequireDownloadResource(string size) =>
        In($"需要下载{size}资源。", $"需要下載{size}資源。", $"Need to download {size} resources");

    // There are no built-in texts in other languages.
    static string In(string zh_cn, string zh_tw, string en_us) => GetCurrentLanguageCode() switch
    {
        LanguageCodes.zh_cn => zh_cn,
        LanguageCodes.zh_tw => zh_tw,
        LanguageCodes.en_us => en_us,
        _ => "",
    };
}
