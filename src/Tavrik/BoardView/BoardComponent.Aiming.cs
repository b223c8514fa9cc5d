/*
 * Keeps three independent sets of marks on the board: obstacles that the stick can touch, cells
 * that a skill aims at, and highlighted targets. The touch marks are matched to the board's
 * current hints on each call, while the other two are collected in lists and destroyed together.
 * Aiming a skill removes the touch marks first. It also flags the aimed pieces, and this flag
 * decides which pieces are dimmed and later restored. One more touch mark can follow the pointer.
 */
namespace Tavrik.Game;

public enum TargetShowModes
{
    None, InOrBesideMyArea, All,
}

// Highlights cells that the stick can hit or that a skill targets.
partial class BoardComponent
{
    /// <summary>
    /// Holds at most one mark for each cell, so that a repeated hint reuses its mark.
    /// </summary>
    readonly Dictionary<Int2, SceneObject> _stickTouchAims = [];
    readonly List<SceneObject> _skillAims = [], _targetHighLights = [];
    (Int2 Cell, SceneObject Marker)? _aimedObstacle;

    /// <summary>
    /// Brings the marks in line with the current hints: missing ones are made, existing ones start
    /// their motion anew, and outdated ones are destroyed. If touching is impossible now, all are
    /// removed.
    /// </summary>
    public void ShowStickTouchAiming()
    {
        if (BoardMain.GameResult != GameResults.None || !GamePlays.Setup.StickTouch
            || StickMain.IsFull || BoardMain.Config.StickTouchDisabled)
        {
            ClearStickTouchAiming();
            return;
        }
        if (!Theatre.IsWatched) return;
        foreach (var hint in BoardMain.StickHints.TouchHints)
            ShowStickTouchAiming(hint.Position.U, hint.Position.V, PieceOffsetX, PieceOffsetY);
        // The loop runs over a copy, because it removes entries from the dictionary.
        foreach (var (cell, marker) in _stickTouchAims.ToArray())
        {
            if (BoardMain.StickHints.TouchHints.Exists(hint => hint.Position == cell)) continue;
            marker.Destroy();
            _stickTouchAims.Remove(cell);
        }
    }

    public void ShowStickTouchAiming(int u, int v, float offsetX, float offsetY)
    {
        if (!_stickTouchAims.TryGetValue(new(u, v), out var marker))
            _stickTouchAims.Add(new(u, v), marker = CreateMarker(EffectTypes.StickTouchEffectType, u, v, offsetX, offsetY));
        // An old throbbing would go on changing the scale and the opacity, so it is stopped before
        // both are reset.
        marker.StopMotions(MotionKinds.All);
        (marker.Scale, marker.Alpha) = (default, 1);
        // Throbbing starts only when the mark is fully grown, because Throb multiplies the scale
        // that it finds. At the start that is zero.
        marker.ScaleTo(1, 0.2f, Ease.Linear).Delay(0.3f).Then(() => Throb(marker, 1.5f));
    }

    /// <summary>Marks the obstacle that a tap under the pointer would hit. Null removes the mark.</summary>
    public void MarkAimedObstacle(Int2? cell)
    {
        // Obstacles without foods before them are marked anyway.
        if (cell is { } marked && _stickTouchAims.ContainsKey(marked)) cell = null;
        // Also returns if there is neither an old nor a new cell. As long as the pointer stays on
        // one cell, its mark keeps throbbing undisturbed.
        if (cell == _aimedObstacle?.Cell) return;
        _aimedObstacle?.Marker.Destroy();
        _aimedObstacle = null;
        // This pattern fails for null, so a removed mark isn't replaced.
        if (cell is not var (u, v)) return;
        var marker = CreateMarker(EffectTypes.StickTouchEffectType, u, v, PieceOffsetX, PieceOffsetY);
        Throb(marker, 1.5f);
        _aimedObstacle = (cell.Value, marker);
    }

    /// <summary>
    /// Leaves the mark under the pointer alone, which only MarkAimedObstacle changes.
    /// </summary>
    public void ClearStickTouchAiming()
    {
        foreach (var marker in _stickTouchAims.Values) marker.Destroy();
        _stickTouchAims.Clear();
    }

    public void ShowSkillAiming(int u, int v, bool highLightMyArea)
    {
        if (BoardMain.GameResult != GameResults.None)
        {
            ClearSkillAiming();
            return;
        }
        ClearStickTouchAiming();
        ShowSkillAiming(u, v, CreateMarker(EffectTypes.SkillAimEffectType, u, v, PieceOffsetX, PieceOffsetY),
            highLightMyArea, PieceOffsetX, PieceOffsetY);
    }

    /// <summary>
    /// Takes over the marker: it is either destroyed here, if the game has a result, or kept in the
    /// list until ClearSkillAiming. Callers must not destroy it themselves.
    /// </summary>
    public void ShowSkillAiming(int u, int v, SceneObject marker, bool highLightMyArea, float offsetX, float offsetY)
    {
        if (BoardMain.GameResult != GameResults.None)
        {
            marker.Destroy();
            ClearSkillAiming();
            return;
        }
        Put(marker, u, v, offsetX, offsetY);
        _skillAims.Add(marker);
        // HideUnaimedFoodsAndObstacles spares the pieces with this flag, so all targets have to be
        // aimed at before it is called.
        if (BoardMain.LayerMain.GetPiece(u, v) is { } piece) piece.IsSkillAimed = true;
        if (marker.Child("image") is { } image) Throb(image, 1.5f);
        if (highLightMyArea) SetMyBorderFlashing(true);
    }

    /// <summary>Dims all pieces that a skill doesn't target, if it targets any.</summary>
    public void HideUnaimedFoodsAndObstacles()
    {
        // Without this check, a skill with no target would dim every piece of these kinds.
        if (_skillAims.Count == 0) return;
        foreach (var piece in BoardMain.LayerMain.FindPieces(IsDimmed))
            if (!piece.IsSkillAimed) piece.PieceView.SetImageOpacity(0.4f);
    }

    public void ClearSkillAiming()
    {
        DestroyAll(_skillAims);
        foreach (var piece in BoardMain.LayerMain.FindPieces(IsDimmed))
        {
            // Aimed pieces were spared from dimming, so they only lose their flag. The others get
            // their full opacity back.
            if (piece.IsSkillAimed) piece.IsSkillAimed = false;
            else piece.PieceView.SetImageOpacity(1);
        }
        SetMyBorderFlashing(false);
        ClearTargetHighLight();
        CheckShowTouchHint(false);
    }

    /// <summary>
    /// Dimming and restoring both use this choice. If they differed, some pieces could stay dimmed.
    /// </summary>
    static bool IsDimmed(QuorlPiece piece) =>
        piece.IsFood || piece.IsObstacle || piece.IsBoss || piece.IsRainbow || piece.Info.IsBattleTower;

    /// <summary>
    /// Replaces the earlier highlights, so the mode None only removes them. Cells have to pass the
    /// target test and, if asked for, lie in or beside the attack area.
    /// </summary>
    public void ShowTargetHighLight(TargetFindModes mode, TargetShowModes showMode, bool flashing)
    {
        ClearTargetHighLight();
        if (showMode == TargetShowModes.None) return;
        var layer = BoardMain.LayerMain;
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
            {
                if (!BoardMain.GetIsTargetAdvanced(u, v, mode)) continue;
                if (showMode == TargetShowModes.InOrBesideMyArea && !layer.GetIsInOrBesideAttackArea(u, v)) continue;
                var highlight = EffectTypes.TargetHighLightType();
                highlight.Parent = Object;
                highlight.Position = BoardMain.LayerArea.GetPiecePosition(u, v);
                _targetHighLights.Add(highlight);
            }
        SetTargetHighLightFlashing(flashing);
    }

    public void SetTargetHighLightFlashing(bool flashing) => SetFlashing(_targetHighLights, flashing);
    public void ClearTargetHighLight() => DestroyAll(_targetHighLights);

    SceneObject CreateMarker(Func<SceneObject> template, int u, int v, float offsetX, float offsetY)
    {
        var marker = EffectHelper.CreateImageEffect(BoardMain, template, 2, -1);
        Put(marker, u, v, offsetX, offsetY);
        return marker;
    }

    void Put(SceneObject marker, int u, int v, float offsetX, float offsetY)
    {
        marker.Parent = Object;
        marker.Position = BoardMain.LayerMain.GetPiecePosition(u, v) + new Vector3(offsetX, offsetY, 0);
    }

    /// <summary>
    /// Swings between the present scale and a multiple of it: from scale 1 with factor 1.5, it goes
    /// to 1.5 and back. It has no end of its own, so the motions have to be stopped or the object
    /// destroyed.
    /// </summary>
    static void Throb(SceneObject marker, float scale)
    {
        if (!marker.Theatre.IsWatched) return;
        marker.ScaleTo(marker.Scale * scale, 0.4f).Loop(repeat: Repeat.BackAndForth);
        marker.FadeTo(0.5f, 0.4f).Loop(repeat: Repeat.BackAndForth);
    }
}
