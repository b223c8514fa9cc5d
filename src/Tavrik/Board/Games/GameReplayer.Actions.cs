namespace Tavrik.Game;

partial class GameReplayer
{
    /// <summary>Repeats an action. Returns null, or the reason why it isn't possible.</summary>
    string? DoAction(QuorlBoard board, ReplayActionType action, int u, int v)
    {
        _wait = TimeSpan_Mid;
        switch (action)
        {
            case ReplayActionType.StickPierce:
                board.StickMain.AddAutomationTarget(u, v);
                _wait = TimeSpan_Short;
                return null;
            case ReplayActionType.Fire:
                board.StickMain.MatchPop(false);
                return null;
            case ReplayActionType.FireAndFinishStep:
                board.StickMain.MatchPop(true);
                return null;
            case ReplayActionType.Click:
                if (board.GetClickInteractionPiece(u, v) == null) return "无法触发点击";
                board.DoClickInteraction(u, v);
                return null;
            case ReplayActionType.DragStart:
                _dragStart = new(u, v);
                return null;
            case ReplayActionType.DragMove:
                return board.DoPieceMove(_dragStart.U, _dragStart.V, u, v) ? null : "无法触发拖动";
            case ReplayActionType.DragFinish:
                board.FinishPieceMove();
                return null;
            case ReplayActionType.GarbageTouch:
                board.StickTouch(u, v, true, false);
                return null;
            case >= ReplayActionType.UseMagicItem1 and <= ReplayActionType.UseMagicItem5: return null;
        }

        _wait = 0;
        switch (action)
        {
            case ReplayActionType.StickSkill: return "无法使用竹签技能";
            case >= ReplayActionType.PetSkill1 and <= ReplayActionType.PetSkill4:
                var index = action - ReplayActionType.PetSkill1;
                return board.CastMyPetSkill(index, false).CanSkillCast() ? null : $"无法使用宠物技能{index + 1}";
            case ReplayActionType.TimeUp:
                board.HandleStepTimeUp();
                return null;
            case ReplayActionType.Undo:
                if (board.StickMain.IsAutomationWorking) return "无法回退，竹签繁忙";
                board.PerformUndo();
                return null;
            case >= ReplayActionType.AutoPetSkill1 and <= ReplayActionType.AutoPetSkill3:
                return board.StickMain.IsAutomationWorking ? "宠物技能施放状态非法" : null;
            default: return null;
        }
    }
}
