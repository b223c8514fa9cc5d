using static Stage.Widgets;

namespace Tavrik;

/// <summary>The windows that both the main screen and a game have.</summary>
static class CommonWindows
{
    public static WindowManagerComponent Make() => Make<WindowManagerComponent>().Add(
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
