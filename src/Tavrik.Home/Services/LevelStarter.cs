namespace Tavrik;

/// <summary>Starts a level of the story: the player pays, the server agrees, the door closes.</summary>
static class LevelStarter
{
    public static void StartLevel(string levelKey)
    {
        if (DataStorage.GetObject<LevelBasicInfo>(levelKey) is not { } level) return;
        var vitality = level.VitaliltyDisabled ? 0 : TavrikClientGlobal.DataCache.GetBattleVitiality();
        VuzMapper.Global.Get<IEconomyService>()!.TestVitalityOrDiamond(vitality, state =>
        {
            if (state != ConsumeState.Cancel) Request(levelKey, useDiamond: state == ConsumeState.UseDiamond);
        });
    }

    static void Request(string levelKey, bool useDiamond) =>
        TavrikClientGlobal.Sender.SendStartLevel(new() { LevelKey = levelKey, ConsumeDiamond = useDiamond }).OnResult(_ =>
        {
            GamePlays.SetupLevel(levelKey, LevelHeroMode.Normal, 0);
            Rexes.SubPageShowing.Value = false;
            Rexes.CloseDoorToGameScene.Invoke();
        }).OnError(VuzMapper.Global.Handle);
}
