/*
 * Sends layouts of towers for a level and checks which ones the server accepts, stores and tells
 * the client about. Yard builds a valid layout for Level_B_01, and the tests change single pieces
 * of it, so a refusal can be traced to that change. Setup only wraps the layout in a request,
 * which the caller passes to Ask or Refusal. Defence reads the stored layout from the server's
 * player each time, so it stays current after a login.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class DefenceTests : ServersTest
{
    public DefenceTests() => Content.LoadBoard();

    // The original pieces of Level_B_01: four walls and two cores, each one storey high.
    static List<PlayerDefenseTowerItem> Yard() =>
    [
        Tower("Piece_Wall1", 0, 0), Tower("Piece_Wall1", 1, 0), Tower("Piece_Wall1", 2, 0), Tower("Piece_Wall1", 3, 0),
        Tower("Piece_Core1", 4, 1), Tower("Piece_Core1", 5, 1),
    ];

    static PlayerDefenseTowerItem Tower(string key, byte u, byte v) => new() { TowerKey = key, U = u, V = v };

    [Fact]
    public void ADefenceOutlastsALogin()
    {
        PlayerDefenseInfo? told = null;
        // The listener must be there before the request, because the layout arrives as a
        // notification and not in the answer.
        Client.DefenseUpdated.AddListener(notify => told = notify.DefenseInfo);
        Ask(Setup(Yard()));
        // Minimum and maximum are both 6, so a new player must place exactly as many storeys as
        // the level has.
        Assert.Equal((6, 3, 6, 6), (told!.Towers.Count, told.Pets.Count, Client.Data!.DefendTowerMin, Client.Data.DefendTowerMax));
        // Without this, the check below could pass with the notification from before the login.
        told = null;
        LogIn("mo");
        Ask(Sender.SendHeartBeat(new()));
        // The fifth piece is the first core, which Yard puts at 4, 1.
        Assert.Equal((4, 1), (told!.Towers[4].U, told.Towers[4].V));
    }

    /// <summary>
    /// Each edit breaks one rule of a valid layout. The coordinates end at 7, so 8 is outside,
    /// while the added tower at 7, 7 is on the board and only exceeds the count. Setting U to 1
    /// puts the first wall onto the second. Piece_Wall2 has two storeys, which makes seven instead
    /// of six.
    /// </summary>
    public static TheoryData<string, Action<List<PlayerDefenseTowerItem>>> Edits => new()
    {
        { "outside the board", towers => towers[0].U = 8 },
        { "two in one cell", towers => towers[0].U = 1 },
        { "a foreign piece", towers => towers[0].TowerKey = "Piece_Stone1" },
        { "a tower too many", towers => towers.Add(Tower("Piece_Wall1", 7, 7)) },
        { "a tower too few", towers => towers.RemoveAt(0) },
        { "a storey too many", towers => towers[0].TowerKey = "Piece_Wall2" },
        { "unknown", towers => towers[0].TowerKey = null! },
        { "nothing", towers => towers[0] = null! },
    };

    [Theory]
    [MemberData(nameof(Edits), DisableDiscoveryEnumeration = true)]
    public void OnlyTheLevelsOwnPiecesDefendIt(string edit, Action<List<PlayerDefenseTowerItem>> change)
    {
        // Yard creates new pieces on each call, so an edit can't reach the other cases.
        var towers = Yard();
        change(towers);
        // The name of the edit is the message, so a failure shows which case was accepted.
        Assert.True(Refusal(Setup(towers)) == "RequestIsInvalid", edit);
    }

    [Fact]
    public void NothingStandsOnAHole()
    {
        // The holes cover 0 to 3 in row 4, and the last core stands on the first of them.
        List<PlayerDefenseTowerItem> towers =
        [
            .. Enumerable.Range(0, 4).Select(static u => Tower("Piece_Hole", (byte)u, 4)),
            .. Enumerable.Range(0, 4).Select(static u => Tower("Piece_Wall1", (byte)u, 0)),
            Tower("Piece_Core1", 5, 1), Tower("Piece_Core1", 0, 4),
        ];
        Assert.Equal("RequestIsInvalid", Refusal(Setup(towers, "Level_B_02")));
        // Only this core moves, so its place on the hole was the reason for the refusal.
        towers[^1].V = 5;
        Ask(Setup(towers, "Level_B_02"));
    }

    [Fact]
    public void GrantedStoreysMayBePlacedUpToTheChaptersLimit()
    {
        Change(player =>
        {
            var defence = player.GetDefence("Level_B_01");
            // The level's six storeys plus two granted ones. Piece_Wall3 and Piece_Core2 add 2 + 1
            // and make 9, which is refused. With Piece_Wall2 it is 1 + 1, which makes exactly 8.
            defence.TowerCount = 8;
            player.SaveDefence(defence);
        });
        var towers = Yard();
        (towers[0].TowerKey, towers[4].TowerKey) = ("Piece_Wall3", "Piece_Core2");
        Assert.Equal("RequestIsInvalid", Refusal(Setup(towers)));
        towers[0].TowerKey = "Piece_Wall2";
        Ask(Setup(towers));
        Assert.Equal("ChapterMismatch", Refusal(Setup(towers, "Level_B_05")));
    }

    [Fact]
    public void ALayoutOutlastsChangesOfItsLevelIfItStillFits()
    {
        Ask(Setup(Yard()));
        SetScore(1);
        var level = DataStorage.GetObject<LevelChallengeInfo>("Level_B_01")!;
        var version = level.Version;
        try
        {
            // A higher version stands for a changed level. The next login then checks the stored
            // layout again.
            level.Version++;
            LogIn("mo");
            // The layout still fits and stays, but its score starts again at the value of a level
            // that nobody touched.
            Assert.Equal((6, Player.GetDefence("Level_B_02").Score), (Defence.Towers.Count, Defence.Score));
            // Later defeats still lower the score.
            SetScore(1);
            // The version is the same as at the last login, so the score must stay at 1 this time.
            LogIn("mo");
            Assert.Equal(1, Defence.Score);

            level.Version++;
            // This piece doesn't belong to the level, so the layout no longer fits at the next
            // version and is emptied.
            Change(_ => Defence.Towers[0].TowerKey = "Piece_Stone1");
            LogIn("mo");
            Assert.Empty(Defence.Towers);
        }
        finally
        {
            // The level is shared by whatever reads it from DataStorage, so a raised version would
            // reach other tests.
            level.Version = version;
        }

        void SetScore(int score) => Change(_ => Defence.Score = score);
    }

    PlayerDefenseInfo Defence => Player.GetDefence("Level_B_01");

    static IFuture<SetupDefenseTowerResult> Setup(List<PlayerDefenseTowerItem> towers, string level = "Level_B_01") =>
        Sender.SendSetupDefenseTower(new() { Defense = new() { Level = level, Towers = towers } });
}
