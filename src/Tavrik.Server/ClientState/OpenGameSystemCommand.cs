namespace Tavrik.Server;

/// <summary>Scripts decide when a part of the game opens.</summary>
sealed class OpenGameSystemCommand : PlayerCommand<OpenGameSystem>
{
    protected override void Change(Player player, OpenGameSystem request) => player.UnlockGameSystem(request.GameSystem);
}
