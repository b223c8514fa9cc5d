/*
 * Derives the remaining count from the towers that stand on the board, so nothing is subtracted
 * when a piece is collected: the base class calls Count again and gets the new sum. The preview
 * shows each kind of tower once.
 */
namespace Tavrik.Game;

/// <summary>The goal to tear down every tower. Each storey counts.</summary>
public sealed class LevelGoalTowerComponent : BattleGoalComponent
{
    protected override string IconKey => "Pieces/Tower";
    public override int RestTowerCount => Rest;

    public override bool IsTargetPiece(QuorlPiece? piece) => piece?.Info.IsBattleTower == true;
    public override bool IsTargetPieceType(string? typeId, bool isSmall) => PieceInfoManager.Global.GetInfo(typeId)?.IsBattleTower == true;

    public override void ShowPreview(float delay)
    {
        base.ShowPreview(delay);
        // The towers are found on the main layer, so without a board or that layer there is
        // nothing to preview.
        if (Board is not { LayerMain: { } layer }) return;
        // The highest tower of each kind.
        PieceInfo[] towers = [.. layer.FindPieces(IsTargetPiece).OrderByDescending(static tower => tower.Info.StackNum)
            .DistinctBy(static tower => tower.PrimaryTypeId).Select(static tower => tower.Info)];
        if (towers.Length == 0) return;
        // With several kinds no single picture would fit, so the icon stays as it is.
        if (towers.Length == 1) Icon.Picture = towers[0].GetPieceSprite() ?? Icon.Picture;
        Preview?.ShowPreview(towers.Select(static info => info.Key), ClientText.Game_TearDown, delay);
    }

    /// <summary>
    /// The cast serves as a type check and its result is dropped, since the number comes from
    /// Count.
    /// </summary>
    protected override void SetCondition(LevelWinCondition? condition) => CastOrThrow<LevelWinCondition_Battle>(condition);

    protected override void Count()
    {
        // Without a main layer the last count is kept.
        if (Board is not { LayerMain: not null } board) return;
        Rest = Storeys(board.LayerMain) + Storeys(board.LayerDown);
    }

    static int Storeys(BoardLayer layer)
    {
        var count = 0;
        // A tower adds its storeys, not 1: towers of 3 and 2 storeys give 5. Empty cells and other
        // pieces add nothing.
        for (var u = 0; u < layer.SizeU; u++)
            for (var v = 0; v < layer.SizeV; v++)
                if (layer.GetPiece(u, v)?.Info is { IsBattleTower: true } info) count += info.StackNum;
        return count;
    }
}
