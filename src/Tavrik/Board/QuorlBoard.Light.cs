namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>
    /// Lets the light around a popped piece fly to a dark piece or to one that absorbs light. If there is none, the
    /// level's goal can collect the light.
    /// </summary>
    public PopState MakeLightSourcePop(QuorlPiece piece)
    {
        var dark = FindMainPieces(static target => target.WrapType == PieceWrapType.Dark, AreaModes.All).ToArray();
        if (dark.Length == 0) dark = FindMainPieces(static target => target.Info.AbsorbLightSource, AreaModes.All).ToArray();
        var position = piece.PieceView.GetPosition(false);
        if (dark.Length > 0)
        {
            dark.Shuffle(_rnd);
            AddPlacer(new LightSourcePlacer(this, new()
            {
                OriginPosition = OriginPositionTypes.FixedPosition,
                FixedOriginLocalPosition = position,
                FindOption = PieceFindOptions.FixedPosition,
                FixedPosition = new(dark[0].U, dark[0].V),
            }), true);
            return PopState.GetFailed();
        }
        if (!GetIsTargetPieceType(Rules.LightSourcePiece, piece.IsSmall) || CreatePiece(Rules.LightSourcePiece) is not { } light)
            return PopState.GetFailed();
        light.PieceView.Object.SetParent(piece.PieceView.Object.Parent);
        light.PieceView.SetPosition(position, false);
        return PopPiece(light, PopIntent.MatchInStick);
    }

    /// <summary>Lets a light fall off the board from the position of a piece.</summary>
    public void MakeLightSourceDisappear(QuorlPiece piece)
    {
        if (CreatePiece(Rules.LightSourcePiece) is not { } light) return;
        light.PieceView.SetPosition(piece.PieceView.GetPosition(true), true);
        light.PieceView.GravityPop(this, true);
        PlaySound(Sounds.Game_Garbage);
    }
}
