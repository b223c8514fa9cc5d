namespace Tavrik.Game.PieceActions;

// Places new pieces on the board.
partial class PieceAction
{
    /// <summary>Lets a new piece fly to a cell, where it replaces the piece that is there when it lands.</summary>
    protected QuorlPiece PlacePiece(int posU, int posV, string? key, float duration, float delay, string? soundKey)
    {
        var piece = Create(key);
        var layer = Board.GetLayer(piece.Info.Layer) ?? throw new ArgumentException($"{key} lies on no layer.", nameof(key));
        ShowAtOrigin(piece, layer);
        PlaySound(soundKey);
        After(piece, delay, () => FlyTo(layer.GetPiecePosition(posU, posV), piece, duration, () =>
        {
            if (Board.GetIsAreaClosed(posU, posV))
            {
                piece.PieceView.Destroy();
                return;
            }
            if (layer.GetPiece(posU, posV) is { } old) MakeRoom(old);
            Settle(piece, layer, posU, posV);
            OnPiecePlaced(piece);
        }));
        return piece;
    }

    /// <summary>Lets a new piece fly to a cell of the Down layer, below a random piece.</summary>
    protected QuorlPiece? PlacePieceBottom(PieceFindOptions placeOption, PieceFindAdditonalFlags placeFlag,
        string? key, float duration, float delay, string? soundKey)
    {
        var above = FindMainPiece(piece => Board.LayerDown.GetPiece(piece.U, piece.V) == null, placeOption, placeFlag);
        return above == null ? null : PlacePiece(above.U, above.V, key, duration, delay, soundKey);
    }

    /// <summary>Lets a new piece fly to a random piece and replace it.</summary>
    protected QuorlPiece? ReplacePiece(PieceFindOptions placeOption, PieceFindAdditonalFlags placeFlag,
        string? key, float duration, string? soundStart, string? soundEnd)
    {
        if (FindMainPiece(null, placeOption, placeFlag) is { } piece)
            return ReplacePiece(piece, key, duration, soundStart, soundEnd);
        OnPiecePlaceNoResult();
        return null;
    }

    protected QuorlPiece ReplacePiece(QuorlPiece piece, string? key, float duration, string? soundStart, string? soundEnd)
    {
        ArgumentNullException.ThrowIfNull(piece);
        var newPiece = Create(key);
        ReplacePiece(piece, newPiece, duration, soundStart, soundEnd);
        return newPiece;
    }

    /// <summary>
    /// Lets a new piece fly to another one and replace it, after the request's delay. The old piece stays in play until
    /// the new one lands.
    /// </summary>
    protected void ReplacePiece(QuorlPiece piece, QuorlPiece newPiece, float duration, string? soundStart, string? soundEnd)
    {
        newPiece.PieceView.Active = Request.Delay <= 0;
        After(newPiece, Request.Delay, () =>
        {
            newPiece.PieceView.Active = true;
            if (piece.IsInBoard) ReplacePieceNoDelay(piece, newPiece, duration, soundStart, soundEnd);
            else Discard(newPiece);
        });
    }

    protected void ReplacePieceNoDelay(QuorlPiece piece, QuorlPiece newPiece, float duration, string? soundStart, string? soundEnd)
    {
        var layer = Board.GetLayer(piece.Layer)!;
        ShowAtOrigin(newPiece, layer);
        PlaySound(soundStart);
        var effect = AddEffect(newPiece, Request.EffectActorKey);
        FlyOnto(piece, newPiece, duration, () =>
        {
            Impact(effect);
            PlaySound(soundEnd);
            if (!piece.IsInBoard)
            {
                Discard(newPiece);
                return;
            }
            var (u, v) = (piece.U, piece.V);
            MakeRoom(piece);
            newPiece.PieceView.StartEffectActor("EffectActor.PlacementDust");
            if (Board.GetIsAreaClosed(u, v))
            {
                Discard(newPiece);
                return;
            }
            Settle(newPiece, layer, u, v);
            OnPiecePlaced(newPiece);
        });
    }

    void Discard(QuorlPiece piece)
    {
        piece.PieceView.Destroy();
        OnPiecePlaceNoResult();
    }

    protected QuorlPiece Create(string? key) =>
        Board.CreatePiece(key) ?? throw new ArgumentException($"There is no piece \"{key}\".", nameof(key));

    /// <summary>Puts a new piece at the start of its flight, in front of all others.</summary>
    protected void ShowAtOrigin(QuorlPiece piece, BoardLayer layer)
    {
        piece.PieceView.Object.SetParent(Board.BoardView.Object);
        piece.PieceView.SetPosition(GetOriginLocalPosition() with { Z = layer.PieceZ }, false);
        piece.PieceView.SetRenderOrderFlying();
    }

    /// <summary>Clears a cell for a new piece. Food falls off the board, anything else pops with all its layers.</summary>
    protected void MakeRoom(QuorlPiece piece)
    {
        if (piece.IsFood) piece.FallOff(Board);
        else Board.PopWholeStack(piece);
    }

    protected PopState Pop(QuorlPiece piece, PopIntent intent) =>
        Board.PopPiece(piece, intent);

    /// <summary>Puts a piece into its cell after it has landed.</summary>
    protected static void Settle(QuorlPiece piece, BoardLayer layer, int u, int v)
    {
        layer.SetPiece(u, v, piece, ease: Ease.OutBack);
        Pulse(piece);
        piece.PieceView.SetRenderOrderNormal();
    }

    protected static void Pulse(QuorlPiece piece) => piece.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);

    /// <summary>Creates the replacement for a piece that isn't food. An egg hatches, anything else becomes a random food.</summary>
    protected QuorlPiece? CreateSuccessor(QuorlPiece piece) =>
        piece.TypeId == Rules.EggClosedPiece ? Create(Rules.EggOpenedPiece) : Board.CreateRandomPiece(true, SpawnLibraryType.Default);

    /// <summary>Creates the picture that flies to a piece to change it.</summary>
    protected QuorlPiece CreateDummy(int imageIndex)
    {
        var dummy = Create(Rules.PowerPieceDummy);
        dummy.PieceView.SetImageIndex(imageIndex);
        ShowAtOrigin(dummy, Board.LayerMain);
        return dummy;
    }

    /// <summary>Lets a picture fly to a piece, and changes the piece if it is still on the board when the picture arrives.</summary>
    protected void ChangeByDummy(QuorlPiece target, int imageIndex, float duration, Action change)
    {
        var dummy = CreateDummy(imageIndex);
        FlyOnto(target, dummy, duration, () =>
        {
            dummy.PieceView.Destroy();
            if (target.IsInBoard) change();
        });
    }

    protected void OpenArea(int u, int v)
    {
        if (Rules.CreateAttackAreaSkillPlace) Board.CreateAttackArea(u, v, Request.OpenAreaMode, false, false);
    }

    /// <summary>Notifies scripts of a new dish or rainbow. The event depends on the reason why it was made.</summary>
    protected void AnnounceMade(QuorlPiece piece, string inStick, string inBoard, string inSkill)
    {
        var key = Request.Intent switch
        {
            MakeIntent.MatchInStick => inStick,
            MakeIntent.MatchInBoard => inBoard,
            MakeIntent.Skill => inSkill,
            _ => null,
        };
        Board.LastPlacedPiece = piece;
        if (key != null) Rexes.DoControllerAction.Invoke(new(key, piece));
    }

    /// <summary>
    /// Notifies scripts of a piece that has landed. This waits for the stage's next step, when everything around the
    /// piece is up to date.
    /// </summary>
    protected void Announce(QuorlPiece piece, string? eventKey = null) => QueuedAction.Do(() =>
    {
        Board.LastPlacedPiece = piece;
        if (!string.IsNullOrEmpty(eventKey)) Rexes.DoControllerEvent.Invoke(eventKey);
    });
}
