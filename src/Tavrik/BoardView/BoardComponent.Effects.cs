/*
 * Draws short-lived effects in cells and the lasting signs of areas and wind. Most effects start
 * from a template of EffectTypes, are placed by the position of a cell and are skipped if nobody
 * watches. Borders and wind stay until they are cleared, so their objects are kept in fields, and
 * each redraw removes the old ones first. SetFlashing and DestroyAll also serve the target
 * highlights, which follow the same pattern.
 */
namespace Tavrik.Game;

// Shows effects in the cells: blasts, new areas and wind.
partial class BoardComponent
{
    const float EffectDepth = -10;

    /// <summary>
    /// One slot for each row, empty where no wind blows.
    /// </summary>
    readonly SceneObject?[] _rowLogicEffects = new SceneObject?[8];
    readonly List<SceneObject> _myBorders = [];

    /// <summary>Redraws the border of the attack area.</summary>
    public void UpdateMyBorder()
    {
        ClearMyBorderDisplay();
        if (!Theatre.IsWatched) return;
        foreach (var (u, v, direction) in BoardMain.LayerArea.FindBorders(GameConfigInfo.Default.AttackAreaPiece))
        {
            var border = EffectTypes.PieceBorderType();
            // Only the child can be turned, so a template without it ends the drawing. Borders
            // made before stay in the list and are removed by the next clearing.
            if (border.Child("image") is not { } image)
            {
                border.Destroy();
                return;
            }
            _myBorders.Add(border);
            border.Parent = BorderSpace;
            border.Position = BoardMain.LayerArea.GetPiecePosition(u, v);
            // The unturned picture serves every direction that isn't named here.
            image.Rotation =
                direction switch { DirectionType.Dir_Down => 180, DirectionType.Dir_Left => 90, DirectionType.Dir_Right => -90, _ => 0 };
        }
    }

    public void ClearMyBorderDisplay() => DestroyAll(_myBorders);
    public void SetMyBorderFlashing(bool flashing) => SetFlashing(_myBorders, flashing);

    static void SetFlashing(List<SceneObject> marks, bool flashing)
    {
        foreach (var mark in marks)
        {
            if (mark.FindBelow<Sprite>() is not { } sprite) continue;
            // Resetting first does two things: switching off leaves the sprite fully visible, and
            // switching on again doesn't pile up a second loop.
            sprite.StopMotions(MotionKinds.Color);
            sprite.Color = Color.White;
            if (flashing) sprite.AlphaTo(0.3f, 0.4f, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
        }
    }

    static void DestroyAll(List<SceneObject> marks)
    {
        foreach (var mark in marks) mark.Destroy();
        // The list is emptied as well, so that no later call touches a destroyed object.
        marks.Clear();
    }

    public void CreateAttackAreaEffect(int u, int v) => PutEffect(EffectTypes.AttackAreaCreateEffectType, u, v);
    public void CreateDefendAreaEffect(int u, int v) => PutEffect(EffectTypes.DefendAreaCreateEffectType, u, v);

    void PutEffect(Func<SceneObject> template, int u, int v)
    {
        if (!Theatre.IsWatched) return;
        var effect = template();
        effect.Parent = EffectSpace;
        effect.Position = BoardMain.LayerArea.GetPiecePosition(u, v) + new Vector3(PieceOffsetX, PieceOffsetY, EffectDepth);
    }

    /// <summary>
    /// Highlights a cell for a moment, for example because a blast will reach it. Can also shake the pieces that the
    /// blast will pop.
    /// </summary>
    public void MakeBlastingBG(int u, int v, int bgIndex, bool shake)
    {
        if (!Theatre.IsWatched) return;
        GrowFloor(u, v, bgIndex, 0, null);
        if (!shake) return;
        Shake(BoardMain.LayerMain.GetPiece(u, v));
        Shake(BoardMain.LayerDown.GetPiece(u, v));

        static void Shake(QuorlPiece? piece)
        {
            // An empty cell gives null, which the pattern rejects together with pieces that the
            // blast can't pop.
            if (piece is { CanPop: true, CanPopByBlast: true }) piece.PieceView.StartShakeEffect(0.05f, 5, 0.03f);
        }
    }

    /// <summary>Highlights a cell of a row that closes, and then calls the action.</summary>
    public void CreateCloseAreaIndicate(int u, int v, float delay, Action<Int2>? action) =>
        GrowFloor(u, v, 0, delay, () => action?.Invoke(new(u, v)));

    /// <summary>
    /// Grows a floor for 0.2 after the delay, calls grown, lets the floor stay for the blast's
    /// duration plus 0.3, and then fades and shrinks it together for 0.5. It doesn't ask whether
    /// anyone watches: grown depends on the motion, and without it the action of
    /// CreateCloseAreaIndicate would never be called.
    /// </summary>
    void GrowFloor(int u, int v, int index, float delay, Action? grown)
    {
        var floor = EffectTypes.BlastBGType();
        floor.Get<RandomSprite>()?.UpdateIndex(index);
        floor.Parent = Object;
        floor.Position = new Vector3(BoardMain.LayerMain.GetX(u), BoardMain.LayerMain.GetY(v),
            BoardMain.LayerDown.GetPieceZ(v - 1)) + PieceComponent.ShapeOffset;
        floor.Scale = default;
        floor.ScaleTo(1, 0.2f, Ease.OutBack).Delay(delay).Then(() =>
        {
            grown?.Invoke();
            var stays = BoardMain.GetBlastIndicateDuration() + 0.3f;
            // Both motions wait equally long, but only the fading destroys the floor, so it is
            // destroyed once.
            floor.FadeTo(0, 0.5f, Ease.Linear).Delay(stays).Then(floor.Destroy);
            floor.ScaleTo(0.5f, 0.5f, Ease.Linear).Delay(stays);
        });
    }

    public void StartEffectActorUV(int u, int v, string name)
    {
        // Without a manager on this object, nothing is shown.
        if (Theatre.IsWatched)
            Get<IEffectActorManager>()?.StartBatch(Object, name,
                BoardMain.LayerMain.GetPiecePosition(u, v) + new Vector3(PieceOffsetX, PieceOffsetY, EffectDepth), 1, false);
    }

    public void MakeHitEffectUV(int u, int v, int amount) => StartEffectActorUV(u, v, EffectActorKeys.GetStickTouch(amount));

    public void MakeDishPopEffectUV(int u, int v, int amount)
    {
        // The combo number is set in any case, while the effect itself is left out if nobody
        // watches.
        Indicator.SetComboNumber(BoardMain.StatsRound.Combo);
        StartEffectActorUV(u, v,
            amount switch { 0 => EffectActorKeys.BlastLine, 1 => EffectActorKeys.BlastCross, _ => EffectActorKeys.BlastRainbow });
    }

    /// <summary>Shows a beam that shoots out of a blasting dish over a number of cells.</summary>
    public void ShowBeam(int u, int v, int wayU, int wayV, int cells)
    {
        if (!Theatre.IsWatched || cells == 0) return;
        // The drawing is vertical and as long as the board.
        var beam = EffectTypes.BeamType();
        // The length is a share of the drawing, which spans 8 cells. The added half cell covers
        // the way from the dish's middle to its edge: 3 cells give 3.5 / 8 = 0.4375.
        var length = (cells + 0.5f) / 8;
        var from = BoardMain.LayerMain.GetPiecePosition(u, v) + new Vector3(PieceOffsetX, PieceOffsetY, EffectDepth);
        beam.Parent = EffectSpace;
        beam.Position = from;
        beam.Rotation = wayU != 0 ? 90 : 0;
        beam.Scale = new(1.1f, 0);
        // The beam grows from its middle, so the middle moves by half the length to keep the near
        // end on the dish. For 3 cells this is 0.4375 * 4 = 1.75, half of 3.5. The minus is needed
        // because v counts downwards while y points up.
        beam.MoveTo(from + new Vector3(wayU, -wayV, 0) * length * 4, 0.1f);
        // Stretches at the same pace as the move, then narrows to nothing and is destroyed.
        beam.ScaleTo(new Vector2(1.1f, length), 0.1f)
            .Then(() => beam.ScaleTo(new Vector2(0, length), 0.22f, Ease.InQuad).Then(beam.Destroy));
    }

    public void ShowStickSiblingPopEffect(int u, int v)
    {
        if (!Theatre.IsWatched) return;
        // One effect object serves all cells, so it is moved before it plays. A second call moves
        // it even if the first is still visible.
        StickSiblingEffect.Object.Position =
            BoardMain.LayerMain.GetPiecePosition(u, v) + new Vector3(PieceOffsetX, PieceOffsetY, EffectDepth);
        StickSiblingEffect.SiblingPopEffect();
    }

    /// <summary>Shows the wind in the rows that have it.</summary>
    public void CreateRowLogicEffects()
    {
        DestroyRowLogicEffects();
        if (!Theatre.IsWatched) return;
        for (var v = 0; v < _rowLogicEffects.Length; v++)
        {
            var logic = BoardMain.PlayingLevel?.GetRowLogic(v);
            // Rows without wind are skipped, and so are all rows if no level is being played,
            // since logic is null then.
            if (logic is not (RowLogicTypes.WindLeft or RowLogicTypes.WindRight)) continue;
            var wind = EffectTypes.RowLogicType();
            wind.Parent = Object;
            var blowsLeft = logic == RowLogicTypes.WindLeft;
            // The wind starts outside the board, on the side it comes from: beyond the right edge
            // if it blows left, and at -1 if it blows right, with its picture mirrored.
            wind.Position = new(blowsLeft ? BoardSizeU + 1 : -1, BoardMain.LayerMain.GetMidY(v), -7);
            if (!blowsLeft) wind.Scale = new(-1, 1);
            _rowLogicEffects[v] = wind;
        }
    }

    public void DestroyRowLogicEffects()
    {
        for (var i = 0; i < _rowLogicEffects.Length; i++)
        {
            _rowLogicEffects[i]?.Destroy();
            // Emptied slots make a second call harmless.
            _rowLogicEffects[i] = null;
        }
    }
}
