/*
 * Holds three samples that each prepare a game in GamePlays and only then create the battle scene,
 * which reads that setup while it is built. What a sample changes on the running board waits for a
 * delayed call, because the game starts in the scene's first step.
 */
using Tavrik.Samples;

namespace Tavrik.Game;

/// <summary>A battle in which both sides have buffs and a pet with full energy. The player's skills aren't cast automatically.</summary>
sealed class BattleSample : ScreenSample
{
    public override string Name => "battle-pets";

    public override void Show()
    {
        GamePlays.SetupLevel(TrialGame.Create("Level_S_06").CreateSetup(7));
        var scene = Make<BattleScene>();
        scene.After(1, () => Fill(scene.Board.BoardMain));
    }

    static void Fill(QuorlBoard board)
    {
        // Turned off before the loop below fills a pet's energy, so the automatic cast is already
        // disabled by then.
        board.Config.AutoCastMySkill = false;
        board.Config.DisableTurnDialog = true;
        board.BoardView.ShowMyInfoText(ClientText.GetPlayerTitle.GetTextFormat("Mia", 3));
        board.BoardView.ShowOpponentInfoText(ClientText.GetPlayerTitle.GetTextFormat("Wilhelmina Wagner", 30));
        board.BoardView.Indicator.UpdateRestTime(TimeSpan.FromSeconds(161), true);
        board.BoardView.Indicator.UpdateStepTime(24);
        board.BoardView.Indicator.ShowCombo(12);
        // Runs once for each side, so both get the same pet, shield and three buffs.
        foreach (var (pets, buffs) in new[] { (board.MyPetList, board.MyBuffList), (board.DefenderPetList, board.DefenderBuffList) })
        {
            pets.AddGamePet(new() { Pet = "Pet_Owl", Level = 2 }, tween: false);
            // The pet at index 0 gets full energy, the one at index 1 an increase of 4; a null pet
            // is skipped.
            pets.GetQuorlPet(0)?.MaximunEnergy();
            pets.GetQuorlPet(1)?.IncreaseEnergy(4);
            buffs.CreateShield(OriginPositionTypes.Stick, 4, false);
            foreach (var pet in (ReadOnlySpan<string>)["Pet_Panda", "Pet_Rabbit", "Pet_Dragon"])
                buffs.CreateBuff(new() { Pet = pet, Level = 3 }, OriginPositionTypes.SkillFocus);
        }
    }
}

/// <summary>The beginning of a night adventure, with the monsters of the player's rank.</summary>
sealed class NightSample : ScreenSample
{
    public override string Name => "battle-night";

    public override void Show()
    {
        GamePlays.SetupTrial(new Night());
        Make<BattleScene>();
    }

    sealed class Night() : GameSetupSoloAdventure(0, new() { Level = Level, Monster = Monsters })
    {
        const string Level = "Level_1_04";

        // GetMonsters gets the rank level less one, so rank 1 asks for 0. If the storage has no
        // such level, the result is null despite the exclamation mark.
        static string Monsters => DataStorage.GetObject<AdventureLevelInfo>(Level)?.GetMonsters(Player.GetRankLevel() - 1)!;

        public override int Seed => 7;
    }
}

/// <summary>The magic items, in a game with the least room for them.</summary>
sealed class MagicItemSample : ScreenSample
{
    public override string Name => "battle-items";

    public override void Show()
    {
        GamePlays.SetupLevel(TrialGame.Create("Level_S_06").CreateSetup(7));
        Make<BattleScene>().After(1, static () => GameFunction.SetMagicItemVisible(null, true));
    }
}
