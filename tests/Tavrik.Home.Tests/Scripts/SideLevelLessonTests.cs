/*
 * Starts a side level for each quest and checks that the guide dialog shows the lesson text of
 * that level. The client may note the lesson in its custom data only after the first step is
 * finished, so the note must be missing while the dialog is first read.
 */
using Stage;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Scripts;

public class SideLevelLessonTests : PlayedGameTest
{
    protected override bool IsTaught => true;

    [Theory]
    [InlineData("Quest_Harbour5", "Lighthouse")]
    [InlineData("Quest_Teahouse3", "TeaGarden")]
    [InlineData("Quest_Table", "Table")]
    [InlineData("Quest_Bridge", "Bridge")]
    [InlineData("Quest_Harbour8", "Ferry")]
    [InlineData("Quest_Restless", "Kitchen")]
    public void ASideLevelSaysWhatItIsAboutUntilTheFirstStep(string quest, string lesson)
    {
        LogIn();
        Change(player =>
        {
            player.UpdateCharacterLevel(8);
            player.Data.Pets[0].Level = 7;
            player.GiveQuest(quest);
        });
        // The client only learns of the pet's new level after a restart.
        QuitGame();
        StartGame();
        LogIn();

        LevelStarter.StartQuestLevel(quest);
        Until(() => Theatre.Find<GuideDialog>()?.Object.FindBelow<Label>()?.Text == TextHelper.GetText("Lesson_" + lesson));
        Begin(static () => { });
        Assert.False(Client.HasCustomData("Lesson_" + lesson));
        Board.FinishStep();
        // The note follows the step with a delay, so this waits for it instead of asserting at
        // once.
        Until(() => Client.HasCustomData("Lesson_" + lesson));
    }
}
