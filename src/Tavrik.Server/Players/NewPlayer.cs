namespace Tavrik.Server;

/// <summary>Creates the initial data of a player.</summary>
static class NewPlayer
{
    public static SavedPlayer Create(long id, DateTime now)
    {
        var data = ObjectType.Clone(PlayerConfig.Default?.GetGameInitDataObject())
            ?? throw new InvalidOperationException("The settings name no data for a new player.");
        data.Id = id;
        // If these times weren't set, the cats would have been collecting since the year 1.
        data.DataCreateTime = data.GoldCat = data.RingCat = data.LastVitalityRecoverTime = now;
        data.WasabiTime = data.KechupTime = data.BeerTime = data.SalaTime = data.SoySauceTime = data.JamTime = now;
        data.RefreshBattleResetTime = now;
        (data.TimerChest ??= new()).StartTime = now;
        foreach (var mail in data.Mails) mail.Time = now;
        data.NewMailFlag = data.Mails.Count > 0;
        // The progress on levels isn't part of the player's record, but developers can set it there to start further on.
        var levels = data.MainLevels;
        data.MainLevels = [];
        return new() { Data = data, Internal = new() { Id = id, CreateTime = now, Stats = new(), Periodics = new(), MainLevel = levels } };
    }
}
