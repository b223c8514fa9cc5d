/*
 * CheckStep runs on initialization and at each new step, and counts in OverHot how long the food
 * has been on a stove. SetOverHot stores the count and picks the matching shake and smoke. Once
 * the count passes the limit, ChangeToGarbage replaces the piece. The size is handled separately,
 * when the position is updated.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Lets its food burn if it stays on a stove for too long, and sets the food's size depending on its cell.</summary>
public sealed class PieceLogic_Food : QuorlPieceLogic
{
    const int BurntStack = 4;

    /// <summary>The number of steps in a row that the food has been on a stove.</summary>
    public int OverHot { get; private set; }

    public override void OnInitialize(QuorlBoard board) => CheckStep(board);
    public override void OnNewStep(QuorlBoard board) => CheckStep(board);
    public override void OnPieceCollect(QuorlBoard board) => SetOverHot(board, 0);
    public override void OnNextStep(QuorlBoard board) => PieceMain.StopFloating();
    /// <summary>
    /// The view may already be gone here, so it is only used if Alive() returns it.
    /// </summary>
    public override void OnDestroy() => PieceMain.PieceView.Alive()?.RemoveStoveSmokeParticle();

    /// <summary>
    /// The row is checked after the floor, so it wins if both set a size: a Small floor in a Large
    /// row gives a large food. If neither sets one, the food keeps its size.
    /// </summary>
    public override void OnPositionUpdated(QuorlBoard board)
    {
        if (GetDownLayerPiece(board)?.Info.Sizer is (SizerTypes.Small or SizerTypes.Large) and var sizer)
            PieceMain.SetSmall(sizer == SizerTypes.Small);
        if (board.PlayingLevel?.GetRowLogic(V) is (RowLogicTypes.Small or RowLogicTypes.Large) and var row)
            PieceMain.SetSmall(row == RowLogicTypes.Small);
    }

    public void CheckStep(QuorlBoard board)
    {
        if (!PieceMain.IsInBoard) return;
        if (GetDownLayerPiece(board)?.IsStove == true) SetOverHot(board, OverHot + 1);
        else if (OverHot > 0) SetOverHot(board, 0);
        // With OptionTwoStepStove the food burns when the count reaches 3, otherwise when it
        // reaches 5.
        if (OverHot > (GameConfigInfo.Default.OptionTwoStepStove ? 2 : 4)) ChangeToGarbage(board);
    }

    public void SetOverHot(QuorlBoard board, int overHot)
    {
        // Ice is used up instead of changing the count. A frozen food with OverHot 2 on a stove
        // loses its ice and stays at 2, and only the next step there makes it 3.
        if (PieceMain.WrapType == PieceWrapType.Ice)
        {
            PieceMain.SetWrap(PieceWrapType.None, true);
            return;
        }
        OverHot = overHot;
        switch (overHot)
        {
            // The first step on a stove shows no new effect; shaking starts at 2.
            case 1: break;
            case 2: ShowHeat(0.04f, 5, 0.06f, 2); break;
            case 3: ShowHeat(0.11f, 10, 0.04f, 3); break;
            case 4 or 5: ShowHeat(0.2f, 20, 0.03f, 3); break;
            default:
                PieceMain.PieceView.StopShakeEffect();
                SetStoveSmokeParticle(0);
                break;
        }
    }

    void ShowHeat(float strength, float rotation, float vibration, int smoke)
    {
        PieceMain.PieceView.StartShakeEffect(strength, rotation, vibration);
        SetStoveSmokeParticle(smoke);
    }

    public void SetStoveSmokeParticle(int level) => PieceMain.PieceView.SetStoveSmokeParticle(level);

    public void ChangeToGarbage(QuorlBoard board)
    {
        // If the rules don't define any garbage, the food stays.
        var garbageKey = GameConfigInfo.Default.GetGarbageKey(BurntStack);
        if (PieceInfoManager.Global.GetInfo(garbageKey) == null || board.GetLayer(PieceMain.Layer) is not { } layer) return;
        // These are read before Destroy because the garbage takes over the cell and the dish type.
        // For a food that isn't a dish, MakeCompondDish does nothing.
        var (u, v, dishType) = (U, V, PieceMain.CompondDishType);
        PieceMain.Destroy(board);
        if (layer.CreatePiece(u, v, garbageKey) is { } garbage)
        {
            garbage.PieceView.ChangeToGarbageEffect();
            garbage.MakeCompondDish(board, dishType, false);
        }
        var energy = GamePlays.Ability.Defend_StoveMakeGarbageAddEnergy;
        if (energy > 0) board.IncreaseEnergy(PlayerSides.DefenderSide, energy);
        Rexes.PlaySound.Invoke(Sounds.Game_Garbage);
    }
}
