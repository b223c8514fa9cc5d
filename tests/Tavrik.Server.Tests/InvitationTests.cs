/*
 * Covers invitation codes for pets and guilds, and the card for sharing a pet. The player "mo"
 * obtains a code, then a test logs in as "lin" or "mei" to redeem it, and returns to "mo" where
 * the inviter's side matters. Accept expects a code to work, while RefusalOf returns the reason
 * why it doesn't. Several tests try the refused cases first and then redeem the same code, which
 * shows that a refusal doesn't use it up.
 */
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class InvitationTests : ServersTest
{
    /// <summary>
    /// xUnit creates a new instance for each test, so each one starts with sharing enabled and one
    /// fox card.
    /// </summary>
    public InvitationTests()
    {
        SocialConfig.Default!.SocialShareEnabled = true;
        GiveCard("Pet_Fox");
    }

    [Fact]
    public void AnInvitationBringsCardsToBothFriends()
    {
        var code = AskForCode("Pet_Fox");
        // Asking again returns the same code of 16 characters and doesn't issue a second one.
        Assert.Equal((16, code), (code.Length, AskForCode("Pet_Fox")));

        // Both friends are online, each with a client of their own.
        using var client = Connect(GameServer);
        var friend = new ProtocolSender();
        friend.SetRequester(client);
        var account = LogInAccount("lin");
        GetInvitationRewardResult? result = null;
        // The reward is requested only from within the login's callback, because the server has to
        // know the friend first.
        friend.SendGameLogin(Show(account))
            .OnResult(_ => friend.SendGetInvitationReward(new() { Code = code }).OnResult(reply => result = reply));
        // Two things arrive independently: the friend's reply, and the inviter's second card,
        // which reaches the client without a request.
        Until(() => result != null && Client.GetPetItem("Pet_Fox")!.CardNum == 2);
        Assert.Equal(("Pet_Fox", 1), (result!.Reward.Cards.Single().PetCard, result.Reward.Cards[0].Count));
        Assert.Equal(1, Servers.Context.Players.Get(account.PlayerId).GetPetItem("Pet_Fox")!.CardNum);
        // The player's client only learns this from the next login.
        Assert.Equal("CardIsSocialShared", Refusal(Sender.SendGetCardInvitationCode(new() { Card = "Pet_Fox" })));
        LogIn("mo");
        var fox = Client.GetPetItem("Pet_Fox")!;
        // The invitation is spent, but the reward for sharing the pet is still available. The two
        // are counted separately.
        Assert.Equal((0, 1), (fox.GetSocialInviteRewardCount(), fox.GetSocialShareRewardCountNew()));
    }

    [Fact]
    public void ASharedPetBringsACardOnce()
    {
        Assert.Equal(1, Ask(Sender.SendSocialShareNewCard(new() { Card = "Pet_Fox" })).Reward.Cards.Single().Count);
        // The card from the constructor and the one from sharing make 2, and no further reward for
        // sharing remains.
        Assert.Equal((2, 0), (Client.GetPetItem("Pet_Fox")!.CardNum, Client.GetPetItem("Pet_Fox")!.GetSocialShareRewardCountNew()));
        Assert.Equal("CardIsSocialShared", Refusal(Sender.SendSocialShareNewCard(new() { Card = "Pet_Fox" })));
    }

    [Fact]
    public void WhatBringsNothingIsRefused()
    {
        var own = AskForCode("Pet_Fox");
        // The requests are wrapped in functions so that they run one by one in the loop, and not
        // while the array is built. Codes are case-sensitive, a missing code is treated like an
        // unknown one, and nobody can redeem their own.
        foreach (var (refusal, ask) in new (string, Func<string>)[]
        {
            ("PetNotFound", () => Refusal(Sender.SendSocialShareNewCard(new() { Card = "Pet_Dragon" }))),
            ("PetNotFound", () => Refusal(Sender.SendGetCardInvitationCode(new() { Card = "Pet_Dragon" }))),
            ("NotAllowed", () => Refusal(Sender.SendSocialShareNewCard(new() { Card = "Pet_Duck" }))),
            ("NotAllowed", () => Refusal(Sender.SendGetCardInvitationCode(new() { Card = "Pet_Duck" }))),
            ("NotInGuild", () => Refusal(Sender.SendGetGuildInvitationCode(new()))),
            ("InvitationNotExist", () => RefusalOf(null)),
            ("InvitationNotExist", () => RefusalOf(own.ToLowerInvariant())),
            ("NotAllowed", () => RefusalOf(own)),
        }) Assert.Equal(refusal, ask());

        // Switching the feature off also blocks a code that was issued before.
        SocialConfig.Default!.SocialShareEnabled = false;
        Assert.Equal(Enumerable.Repeat("SystemNotOpen", 4),
        [
            Refusal(Sender.SendSocialShareNewCard(new() { Card = "Pet_Fox" })),
            Refusal(Sender.SendGetCardInvitationCode(new() { Card = "Pet_Fox" })),
            Refusal(Sender.SendGetGuildInvitationCode(new())),
            RefusalOf(own),
        ]);
    }

    [Fact]
    public void ACodeWorksOnceAndAFriendGivesOneCard()
    {
        GiveCard("Pet_Owl");
        var (fox, owl) = (AskForCode("Pet_Fox"), AskForCode("Pet_Owl"));
        LogIn("lin");
        Accept(fox);
        // The first code is spent. The second is unused, but "lin" has already accepted an
        // invitation from the same player.
        Assert.Equal(("InvitationCodeUsed", "NotAllowed"), (RefusalOf(fox), RefusalOf(owl)));
        LogIn("mei");
        Assert.Equal("InvitationCodeUsed", RefusalOf(fox));
        // The refused attempt hasn't used the code up.
        Accept(owl);
        LogIn("mo");
        // Each pet has its first card and one from an invitation, so the refused attempts brought
        // nothing.
        Assert.Equal((2, 2), (Client.GetPetItem("Pet_Fox")!.CardNum, Client.GetPetItem("Pet_Owl")!.CardNum));
    }

    [Fact]
    public void AFriendJoinsTheGuildAtOnce()
    {
        var code = FoundGuild("The Ladles");
        var guild = Client.Guild!.Id;
        // The founder is already a member and can't use their own guild's code.
        Assert.Equal("NotAllowed", RefusalOf(code));
        LogIn("lin");
        // The limit is remembered because the configuration is shared and has to be restored
        // before the code can work.
        var (config, most) = (GuildConfig.Default!, GuildConfig.Default!.MaxMember);
        // The founder alone now fills the guild, so no further members are needed for this case.
        config.MaxMember = 1;
        Assert.Equal("GuildIsFull", RefusalOf(code));
        config.MaxMember = most;
        Servers.Context.Guilds.Find(guild)!.MinRank = int.MaxValue;
        Assert.Equal("NotEnoughRank", RefusalOf(code));
        Servers.Context.Guilds.Find(guild)!.MinRank = 0;
        var result = Accept(code);
        // Unlike a pet's code, a guild's code brings membership and no reward.
        Assert.Equal((guild, (RewardInfo?)null), (result.Data.RequestGuildId, result.Reward));
        Assert.Equal(guild, Client.Guild!.Id);
        LogIn("mei");
        Assert.Equal("InvitationCodeUsed", RefusalOf(code));
    }

    [Fact]
    public void WhoLeavesTheirGuildNoLongerInvitesIntoIt()
    {
        var old = FoundGuild("The Ladles");
        Ask(Sender.SendExitGuild(new()));
        LogIn("lin");
        // The code became void when its owner left, although nobody had used it.
        Assert.Equal("InvitationNotExist", RefusalOf(old));
        LogIn("mo");
        var code = FoundGuild("The Forks");
        LogIn("lin");
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        // A member of another guild is refused, but the code stays valid and works after they
        // leave.
        Assert.Equal("NotAllowed", RefusalOf(code));
        Ask(Sender.SendExitGuild(new()));
        Accept(code);
    }

    /// <summary>Founds a guild and returns the code for it.</summary>
    string FoundGuild(string name)
    {
        Ask(Sender.SendCreateGuild(new() { Name = name, FlagKey = "Cat" }));
        var code = Ask(Sender.SendGetGuildInvitationCode(new())).Code;
        // As with pets, a second request must return the same code.
        Assert.Equal(code, Ask(Sender.SendGetGuildInvitationCode(new())).Code);
        return code;
    }

    void GiveCard(string pet) => Change(player => player.GiveCards(pet, 1));
    string AskForCode(string pet) => Ask(Sender.SendGetCardInvitationCode(new() { Card = pet })).Code;
    GetInvitationRewardResult Accept(string code) => Ask(Sender.SendGetInvitationReward(new() { Code = code }));
    /// <summary>
    /// Null is let through on purpose, so that a request without a code can be tested.
    /// </summary>
    string RefusalOf(string? code) => Refusal(Sender.SendGetInvitationReward(new() { Code = code! }));
}
