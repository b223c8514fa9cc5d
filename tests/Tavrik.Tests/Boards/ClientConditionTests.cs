/*
 * Plays small events on a board and checks how much the conditions of quests count for them. The
 * table _deeds holds a board, an action, the expected count and the conditions;
 * ItCountsWhatItsWordsPromise plays each entry while a Counter listens to the shared Rexes events
 * and adds up what the conditions return. Two more tests cover conditions without a form for
 * single steps. A Counter has to be created before the deed and disposed after it, since it hears
 * only what happens in between.
 */
using Halvex;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;
using Tavrik.QuestModel;
using static Tavrik.Game.OriginPositionTypes;
using static Tavrik.Model.PlayerSides;

namespace Tavrik.Tests.Boards;

/// <summary>
/// Tests the conditions of quests that depend on the board. Each deed is counted by two conditions: one for the whole
/// game and one for a single step.
/// </summary>
public class ClientConditionTests
{
    const string Tomato = "Piece_Tomato";

    /// <summary>Something that happens on a board, the expected count, and the two conditions.</summary>
    sealed record Deed(string Board, Action<QuorlBoard> Do, int Count, ClientQuestCondition Condition,
        Func<int, ClientQuestCondition> InAStep);

    /// <summary>
    /// Food types differ from piece names here: F counts as Crab and T as MeetBall. The function
    /// for a single step receives the expected count and converts it where its condition counts
    /// something else. Popping "T # C" gives 3 pieces but 3 - 2 = 1 tomato, and three matched foods
    /// are 3 - 2 = 1 match.
    /// </summary>
    static readonly Dictionary<string, Deed> _deeds = new()
    {
        ["any piece"] = new("T # C", PopAll, 3, new ClientCondition_PopAnyPiece(),
            count => new ClientCondition_OneStepPopPiece { PieceKey = Tomato, Count = count - 2 }),
        ["fish"] = new("F T F", PopAll, 2, new ClientCondition_PopFood { Food = PetFoodType.Crab },
            static count => new ClientCondition_OneStepPopFood { Food = PetFoodType.Crab, Count = count }),
        ["any food"] = new("F # T", PopAll, 2, new ClientCondition_PopFood { Food = PetFoodType.Any },
            static count => new ClientCondition_OneStepPopFood { Food = PetFoodType.Any, Count = count }),
        ["food by bombs"] = new("F T F", static board =>
        {
            // Both F are popped, but only one by a bomb, so a condition that ignored the intent
            // would count 2 instead of 1.
            Pop(board, 0, PopIntent.Bomb);
            Pop(board, 2, PopIntent.Normal);
        }, 1, new ClientCondition_PopFood { Food = PetFoodType.Crab, Intent = PopIntent.Bomb },
            static count => new ClientCondition_OneStepPopFood { Food = PetFoodType.Crab, Intent = PopIntent.Bomb, Count = count }),
        ["towers"] = new("WW T W", PopAll, 2, new ClientCondition_PopTower(),
            static count => new ClientCondition_OneStepPopTower { Count = count }),
        ["obstacles"] = new("## T G", PopAll, 2, new ClientCondition_PopObstacle(),
            static count => new ClientCondition_OneStepPopObstacle { Count = count }),
        ["a boss"] = new("TianGou T C", PopAll, 1, new ClientCondition_PopBoss(),
            static count => new ClientCondition_OneStepPopBoss { Count = count }),
        ["pets defeated"] = new("T C P", static board =>
        {
            // With a single hit point left, one attack is enough to defeat the pet. Waiting
            // afterwards lets the attack arrive before the count is read.
            board.DefenderBuffList.GetOrCreateBuff(Card("Pet_Rabbit"), Stick, false).SetHp(1);
            board.CreateBuffAttack(MySide, Card("Pet_Rabbit"), 1, 0, 0);
            Wait();
        }, 1, new ClientCondition_DefeatPet(), static count => new ClientCondition_OneStepDefeatPets { Count = count }),
        ["a cross dish"] = new("T C P", static board => MakeDish(board, DishTypes.Cross),
            1, new ClientCondition_CreateDish { Food = PetFoodType.MeetBall, CrossDish = true, Intent = MakeIntent.MatchInStick },
            static count => new ClientCondition_OneStepCreateDish { CrossDish = true, Count = count }),
        ["a line dish"] = new("T C P", static board => MakeDish(board, DishTypes.Horizontal),
            1, new ClientCondition_CreateDish { Food = PetFoodType.Any },
            static count => new ClientCondition_OneStepCreateDish { Count = count }),
        ["a rainbow"] = new("T C P", static board => Make(board.CreatePlacerRainbow(Stick, MySide, AreaModes.All, 1, Tomato)),
            1, new ClientCondition_CreateRainbow(), static count => new ClientCondition_OneStepCreateRainbow { Count = count }),
        ["a blast"] = new("C T+ P", static board =>
        {
            // The hit only sets the dish off. The step is finished inside the deed so that the
            // blast has happened when the count is read.
            board.PopPosition(1, 0);
            Finish();
        }, 1, new ClientCondition_BlastDish { CrossDish = true },
            static count => new ClientCondition_OneStepBlastDish { CrossDish = true, Count = count }),
        ["matches on the board"] = new("T T T C", static _ => Finish(),
            3, new ClientCondition_PopFood { Food = PetFoodType.MeetBall, Intent = PopIntent.MatchInBoard },
            static count => new ClientCondition_OneStepBoardMatch { Times = count - 2 }),
        ["energy"] = new("T C P", static board => AddPet(board).IncreaseEnergy(2), 2, new ClientCondition_AddFoodEnergy(),
            static count => new ClientCondition_OneStepAddFoodEnergy { Count = count - 1 }),
    };

    /// <summary>
    /// Only the names are handed to the theory, because the deeds contain delegates, which the test
    /// runner can't serialize as data of separate test cases.
    /// </summary>
    public static TheoryData<string> Deeds => [.. _deeds.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void ItCountsWhatItsWordsPromise(string name)
    {
        var deed = _deeds[name];
        _ = new TextBoard(deed.Board);
        // The second condition asks for exactly what the deed delivers in a step, the third for
        // 100 more, which must never be met.
        using var counter = new Counter(deed.Condition, deed.InAStep(deed.Count), deed.InAStep(deed.Count + 100));
        deed.Do(TextBoard.Model);
        // This is read before the step is finished below, so that nothing which happens at the end
        // of the step adds to the deed's own count.
        var counted = counter.Counts[0];
        Finish();
        // In the next step, the count must start again from zero.
        Finish();
        // The condition for a single step reports 1 when it is met, not the number of pieces. A
        // second report from the empty step would make it 2.
        Assert.Equal((deed.Count, 1, 0), (counted, counter.Counts[1], counter.Counts[2]));
    }

    [Fact]
    public void SkewersThatPetsBringAreCounted()
    {
        _ = new TextBoard("T C P");
        using var counter = new Counter(new ClientCondition_EquipStick());
        // Two pets are placed beside the board, but only one of them brings a skewer, so the count
        // is 1.
        TextBoard.Model.MyBuffList.CreateBuff(Card("Pet_Rabbit"), Stick);
        TextBoard.Model.MyBuffList.CreateBuff(Card("Pet_Dragon"), Stick);
        Assert.Equal([1], counter.Counts);
    }

    [Fact]
    public void EnergyBallsThatPayForASkillAreCounted()
    {
        _ = new TextBoard("T C P");
        var pet = AddPet(TextBoard.Model);
        using var counter = new Counter(new ClientCondition_UseEnergyBall());
        // The counter is already listening when the 50 balls arrive, so this also shows that
        // gaining balls counts nothing.
        TextBoard.Model.MyPetList.IncreaseEnergyBall(50);
        // The price is the energy that the pet still lacks. It must be read before the cast, which
        // pays it.
        var price = pet.EnergyRest;
        Assert.Equal(SkillStatusCode.Success, pet.CastSkill());
        Assert.Equal([price], counter.Counts);
    }

    /// <summary>Counts what the conditions of quests count.</summary>
    sealed class Counter : IDisposable
    {
        readonly ClientQuestCondition[] _conditions;
        readonly IDisposable _actions, _events;

        public Counter(params ClientQuestCondition[] conditions)
        {
            (_conditions, Counts) = (conditions, new int[conditions.Length]);
            _actions = Rexes.DoControllerAction.AddActionListener(Hear);
            // Actions arrive with a full context, events only with their key. Wrapping the key in
            // a context lets Hear treat both alike.
            _events = Rexes.DoControllerEvent.AddActionListener(key => Hear(new(key)));
        }

        public int[] Counts { get; }

        /// <summary>
        /// The listeners are registered with static objects, so a counter that isn't disposed would
        /// go on hearing the boards of later tests.
        /// </summary>
        public void Dispose()
        {
            _actions.Dispose();
            _events.Dispose();
        }

        /// <summary>
        /// CheckCondition returns an amount to add, not a yes or no, and is only asked about events
        /// that the condition names in EventKeys.
        /// </summary>
        void Hear(FunctionContext context)
        {
            for (var i = 0; i < _conditions.Length; i++)
                if (_conditions[i].EventKeys.Contains(context.EventKey)) Counts[i] += _conditions[i].CheckCondition(context);
        }
    }

    static PlayerPetItem Card(string pet) => new() { Pet = pet, Level = 1 };

    static QuorlPet AddPet(QuorlBoard board)
    {
        board.MyPetList.AddGamePet(Card("Pet_Duck"), false);
        return board.MyPetList.InBoardPets[^1];
    }

    /// <summary>
    /// Covers the first three cells of the top row, which is the whole board for the deeds that use
    /// it. A wider board would keep its other pieces.
    /// </summary>
    static void PopAll(QuorlBoard board)
    {
        for (var u = 0; u < 3; u++) Pop(board, u, PopIntent.Normal);
    }

    static void Pop(QuorlBoard board, int u, PopIntent intent) =>
        board.PopPiece(board.LayerMain.GetPiece(u, 0), intent, PopSiblingMode.None);

    static void MakeDish(QuorlBoard board, DishTypes type) =>
        Make(board.CreatePlacerDish(Stick, MySide, AreaModes.All, type, Tomato, null, 0));

    /// <summary>
    /// If no action was created, reading IsFinished throws, which fails the test instead of letting
    /// it pass without the deed.
    /// </summary>
    static void Make(PieceAction? action) => TextBoard.RunUntil(() => action!.IsFinished);

    static void Wait() => TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());

    /// <summary>
    /// Waiting for CanUserMove alone could end at once, before the step has begun to finish. The
    /// number of used steps is therefore noted first and must have risen too.
    /// </summary>
    static void Finish()
    {
        var step = TextBoard.Model.StepUsed;
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(() => TextBoard.Model.StepUsed > step && TextBoard.Model.CanUserMove());
    }
}
