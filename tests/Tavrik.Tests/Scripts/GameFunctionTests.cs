/*
 * Checks the functions that GameFunction offers to scripts, most of them through ScriptLine.Run,
 * which evaluates a line of JavaScript with a context and returns its value. Draw builds a small
 * board from a picture, and Board then gives access to the model of that board. Some tests compare
 * the picture afterwards, others read single values from the board or the result of the line.
 * Effects that take time need TextBoard.RunUntil between the script and the assertion. The last
 * test goes without a script and a game, and calls the functions by reflection with default
 * arguments.
 */
using System.Reflection;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Tests.Boards;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

/// <summary>Tests each function for scripts by calling it from a script.</summary>
public class GameFunctionTests
{
    /// <summary>
    /// Read again at each access, so a lambda that uses it sees the board that is current when it
    /// runs, not when it was written.
    /// </summary>
    static QuorlBoard Board => TextBoard.Model;

    /// <summary>
    /// Building a TextBoard is what puts the game into the drawn state, so many tests discard the
    /// result and go on with Board. The win condition is exchanged for a free battle on each of
    /// these boards.
    /// </summary>
    static TextBoard Draw(string picture) => new(picture, change: static level => level.WinCondition = new LevelWinCondition_FreeBattle());

    /// <summary>
    /// In the pictures, T and C are foods, a dot is an empty cell, # and ## are the two kinds of
    /// stone, and * marks ice. U counts columns from 0 at the left. Several lines aim beyond the
    /// board on purpose: U 9 and a null entry are skipped, and the rectangle with 2147483647 is cut
    /// to the board, so that only columns 1 and 2 freeze. Layers and pieces can be given in two
    /// ways, 'Main' or 1, and 'Stone1' or 'Piece_Stone1'.
    /// </summary>
    [Theory]
    [InlineData("T C T", "Game.RemovePiecesById(context, 'Main', 'Piece_Tomato')", ". C .")]
    [InlineData("T C T", "Game.RemovePieces(context, 'Main', [{ U: 1, V: 0 }, { U: 9, V: 0 }, null])", "T . T")]
    [InlineData("T C T", "Game.CleanUpByPieceIds(context, 'Main', ['Piece_Tomato', 'Piece_Corn'])", ". . .")]
    [InlineData("T C T", "Game.CreatePiece(context, 'Main', 1, 0, 'Stone1')", "T # T")]
    [InlineData("T C T", "Game.CreatePiece(context, 1, 1, 0, 'Piece_Stone1')", "T # T")]
    // A piece that can't be placed leaves the board as it was.
    [InlineData("T C T", "Game.CreatePiece(context, 'Main', 1, 0, 'Nothing')", "T C T")]
    [InlineData("T C T", "Game.CreatePiece(context, 'Main', 1, 0, 'Lock1')", "T C T")]
    [InlineData("T C T", "Game.CreatePiece(context, 'Main', 1, 1, 'Stone1')", "T C T")]
    [InlineData("T C T", "Game.PlacePieceFromBase(context, 'Piece_Stone1', 0, 0, 'DefenderSide')", "# C T")]
    [InlineData("T C T", "Game.PlacePieceFromBase(context, 'Nothing', 0, 0, 'MySide')", "T C T")]
    [InlineData("T C T", "Game.CreateMonster(context, 'Piece_Stone2', 5, 'FoodAll', 0, 0, 'None')", "## ## ##")]
    [InlineData("T* C+ T", "Game.CreateMonster(context, 'Piece_Stone2', 5, 'FoodAll', 0, 0, '')", "T* C+ ##")]
    [InlineData("T C T", "Game.CreateMonster(context, 'Nothing', 5, 'FoodAll', 1, 1, 'Ice')", "T C T")]
    [InlineData("T # T", "Game.FreezeAllFoods(context)", "T* # T*")]
    [InlineData("T C T", "Game.SetWrapType(context, 'Main', 1, 0, 'Ice', true)", "T C* T")]
    [InlineData("T C* T", "Game.SetWrapTypeAll(context, 'Main', 'None', false)", "T C T")]
    [InlineData("T C T", "Game.SetWrapTypeRect(context, 'Main', 1, -5, 2147483647, 6, 'Ice', true)", "T C* T*")]
    [InlineData("T C T", "Game.SetWrapTypes(context, 'Main', [{ U: 0, V: 0 }, { U: 2, V: 0 }], 'Ice', true)", "T* C T*")]
    [InlineData("T C T", "Game.SetWrapTypeByPieceId(context, 'Main', 'Piece_Tomato', 'Ice', true)", "T* C T*")]
    public void PiecesChange(string before, string line, string after)
    {
        var board = Draw(before);
        ScriptLine.Run(line);
        // The line may only start a change, so the picture is compared when the board has nothing
        // left under way.
        TextBoard.RunUntil(static () => !Board.IsAnythingUnderWay);
        board.ShouldBe(after);
    }

    [Fact]
    public void OnlyTheAttackOfAMonsterIsLimited()
    {
        // With a single food on the board, the monster can only take its place, which is why it is
        // looked up at 0, 0 below.
        _ = Draw("T");
        ScriptLine.Run("Game.CreateMonster(context, 'Piece_Stone2', 1, 'FoodAll', 5000, 5000, 'None')");
        var monster = Board.LayerMain.GetPiece(0, 0)!;
        // Both values are given as 5000. The hit points stay as they are, while the attack is cut
        // to 999.
        Assert.Equal((5000, 999), (monster.Hp, monster.Attack));
    }

    /// <summary>The skewer may have to take foods first.</summary>
    [Theory]
    [InlineData("# T / T C / C P", true)]
    [InlineData(". T / T C / C P", false)]
    public void AScriptKnowsWhetherTheSkewerCanHitSomething(string picture, bool expected)
    {
        // A slash stands for a line break to keep each picture on one line of the test data. The
        // two pictures differ only in the top left cell, so the stone there decides the answer.
        _ = Draw(picture.Replace('/', '\n'));
        Assert.Equal(expected, ScriptLine.Run("Game.CanStickTouch(context)"));
    }

    [Fact]
    public void AnotherLevelsPiecesAreLaidOut()
    {
        // The board starts out empty, so that every piece found afterwards was brought by the
        // script.
        _ = Draw(string.Join('\n', Enumerable.Repeat(". . . . . . . .", 8)));
        ScriptLine.Run("Game.FillMainLayer(context, 'Level_1_03', false)");
        // Only pieces that aren't foods are counted, since these must come from the map of the
        // other level.
        var stones = Board.LayerMain.FindPieces(static piece => !piece.IsFood).Count();
        Assert.True(stones > 0);
        ScriptLine.Run("Game.FillMainLayer(context, 'Level_1_03', true)");
        // With true as the last argument, no cell may stay empty. This has to come before
        // MakeLightFoods, which needs foods to work on.
        Assert.False(Board.LayerMain.BoardContainsEmpty(false));
        ScriptLine.Run("Game.MakeLightFoods(context, 3)");
        // The count has to be exact: neither the layout nor the filling may leave light foods of
        // its own.
        Assert.Equal(3, Board.LayerMain.FindPieces(static piece => piece.WrapType == PieceWrapType.Light).Count());
    }

    /// <summary>
    /// Each entry contains a line of script, a function that reads a value from the board, and the expected value.
    /// Without the function, the result of the line itself is compared.
    /// </summary>
    static readonly (string Line, Func<QuorlBoard, object?>? Look, object? Expected)[] _lines =
    [
        ("Game.GetPieceCount(context, 'Piece_Tomato', 'Main')", null, 2),
        ("Game.GetPiecePositionsByTypeId(context, 'Piece_Tomato', 'Main')[1].U", null, 2),
        ("Game.GetStepRest(context)", null, 20),
        ("Game.AddStep(context, -5, 0)", static board => board.StepRest, 15),
        ("Game.AddStep(context, 2147483647, 0)", static board => board.StepRest, 20),
        ("Game.AddStep(context, -2147483648, 0), Game.AddStep(context, -2147483648, 0)", static board => board.StepRest, int.MinValue),
        ("Game.SetStep(context, 0, 0), Game.IsStepZero(context)", null, true),
        ("Game.GetStepTotal(context) + Game.GetStepUsed(context) + Game.GetStepShield(context) + Game.GetStepBonus(context)", null, 20),
        ("Game.AddFloor(context), Game.GetFloor(context)", null, 1),
        ("Game.ShowNoticeFloorStart(context)", static board => board.BoardView.Indicator.BigNotifyText.Text, "Floor 1"),
        ("Game.ShowNoticeFloorEnd(context)", static board => board.BoardView.Indicator.BigNotifyText.Text, "Floor 1 is cleared"),
        ("Game.ShowBigMessage(context, 'Hi')", static board => board.BoardView.Indicator.BigNotifyText.Text, "Hi"),
        ("Game.SetStepIndicatorVisible(context, false)", static board => board.BoardView.Indicator.StepDisplay.Active, false),
        ("Game.SetStickIndicatorVisible(context, false)", static board => board.BoardView.Indicator.StickNumGroup.Active, false),
        ("Game.SetSettingButtonVisible(context, false)", static board => board.BoardView.Indicator.SettingButton.Active, false),
        ("Game.SetMagicItemVisible(context, true)", static _ => TextBoard.Game.Theatre.Find<GameMagicItemList>() != null, true),
        ("Game.SetMagicItemVisible(context, true), Game.SetMagicItemVisible(context, false)",
            static _ => TextBoard.Game.Theatre.Find<GameMagicItemList>(), null),
        ("Game.HighlightMoveAera(context, 10, 20, 100, 50, true)", static _ => Frame.Active, true),
        ("Game.HighlightMoveAera(context, 0, 0, 0, 0, false)", static _ => Frame.Active, false),

        ("Game.SetLevelGoal_Boss(context, ['Piece_Stone1'], 3), Game.GetRestTargetCount(context)", null, 3),
        ("Game.SetLevelGoal_Boss(context, ['Piece_Stone1'], 0), Game.GetIsLevelGoalClear(context)", null, true),
        ("Game.GetIsLevelTimeUp(context)", null, false),
        ("Game.GetPlayingLevelKey(context)", null, "Table"),
        ("Game.RollRandom0_1(context, 0)", null, false),
        ("Game.RollRandom0_1(context, 1.5)", null, true),

        ("Game.MatchPop(context, true)", static board => board.StepRest, 19),
        ("Game.SetFinishStepEnabled(context, false), Game.MatchPop(context, true)", static board => board.StepRest, 20),
        ("Game.SetPopButtonEnabled(context, false), Game.MatchPop(context, true)", static board => board.Record!.Info.Steps.Count, 0),
        ("Game.GetStickFoodCount(context) + Game.GetStickFoodCountStep(context)", null, 2),
        ("Game.ClearStick(context), Game.GetStickFoodCount(context)", null, 0),
        ("Game.SetStickPopCountMin(context, 2), Game.MatchPop(context, false), Game.GetStickFoodCount(context)", null, 0),
        ("Game.UnsetStickPopCount(context), Game.MatchPop(context, false), Game.GetStickFoodCount(context)", null, 2),
        ("Game.DisableStick(context), Game.IsStickFull(context)", null, true),
        ("Game.SetStickHintEnabled(context, false)", static board => board.AutoStickEnabled, false),
        ("Game.ShowUndo(context)", static board => board.BoardView.Indicator.UndoButton.Active, true),
        ("Game.SetUndoEnabled(context, false), Game.ShowUndo(context)", static board => board.BoardView.Indicator.UndoButton.Active, false),
        ("Game.ShowFinishStep(context)", static board => board.BoardView.Indicator.FinishIndicator.Active, true),
        ("Game.LockDishPosition(context, 2, 0)", static board => board.TutorialLockedDishPosition, new Int2(2, 0)),
        ("Game.LockDishPosition(context, 2, 0), Game.UnlockDishPosition(context)", static board => board.TutorialLockedDishPosition, null),

        ("Game.SetPreventZeroStep(context, true)", static board => board.Config.PreventZeroStep, true),
        ("Game.SetStepRedTextEnabled(context, false)", static board => board.Config.StepRedTextDisabled, true),
        ("Game.SetCanShowTurnDialog(context, false)", static board => board.Config.DisableTurnDialog, true),
        ("Game.SetCustomGameLose(context, true)", static board => board.Config.CustomGameLose, true),
        ("Game.SetCustomGameWin(context, true)", static board => board.Config.CustomGameWin, true),
        ("Game.SetStickPierceEnabled(context, false)", static board => board.Config.StickPierceDisabled, true),
        ("Game.SetStickPopEnabled(context, false)", static board => board.Config.StickPopDisabled, true),
        ("Game.SetStickTouchEnabled(context, false)", static board => board.Config.StickTouchDisabled, true),
        ("Game.SetCanStickSiblingPop(context, false)", static board => board.Config.DisableStickSiblingPop, true),
        ("Game.SetCanMakeDish(context, false)", static board => board.Config.DisableMakeDish, true),
        ("Game.SetCanMakeMoveArea(context, false)", static board => board.Config.DisableMakeMoveArea, true),
        ("Game.SetCanCloseArea(context, false)", static board => board.Config.DisableCloseArea, true),
        ("Game.SetCanFillEnergyBall(context, false)", static board => board.Config.DisableEnergyBall, true),
        ("Game.SetCanUseSkill(context, false)", static board => board.Config.SkillDisabled, true),
        ("Game.SetMoveEnabled(context, false)", static board => board.Config.PieceMoveDisabled, true),
        ("Game.SetAutoCastMySkill(context, false)", static board => board.Config.AutoCastMySkill, false),
        ("Game.SetAutoCastMySkill(context, true), Game.GetAutoCastMySkill(context)", null, true),
        ("Game.SetAutoCastMySkill(context, true), Game.UnsetAutoCastMySkill(context)", static board => board.Config.AutoCastMySkill, null),

        ("Game.HighlightPieces(context, [{ U: 2, V: 0 }], 'Main', 'Up')", static board => board.CanTutorialClickAt(0, 0), false),
        ("Game.HighlightPiecesMultiple(context, [{ U: 2, V: 0 }], 'Main')", static board => board.CanTutorialClickAt(0, 0), false),
        ("Game.HighlightPiecesNoHint(context, [{ U: 2, V: 0 }], 'Main')", static board => board.CanTutorialClickAt(2, 0), true),
        ("Game.HighlightPieceDrag(context, { U: 1, V: 0 }, { U: 2, V: 0 }, 'Main', 'Left')",
            static board => board.CanTutorialClickAt(0, 0), false),
        ("Game.HighlightPiecesByTypeId(context, 'Piece_Corn', 'Main')", static board => board.Config.PieceMoveDisabled, true),
        ("Game.HighlightPieces(context, [{ U: 2, V: 0 }], 'Main', 'Up'), Game.CancelHighlightPieces(context, 0)",
            static board => board.CanTutorialClickAt(0, 0) && !board.Config.PieceMoveDisabled, true),
    ];

    /// <summary>
    /// Looked up only when an entry of the table reads it, because the theatre of the running game
    /// has to contain the component by then.
    /// </summary>
    static HighlightEfect Frame => TextBoard.Game.Theatre.Find<BoardUIComponent>()!.HighlightMoveAera;

    [Fact]
    public void TheGameIsAskedAndSteered()
    {
        // The entries run in one test, which stops at the first that fails.
        foreach (var (line, look, expected) in _lines)
        {
            // A new board for each entry keeps the settings of one line from reaching the next.
            // The expected numbers rest on this start: 20 steps, two tomatoes around a corn, and a
            // skewer that holds two corns. For example, AddStep with -5 leaves 15, and a MatchPop
            // that finishes the step leaves 19.
            Draw("T C T").Skewer("C C");
            // A line can hold several calls separated by commas. It is evaluated as one
            // expression, so all of them run in order and the last one gives the value.
            var value = ScriptLine.Run(line);
            // The line is part of both tuples so that a failure shows which entry it was. Expected
            // numbers are written as int, because Run converts the doubles of JavaScript and a
            // boxed int doesn't equal a boxed double.
            Assert.Equal((line, expected), (line, look == null ? value : look(Board)));
        }
    }

    [Fact]
    public void PetsComeAndGo()
    {
        // The steps below build on each other: each starts with the pets and the energy that the
        // previous ones left.
        _ = Draw("T C T");
        var pets = Board.MyPetList;
        ScriptLine.Run("['Pet_Rabbit', 'Pet_Duck', 'Pet_Pig', 'Pet_Frog']"
            + ".forEach(pet => Game.AddGamePet(context, 'MySide', pet, 1, true))");
        // Four pets are added but the board takes only three, so the fourth waits in the library.
        Assert.Equal((3, 1), (pets.InBoardPetCount, pets.InLibPetCount));
        var waiting = pets.GetFirstInLibPet()!.PetKey;
        // No energy has been filled yet, so no skill is ready, which is reported as -1.
        Assert.Equal(-1, ScriptLine.Run("Game.GetFirstSkillReadyIndex(context, 'MySide')"));

        ScriptLine.Run($"Game.BringGamePetToBoard(context, 'MySide', '{waiting}')");
        Assert.Contains(waiting, pets.GetInBoardPetKeys());
        ScriptLine.Run($"Game.FillGamePetEnergyToMax(context, 'MySide', '{waiting}')");
        // This must be asked before all pets are filled. Now the pet from the library is the only
        // one with full energy, so the answer can't be another one.
        Assert.Equal(waiting, ScriptLine.Run("Game.GetFirstEnergyFullPet(context, 'MySide')"));
        ScriptLine.Run("Game.FillAllPetEnergyToMax(context, 'MySide')");
        Assert.All(pets.InBoardPets, static pet => Assert.Equal(0, pet.EnergyRest));
        ScriptLine.Run("Game.SetSkillEnergy(context, 'MySide', 0, -9)");
        // A negative energy counts as zero: after -9, the whole maximum is still missing.
        Assert.Equal(pets.GetQuorlPet(0)!.EnergyMax, pets.GetQuorlPet(0)!.EnergyRest);
        ScriptLine.Run("Game.AddEnergy(context, 'MySide', 1)");
        // The energy takes a while to arrive, so it is read after the board has come to rest. The
        // pet had 0 before and must have exactly 1 now.
        TextBoard.RunUntil(static () => !Board.IsAnythingUnderWay);
        Assert.Equal(1, pets.GetQuorlPet(0)!.Energy);
        ScriptLine.Run("Game.SetEnergyEnabled(context, 'MySide', false), Game.AddEnergy(context, 'MySide', 1)");
        // There is deliberately no waiting here. If the disabled energy were still sent, something
        // would be under way right after the call.
        Assert.False(Board.IsAnythingUnderWay);

        ScriptLine.Run($"Game.RemoveGamePet(context, 'MySide', '{waiting}')");
        // Removing a pet by its key makes the lookup return null, while the others stay until the
        // next call removes them.
        Assert.Null(pets.GetQuorlPet(waiting));
        ScriptLine.Run("Game.RemoveAllGamePets(context, 'MySide', false)");
        Assert.Empty(pets.AllPets);
    }

    /// <summary>
    /// The same skill is cast by its index and by the key of its pet.
    /// </summary>
    [Theory]
    [InlineData("Game.CastMySkill(context, 0, false)")]
    [InlineData("Game.UseMyGamePet(context, 'Pet_Rabbit')")]
    public void ASkillIsCast(string line)
    {
        _ = Draw("T C T");
        // Automatic casting is switched off first. Otherwise, the pet could cast its skill as soon
        // as its energy is full, and the test wouldn't show that the line did it.
        ScriptLine.Run("Game.SetAutoCastMySkill(context, false), Game.AddGamePet(context, 'MySide', 'Pet_Rabbit', 1, false)");
        ScriptLine.Run("Game.FillAllPetEnergyToMax(context, 'MySide')");
        ScriptLine.Run(line);
        // A skill plays out over time, and the player can move again only when it is done.
        TextBoard.RunUntil(static () => Board.CanUserMove());
        // There is only one pet, so its index is 0. Without any cast, the result would be -1.
        Assert.Equal(0, ScriptLine.Run("Game.GetLastUsedSkillIndex(context, 'MySide')"));
    }

    [Fact]
    public void AScriptWinsTheGame()
    {
        _ = Draw("T C T");
        ScriptLine.Run("Game.SetCustomLevelClear(context)");
        // The end is there right after the call, without running the game any further. Which
        // reason it has isn't checked.
        Assert.NotNull(TextBoard.Game.EndReason);
    }

    [Fact]
    public void WithoutAGameThereIsNothingToDoAndNothingToTell()
    {
        // Ends the game that an earlier test may have left, since the functions are meant to find
        // none.
        TextBoard.Game.Leave();
        // Listing the functions by reflection means that a new one is tested without an entry
        // here, unless it returns something other than the default of its type.
        foreach (var function in typeof(GameFunction).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        {
            // Value types get their default, such as 0 or false, and everything else gets null,
            // including the context.
            var arguments = function.GetParameters().Select(static parameter =>
                parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null).ToArray();
            // The named functions have an answer of their own, such as -1 for no index.
            // LastEnterLevelIs is asked about null, so it is true exactly if no level was entered.
            // For the rest, the default of the return type is expected. Void needs the extra check
            // because it counts as a value type but can't be instantiated.
            object? expected = function.Name switch
            {
                nameof(GameFunction.GetFirstSkillReadyIndex) or nameof(GameFunction.GetLastUsedSkillIndex) => -1,
                nameof(GameFunction.GetPlayingLevelKey) => GamePlays.Setup.PlayingLevelKey,
                nameof(GameFunction.LastEnterLevelIs) => GamePlays.LastEnterLevel == null,
                nameof(GameFunction.GetPiecePositionsByTypeId) => Array.Empty<UVPosition>(),
                nameof(GameFunction.GetLastPlacedPosition) => new UVPosition(-1, -1),
                _ => function.ReturnType.IsValueType && function.ReturnType != typeof(void)
                    ? Activator.CreateInstance(function.ReturnType) : null,
            };
            // An exception in a function also fails the test, because Invoke passes it on. The
            // name is compared along with the result to show which function differs.
            Assert.Equal((function.Name, Text(expected)), (function.Name, Text(function.Invoke(null, arguments))));
        }

        // Turns results into text so that separate objects with the same content are equal. The
        // position -1, -1 becomes "-1 -1", an array is compared only by its length, as in "0
        // cells", and null becomes an empty text.
        static string? Text(object? value) => value is UVPosition cell ? $"{cell.U} {cell.V}"
            : value is Array list ? $"{list.Length} cells" : $"{value}";
    }
}
