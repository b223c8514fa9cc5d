/*
 * Works out what a card leaves behind for its side once its skill has finished: shields, an extra
 * attack, drawn cards, energy balls and buffs. HandlePetSkillFinished runs these effects in a
 * fixed order and recalculates the board's abilities at the end. Has and GetValue pick the attack
 * or defend variant of an ability by Side. Drawing changes the same board and library lists as the
 * regular refill and uses up AdditionalFillCard, which HandleNewTurn resets.
 */
namespace Tavrik.Game;

// Runs the abilities that take effect when a cast is over.
partial class QuorlPetList
{
    IndicatorComponent Indicator => Board.BoardView.Indicator;
    QuorlBuffList Buffs => Board.GetBuffList(Side);

    /// <summary>
    /// Expects the card to be in state SkillCasted, which HandleSkill sets before it raises
    /// PetSkillFinished. Without that state, CleanUpInboardPets would leave the card in its place
    /// on the board.
    /// </summary>
    void HandlePetSkillFinished(QuorlPet pet)
    {
        var card = pet.PetItem!;
        pet.PetView.UpdateEnergy();
        pet.PetView.MoveOut(0.2f, null);
        var isMine = Side == PlayerSides.MySide;

        if (Has(card, AttackAbilities.SkillCastCreateShield, DefendAbilities.SkillCastCreateShield)) CreateShield(card);
        if (isMine)
        {
            if (GamePlays.Setup.ContainsAttackAbility(CharacterAbilities.CastSkillAddHalfShield))
                Buffs.GetOrCreateShield(OriginPositionTypes.Stick, card.GetBuffDuration(Side, 0) / 2, true);
            if (card.HasPetBuffOrAbility(AttackAbilities.SkillCastClearStick)) Board.StickMain.ClearStick();
        }
        if (Has(card, AttackAbilities.SkillCastAttack, DefendAbilities.SkillCastAttack)) Attack(card);
        // Draws before the energy balls are handed out, so a card that has just arrived and feeds
        // on them can already get some.
        DrawCards(pet, card);
        if (Has(card, AttackAbilities.SkillCastFillEnergyBall, DefendAbilities.SkillCastFillEnergyBall))
            AniFillEnergyBall(GetValue(card, AttackAbilities.SkillCastFillEnergyBall, DefendAbilities.SkillCastFillEnergyBall),
                Duration_FillEnergy);
        if (isMine && card.HasPetBuffOrAbility(AttackAbilities.StickAttackTwice)) Board.ResetMyStickAttackTwiceFlag();
        if (!card.HasFeature(PetFeatures.Potion)) CreateBuffsAfterCast(pet, card);
        // Comes last so that it sees the new cards and buffs.
        Board.CalculateAbility();
    }

    void CreateShield(PlayerPetItem card)
    {
        // A missing value counts as 0 and a fraction is dropped, so 0.9 creates no shield.
        var hp = (int)((Side == PlayerSides.MySide
            ? card.GetAbilityValue(AttackAbilities.SkillCastCreateShield)
            : card.GetAbilityValue(DefendAbilities.SkillCastCreateShield)) ?? 0);
        if (hp < 1) return;
        Buffs.GetOrCreateShield(OriginPositionTypes.SkillFocus, hp, false);
        Indicator.ShowNotifyText(ClientText.Game_Notice_CreateShield, true);
    }

    void Attack(PlayerPetItem card)
    {
        var damage = card.GetAttack(0);
        // Without damage or a target on the other side, the attack is skipped and no notice
        // appears.
        if (damage < 1 || !Board.ContainsDamagableBuff(QuorlHelper.Opposite(Side))) return;
        Board.CreateBuffAttack(Side, card, damage, card.GetGroupAttack(0), 0);
        Indicator.ShowNotifyText(ClientText.Game_Notice_AssaultAttack, true);
    }

    void DrawCards(QuorlPet pet, PlayerPetItem card)
    {
        // Only the first matching branch runs, so the profession's draw is left for cards without
        // a draw ability of their own.
        if (Has(card, AttackAbilities.SkillCastFillCardAll, DefendAbilities.SkillCastFillCardAll))
            ShowDraw(DrawNext(NumMaxPetInBoard), ClientText.Game_Notice_FillCardAll);
        else if (Has(card, AttackAbilities.SkillCastFillCardAllByCost, DefendAbilities.SkillCastFillCardAllByCost))
        {
            var cost = GetValue(card, AttackAbilities.SkillCastFillCardAllByCost, DefendAbilities.SkillCastFillCardAllByCost);
            // The cast card has to free its place first, because FillPets stops at a full board.
            // That puts it in the library, so the condition must exclude it from being drawn
            // again.
            CleanUpInboardPets();
            ShowDraw(FillPets(next => next != pet && next.EnergyMax <= cost, NumMaxPetInBoard, extraFill: true),
                ClientText.Game_Notice_FillCardAll);
        }
        else if (Has(card, AttackAbilities.SkillCastFillCard1, DefendAbilities.SkillCastFillCard1))
            ShowDraw(DrawNext(1), ClientText.Game_Notice_FillCard1);
        else if (Side == PlayerSides.MySide && AdditionalFillCard < GetProfessionDraws())
        {
            // Counts the attempt even if no card can be drawn. In that case no failure notice is
            // shown, unlike in the other branches.
            AdditionalFillCard++;
            if (DrawNext(1) > 0) ShowDraw(1, ClientText.Game_Notice_FillCard1);
        }

        int DrawNext(int count)
        {
            // With three cards on the board, one of them just cast, this leaves room for one, so
            // even DrawNext(3) draws a single card.
            CleanUpInboardPets();
            var drawn = 0;
            while (drawn < count && FillOnePet(pet, extraFill: true)) drawn++;
            return drawn;
        }
    }

    int GetProfessionDraws() =>
        GamePlays.Setup.ContainsProfessionAbility(CharacterAbilities.AdditionalDrawCardEachStep, Side)
            ? GamePlays.Setup.GetProfessionAbilityValue(CharacterAbilities.AdditionalDrawCardEachStep, Side) : 0;

    /// <summary>Creates the buffs that a card leaves after its cast. Some skills have already created the first one.</summary>
    void CreateBuffsAfterCast(QuorlPet pet, PlayerPetItem card)
    {
        var hasOne = Side == PlayerSides.MySide
            ? pet.Info!.AttackSkill is AttackSkillTypes.CreateWeapon or AttackSkillTypes.CreateBuff
            : pet.Info!.DefendSkill is DefendSkillTypes.CreateWeapon or DefendSkillTypes.CreateBuff;
        if (!hasOne && card.GetBuffDuration(0) >= 1) Buffs.CreateBuff(card, OriginPositionTypes.SkillFocus);
        // Doesn't depend on hasOne: a CreateWeapon skill skips the single buff above but still
        // gets its multiple ones.
        if (card.GetMultiple(0) is >= 1 and var multiple)
            Buffs.CreateMultipleBuff(card, OriginPositionTypes.SkillFocus, multiple);
    }

    bool Has(PlayerPetItem card, AttackAbilities attack, DefendAbilities defend) =>
        Side == PlayerSides.MySide ? card.HasPetBuffOrAbility(attack) : card.HasPetBuffOrAbility(defend);

    int GetValue(PlayerPetItem card, AttackAbilities attack, DefendAbilities defend) =>
        (int)(Side == PlayerSides.MySide ? card.GetAbilityAndBuffValue(attack, false) : card.GetAbilityAndBuffValue(defend, false));
}
