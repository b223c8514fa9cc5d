using static Stage.Widgets;

namespace Tavrik;

/// <summary>The windows that exist both on the main screen and in a game, and the fingers that can point at them.</summary>
static class CommonWindows
{
    public static WindowManagerComponent Make()
    {
        var windows = Make<WindowManagerComponent>();
        windows.Object.With(Make<FingerTipsComponent>());
        return windows.Add(
            Make<OkDialog>(),
            Make<YesNoDialog>(),
            Make<SettingComponent>(),
            Make<GuideDialog>(),
            Make<PieceMessageWindowComponent>(),
            Make<ChestGetWindowComponent>(),
            Make<CardLevelupComponent>(),
            Make<CharacterLevelupComponent>(),
            Make<CardInfoWindowComponent>());
    }
}
