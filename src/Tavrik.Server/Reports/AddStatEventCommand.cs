namespace Tavrik.Server;

/// <summary>Nobody counts what players do on their own machine: the statistics end in the log.</summary>
sealed class AddStatEventCommand : PlayerCommand<AddStatEvent>
{
    protected override void Change(Player player, AddStatEvent request) => Logs.LogDebug(RecordText.Of(request));
}
