using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A requirement of a quest. Each of its conditions can add to the progress.</summary>
[Record("99826f91-6b61-49b1-b4a8-8f18434bb96c")]
public partial class QuestConditionItem
{
    [Key<ClientTextInfo>] public string Title;
    public GameModeConditions GameMode;
    public bool DisplayGameModePrefix;
    public int ValueMax;
    public bool PercentMode;
    public List<ServerQuestCondition> ServerConditions = [];
    public List<ClientQuestCondition> ClientConditions = [];
}

/// <summary>The kinds of games in which a condition can count.</summary>
[Record("5dfe61f8-11bc-444c-b726-c3bb688a8208")]
public enum GameModeConditions
{
    Any, AnyBattle, Level, Challenge, ResourceIsland, BlackIronActivity, SoloAdventure, GuildAdventure,
}
