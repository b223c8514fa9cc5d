using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Boot;

public class LanguageTests : GameTest
{
    /// <summary>Choosing another language restarts the game. The language is still the same the next time.</summary>
    [Fact]
    public void TheWholeGameSpeaksThePlayersLanguage()
    {
        LogIn();
        Assert.Contains("Shop", Texts);
        VuzMapper.Global.Handle(SettingVo.Empty);
        Press("Setting_zh_cn");
        Until(() => Theatre.Scenes.Current == AppSubSystem.BeginScene);
        LogIn();
        Assert.Contains("商店", Texts);
        QuitGame();
        StartGame();
        LogIn();
        Assert.Contains("商店", Texts);
    }
}
