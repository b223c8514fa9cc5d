/*
 * Runs the five layers through a 64-bit hash with the FNV-1a constants, in a fixed layer and cell
 * order, so equal boards give equal numbers. FindMatches and DoState_MatchPop compare two such
 * numbers to notice that popping matches has left the board as it was.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Returns a checksum of all pieces with their cells and states, to find out whether two boards are the same.</summary>
    public ulong GetChecksum()
    {
        var hash = 14695981039346656037;
        Add(_layerMain);
        Add(_layerDown);
        Add(_layerUp);
        Add(_layerDirection);
        Add(_layerArea);
        return hash;

        void Add(BoardLayer layer)
        {
            for (var u = 0; u < layer.SizeU; u++)
                for (var v = 0; v < layer.SizeV; v++)
                {
                    if (layer.GetPiece(u, v) is not { } piece)
                    {
                        // An empty cell still changes the hash, so the same pieces in other cells
                        // give another number.
                        Mix(0);
                        continue;
                    }
                    foreach (var letter in piece.TypeId) Mix(letter);
                    Mix((uint)piece.Hp);
                    // The wrap starts at bit 0, the dish type at bit 4, and the flags take bits 8
                    // to 10: small and floating add 256 + 512 = 768.
                    Mix((uint)piece.WrapType | (uint)piece.CompondDishType << 4 | (piece.IsSmall
                        ? 256u : 0) | (piece.IsFloating ? 512u : 0) | (piece.IsPowerPiece ? 1024u : 0));
                }
        }

        void Mix(uint value) => hash = (hash ^ value) * 1099511628211;
    }
}
