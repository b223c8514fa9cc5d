/*
 * Holds the step, limited piece, pop and statistics counters, most of them in two versions: one
 * for the current step and one for the whole game. Count and CountPop write to both at once,
 * ResetStepCounters clears the first kind only, and ResetCounters clears both for a new game.
 * CalculateAbility and UpdateBasicUI bring the abilities and the displayed numbers up to date.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    readonly Dictionary<string, PieceRecordItem> _roundPiecePops = [], _levelPiecePops = [];

    public int StepTotal { get; private set; }
    public int StepRest { get; private set; }
    public int StepUsed { get; private set; }

    /// <summary>After a win, the number of remaining steps that have already become dishes.</summary>
    public int StepBonus { get; private set; }

    /// <summary>The strength of the shield that protects the player's steps from attacks.</summary>
    public int StepShield { get; private set; }

    /// <summary>With this number of remaining steps or fewer, energy comes faster.</summary>
    public int FastEnergyModeStartStep { get; private set; }

    /// <summary>The number of targets at the start.</summary>
    public int InitialTowerCount { get; private set; }

    /// <summary>
    /// CountLimitedPiece sets this from the board, and RequestLimitedPiece adds one for each piece
    /// it grants.
    /// </summary>
    public int LimitedPieceCount { get; private set; }
    /// <summary>
    /// RequestLimitedPiece grants nothing until this reaches the level's LimitedPieceStepSpan, and
    /// sets it back to 0 when it does.
    /// </summary>
    public int LimitedPieceStep { get; private set; }

    /// <summary>Counters for this step and for the whole game.</summary>
    public LevelStats StatsRound { get; } = new();
    public LevelStats StatsLevel { get; } = new();
    public PieceRecordItem RoundFoodPopRecord { get; private set; } = new();
    public PieceRecordItem LevelFoodPopRecord { get; private set; } = new();

    /// <summary>
    /// Returns null as long as no piece with this key has popped in the step.
    /// </summary>
    public PieceRecordItem? GetRoundPiecePopRecord(string pieceKey) => _roundPiecePops.GetValueOrDefault(pieceKey);
    public PieceRecordItem? GetLevelPiecePopRecord(string pieceKey) => _levelPiecePops.GetValueOrDefault(pieceKey);

    /// <summary>
    /// Computes Ability anew from the pets and the effective buffs of both sides, then passes the
    /// results on to the pet lists and the display. Call it after a change to the buffs, as
    /// DefenderTurn does, or the old values stay in force.
    /// </summary>
    public void CalculateAbility()
    {
        Ability.CalulateAbility(
            MyPetList.AllPets.Select(pet => pet.PetItem).OfType<PlayerPetItem>(),
            DefenderPetList.AllPets.Select(pet => pet.PetItem).OfType<PlayerPetItem>(),
            MyBuffList.GetEffectivePetItems(),
            DefenderBuffList.GetEffectivePetItems());
        MyPetList.SetAnyFavFoodMode(Ability.Attack_AnyFavFoodForEnergy);
        DefenderPetList.SetAnyFavFoodMode(Ability.Defend_AnyFavFoodForEnergy);
        UpdateBasicUI(false);
    }

    public void UpdateBasicUI(bool ani)
    {
        // Steps that have become dishes are still part of StepRest: with 5 remaining and 2
        // converted, 3 are shown.
        var steps = StepRest - StepBonus;
        Indicator.UpdateStepText(steps, !Config.StepRedTextDisabled && FastEnergyModeStartStep >= steps);
        Indicator.UpdateStepShieldText(StepShield, ani);
        if (StickMain.StickEnabled) Indicator.UpdateStickNumText(StickMain.PieceCount, StickMain.StickSize);
        else Indicator.HideStickNumText();
        Indicator.UpdateDishLenText(Ability.Attack_DishLength + _permanentDishLength);
        Indicator.UpdateScoreRate(Ability.Attack_ScoreRate);
    }

    public void CountLimitedPiece()
    {
        LimitedPieceCount = _playingLevel?.LimitedPiece_Object is { } kind && GetLayer(kind.Layer) is { } layer
            ? layer.FindPieces(piece => piece.TypeId == kind.Key).Count()
            : 0;
    }

    /// <summary>Adds to the counters of this step and of the whole game.</summary>
    internal void Count(Action<LevelStats> count)
    {
        count(StatsRound);
        count(StatsLevel);
    }

    void CountPop(QuorlPiece piece, PopIntent intent)
    {
        // Pieces that share a PrimaryTypeId share one record, even if their TypeId differs.
        var key = piece.PrimaryTypeId;
        Add(_roundPiecePops.GetValueOrCreate(key, () => new() { PieceKey = key })!);
        Add(_levelPiecePops.GetValueOrCreate(key, () => new() { PieceKey = key })!);
        if (!piece.IsFood) return;
        Add(RoundFoodPopRecord);
        Add(LevelFoodPopRecord);

        void Add(PieceRecordItem item)
        {
            item.TotalPopCount++;
            // The intent is the index, so PopCounts needs an entry for each PopIntent value that
            // is passed in.
            item.PopCounts[(int)intent]++;
        }
    }

    void ResetStepCounters()
    {
        StatsRound.Clear();
        _roundPiecePops.Clear();
        // A new object instead of a cleared one, so a record that somebody still holds keeps its
        // numbers.
        RoundFoodPopRecord = new();
    }

    void ResetCounters()
    {
        StepTotal = StepRest = StepUsed = StepBonus = StepShield = FastEnergyModeStartStep = InitialTowerCount = 0;
        LimitedPieceCount = LimitedPieceStep = 0;
        Score = ScoreFromDefender = 0;
        TotalCombo = MaxTotalCombo = 0;
        MyStickAttackTwiceFlag = DefenderStickAttackTwiceFlag = false;
        ResetStepCounters();
        StatsLevel.Clear();
        _levelPiecePops.Clear();
        LevelFoodPopRecord = new();
    }
}
