namespace Tavrik.Server;

/// <summary>Saves the layout of a defence. The player can move its pieces, but not choose them.</summary>
sealed class SetupDefenseTowerCommand : PlayerCommand<SetupDefenseTower, SetupDefenseTowerResult>
{
    protected override SetupDefenseTowerResult Execute(Player player, SetupDefenseTower request)
    {
        var level = request.Defense?.Level;
        Require(player.GetRankConfig()?.ContainsLevel(level) == true, TavrikStatusCode.ChapterMismatch);
        var defence = player.GetDefence(level!);
        Require(request.Defense!.Towers is { } towers && DefenceRules.AreValid(level!, towers, defence.TowerCount),
            TavrikStatusCode.RequestIsInvalid);

        (defence.Towers, defence.TowerModified) = (request.Defense.Towers, true);
        player.SaveDefence(defence);
        player.RepeatAttacks(level!);
        return new();
    }
}
