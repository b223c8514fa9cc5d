namespace Tavrik.Game;

/// <summary>The item that mixes the board. Its button uses it through <see cref="GameMagicItemList.UseMagicItem"/>.</summary>
public sealed class PieceRandomComponent : MagicBaseComponent
{
    protected override void OnUseMagicItem() => ConfirmUse();
}
