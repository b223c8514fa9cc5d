/*
 * Casts each skill of both sides on three boards to find those that fail, hang, or aim at cells
 * they don't change. Attack and Defence pass a factory to Check, which hands it to Play together
 * with a way to start each board. Play runs Cast twice, without and with aiming, and compares the
 * two results. Each run needs a new board and a new skill, because casting changes both the shared
 * TextBoard.Model and the skill.
 */
using Tavrik.Game;
using Tavrik.Model;
using static Tavrik.Model.SkillStatusCode;

namespace Tavrik.Tests.Boards;

/// <summary>Tests all skills on three boards: with every kind of piece, with only foods, and with hardly anything.</summary>
public class EverySkillTests
{
    /// <summary>
    /// Limits the time of the game's theatre that a cast may take, not the real time of the test.
    /// </summary>
    const double MaxSeconds = 5;

    /// <summary>
    /// Every tested skill must succeed on this board and change something, so a skill that needs
    /// another kind of piece needs it added here or in StartFull.
    /// </summary>
    const string Full = """
        T    C-   P|   S+   .    .    R    B
        C    T    #    ###  W    WW   C    P
        P    C    GG   G    I    E    O    S
        Glutton T C    P    S    F    M    T*
        D    C    T    BombGarbage P  S C  F
        T    P    C    T    S    C    P    T
        Cannon2 C T    P    C    T    F    M!
        T    C    GG   S    T    C    P    W
        """;

    const string Plain = """
        T C P S T C
        C P S T C P
        T C P S T C
        C P S T C P
        """;

    // These types have no skill of their own, or the same one as another type.
    public static TheoryData<AttackSkillTypes> AttackTypes => [.. Enum.GetValues<AttackSkillTypes>().Except(
        [AttackSkillTypes.Attack, AttackSkillTypes.AttackAll, AttackSkillTypes.PopFoodCross5, AttackSkillTypes.UseLastSkill])];

    [Theory]
    [MemberData(nameof(AttackTypes))]
    public void Attack(AttackSkillTypes type)
    {
        // CreateWeapon refuses a pet that can't serve as a weapon, so it gets the dragon.
        var pet = type == AttackSkillTypes.CreateWeapon ? "Pet_Dragon" : "Pet_Rabbit";
        Check(() => SkillCast.Make(type, 3, 2, pet));
    }

    public static TheoryData<DefendSkillTypes> DefendTypes => [.. Enum.GetValues<DefendSkillTypes>().Except(
    [
        DefendSkillTypes.LockVertLine3, DefendSkillTypes.LockVertLine3Buttom, DefendSkillTypes.LockCross5, DefendSkillTypes.UseLastSkill,
    ])];

    [Theory]
    [MemberData(nameof(DefendTypes))]
    public void Defence(DefendSkillTypes type)
    {
        var pet = type == DefendSkillTypes.CreateWeapon ? "Pet_Dragon" : "Pet_Rabbit";
        Check(() => SkillCast.Make(type, 3, 2, pet));
    }

    static void Check(Func<QuorlSkill> make)
    {
        // Only the full board demands success and a visible change. On the two poorer boards a
        // skill may refuse, but it must still pass the checks inside Play and Cast.
        var (status, before, after, _) = Play(make, StartFull);
        Assert.Equal(Success, status);
        Assert.NotEqual(before, after);
        Play(make, static () => new(Plain));
        Play(make, static () => new("T . . / . . .".Replace('/', '\n')));
    }

    /// <summary>
    /// Creates a board with everything that a skill could need, including floors, covers, a filled stick, pets beside
    /// the board and pets without energy.
    /// </summary>
    static TextBoard StartFull()
    {
        var board = new TextBoard(Full,
            below: """
                .
                .  .  .  .  .  .  .  ~
                ~  .  .  .  .  .  .  ~
                .  ~  ~  .  H
                """,
            above: """
                .  .  .  .  .  .  .  .
                LL .  .  .  .  .  .  L
                .
                .  .  .  V  .  .  .  .
                """,
            area: """
                .
                .
                .
                .
                .
                a  a  a  a
                a  a  a  a  a  a  a  a
                a  a  a  a  a  a  a  a
                """);
        board.Skewer("T C");
        // Both sides get a pet in their list and one beside the board, as the same board serves
        // the skills of the player and the defender.
        TextBoard.Model.MyPetList.AddGamePet(new() { Pet = "Pet_Duck", Level = 1 }, false);
        TextBoard.Model.DefenderPetList.AddGamePet(new() { Pet = "Pet_Duck", Level = 1 }, false);
        TextBoard.Model.MyBuffList.CreateBuff(new() { Pet = "Pet_Panda", Level = 1 }, OriginPositionTypes.Step);
        TextBoard.Model.DefenderBuffList.CreateBuff(new() { Pet = "Pet_Bear", Level = 1 }, OriginPositionTypes.Step);
        return board;
    }

    /// <summary>Casts the skill with and without aiming first. The result must be the same.</summary>
    static Result Play(Func<QuorlSkill> make, Func<TextBoard> start)
    {
        // The first run never aims, so its result shows what the skill does undisturbed. If aiming
        // changed the choice of targets, the second result would differ.
        var result = Cast(make, start, aims: false);
        Assert.Equal(result, Cast(make, start, aims: true));
        return result;
    }

    /// <summary>
    /// Casts once and records the state before, after and once settled. The status of the check and
    /// that of the cast must agree on success; the one exception allowed is a defender's skill that
    /// passes the check and then fails.
    /// </summary>
    static Result Cast(Func<QuorlSkill> make, Func<TextBoard> start, bool aims)
    {
        var board = start();
        var skill = make();
        var status = skill.CheckSkill(TextBoard.Model);
        var aimed = aims ? Aim(skill) : [];
        var before = Describe(board);
        var started = TextBoard.Game.Theatre.Time;
        // Some skills of defenders pass their check, but then find no target.
        if (SkillCast.Cast(skill) == Success != (status == Success))
            Assert.Equal((Success, PlayerSides.DefenderSide), (status, skill.Side));
        Assert.InRange(TextBoard.Game.Theatre.Time - started, 0, MaxSeconds);
        // A cell that was shown as a target must look different now. Without aiming the dictionary
        // is empty, and this passes without checking anything.
        Assert.All(aimed, static cell => Assert.NotEqual(cell.Value, Look(cell.Key)));
        // Recorded before the board settles, so that falling and new pieces aren't taken for an
        // effect of the skill.
        var after = Describe(board);

        board.Settle();
        // If a pet has hit a rainbow at the start of the new step, it only blasts at the end of the step.
        Assert.All(TextBoard.Model.LayerMain.FindPieces(static piece => !piece.IsRainbow), static piece => Assert.False(piece.IsOperating));
        // The random number is drawn last. If one run had used more random numbers than the other,
        // it would very likely differ here even where the boards look the same.
        return new(status, before, after, Describe(board) + TextBoard.Model.Random.NextInt());
    }

    /// <summary>
    /// Notes how each aimed cell looks, then hides the aim again so that the cast starts without
    /// the marks. Cells are the keys because the piece in a cell may be replaced.
    /// </summary>
    static Dictionary<Int2, object> Aim(QuorlSkill skill)
    {
        skill.ShowSkillAiming(TextBoard.Model);
        var aimed = TextBoard.Model.LayerMain.FindPieces(static piece => piece.IsSkillAimed)
            .Select(static piece => new Int2(piece.U, piece.V)).ToDictionary(static cell => cell, Look);
        skill.HideSkillAiming(TextBoard.Model);
        return aimed;
    }

    /// <summary>Returns everything that can change when a skill acts on a cell.</summary>
    static object Look(Int2 cell)
    {
        // The values are copied next to the piece itself because a skill can change a piece in
        // place, for example by taking a hit point. The upper layer is included for skills that
        // act on locks.
        var (board, piece) = (TextBoard.Model, TextBoard.Model.LayerMain.GetPiece(cell.U, cell.V));
        return (board.LayerUp.GetPiece(cell.U, cell.V), piece, piece?.Hp, piece?.WrapType,
            piece?.CompondDishType, piece?.IsFloating, piece?.IsOperating);
    }

    /// <summary>
    /// Puts the state into text, so that two runs can be compared as strings and a failure shows
    /// where they differ.
    /// </summary>
    static string Describe(TextBoard board)
    {
        var model = TextBoard.Model;
        return $"""
            {board}
            {model.GetChecksum()}, score {model.Score}, on the stick {board.Stick} of {model.StickMain.StickSize}
            {Describe(PlayerSides.MySide)}
            {Describe(PlayerSides.DefenderSide)}

            """;
    }

    /// <summary>
    /// Covers what the picture of the board leaves out: the hit points of pets beside it, the
    /// energy of each pet, and the energy balls.
    /// </summary>
    static string Describe(PlayerSides side)
    {
        var pets = TextBoard.Model.GetPetList(side);
        return $"""
            buffs {string.Join(' ', TextBoard.Model.GetBuffList(side).Buffs.Select(static buff => $"{buff.PetKey}:{buff.Hp}"))}
            pets {string.Join(' ', pets.AllPets.Select(static pet => pet.Energy))}, balls {pets.EnergyBall}
            """;
    }

    /// <summary>
    /// Being a record, it compares by value, so a single assertion in Play covers the status and
    /// all three descriptions.
    /// </summary>
    record struct Result(SkillStatusCode Status, string Before, string After, string Settled);
}
