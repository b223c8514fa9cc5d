namespace Tavrik;

/// <summary>Everything that is fixed for a build of the game: its version, its operator and the way to log in.</summary>
public static class OpSettings
{
    public const string Version = "0.997";
    public const string OpCode = "gr";

    public enum LoginMode
    {
        None, Password, CPAndroid, MachineCode, IosGameCenter, FaceBook, GooglePlay, MobShare,
    }

    public static LoginMode GetLoginMode() => LoginMode.GooglePlay;

    /// <summary>Whether there is a platform for advertisements.</summary>
    public static bool AdsEnabled => SocialConfig.Default is { Platform: not AdsPlatforms.None };
}
