namespace Tavrik.Server;

/// <summary>Only writes the statistics to the log. Nobody evaluates them on the player's own machine.</summary>
sealed class AddStatEventCommand : PlayerCommand<AddStatEvent>
{
    protected override void Change(Player player, AddStatEvent request) => Logs.LogDebug(RecordText.Of(request));
}
