/*
 * Offers a rank, one of its levels and a tower count, and restarts the board with them when Make
 * is pressed.
 */
namespace Tavrik;

// Lets developers try the defences of other ranks.
partial class DefenseSetupDialog
{
    DropDown? _rankLevels, _levels, _towerCounts;

    string? SelectLevelKey => _levels?.Options.ElementAtOrDefault(_levels.Index);
    /// <summary>
    /// Index 0 means 10 towers and index 9 means 100; without the drop-down it is 10.
    /// </summary>
    int SelectedTowerCount => ((_towerCounts?.Index ?? 0) + 1) * 10;

    SceneObject Pickers()
    {
        var ranks = BattleConfig.Default?.RankConfigs.Count ?? 0;
        _rankLevels = DropDown(90, [.. Enumerable.Range(1, ranks).Select(static rank => $"{rank}")],
            Math.Max(0, DataCache.GetRankLevel() - 1), _ => UpdateLevels());
        _levels = DropDown(186, []);
        _towerCounts = DropDown(100, [.. Enumerable.Range(1, 10).Select(static tens => $"{tens * 10}")]);
        UpdateLevels();
        // Has to follow UpdateLevels, which resets the index to 0. A level that isn't in the list
        // gives -1, which becomes 0.
        _levels.Index = Math.Max(0, _levels.Options.ToList().IndexOf(Setup.PlayingLevelKey!));
        return Row(6, _rankLevels, _levels, _towerCounts, Button("Make", CreateLevel, Skin.Info, 74, 48));
    }

    void UpdateLevels()
    {
        _levels!.Options = [.. BattleConfig.Default?.RankConfigs.GetListItemSafe(_rankLevels!.Index)?.GetLevels() ?? []];
        _levels.Index = 0;
    }

    void CreateLevel()
    {
        if (SelectLevelKey is not { Length: > 0 } level) return;
        // The setup comes first, so that it is in place when the board restarts.
        GamePlays.SetupDefenseSetup(level, SelectedTowerCount);
        Get<QuorlBoard>()?.Restart();
    }
}
