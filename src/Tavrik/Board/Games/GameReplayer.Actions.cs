/*
 * Carries out one recorded action on the board. DoNextStep calls DoAction after it has read the
 * step and checked the seed and the cell; a returned reason breaks the replay. Each action also
 * sets _wait, the pause before DoNextStep goes on.
 */
namespace Tavrik.Game;

partial class GameReplayer
{
    /// <summary>Repeats an action. Returns null, or the reason why the action isn't possible.</summary>
    string? DoAction(QuorlBoard board, ReplayActionType action, int u, int v)
    {
        // Set before the switch so that a case can still shorten it.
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
                // Without a piece to click here, the board already differs from the record.
                if (board.GetClickInteractionPiece(u, v) == null) return ClientText.ReplayBroken_Click;
                board.DoClickInteraction(u, v);
                return null;
            case ReplayActionType.DragStart:
                // Only remembers the cell. Each DragMove starts from it until another DragStart
                // replaces it.
                _dragStart = new(u, v);
                return null;
            case ReplayActionType.DragMove:
                return board.DoPieceMove(_dragStart.U, _dragStart.V, u, v) ? null : ClientText.ReplayBroken_Drag;
            case ReplayActionType.DragFinish:
                board.FinishPieceMove();
                return null;
            case ReplayActionType.GarbageTouch:
                board.StickTouch(u, v, true, false);
                return null;
            // Nothing is repeated for these, but the pause stays.
            case >= ReplayActionType.UseMagicItem1 and <= ReplayActionType.UseMagicItem5: return null;
        }

        // The actions below leave no pause, so the next call of DoNextStep can go straight on.
        _wait = 0;
        switch (action)
        {
            case ReplayActionType.StickSkill: return ClientText.ReplayBroken_StickSkill;
            case >= ReplayActionType.PetSkill1 and <= ReplayActionType.PetSkill4:
                // Counts from 0 for the board, while the message counts from 1: PetSkill3 gives
                // index 2 and is shown as 3.
                var index = action - ReplayActionType.PetSkill1;
                return board.CastMyPetSkill(index, false).CanSkillCast() ? null
                    : ClientText.GetReplayBroken_PetSkill.GetTextFormat(index + 1);
            case ReplayActionType.TimeUp:
                board.HandleStepTimeUp();
                return null;
            case ReplayActionType.Undo:
                if (board.StickMain.IsAutomationWorking) return ClientText.ReplayBroken_Undo;
                board.PerformUndo();
                return null;
            case >= ReplayActionType.AutoPetSkill1 and <= ReplayActionType.AutoPetSkill3:
                // Casts nothing; it only checks that the stick's automation has come to rest.
                return board.StickMain.IsAutomationWorking ? ClientText.ReplayBroken_SkillState : null;
            default: return null;
        }
    }
}
