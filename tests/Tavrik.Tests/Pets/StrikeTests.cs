/*
 * Checks attacks between the two sides' rows of buffs, and how buffs are raised, replaced, worn
 * down and cleared. Put fills a row from text, and Row writes it back for the comparison. Attacks
 * are created on the board and land only while the game runs, so the tests wait until the player
 * can move before they read strengths. Changes to shared rules or to a pet's abilities are undone
 * before the assertion.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Pets;

/// <summary>Tests attacks on buffs. A row of buffs is written with their strengths: <c>S5</c> is a shield and <c>W2</c> a weapon.</summary>
public class StrikeTests
{
    static QuorlBoard Board => TextBoard.Model;

    /// <summary>
    /// The first number is the damage and the second tells how many further buffs take the same
    /// damage. With "2 3", 2 and 1, the first buff drops to 0 and falls, and the second goes from 3
    /// to 1. If the shield absorbs, it takes both hits itself: S5 becomes S3 and the 3 stays.
    /// </summary>
    [Theory]
    [InlineData("2 3", 1, 0, "1 3")]
    // The second buff is hit before the first one falls, because the others then move up.
    [InlineData("2 3", 2, 1, "1")]
    [InlineData("1 1 1", 5, 2, "")]
    // A shield is hit like any other buff, unless the rules let it absorb the whole attack.
    [InlineData("S5 3", 2, 0, "S3 3")]
    [InlineData("S5 3", 1, 1, "S4 2")]
    [InlineData("S5 3", 1, 1, "S3 3", true)]
    // Weapons can't be hit.
    [InlineData("W2", 1, 0, "W2")]
    public void AnAttackOnBuffs(string before, int damage, int groupAttack, string after, bool shieldAbsorbs = false)
    {
        _ = new TextBoard("T C P");
        Put(Board.DefenderBuffList, before);
        var rules = GameConfigInfo.Default;
        rules.ShieldAbsorbGroupAttack = shieldAbsorbs;
        Board.CreateBuffAttack(PlayerSides.MySide, Card("Pet_Rabbit"), damage, groupAttack, 0);
        TextBoard.RunUntil(static () => Board.CanUserMove());
        rules.ShieldAbsorbGroupAttack = false;
        Assert.Equal(after, Row(Board.DefenderBuffList));
    }

    /// <summary>Pets beside the board leave high towers in kitchens alone, unless they have an ability for it.</summary>
    [Theory]
    [InlineData("W T C", true)]
    [InlineData("WW T C", false)]
    [InlineData("WW T C", true, AttackAbilities.NoOpponentAttackTarget)]
    public void AnAttackIsOnlyAnnouncedIfThereIsATarget(string picture, bool isAnnounced, AttackAbilities ability = AttackAbilities.None)
    {
        var abilities = Card("Pet_Rabbit").GetPetObject()!.AttackAbilities;
        // The entry is added in each row, even as None, so that removing the last one afterwards
        // restores the list in any case.
        abilities.Add(new() { Ability = ability });
        var board = new TextBoard(picture, change: static level => level.WinCondition = new LevelWinCondition_Battle());
        Put(Board.MyBuffList, "2");
        board.Settle();
        abilities.RemoveAt(abilities.Count - 1);
        Assert.Equal(isAnnounced ? ClientText.Game_Notice_MyBuffAttack : "", Board.BoardView.Indicator.BigNotifyText.Text);
    }

    [Fact]
    public void TheFloorBelowAFightingPieceStrikesToo()
    {
        _ = new TextBoard("Cannon2 T", below: "Anvil");
        Put(Board.MyBuffList, "9");
        var cannon = Board.LayerMain.GetPiece(0, 0)!;
        Board.CreatePieceAttack(cannon, PlayerSides.DefenderSide, 0);
        TextBoard.RunUntil(static () => Board.CanUserMove());
        // The buff loses 3 points, from 9 to 6. The cannon's own attack is only 1, so the other 2
        // come from the floor below.
        Assert.Equal((1, "6"), (cannon.Attack, Row(Board.MyBuffList)));
    }

    [Fact]
    public void ABuffFallsOnce()
    {
        _ = new TextBoard("T C P");
        Put(Board.DefenderBuffList, "1");
        // All three attacks are created before the game runs, so they are under way together
        // against a buff that has a single point.
        for (var i = 0; i < 3; i++) Board.CreateBuffAttack(PlayerSides.MySide, Card("Pet_Rabbit"), 1, 0, 0);
        TextBoard.RunUntil(static () => Board.CanUserMove());
        Assert.Equal(1, Board.StatsLevel.OpponentPetDefeated);
    }

    [Fact]
    public void WithoutBuffsTheStepsAreStruck()
    {
        _ = new TextBoard("T C P");
        var steps = Board.StepRest;
        Board.CreateBuffAttack(PlayerSides.DefenderSide, Card("Pet_Rabbit"), 2, 0, 0);
        TextBoard.RunUntil(static () => Board.CanUserMove());
        // The player has no buffs on this new board, so the damage of 2 is taken from the
        // remaining steps.
        Assert.Equal(steps - 2, Board.StepRest);
    }

    [Theory]
    // The new strength is the sum of both or the higher one, but never more than fifty.
    [InlineData(10, 20, true, 30)]
    [InlineData(10, 45, true, 50)]
    [InlineData(10, 20, false, 20)]
    [InlineData(10, 5, false, 10)]
    public void AShieldIsRaised(int before, int hp, bool addMode, int after)
    {
        _ = new TextBoard("T C P");
        var accumulates = GameConfigInfo.Default.BuffShieldAccumulate;
        // This rule is switched off so that only addMode decides between sum and maximum. With it,
        // 10 + 45 stops at 50; without it, 10 and 5 give 10.
        GameConfigInfo.Default.BuffShieldAccumulate = false;
        Board.MyBuffList.CreateShield(OriginPositionTypes.Stick, before, false);
        Board.MyBuffList.CreateShield(OriginPositionTypes.Stick, hp, addMode);
        GameConfigInfo.Default.BuffShieldAccumulate = accumulates;
        Assert.Equal("S" + after, Row(Board.MyBuffList));
    }

    [Fact]
    public void ANewBuffPushesTheOldestOutButNoShield()
    {
        _ = new TextBoard("T C P");
        Put(Board.MyBuffList, "S9 2 3 4 5 6 7 8");
        Put(Board.MyBuffList, "9");
        // The row has room for eight. The ninth buff pushes out the 2, the oldest one that isn't a
        // shield, although the shield is older.
        Assert.Equal("S9 3 4 5 6 7 8 9", Row(Board.MyBuffList));
    }

    [Fact]
    public void ATurnCostsAPointAndOnlyTheNewestWeaponStays()
    {
        _ = new TextBoard("T C P");
        Put(Board.MyBuffList, "S4 1 3");
        Board.MyBuffList.GetOrCreateBuff(Card("Pet_Dragon"), OriginPositionTypes.Stick, false).SetHp(5);
        Board.MyBuffList.GetOrCreateBuff(Card("Pet_Dragon"), OriginPositionTypes.Stick, false).SetHp(4);
        Assert.True(Board.MyBuffList.HandleNewTurn());
        // The 1 drops to 0 and falls, and the 3 becomes 2. Of the weapons, only the later one with
        // 4 remains and pays a point too. The shield keeps its 4.
        Assert.Equal("S4 2 W3", Row(Board.MyBuffList));
    }

    [Fact]
    public void ClearTakesTheStickOfAWeaponAlong()
    {
        _ = new TextBoard("T C P");
        var dragon = Card("Pet_Dragon");
        var stick = Board.StickMain.StickInfo;
        Board.MyBuffList.CreateBuff(dragon, OriginPositionTypes.Stick);
        Board.StickMain.SetupStick(dragon, dragon.GetPetObject()!.GetPetAsStickObject(), false);
        // Makes sure that the weapon has really replaced the stick, as the last check would
        // otherwise pass without Clear doing anything.
        Assert.NotSame(stick, Board.StickMain.StickInfo);
        Board.MyBuffList.Clear();
        TextBoard.RunUntil(static () => Board.CanUserMove());
        Assert.Same(stick, Board.StickMain.StickInfo);
    }

    [Fact]
    public void AnAttackWithoutABuffIsRefused()
    {
        _ = new TextBoard("T");
        Assert.Throws<ArgumentNullException>("buff", static () => new BuffAttacker(Board, new(), null!));
    }

    static PlayerPetItem Card(string pet) => new() { Pet = pet, Level = 1 };

    /// <summary>
    /// Adds to what the list already holds, one buff per word. "S5" makes a shield, "W2" a weapon
    /// from the dragon's card and "3" a plain buff from the rabbit's. The row needs at least one
    /// word, since an empty text has no number to parse.
    /// </summary>
    static void Put(QuorlBuffList list, string row)
    {
        foreach (var word in row.Split(' '))
        {
            var hp = int.Parse(word.TrimStart('S', 'W'));
            if (word[0] == 'S') list.CreateShield(OriginPositionTypes.Stick, hp, false);
            else list.GetOrCreateBuff(Card(word[0] == 'W' ? "Pet_Dragon" : "Pet_Rabbit"), OriginPositionTypes.Stick, false).SetHp(hp);
        }
    }

    /// <summary>
    /// An empty list gives an empty text, which is how a test states that all buffs have fallen.
    /// </summary>
    static string Row(QuorlBuffList list) =>
        string.Join(' ', list.Buffs.Select(static buff => (buff.IsShield ? "S" : buff.IsWeapon ? "W" : "") + buff.Hp));
}
