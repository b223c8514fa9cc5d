namespace Tavrik;

/// <summary>What is fixed for a build of the game: its version, and who brings it to the players.</summary>
public static class OpSettings
{
    public const string Version = "0.997";
    public const string OpCode = "gr";

    /// <summary>How players come to their accounts.</summary>
    public enum LoginMode
    {
        None, Password, CPAndroid, MachineCode, IosGameCenter, FaceBook, GooglePlay, MobShare,
    }

    public static LoginMode GetLoginMode() => LoginMode.GooglePlay;

    /// <summary>Whether there is anybody to show advertisements.</summary>
    public static bool AdsEnabled => SocialConfig.Default is { Platform: not AdsPlatforms.None };
}
