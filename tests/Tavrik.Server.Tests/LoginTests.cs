/*
 * Tests the way from an account to a running game. The login server checks a machine code, a
 * password or an MD5 and answers with a ticket, which the game server then accepts or refuses.
 * Tests that need a second connection make their own client and sender, because the shared ones
 * already belong to the player whom the base class uses. Password checks run in the background, so
 * their test holds them back with an event to fix their order.
 */
using Halvex;
using Halvex.Tests.Serving;
using Tavrik.LoginModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class LoginTests : ServersTest
{
    [Fact]
    public void ANewPlayerBeginsNow()
    {
        var data = LogIn("lin").Data;
        // The tuple holds the first ID that is given to a further player, then the starting gold
        // and vitality.
        Assert.Equal((10001, 300, 60), (data.Id, data.Gold, data.Vitality));
        Assert.Equal(0, Client.GetGoldCatReceive(Client.Now));
        Assert.Equal(Device.Now, data.TimerChest.StartTime);
    }

    [Fact]
    public void ANewPlayerCanBeginFurtherOn()
    {
        // This is the shared object from which new players are made, so the change must be undone
        // in the finally block. Otherwise, players in later tests would also begin further on.
        var template = DataStorage.GetObject<GameData>("NewPlayer")!;
        var levels = template.MainLevels;
        try
        {
            template.MainLevels = [new() { Level = "Level_1_01", State = LevelPlayState.Cleared, Star = 2 }, new() { Level = "Level_1_02" }];
            Assert.Equal([("Level_1_01", LevelPlayState.Cleared, 2), ("Level_1_02", LevelPlayState.New, 0)],
                LogIn("lin").MainLevels.Select(static level => (level.Level, level.State, level.Star)));
        }
        finally { template.MainLevels = levels; }
    }

    [Fact]
    public void AnAccountBelongsToItsFirstMachine()
    {
        var id = Client.PlayerId;
        // Another kind of login with the same operator, user and machine code must lead to the
        // same account.
        var same = AskLoginServer(sender =>
            sender.SendMobShareFastLogin(new() { Operator = "gr", UserId = "mo", MachineCode = "code of mo" }));
        Assert.Equal((AccountStatusCode.Successful, id), (same.Result, same.PlayerId));
        // A different, an empty and a missing machine code are all refused for a user who already
        // has one.
        foreach (var code in new[] { "another", "", null! })
            Assert.Equal(AccountStatusCode.ValidationFailed,
                AskLoginServer(sender => sender.SendGooglePlayLogin(new() { Operator = "gr", UserId = "mo", MachineCode = code })).Result);
    }

    [Fact]
    public void PasswordsOpenOneAccount()
    {
        Assert.Equal(AccountStatusCode.NoUser, LogIn("Mei", "soup").Result);
        var first = AskLoginServer(sender => sender.SendRegisterV2(new() { UserId = "Mei", Password = "soup" }));
        Assert.Equal(AccountStatusCode.UserIdExists,
            AskLoginServer(sender => sender.SendRegistAndLoginV2(new() { UserId = "Mei", Password = "tea" })).Result);
        Assert.Equal(AccountStatusCode.PasswordIncorrect, LogIn("Mei", "tea").Result);
        Assert.Equal(first.PlayerId, LogIn("Mei", "soup").PlayerId);
        // The MD5 from the registration replaces the password, but only for the user to whom it
        // was given, as the next request shows.
        Assert.Equal(first.PlayerId, AskLoginServer(sender => sender.SendMD5LoginV2(new() { UserId = "Mei", MD5 = first.MD5 })).PlayerId);
        Assert.Equal(AccountStatusCode.ValidationFailed,
            AskLoginServer(sender => sender.SendMD5LoginV2(new() { UserId = "mo", MD5 = first.MD5 })).Result);

        UserLoginResultV2 LogIn(string user, string password) =>
            AskLoginServer(sender => sender.SendPasswordLoginV2(new() { UserId = user, Password = password }));
    }

    /// <summary>Otherwise, clients that guess passwords would keep everyone else waiting.</summary>
    [Fact]
    public void EachClientWaitsForOnePasswordAtATime()
    {
        // Holds back each check until it is set, so the requests below meet while the first is
        // still unfinished.
        using var goesOn = new ManualResetEventSlim();
        var passwords = new List<string>();
        var guesser = new Counter();
        Check(guesser, "first");
        // The guesser's first check is still waiting, so the second is refused at once instead of
        // being queued.
        Assert.Equal("ServiceUnavailable", Assert.Throws<ExecuteException>(() => Check(guesser, "refused")).StatusCode);
        // This client has left before its turn, so its password never reaches the list.
        Check(new() { HasLeft = true }, "skipped");
        Check(new(), "second");
        goesOn.Set();
        Until(() => passwords.Count == 2);
        // Both earlier checks are finished, so the guesser may ask again.
        Check(guesser, "third");
        Until(() => passwords.Count == 3);
        Assert.Equal(["first", "second", "third"], passwords);

        // The first function does the slow work and returns the password, which the second one
        // then receives and records.
        void Check(Counter client, string password) => Servers.Context.BackgroundWork.Do(client, () =>
        {
            goesOn.Wait();
            return password;
        }, checkedPassword =>
        {
            passwords.Add(checkedPassword);
            return true;
        });
    }

    [Fact]
    public void ATicketIsForOnePlayerAndThirtyDays()
    {
        // These aren't the player who is already logged in, because a second login would end that connection.
        var (mine, other) = (LogInAccount("kai"), LogInAccount("lin"));
        using var client = Connect(GameServer);
        var sender = new ProtocolSender();
        sender.SetRequester(client);
        // The time and MD5 are genuine but belong to another player, so they don't fit this ID.
        Assert.Equal("LoginMD5NotMatch",
            Refusal(sender.SendGameLogin(new() { PlayerId = other.PlayerId, Time = mine.Time, MD5 = mine.MD5 })));
        Assert.Equal("LoginOverTime", Refusal(sender.SendGameLogin(new() { PlayerId = mine.PlayerId, Time = mine.Time, MD5 = "guessed" })));
        Assert.Equal("ServerNotImplemented", Refusal(sender.SendReLogin(new() { PlayerId = mine.PlayerId })));
        Assert.Equal("NoPermission", Refusal(sender.SendDebugLogin(new() { PlayerId = mine.PlayerId })));
        // None of the refused logins above has logged this connection in.
        Assert.Equal("NotLoggedIn", Refusal(sender.SendHeartBeat(new())));

        // Exactly thirty days is still accepted, and one second more is too late.
        Device.Now = Device.Now.AddDays(30);
        Assert.Equal(mine.PlayerId, Ask(sender.SendGameLogin(Show(mine))).Data.Id);
        Device.Now = Device.Now.AddSeconds(1);
        Assert.Equal("LoginOverTime", Refusal(sender.SendGameLogin(Show(mine))));
    }

    [Fact]
    public void TheNewerConnectionStays()
    {
        var kicked = KickedReasons.None;
        // Subscribed before the second login, which causes the notice.
        Sender.KickedNotifyNotify += notify => kicked = notify.Reason;
        using var client = Connect(GameServer);
        var sender = new ProtocolSender();
        sender.SetRequester(client);
        Ask(sender.SendGameLogin(Show(LogInAccount("mo"))));
        // The old connection ends some time after the new login is answered. Waiting for that lets
        // the notice arrive before its reason is checked.
        Until(() => !TavrikClientGlobal.GameClient!.IsConnected);
        Assert.Equal(KickedReasons.LoginInAnotherPlace, kicked);
        Assert.NotEqual(default, Ask(sender.SendHeartBeat(new())).ServerTime);
    }
}
