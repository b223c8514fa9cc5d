/*
 * Follows an invitation from the player who copies it to the friend who accepts it, with the
 * clipboard of the machine as the only link between them. Sharing puts a text with a code there,
 * and regaining the focus or starting the game takes a foreign code out and asks about it. The
 * remaining tests check that this question isn't lost before it's answered.
 */
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Model;

namespace Tavrik.Tests;

public class InvitationTests : MainScreenTest
{
    [Fact]
    public void AFriendAcceptsWhatThePlayerHasCopied()
    {
        SocialConfig.Default!.SocialShareEnabled = true;
        Change(static player => player.GiveCards("Pet_Fox", 1));
        // Both players start with the same name. The friend can only get it if the inviter has another one.
        Change(static player => player.UpdatePlayerName("Lin", player.PlayerPubId!, isForce: true));
        // The first press shows the new card to friends, the second one invites one of them.
        PressShare();
        Assert.Equal(TextHelper.GetPetName("Pet_Fox") + " has joined my stall!", Machine.Clipboard);
        TakeReward();
        Assert.Equal(2, Client.GetPetItem("Pet_Fox")!.CardNum);
        PressShare();
        Press("OkDialog_Ok");
        // Both are kept now, because the client soon belongs to the friend.
        var (inviter, message) = (Client.PlayerId, Machine.Clipboard);
        Assert.Matches("^Quorl#[2-9A-Z]{16} I have a pet card for you! .* #Quorl$", message);
        ReturnToTheGame();
        Assert.Equal((message, false), (Machine.Clipboard, CanPress("YesNoDialog_Yes")));

        // The friend copies the message on another machine, and only then starts the game.
        QuitGame();
        // Without its folder, the client no longer knows the first player and logs in as a new
        // one. The servers keep their data.
        Directory.Delete(Folder("client"), recursive: true);
        StartGame();
        Machine.Clipboard = message;
        LogIn();
        SocialConfig.Default!.SocialShareEnabled = true;
        Assert.NotEqual(inviter, Client.PlayerId);
        Press("YesNoDialog_Yes");
        TakeReward();
        Assert.Equal(("", 1), (Machine.Clipboard, Client.GetPetItem("Pet_Fox")!.CardNum));
        // The inviter isn't logged in any more, so the third card is looked up on the server: one
        // was given, one came from sharing and one from the friend.
        Assert.Equal(3, Servers.Context.Players.Get(inviter).GetPetItem("Pet_Fox")!.CardNum);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheWindowOfTheOwnGuildInvitesIntoIt()
    {
        SocialConfig.Default!.SocialShareEnabled = true;
        Ask(static () => TavrikClientGlobal.Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
        VuzMapper.Global.Handle(new GuildDetailVo { Guild = Client.Guild });
        Press("GuildDetail_Invite");
        Assert.Matches("^Quorl#[2-9A-Z]{16} Cook with my guild .* #Quorl$", Machine.Clipboard);
    }

    [Fact]
    public void ThePlayerIsAskedUntilTheyAnswer()
    {
        Machine.Clipboard = "Quorl#23456789ABCDEFGH Come! #Quorl";
        Theatre.Focus(true);
        Assert.Equal("", Machine.Clipboard);
        // The player leaves the screen before the question, and then before the answer.
        Open();
        Open();
        Press("YesNoDialog_No");
        Open();
        Assert.False(CanPress("YesNoDialog_Yes"));
    }

    [Fact]
    public void ThePlayerIsAskedAgainIfTheConnectionIsLost()
    {
        Machine.Clipboard = "Quorl#23456789ABCDEFGH Come! #Quorl";
        Theatre.Focus(true);
        RunScreen(1);
        // The connection is cut before the answer, so the answer can't arrive and the question
        // must come back.
        Cut();
        Press("YesNoDialog_Yes");
        Press("OkDialog_Ok");
        // The client gets six seconds on the clock to connect again.
        AdvanceClock(TimeSpan.FromSeconds(6));
        Until(static () => TavrikClientGlobal.GameClient!.IsConnected);
        Open();
        Assert.True(CanPress("YesNoDialog_Yes"));
    }

    void PressShare()
    {
        // The window is opened anew for each share, with the current state of the pet.
        VuzMapper.Global.Handle(new CardInfoVo { Pet = Client.GetPetItem("Pet_Fox")!, State = CardUseState.UnEquip });
        Press("CardInfo_Share");
        Press("YesNoDialog_Yes");
    }

    /// <summary>
    /// The focus must be lost first, as the clipboard is looked at when it returns.
    /// </summary>
    void ReturnToTheGame()
    {
        Theatre.Focus(false);
        Theatre.Focus(true);
        RunScreen(2);
    }

    /// <summary>
    /// Presses on until the chest has nothing more to show, so it works for any number of rewards.
    /// </summary>
    void TakeReward()
    {
        while (CanPress("ChestGet_Next")) Press("ChestGet_Next");
        RunScreen(1);
    }
}
