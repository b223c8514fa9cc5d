/*
 * Plays cards on small boards written as text and checks their order, their casts and their
 * energy. The tests begin with Deal, which makes a new board and adds the first cards of the deck
 * without automatic casting. Casts and animations need time, so a test starts them and then runs
 * the game, mostly until the player can move again, before it compares results. Some tests stop
 * halfway to remove a card during its cast. Rules that outlive a board are put back before the
 * results are compared.
 */
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Pets;

/// <summary>Tests how cards take turns on the board, and how they get energy.</summary>
public class CardTests
{
    /// <summary>
    /// The order matters: Deal takes cards from the front, so two cards are always the rabbit and
    /// the duck.
    /// </summary>
    static readonly string[] _deck = ["Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Frog", "Pet_Cat"];

    /// <summary>
    /// Read anew at each use, so it follows the board that Deal has made last.
    /// </summary>
    static QuorlPetList Pets => TextBoard.Model.MyPetList;

    [Theory]
    // The cards on the board come first, followed by those in the library. Cards that were cast return at the end.
    [InlineData(2, "0", "1 0")]
    [InlineData(3, "1", "0 2 1")]
    [InlineData(4, "0", "1 2 3 0")]
    [InlineData(5, "0 2", "1 3 4 0 2")]
    [InlineData(5, "0 1 2", "3 4 0 1 2")]
    public void CastCardsGoRound(int cards, string cast, string after)
    {
        Deal(cards);
        var order = Pets.AllPets.ToList();
        foreach (var index in cast.Split(' ').Select(int.Parse)) order[index].SetState(GamePetState.SkillCasted);
        // The board has three places. Of five cards, 0 1 2 lie on the board and 3 4 in the
        // library. When 0 and 2 are cast, 1 stays, 3 and 4 move up, and 0 and 2 go to the end: 1 3
        // 4 0 2.
        Pets.FillPets();
        Assert.Equal(after, string.Join(' ', Pets.InBoardPets.Concat(Pets.InLibPets).Select(pet => order.IndexOf(pet))));
        Assert.All(Pets.InBoardPets, static pet => Assert.Equal(GamePetState.InBoard, pet.State));
        Assert.Equal(Enumerable.Range(0, Math.Min(cards, 3)), Pets.InBoardPets.Select(static pet => pet.Index));
    }

    [Fact]
    public void ACastTakesTheEnergyAndLeavesABuff()
    {
        Deal(1);
        Pets.MaximunEnergy();
        Assert.Equal(SkillStatusCode.Success, TextBoard.Model.CastMyPetSkill(0, false));
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        var pet = Pets.AllPets[0];
        Assert.Equal((GamePetState.SkillCasted, 0, 1), (pet.State, pet.Energy, TextBoard.Model.MyBuffList.BuffCount));
        Assert.Same(pet.Skill, Pets.LastUsedSkill);
        // The only card is still in the state SkillCasted, so place 0 has no skill to offer a
        // second time.
        Assert.Equal(SkillStatusCode.SkillNotExsit, TextBoard.Model.CastMyPetSkill(0, false));
    }

    [Theory]
    [InlineData(AttackAbilities.SkillCastFillCard1, 2, "Pet_Rabbit Pet_Duck")]
    [InlineData(AttackAbilities.SkillCastFillCardAll, 2, "Pet_Rabbit Pet_Duck")]
    [InlineData(AttackAbilities.SkillCastFillCardAllByCost, 2, "Pet_Rabbit Pet_Duck")]
    [InlineData(AttackAbilities.SkillCastFillCardAllByCost, 3, "Pet_Rabbit Pet_Duck Pet_Pig")]
    public void ACardThatCallsOthersDoesNotCallItself(AttackAbilities ability, int others, string onBoard)
    {
        Deal(0);
        foreach (var key in _deck.Take(others).Prepend("Pet_Frog")) Pets.AddGamePet(new() { Pet = key, Level = 1 }, false);
        var frog = Pets.AllPets[0];
        var buff = frog.Info!.AttackBuff;
        // The ability is changed on the card's Info and put back ahead of the assertion, so a
        // failed comparison doesn't leave the change to later tests.
        frog.Info.AttackBuff = ability;
        frog.MaximunEnergy();
        TextBoard.Model.CastMyPetSkill(0, false);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        frog.Info.AttackBuff = buff;
        Assert.Equal(onBoard, string.Join(' ', Pets.GetInBoardPetKeys()));
    }

    [Fact]
    public void ARepeatedCastHitsWhatItHasAimedAtAndLeavesTheFirstAsItWas()
    {
        Deal(1, "T C P S T C");
        var (board, repeat) = (TextBoard.Model, SkillCast.Make(AttackSkillTypes.UseLastSkill));
        // Nothing has been cast on this board yet, so there is nothing to repeat.
        Assert.Equal(SkillStatusCode.NoLastSkill, repeat.CheckSkill(board));
        Pets.MaximunEnergy();
        board.CastMyPetSkill(0, false);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());

        var seed = Pets.LastUsedSkill!.Seed;
        Assert.Equal(SkillStatusCode.Success, repeat.CheckSkill(board));
        repeat.ShowSkillAiming(board);
        // The aimed pieces are collected before the cast. The game doesn't run between the cast
        // and the check of Popped, so the cast itself has to pop them.
        var aimed = board.LayerMain.FindPiecesToArray(static piece => piece.IsSkillAimed);
        Assert.Equal(SkillStatusCode.Success, SkillCast.Cast(repeat));
        Assert.NotEmpty(aimed);
        Assert.All(aimed, static piece => Assert.True(piece.Popped));
        // The repeat must not write its own seed into the skill that was cast first.
        Assert.Equal(seed, Pets.LastUsedSkill.Seed);
    }

    [Theory]
    [InlineData("T C", 0)]
    [InlineData("T W", 1)]
    public void ACardThatCastsItselfWaitsForSomethingToActOn(string board, int casts)
    {
        Deal(0, board);
        Pets.AddGamePet(new() { Pet = "Pet_Bear", Level = 1 }, false);
        Pets.MaximunEnergy();
        TextBoard.Model.Config.AutoCastMySkill = true;
        // The game runs for a fixed time because the first row expects that nothing happens, and
        // there would be no event to wait for.
        TextBoard.Game.Theatre.Run(3);
        Assert.Equal(casts, TextBoard.Model.StatsLevel.MySkillCasted);
    }

    /// <summary>With a rule, all ready cards are cast after each step. A script can forbid this at any time.</summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void AScriptStopsTheCardsAfterTheFirst(bool stops, int casts)
    {
        Deal(2, "T C P S T C P S");
        Pets.MaximunEnergy();
        // This rule belongs to the whole process and not to the board, so it is switched off again
        // before the assertion.
        GameConfigInfo.Default.AutoCastMySkill = true;
        using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
        {
            // The script acts during the first cast. If it disables skills there, the second card
            // stays uncast although it has full energy, which gives 1 instead of 2.
            if (key == GuiTypes.SkillUsedAttack) TextBoard.Model.Config.SkillDisabled = stops;
        });
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        GameConfigInfo.Default.AutoCastMySkill = false;
        Assert.Equal(casts, TextBoard.Model.StatsLevel.MySkillCasted);
    }

    [Fact]
    public void ACardThatIsRemovedOnItsWayIsNotCast()
    {
        Deal(2);
        Pets.MaximunEnergy();
        TextBoard.Model.CastMyPetSkill(0, false);
        // Long enough for the cast to begin but too short for it to finish, so CastingPet is set
        // when the next line reads it.
        TextBoard.Game.Theatre.Run(0.3);
        Pets.RemoveGamePet(Pets.CastingPet!.PetKey!, false);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal((1, 0), (Pets.AllPets.Count, TextBoard.Model.StatsLevel.MySkillCasted));
    }

    [Fact]
    public void WhatACardHasCastLandsBeforeThePlayerGoesOnEvenIfItIsRemoved()
    {
        Deal(0, "T W");
        Pets.AddGamePet(new() { Pet = "Pet_Bear", Level = 1 }, false);
        Pets.MaximunEnergy();
        TextBoard.Model.CastMyPetSkill(0, false);
        TextBoard.RunUntil(static () => Pets.AllPets[0].IsSkillCasting);
        Pets.DeleteAllGamePets();
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        // Once the player can move, the board must be at rest. A hit that landed later would
        // change the checksum during the extra run.
        var after = TextBoard.Model.GetChecksum();
        TextBoard.Game.Theatre.Run(3);
        Assert.Equal(after, TextBoard.Model.GetChecksum());
    }

    [Theory]
    // The columns are the energy balls in store, the change, and the energy balls afterwards.
    [InlineData(0, 3, 3)]
    [InlineData(8, 5, 10)]
    [InlineData(10, 5, 10)]
    [InlineData(3, -20, 0)]
    public void TheStoreHasRoomForTen(int before, int change, int after)
    {
        Deal(1);
        Pets.IncreaseEnergyBall(before);
        // A gain goes through the animated way and a loss through the direct one. Both keep the
        // store between 0 and 10: 8 + 5 stops at 10, and 3 - 20 stops at 0.
        if (change > 0) Pets.AniFillEnergyBall(change, 0.6f);
        else Pets.IncreaseEnergyBall(change);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal(after, Pets.EnergyBall);
    }

    [Fact]
    public void EnergyBallsCompleteACard()
    {
        Deal(1);
        var pet = Pets.AllPets[0];
        // The card lacks 2 energy and the store has 3 balls. The cast takes the missing 2 from the
        // store, which leaves 1 ball and a card with no energy.
        pet.SetEnergy(pet.EnergyMax - 2);
        Pets.IncreaseEnergyBall(3);
        Assert.True(pet.IsEnergyMaxUsingEnergyBall);
        TextBoard.Model.CastMyPetSkill(0, false);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal((1, 0), (Pets.EnergyBall, pet.Energy));
    }

    [Fact]
    public void AFoodFeedsThePetThatLikesIt()
    {
        // The rabbit likes tomatoes and the duck likes corn.
        Deal(2, "C T C");
        // Pops the two pieces of corn and leaves the tomato between them, so the duck gets 2 and
        // the rabbit nothing.
        TextBoard.Model.PopPosition(0, 0);
        TextBoard.Model.PopPosition(2, 0);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal((0, 2, 2), (Energy("Pet_Rabbit"), Energy("Pet_Duck"), Pets.EnergyIncrementByFoodCounter));

        static int Energy(string pet) => Pets.GetQuorlPet(pet)!.Energy;
    }

    [Fact]
    public void PlayAgainBeginsWithoutEnergy()
    {
        Deal(1);
        Pets.IncreaseEnergyBall(5);
        TextBoard.Model.Restart();
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal((0, null), (Pets.EnergyBall, Pets.LastUsedSkill));
    }

    /// <summary>
    /// Must come first in a test, because the new board brings a new list of pets. With 0 cards,
    /// the test adds its own afterwards.
    /// </summary>
    static void Deal(int cards, string board = "T T #")
    {
        _ = new TextBoard(board);
        // The tests decide when a card is cast.
        TextBoard.Model.Config.AutoCastMySkill = false;
        foreach (var pet in _deck.Take(cards)) Pets.AddGamePet(new() { Pet = pet, Level = 1 }, false);
    }
}
