namespace Tavrik.Server;

/// <summary>All invitations of players. Used ones are kept, because each works only once.</summary>
sealed class Invitations(Database database)
{
    /// <summary>Returns the player's unused code for the cards of a pet. If there is none, creates it.</summary>
    public string GetPetCode(long inviter, string pet) => GetCode(inviter, pet, "");

    /// <summary>Returns the player's unused code for a guild. A new one replaces that for their previous guild.</summary>
    public string GetGuildCode(long inviter, string guild) => GetCode(inviter, "", guild);

    /// <summary>Returns the invitation with a code, or null if there is none.</summary>
    public InvitationCodeData? Find(string? code) =>
        database.ReadRow("SELECT inviter, invitee, pet, guild FROM invitations WHERE code = @0", code)
            is [long inviter, long invitee, string pet, string guild]
            ? new() { Id = code!, Inviter = inviter, Invitee = invitee, RequestPet = pet, RequestGuildId = guild } : null;

    /// <summary>Whether a player has already accepted a card from the same friend.</summary>
    public bool HasGivenCard(long inviter, long invitee) =>
        database.Read("SELECT code FROM invitations WHERE inviter = @0 AND invitee = @1 AND pet != ''", inviter, invitee) != null;

    /// <summary>Stores who has accepted the invitation.</summary>
    public void Use(InvitationCodeData invitation) =>
        database.Write("UPDATE OR REPLACE invitations SET invitee = @1 WHERE code = @0", invitation.Id, invitation.Invitee);

    string GetCode(long inviter, string pet, string guild)
    {
        const string Open = "SELECT code FROM invitations WHERE inviter = @0 AND invitee = 0 AND pet = @1 AND guild = @2";
        if (database.Read(Open, inviter, pet, guild) is string known) return known;
        var code = Players.DrawCode(InvitationCodeData.CodeLength);
        database.Write("INSERT OR REPLACE INTO invitations (code, inviter, pet, guild) VALUES (@0, @1, @2, @3)",
            code, inviter, pet, guild);
        return code;
    }
}
