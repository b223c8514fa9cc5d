/*
 * Pops the matches on the stick and starts what follows from them. InternalMatchPop has Match find
 * one match at a time and hand it to Pop, which takes the pieces off the stick, pops them through
 * the board, gives rewards and score, and then runs HandlePostPop. One ability there calls
 * PopPieceByTypeId, which enters InternalMatchPop again, so these calls can nest.
 */
namespace Tavrik.Game;

partial class QuorlStick
{
    bool LimitsEnergy => StickInfo is { LimitOneEnergy: true };

    /// <summary>Pops matches until there are none left. Returns whether there was one.</summary>
    bool InternalMatchPop()
    {
        // A pop can bring two runs together, so each search starts over. Popping the B's of A A B
        // B B A leaves A A A, which pops next.
        var popped = false;
        while (Match(true)) popped = true;
        foreach (var piece in Pieces) StopEffects(piece.PieceView);
        // This also runs without a match, because PopPieceByTypeId may just have taken pieces out.
        StickView.UpdatePiecesPosition(false);
        if (!popped) return false;
        if (Ability.Attack_StickClearWhenPopped) ClearStick();
        Board.PlaySound_Compo();
        return true;
    }

    bool Pop(StickMatch match)
    {
        // Without a kind, nothing has been removed yet. Returning false ends the loop in
        // InternalMatchPop, which would otherwise find the same match again.
        if ((match.TypeId ?? ChooseType()) is not { Length: > 0 } typeId) return false;
        var (powers, rainbows) = (0, 0);
        for (var i = 0; i < match.Pieces.Length; i++)
        {
            var piece = match.Pieces[i].Piece;
            if (piece.IsPowerPiece) powers++;
            if (piece.IsRainbow) rainbows++;
            InternalRemove(match.Pieces[i]);
            Release(piece);
            // If the stick limits energy, only the first piece of the match can give it. In a
            // power match, that is the lowest one.
            if (piece.IsRainbow) BoardMain.QueueRainbow(piece, typeId, BlastOptions.None);
            else PopOnBoard(piece, i == 0 || !LimitsEnergy);
        }
        var count = match.Pieces.Length;
        GiveRewards(typeId, count);
        BoardMain.HandleStickPopScore(count, powers, rainbows);
        Indicator.ShowPopping();
        HandlePostPop(typeId);
        return true;
    }

    /// <summary>
    /// Chooses the food for a match in which all pieces match any food: one that is on the board, or else any of the level's foods.
    /// </summary>
    string? ChooseType()
    {
        var random = BoardMain.Random;
        return BoardMain.GetFoodTypesInBoard() is { Length: > 0 } types
            ? types[random.Range(0, types.Length)]
            : BoardMain.PlayingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, random, true, null, 30);
    }

    void Release(QuorlPiece piece)
    {
        StickView.UnsetStickPiece(piece);
        piece.PieceView.HideMatchNotice();
    }

    void PopOnBoard(QuorlPiece piece, bool collectEnergy) =>
        BoardMain.PopPiece(piece, PopIntent.MatchInStick, PopSiblingMode.ByPiece, collectEnergy ? PopOptions.None : PopOptions.NoEnergy);

    /// <summary>Pops all pieces of a kind on the stick, and then the matches that this creates.</summary>
    public void PopPieceByTypeId(string? typeId)
    {
        if (string.IsNullOrEmpty(typeId)) return;
        var collectEnergy = true;
        // The index stays after a removal, as the next piece moves into it. If the stick limits
        // energy and holds A B B, popping B gives none, because the first pass already went to A.
        for (var i = 0; i < PieceCount;)
        {
            if (GetPieceTypeIdAt(i) == typeId)
            {
                var piece = InternalRemoveAt(i)!.Piece;
                Release(piece);
                PopOnBoard(piece, collectEnergy);
            }
            else i++;
            // Some sticks only give energy for their top piece.
            collectEnergy &= !LimitsEnergy;
        }
        InternalMatchPop();
    }

    /// <summary>Runs the effects that abilities add to every match.</summary>
    void HandlePostPop(string typeId)
    {
        if (Ability.Attack_StickMatchPopBoard > 0)
        {
            BoardMain.MyBuffList.FindPosition(AttackAbilities.StickMatchPopBoard, true);
            PopSameOnBoard(typeId, false, Ability.Attack_StickMatchPopBoard, ClientEffectConfig.Default?.AdditionalPopPower);
        }
        if (Ability.Attack_StickMatchPopBoardByHp > 0)
        {
            BoardMain.MyBuffList.FindPosition(AttackAbilities.StickMatchPopBoardByHp, true);
            PopSameOnBoard(typeId, false, Ability.Attack_StickMatchPopBoardByHp, ClientEffectConfig.Default?.AdditionalPopPower);
            BoardMain.HandleReduceBuffHp(AttackAbilities.StickMatchPopBoardByHp);
        }
        if (Ability.Attack_StickMatchBlastDish > 0) PopSameOnBoard(typeId, true, Ability.Attack_StickMatchBlastDish, null);
        // The match has left the stick by now, so this pops the remaining pieces of its kind.
        // Matches that this creates run through Pop and these effects too.
        if (Ability.Attack_BoardMatchPopStick) PopPieceByTypeId(typeId);
        if (PetItem != null && StickInfo?.HasAttackAbility(AttackAbilities.StickPopByHp) == true)
            BoardMain.HandleReduceBuffHp(PlayerSides.MySide, PetItem.Pet);
    }

    void PopSameOnBoard(string typeId, bool dishes, int count, string? effect) =>
        BoardMain.CreatePopper(OriginPositionTypes.Stick, PlayerSides.MySide, AreaModes.All, piece => piece.TypeId == typeId
            && piece.IsCompondDish == dishes, count, 1, effectActorKey: effect);
}
