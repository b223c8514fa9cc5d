namespace Tavrik;

/// <summary>
/// Who plays levels that are only tried out: a cook whose stick touches what it can't take, and makes dishes and rainbows.
/// Puts into the data store what a game asks about its player.
/// </summary>
public static class StandInPlayer
{
    public const CardProfession Profession = CardProfession.Cooking;

    public static void Install()
    {
        var table = new DataCollection("Trial", "Trial");
        Add("Trial_Stick", new StickInfo { StickLength = 7 });
        Add("Trial_Profession", new ProfessionInfo
        {
            Profession = Profession,
            Stick = "Trial_Stick",
            Abilities =
            [
                new() { Ability = CharacterAbilities.DishLength, Value = 2 },
                new() { Ability = CharacterAbilities.StickTouch },
                new() { Ability = CharacterAbilities.StickMakeDish },
                new() { Ability = CharacterAbilities.StickMakeRainbow },
            ],
        });
        Add("Trial_Battle", new BattleConfig
        {
            Star1Config = new() { ScoreRate = 0.3f },
            Star2Config = new() { ScoreRate = 0.6f },
            Star3Config = new() { ScoreRate = 1 },
            StepBonusScoreRate = 0.02f,
        });
        DataStorage.AddCollection(table, DataConflictMode.Override);
        ProfessionInfo.CreateCache();

        void Add(string key, object record)
        {
            var data = new DataObject(key, key);
            data.Add(record);
            table.AddDataObject(data);
        }
    }
}
